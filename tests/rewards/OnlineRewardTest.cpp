/*
 * Drives the online rewards through OnlineRewardLogic and through the open screen, with the
 * seconds online and the clock set by hand. Payments are read as what was gained since a Gains
 * object was made, so that object has to exist before the claim.
 */
#include "rewards/online/OnlineRewardScreen.h"
#include "shell/screens/ScreenManager.h"
#include "state/preferences/DatetimePreferConfig.h"
#include "state/preferences/RewardPreferences.h"
#include "tests/fixtures/Claims.h"
#include "tests/fixtures/OnTheHub.h"
#include "tests/fixtures/WaitingClock.h"

TEST_CASE("Online rewards: a reached tier pays once, and goes to the end of the list") {
    StartOnTheHub();
    RewardPreferences::SetTimeOnlineReward(1250);
    const Gains gains;
    // At 1250 seconds tier 1 is reached and tier 3 is not, so of these three claims only the first
    // pays, and only tier 1 moves behind tier 5.
    for (const int tier : {1, 1, 3}) OnlineRewardLogic::Claim(tier);
    CHECK(gains.Amounts() == Reward{.coins = 1000, .df = 20, .energy = 10});
    std::vector<int> order;
    for (const RewardOnline& record : OnlineRewardLogic::List()) order.push_back(record.tier);
    CHECK(order == std::vector{0, 2, 3, 4, 5, 1});

    RewardPreferences::SetTimeOnlineReward(2700);
    CHECK(OnlineRewardLogic::Claim(4) == Reward{.coins = 3000, .gk = 50, .df = 50, .mf = 50, .fw = 50, .standard = 1});
}

TEST_CASE("Online rewards: the open screen follows the clock") {
    WakeAt({2024, 5, 1, 18, 56});
    StartOnTheHub();
    RewardPreferences::SetOnlineRewardClaim({1});
    RewardPreferences::SetTimeOnlineReward(598);
    ScreenManager::Instance->Show("OnlineRewardScreen");
    // 598.5 seconds are still too few for the first row; the two seconds passed after the refusal
    // are enough.
    Pass(0.5);
    CHECK(Shown("txtTimeRefresh").at(0).starts_with("5h 3m "));
    const auto row = AllOf<ItemRewardOnline>().at(0);
    row->ClickClaimReward();
    CHECK(Sees("Not enough time, keep playing the game!"));
    Pass(2);
    const Gains gains;
    row->ClickClaimReward();
    CHECK(gains.Amounts().coins == 1000);

    RewardPreferences::SetTimeOnlineReward(7265);
    CHECK(Shown("txtTimeCurrentOnline").at(0) == "121m 05s");
    // The new day sets the time online back to zero and forgets the claims, so tier 0 leads the
    // list again.
    WakeAt({2024, 5, 2});
    CHECK(Shown("txtTimeRefresh").at(0).starts_with("23h 59m "));
    CHECK(Shown("txtTimeCurrentOnline").at(0) == "00m 00s");
    CHECK(OnlineRewardLogic::List().front().tier == 0);
}

TEST_CASE("Online rewards: before the clock knows the day nobody knows when new ones come") {
    MakeWaitingClock();
    StartOnTheHub();
    // A saved day alone gives no countdown; the clock itself has to know the time.
    DatetimePreferConfig::SetDailyMatch({2024, 5, 1});
    ScreenManager::Instance->Show("OnlineRewardScreen");
    Pass(0.5);
    CHECK(Shown("txtTimeRefresh").at(0) == "--:--");
}
