/*
 * Shows how far the login points have come along the row of milestones. InitUi reads points and
 * claims from the calendar and gives each element its index, which picks the milestone. A tap
 * sends that index up to the DailyRewardScreen above, and the element changes only when SetUi is
 * called again.
 */
#include "rewards/calendar/BottomUiTotalClaimDailyReward.h"

#include "rewards/calendar/DailyRewardDataManager.h"
#include "rewards/calendar/DailyRewardScreen.h"
#include "rewards/shown/ItemRank.h"
#include "shell/frames/CountBar.h"

COMPONENT(PointLoginRewardElement, Component, FIELDS(progressLoginSlider, cell, pointsText, claimButton) HANDLERS(Claim))
COMPONENT(BottomUiTotalClaimDailyReward, Component, FIELDS(totalDayClaimText, listPointLoginRewardElements))

void PointLoginRewardElement::SetUi(int number, int loginPoints, bool claimed) {
    milestone = number;
    const auto& milestones = DailyRewardDataManager::milestones;
    const auto& [points, kind, quantity] = milestones.at(milestone);
    const int from = milestone > 0 ? milestones[milestone - 1].points : 0;
    const bool isReached = loginPoints >= points;
    // Each bar covers only the stretch from the milestone before. For the one at 8 points, after
    // 5, a player with 6 points sees 1 of 3; with 2 points the clamp gives 0 of 3.
    progressLoginSlider->Set(std::clamp(loginPoints, from, points) - from, points - from);
    pointsText->SetText(points);
    cell->SetReward(kind, quantity);
    cell->SetReceived(isReached && claimed);
    claimButton->SetActive(isReached && !claimed);
}

void PointLoginRewardElement::Claim() { object().FindAbove<DailyRewardScreen>()->OnClaimPointReward(milestone); }

void BottomUiTotalClaimDailyReward::InitUi() {
    const DailyRewardDataManager& calendar = *DailyRewardDataManager::Instance;
    const int points = calendar.LoginPoints();
    totalDayClaimText->SetText(points);
    // at() throws if the layout has more elements than there are claim states.
    for (int i = 0; i < std::ssize(listPointLoginRewardElements); i++)
        listPointLoginRewardElements[i]->SetUi(i, points, calendar.HISTORY_REWARD_DAILY().ListPointClaimState.at(i) != 0);
}
