/*
 * Marks daily rewards as claimed and keeps the online time, telling listeners when it changes.
 */
#include "state/preferences/RewardPreferences.h"

void RewardPreferences::ClaimReward(int idx) {
    Ints days = GetDailyReward();
    days.at(idx) = 1;
    SetDailyReward(days);
}

void RewardPreferences::SetTimeOnlineReward(int seconds) {
    if (seconds == 0) return;
    StoreTimeOnlineReward(seconds);
    onTimeOnline.Raise(seconds);
}

void RewardPreferences::ResetOnlineReward() {
    // The setter ignores 0, so the time is reset by deleting its key; no event is raised.
    TimeOnlineRewardKey.Delete();
    SetOnlineRewardClaim(Zeros(6));
}
