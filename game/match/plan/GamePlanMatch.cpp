/*
 * Runs the game plan page in two forms, told apart by whether objTimeToNext is active. Enabling
 * the page sets the first form, with Ready and the quick build, and the opening at half-time turns
 * that into the second, with Close. Once the match has started, Back closes the page and ends the
 * changes; before that it only asks about quitting.
 */
#include "match/plan/GamePlanMatch.h"

#include "base/Random.h"
#include "match/MatchScreen.h"
#include "match/live/MatchTimer.h"
#include "match/plan/GamePlanInMatchPanel.h"
#include "match/plan/PopupGamePlanController.h"
#include "match/popups/PopupMatchController.h"
#include "match/rules/MatchDeck.h"
#include "match/start/PlayerConditionSummaryPanel.h"
#include "services/Services.h"
#include "shell/sound/SoundMaster.h"
#include "shop/ads/AdmobAdsScript.h"
#include "state/preferences/RewardPreferences.h"

COMPONENT(GamePlanMatch, Component,
          FIELDS(btnReady, objTimeToNext, btnQuickBuild, playerConditionSummaryPanel) HANDLERS(ClickMain, Back, SetTimeToNext))

bool GamePlanMatch::TakeAdTurn() {
    const int left = RewardPreferences::GetNumberAdsMatch();
    // A stored 2 becomes 1 and brings no advertisement. A stored 0 makes this the match with one,
    // and a new count is drawn.
    RewardPreferences::SetNumberAdsMatch(left != 0 ? left - 1 : Random("advertisements").Between(4, 5));
    return left == 0;
}

void GamePlanMatch::OnStart() {
    if (TakeAdTurn()) {
        AdmobAdsScript::ShowAdsInMatch();
        Analytics::Get().Send("Ad_Reward");
    }
    playerConditionSummaryPanel->OnOpenPanel();
}

void GamePlanMatch::OnEnable() {
    object().FindChild("home")->SetActive(!MatchDeck::HasStarted());
    objTimeToNext->SetActive(false);
    btnQuickBuild->SetActive(true);
    btnReady->Label()->SetKey("Ready");
    btnReady->SetLook("yellow");
    Find<PlanPopups>()->DeActiveWithFade();
    Find<GamePlanInMatchPanel>()->LoadPlayByFormation();
}

void GamePlanMatch::OnOpenGamePlaneBreakTime() {
    // Has to come first, because OnEnable sets the look of the first form and the lines below
    // override it.
    object().SetActive(true);
    objTimeToNext->SetActive(true);
    btnQuickBuild->SetActive(false);
    btnReady->Label()->SetKey("Close");
    btnReady->SetLook("white");
}

void GamePlanMatch::ClickMain() {
    if (Find<GamePlanInMatchPanel>()->isDragging) return;
    objTimeToNext->IsActive() ? Back() : MatchScreen::Instance->Ready();
}

void GamePlanMatch::Back() {
    if (!MatchDeck::HasStarted()) return Find<PopupGamePlanController>()->OpenPopupQuit(false);
    PopupMatchController::Instance->ClosePopup();
    object().SetActive(false);
    MatchDeck::EndChanges();
}

void GamePlanMatch::SetTimeToNext() {
    // Closes the page and ends the changes before the second half starts.
    Back();
    MatchTimer::Instance->StartSecondHalfEvent();
}
