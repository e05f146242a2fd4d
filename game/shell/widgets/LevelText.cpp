/*
 * Writes the opening level of the button around it, and writes it again when the texts change. It
 * needs a ScreenButton above it.
 */
#include "shell/widgets/LevelText.h"

#include "base/Texts.h"
#include "shell/screens/ScreenButton.h"
#include "ui/Text.h"

COMPONENT(LevelText, Component)

void LevelText::OnCreate() {
    Show();
    Texts::onChange.Add(*this, [this] { Show(); });
}

void LevelText::Show() {
    const HubGates::Gate gate = object().FindAbove<ScreenButton>()->Gate();
    Find<Text>()->SetText(Texts::Format("Level {0}", HubGates::levels[gate]));
}
