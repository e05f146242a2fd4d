/*
 * Keeps the bubble and the countdown over a camp in step with what it has earned. Show picks the
 * camp and must come first; after that each passed hour and each claim leads back to CheckTime.
 */
#include "buildings/camps/LogicBuildingCamp.h"

#include "base/Numbers.h"
#include "buildings/UpgradeBuilding.h"
#include "buildings/camps/Camp.h"
#include "rewards/shown/RewardIcon.h"
#include "shell/widgets/Countdown.h"

COMPONENT(LogicBuildingCamp, Component,
          FIELDS(objRewards, timeNextReward, imgReward, txtReward, txtTimeRemain) HANDLERS(OnHour, ClaimRewardOut))

void LogicBuildingCamp::Show(const Camp& shown) {
    camp = &shown;
    object().SetActive(true);
    imgReward->SetPicture(RewardIcon(camp->kind));
    CheckTime();
}

void LogicBuildingCamp::CheckTime() {
    const int numberreward = camp->Amount();
    objRewards->SetActive(numberreward > 0);
    txtReward->SetText(N0(numberreward));
    // A full camp hides this: at 4 of 4 hours NextHour would name a fifth, which pays nothing.
    timeNextReward->SetActive(camp->Hours() < camp->cap);
    txtTimeRemain->Start(camp->NextHour());
}

void LogicBuildingCamp::OnHour() {
    CheckTime();
    UpgradeBuilding::Instance->Refresh();  // its page may be open
}

void LogicBuildingCamp::ClaimRewardOut() {
    // Coins claimed here are not tracked, unlike those claimed on the camp's page.
    const int amount = camp->Claim(false);
    CheckTime();
    if (amount > 0) Reward::Of(camp->kind, amount).Show();
}
