/*
 * Shows the strength of a side and the short-lived announcements next to it. The routine in
 * showing is both the fade and the sign of being busy: IsReady holds only once it has ended, and
 * ControlBoardManager waits for that before it calls SetUi.
 */
#include "match/board/TacticalElementInMatch.h"

#include "base/Numbers.h"
#include "motion/Tween.h"
#include "ui/layout/Theme.h"

COMPONENT(StrengthPanel, Component, FIELDS(csCurrentText, csDefaultText, listSpriteStateCs))
COMPONENT(TacticalElementInMatch, Component, OPTIONAL(nameTacticalText, bonusText2, iconImage))

void StrengthPanel::Show(int current, int reference) {
    csCurrentText->SetText(N0(current));
    csDefaultText->SetText("/" + N0(reference));
    // The comparison gives 0 or 1 as the index to light: 79 of 80 lights the first, 80 of 80 the
    // second.
    for (std::size_t i = 0; i < listSpriteStateCs.size(); i++) listSpriteStateCs[i]->SetActive(i == (current >= reference));
}

void TacticalElementInMatch::SetUi(const std::string& name, const Picture& icon, std::optional<int> valueBonus) {
    nameTacticalText->SetText(name);
    iconImage->SetPicture(icon);
    bonusText2->object().SetActive(valueBonus.has_value());
    if (valueBonus) {
        // Only the plus has to be added, since a negative number brings its own sign.
        bonusText2->SetText((*valueBonus > 0 ? "+" : "") + N0(*valueBonus));
        bonusText2->SetColor(Theme::ReadColor(*valueBonus < 0 ? "#FF8A78" : "lime"));
    }
    showing = DurationShow();
}

void TacticalElementInMatch::SetUiCs() {
    // A new measurement may come while the light is still on, so it starts over.
    showing.Stop();
    showing = DurationShow();
}

Routine TacticalElementInMatch::DurationShow() {
    Tween::Fade(object(), 1, 1).From(0.0f);
    co_await Seconds{2.5};
    Tween::Fade(object(), 0, 1);
    // Lasts as long as the fade-out, so the element isn't reused while still visible.
    co_await Seconds{1};
}
