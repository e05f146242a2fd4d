/*
 * Binds the login calendar's three panels to the data manager. InitUi first asks the manager to
 * follow the clock, and fills the month, the reward panel and the login points only if that
 * succeeds. A claim goes to the manager, shows what it returned, and then redraws from the
 * manager's state.
 */
#include "rewards/calendar/DailyRewardScreen.h"

#include "rewards/calendar/BottomUiTotalClaimDailyReward.h"
#include "rewards/calendar/DailyRewardDataManager.h"
#include "rewards/calendar/MonthPanels.h"
#include "rewards/calendar/RightUiGenerateRewardDayPanel.h"
#include "services/Services.h"
#include "shell/sound/SoundMaster.h"

COMPONENT(DailyRewardScreen, BaseScreen,
          FIELDS(calendar, instructionObject, holderAllMonthDailyPanel, rightUiGenerateRewardDayPanel, bottomUiTotalClaimDailyReward)
              HANDLERS(OnClaimRewardDaily, ShowInstruction))

bool DailyRewardScreen::Reload() {
    InitUi();
    return true;
}

void DailyRewardScreen::InitUi() {
    calendar->SetActive(DailyRewardDataManager::Instance->FollowClock());
    // The panels read the current day, so they are left unfilled when the clock couldn't be
    // followed.
    if (!calendar->IsActive()) return;
    holderAllMonthDailyPanel->SetUiOnStart(1);
    rightUiGenerateRewardDayPanel->InitPanel();
    bottomUiTotalClaimDailyReward->InitUi();
}

void DailyRewardScreen::OnClaimRewardDaily() {
    DailyRewardDataManager& days = *DailyRewardDataManager::Instance;
    if (const auto reward = days.ClaimToday()) {
        Analytics::Get().Send("Claim_Day_" + std::to_string(days.CURRENT_DAY()));
        reward->Show();
    }
    // Redrawn even when nothing was claimed; this also turns the schedule back to month 1.
    InitUi();
}

void DailyRewardScreen::ShowInstruction() {
    SoundMaster::SoundClick();
    instructionObject->SetActive(true);
}

void DailyRewardScreen::OnClaimPointReward(int milestone) {
    if (const auto reward = DailyRewardDataManager::Instance->ClaimMilestone(milestone)) reward->Show();
    bottomUiTotalClaimDailyReward->InitUi();
}
