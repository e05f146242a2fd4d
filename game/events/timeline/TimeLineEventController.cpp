/*
 * Switches between the two tabs and offers the player at the end of each. ShowTab sets the tab
 * index, from which Phase derives the phase that the other methods work on, and then calls
 * LoadData. That refreshes the reward, the New Year lock, the screen's currencies and the visible
 * map. ClaimReward leaves the checks and the booking to TimelineLogic and shows the outcome.
 */
#include "events/timeline/TimeLineEventController.h"

#include "events/timeline/EventNewScreen.h"
#include "events/timeline/RoadMap.h"
#include "events/timeline/popups/PopupEventNewController.h"
#include "shell/frames/CountBar.h"
#include "shell/sound/SoundMaster.h"
#include "shell/widgets/ButtonSwitch.h"
#include "shop/offers/CatalogueCard.h"
#include "shop/reveal/OpenCardBattlePassScreen.h"

COMPONENT(TimeLineEventController, Component,
          FIELDS(maps, objButtonLockNewYear, objFireworks, objClaimed, btnClaimReward, cardReward, progress)
              HANDLERS(CLickButtonTab, ClaimReward, ClickLockNewYear))

void TimeLineEventController::CLickButtonTab(int i) {
    SoundMaster::SoundClick();
    // Tapping the open tab does nothing, so the map keeps its scroll position.
    if (i != _indexTab) ShowTab(i);
}

void TimeLineEventController::ShowTab(int i) {
    // Set before anything else, because Phase() reads it.
    _indexTab = i;
    for (int tab = 0; tab < std::ssize(maps); tab++) maps[tab]->object().SetActive(tab == i);
    objFireworks->SetActive(Phase() == TimelineLogic::NewYear);
    LoadData(false);
}

void TimeLineEventController::LoadData(bool isAfterMatch) {
    CheckRewardFinish();
    objButtonLockNewYear->SetActive(TimelineLogic::IsNewYearLocked());
    EventNewScreen::Instance->LoadData();
    maps.at(_indexTab)->Show(Phase());
    // Comes after Show, which on its first call makes the nodes and gives the map its width.
    if (!isAfterMatch) maps[_indexTab]->ScrollToCurrent(Phase());
}

void TimeLineEventController::SetAllNotCLick() { maps.at(_indexTab)->Select(nullptr); }

void TimeLineEventController::CheckRewardFinish() {
    using namespace TimelineLogic;
    // The main road has one node fewer at Christmas. This matches IsFinished: the bar is full
    // exactly when the claim opens.
    const int nodes = Phase() == Christmas ? lastStep - 1 : lastStep;
    ShowCatalogueCard(*cardReward, FinalPlayer(Phase()));
    // The step is the node still to be played, so one less has been done: step 1 shows 0. The
    // clamp covers counters that have run past the end.
    progress->Set(std::clamp(MainStep(Phase()) - 1, 0, nodes), nodes);
    objClaimed->SetActive(IsFinalClaimed(Phase()));
    btnClaimReward->object().SetActive(!IsFinalClaimed(Phase()));
    IsFinished(Phase()) ? btnClaimReward->SwitchToGreen() : btnClaimReward->SwitchToGray();
}

void TimeLineEventController::ClaimReward() {
    if (!TimelineLogic::IsFinished(Phase())) return PopupEventNewController::NoticeLock();
    const Purchase claim = TimelineLogic::ClaimFinal(Phase());
    // Refreshed before the outcome is looked at, so the button is up to date behind either the
    // notice or the card.
    CheckRewardFinish();
    if (!claim) return PopupEventNewController::NoticeRefusal(claim);
    OpenCardBattlePassScreen::Open(claim.reward);
}

void TimeLineEventController::ClickLockNewYear() {
    SoundMaster::SoundClick();
    PopupEventNewController::NoticeLockNewYear();
}
