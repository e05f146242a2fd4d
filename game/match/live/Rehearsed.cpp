#include "match/live/Rehearsed.h"

#include "ui/Group.h"

COMPONENT(Rehearsed, Component, )

void Rehearsed::Rehearse() {
    rehearsal.Stop();
    rehearsal = DrawUnseen();
}

// Half a second: the page may still be fading in, and a card's face may still be looked for.
Routine Rehearsed::DrawUnseen() {
    isRehearsing = true;
    Apply();
    co_await Seconds{0.5};
    isRehearsing = false;
    Apply();
}

void Rehearsed::Show(bool value) {
    isShown = value;
    Apply();
}

void Rehearsed::Apply() {
    constexpr float unseen = 0.001f;  // less than one step of a colour
    Find<Group>()->SetOpacity(isShown ? 1 : isRehearsing ? unseen : 0);
}
