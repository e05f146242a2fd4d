/*
 * Shows one quest and acts on its button. SetDataItem keeps a copy of the row, and ClickButton
 * reads its STATUS: 1 claims through EventQuestLogic, another value leads towards the place where
 * the quest is done. After a claim the whole list is rebuilt, which replaces this item.
 */
#include "events/timeline/quests/DailyEventQuestItem.h"

#include "base/Numbers.h"
#include "data/missions/MissionNumbers.h"
#include "events/timeline/EventNewScreen.h"
#include "events/timeline/popups/PopupEventNewController.h"
#include "events/timeline/quests/DailyEventQuestMidPanel.h"
#include "events/timeline/quests/EventQuestLogic.h"
#include "rewards/shown/RewardCells.h"
#include "shell/frames/CountBar.h"
#include "shell/screens/ScreenManager.h"
#include "shell/sound/SoundMaster.h"
#include "shell/widgets/ButtonSwitch.h"
#include "state/session/HubGates.h"

COMPONENT(DailyEventQuestItem, Component, FIELDS(tmpMission, tmpStatus, imgStatus, rewards, btnClaim, objClaimed) HANDLERS(ClickButton))

void DailyEventQuestItem::SetDataItem(const DailyEventMission& missionItem) {
    // Has to be a copy, because the rows that DailyEventQuestMidPanel passes in last no longer
    // than its loop.
    _dailyEventMission = missionItem;
    const bool isClaimed = missionItem.CLAIM == 1;
    tmpMission->SetText(EventQuestLogic::Wording(missionItem));
    rewards->Show(EventQuestLogic::RewardOf(missionItem), isClaimed);
    // Share can pass 1 while STATUS is still 0: 25 of 20 gives 1.25, which is cut to 1.
    imgStatus->SetShare(std::min(EventQuestLogic::Share(missionItem), 1.f));
    objClaimed->SetActive(isClaimed);
    btnClaim->object().SetActive(!isClaimed);
    if (missionItem.STATUS == 0) return tmpStatus->SetText("(" + N0(missionItem.COMPLETED) + "/" + N0(missionItem.TARGET) + ")");
    tmpStatus->SetKey("(Done)");
    tmpStatus->SetColor({0x84, 0xFF, 0x5E});
    btnClaim->SwitchToGreen();
    btnClaim->Label()->SetKey("Claim");
}

void DailyEventQuestItem::ClickButton() { _dailyEventMission.STATUS == 1 ? Claim() : GoTo(); }

void DailyEventQuestItem::Claim() {
    const Purchase claim = EventQuestLogic::Claim(_dailyEventMission.ID);
    if (!claim) return PopupEventNewController::NoticeRefusal(claim);
    // Prevents a second press while the item is still fading out.
    btnClaim->GetButton()->SetResponsive(false);
    claim.reward.Show();
    SoundMaster::SoundClick(UiSound::Reward);
    EventNewScreen::Instance->LoadData();
    // The panel is looked up now and captured in place of this item, which LoadData destroys.
    Tween::Fade(Find<Group>(), 0, 0.8).Then([panel = object().FindAbove<DailyEventQuestMidPanel>()] { panel->LoadData(); });
}

void DailyEventQuestItem::GoTo() {
    using namespace DailyEventMissions;
    SoundMaster::SoundClick(UiSound::Select);
    const int type = _dailyEventMission.TYPE;
    if (type == Ads) return ScreenManager::Instance->HideAll();
    const bool isInSquad = type == Sales || type == PlayerLevels;
    // A type that leads to neither screen ends here, and nothing is hidden.
    if (!isInSquad && type != CampaignMatches && type != Goals) return;
    // Tested before the event screen is hidden, so that a refused user stays on the quests.
    if (isInSquad && !HubGates::IsOpen(HubGates::SquadList))
        return PopupEventNewController::ShowNoticeMessage("Squadlist is not Unlocked!");
    ScreenManager::Instance->Hide("EventNewScreen");
    ScreenManager::Instance->Show(isInSquad ? "SquadListScreen" : "CareerScreen");
}
