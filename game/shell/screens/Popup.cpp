#include "shell/screens/Popup.h"

#include "motion/Tween.h"

COMPONENT(Popup, BaseScreen, OPTIONAL(Message, textMessage))

void Popup::OnShow() {
    if (textMessage) textMessage->SetText(Message);
}

void Popup::OnAnimationIn() {
    Tween::Scale(object().Child(1), 1, 0.5).From(0).Ease(Ease::OutBack).EndsWith(*this).Always([this] { BaseScreen::OnAnimationIn(); });
}

// The popup is destroyed in this frame, so nothing of it is seen going.
void Popup::OnAnimationOut() {}
