#include "match/popups/SkipMatchScreen.h"

#include "base/Texts.h"
#include "match/live/MatchTimer.h"
#include "match/popups/PopupMatchController.h"
#include "services/Services.h"
#include "shell/widgets/ButtonSwitch.h"
#include "shell/widgets/Overlay.h"

COMPONENT(SkipMatchScreen, Component, FIELDS(buttonSkipMatch) HANDLERS(SkipMatchEvent))

void SkipMatchScreen::OnEnable() {
    MaySkip(MatchTimer::GetTimeMin()) ? buttonSkipMatch->SwitchToYellow() : buttonSkipMatch->SwitchToGray();
}

void SkipMatchScreen::SkipMatchEvent() {
    if (!MaySkip(MatchTimer::GetTimeMin()))
        return Overlay::Notice(Texts::Find("You can only skip match after 30 minutes and before 85 minutes"));
    PopupMatchController::Instance->ClosePopup();
    Analytics::Get().Send("InMatch_Skip_Match");
    MatchTimer::Instance->SkipMatch();
}
