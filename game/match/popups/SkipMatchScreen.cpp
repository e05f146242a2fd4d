/*
 * Offers to skip the rest of the match and explains when that is not possible. MaySkip decides
 * both the look of the button and what a click does: minutes 30 and 84 pass, 29 and 85 do not.
 */
#include "match/popups/SkipMatchScreen.h"

#include "base/Texts.h"
#include "match/live/MatchTimer.h"
#include "match/popups/PopupMatchController.h"
#include "services/Services.h"
#include "shell/widgets/ButtonSwitch.h"
#include "shell/widgets/Overlay.h"

COMPONENT(SkipMatchScreen, Component, FIELDS(buttonSkipMatch, lblHint) HANDLERS(SkipMatchEvent))

constexpr const char* skipRule = "You can only skip match after 30 minutes and before 85 minutes";

void SkipMatchScreen::OnEnable() {
    const bool maySkip = MaySkip(MatchTimer::GetTimeMin());
    maySkip ? buttonSkipMatch->SwitchToYellow() : buttonSkipMatch->SwitchToGray();
    lblHint->SetKey(maySkip ? "Your team will have fewer chances." : skipRule);
}

void SkipMatchScreen::SkipMatchEvent() {
    // The gray look is not relied on; the rule is asked again at the click.
    if (!MaySkip(MatchTimer::GetTimeMin())) return Overlay::Notice(Texts::Find(skipRule));
    // Closing comes first, so the popup is gone and the clock resumed before the skip begins.
    PopupMatchController::Instance->ClosePopup();
    Analytics::Get().Send("InMatch_Skip_Match");
    MatchTimer::Instance->SkipMatch();
}
