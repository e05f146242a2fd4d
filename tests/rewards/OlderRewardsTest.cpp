/*
 * Tests the fifteen-day login, the seven daily slots, the popup that reveals cards and the date
 * panel for developers. Nearly all of it hangs on the clock: a case starts on a fixed first day
 * and then moves the clock by whole days, also backwards. The rules are checked first through
 * their logic, then the same rewards are claimed through scripted journeys.
 */
#include "data/players/PlayerRepository.h"
#include "data/pools/PoolDailyRepository.h"
#include "rewards/older/FifteenDaysLogic.h"
#include "rewards/older/OpenClaimCard.h"
#include "rewards/older/SevenSlotsLogic.h"
#include "rewards/older/TimeForTest.h"
#include "shell/screens/ScreenManager.h"
#include "shell/settings/PopupSettings.h"
#include "state/preferences/DatetimePreferConfig.h"
#include "state/preferences/ProfilePreferences.h"
#include "state/preferences/RewardPreferences.h"
#include "state/session/LocalCachingHome.h"
#include "tests/fixtures/Claims.h"
#include "tests/fixtures/Journey.h"
#include "tests/fixtures/LookAt.h"
#include "tests/fixtures/OnTheHub.h"
#include "ui/Button.h"
#include "ui/Layout.h"

namespace {
const DateTime first(2024, 5, 1, 10);

// The clock is set before the hub starts, so that whatever counts from the first start counts from
// this day.
void Start() {
    WakeAt(first);
    StartOnTheHub();
}
// Days count from 0, so day 14 is the fifteenth, and a negative day lies before the start. Just
// the clock moves; unlike WakeAt, this doesn't ask for the server time or let any pass.
void GoToDay(int day) { Clock::Set(first.AddDays(day)); }
// The layout is put below the popups, so the hub must have been started first.
Ref<Object> Make(const std::string& layout) { return Layout::Instantiate("rewards/older/" + layout, &PopupSettings::Instance->object()); }

// Keeps the order in which the players were given. The id must be known, as the result is used
// without a check.
std::vector<int> Ratings(const Reward& reward) {
    std::vector<int> ratings;
    for (const int id : reward.players) ratings.push_back(PlayerRepository::GetPlayerWithID(id)->OVR);
    return ratings;
}
}  // namespace

TEST_CASE("Older rewards: fifteen days pay their phase's sums, alone or together") {
    Start();
    GoToDay(14);
    struct Case {
        int phase, coins, exp;
        std::vector<int> alone, together;
    };
    // Coins and experience must be the same whether the days are claimed alone or together. The
    // players differ between the two ways, so each has its own list of ratings.
    for (const Case& c : {Case{1, 3110, 1670, {77, 80, 83, 85}, {78, 80, 83, 85}},
                          {2, 6210, 3320, {77, 80, 83, 87}, {78, 80, 83, 84}},
                          {3, 9300, 4980, {77, 80, 83, 89}, {78, 80, 83, 84}}}) {
        RewardPreferences::SetDailyPhase(c.phase);
        RewardPreferences::SetDailyReward({});
        Reward alone;
        // Halving the counter gives the days 0, 0, 1, 1 up to 14, 14: each is claimed twice, and
        // the second claim must add nothing.
        for (int twice = 0; twice < 30; twice++) alone += FifteenDaysLogic::Claim(twice / 2);
        // Clears what was claimed, so that all fifteen days are open again for the claim in one
        // go.
        RewardPreferences::SetDailyReward({});
        const Reward together = FifteenDaysLogic::ClaimAll();
        CHECK(std::tuple(alone.coins, alone.exp, Ratings(alone)) == std::tuple(c.coins, c.exp, c.alone));
        CHECK(std::tuple(together.coins, together.exp, Ratings(together)) == std::tuple(c.coins, c.exp, c.together));
        CHECK_FALSE(FifteenDaysLogic::CheckClaimAll());
    }
}

TEST_CASE("Older rewards: a cycle's end pays what is open and begins anew, whatever was claimed") {
    Start();
    GoToDay(-1);
    // With the clock before the first day, nothing is open.
    CHECK_FALSE(FifteenDaysLogic::CheckClaimAll());
    GoToDay(3);
    // On day 3 the days 0 to 3 are open. Day 4 is still to come and pays nothing, and the login
    // pays nothing because the cycle hasn't ended.
    CHECK(FifteenDaysLogic::Claim(0).coins == 210);
    CHECK(FifteenDaysLogic::Claim(4).IsEmpty());
    CHECK(FifteenDaysLogic::CheckDailyLogin().IsEmpty());

    ProfilePreferences::SetPlayerLevel(LocalCachingHome::PlayerLevel = {30, 0}, false);
    // Day 15 is the first one past the cycle's days 0 to 14.
    GoToDay(15);
    const Gains gains;
    FifteenDaysLogic::CheckDailyLogin();
    // The rest of the cycle is paid by the login: 3110 less the 210 claimed by hand. The new
    // cycle's first day then pays 410 coins, where the old one's paid 210.
    CHECK(gains.Amounts().coins == 3110 - 210);
    CHECK(gains.Cards() == 4);
    CHECK(FifteenDaysLogic::ClaimAll() == Reward{.coins = 410});

    // Without a stored first day the login pays nothing and the count starts at day 0.
    DatetimePreferConfig::FirstDayDailyKey.Delete();
    CHECK(FifteenDaysLogic::CheckDailyLogin().IsEmpty());
    CHECK(FifteenDaysLogic::CurrentDay() == 0);
}

TEST_CASE("Older rewards: seven slots go day by day, and a missed day begins them anew") {
    Start();
    const auto pool = [] { return PoolDailyRepository::GetListPoolDaiLy().size(); };
    const auto before = pool();
    // Coins on each day; 0 is a player.
    for (const auto& [day, coins] :
         {std::pair(0, 50), {2, 50}, {3, 75}, {4, 100}, {5, 0}, {6, 125}, {7, 150}, {8, 0}, {9, 50}, {10, 75}, {-5, 50}, {-4, 75}}) {
        CAPTURE(day);
        GoToDay(day);
        const auto reward = SevenSlotsLogic::Claim();
        REQUIRE(reward);
        CHECK(std::pair(reward->coins, reward->players.empty()) == std::pair(coins, coins > 0));
        CHECK_FALSE(SevenSlotsLogic::Claim());
    }
    // The two players, on days 5 and 8, were each taken out of the pool.
    CHECK(pool() == before - 2);

    // The row from days -5 and -4 goes on, so day -3 pays the third slot. The fourth would be a
    // player, but with an empty pool it pays 150 coins.
    Database::Execute("DELETE FROM POOLDAILY");
    for (const auto& [day, coins] : {std::pair(-3, 100), {-2, 150}}) {
        GoToDay(day);
        CHECK(SevenSlotsLogic::Claim() == Reward{.coins = coins});
    }
}

TEST_CASE("Older rewards: the fifteen days are played") {
    Start();
    GoToDay(4);
    ScreenManager::Instance->Show("DailyLoginScreen");
    const Gains gains;
    CHECK(PlayJourney("rewards/fifteen-days") == "");
    CHECK(gains.Amounts().coins == 210 + 410);
    CHECK(gains.Cards() == 2);
}

TEST_CASE("Older rewards: the seven slots are played") {
    Start();
    const auto panel = Make("DailyRewardPanel");
    const Gains gains;
    CHECK(PlayJourney("shop/seven-slots") == "");
    CHECK(gains.Amounts().coins == 50);
    CHECK_FALSE(panel->IsActive());

    // Counted from 0, slot 3 is the first one with a player, so this click must bring a card and
    // open its screen.
    DatetimePreferConfig::SetDaiLyReward(3);
    GoToDay(3);
    PopupSettings::Instance->ActivePopup(panel);
    panel->FindChild("btnGetDailyReward")->Find<Button>()->Click();
    Pass(0.5);
    CHECK(gains.Cards() == 1);
    CHECK(ScreenManager::Instance->Current()->object().name == "OpenCardScreen");
}

TEST_CASE("Older rewards: the reveal popup pays what it shows") {
    Start();
    const auto popup = Make("OpenClaimCard");
    const Gains gains;
    // The first four numbers are experience, then come the coins and two players. The 0 and the -5
    // are neither shown nor paid.
    OpenClaimCard::Instance->SetReward({10, 0, -5, 40, 500, 7052, 6062});
    CHECK(Shown("tmpCountCoinOrGem", *popup) == std::vector<std::string>{"x10", "x40", "x500"});
    // Everything is paid by SetReward itself, before the popup is played through.
    CHECK(gains.Amounts() == Reward{.coins = 500, .gk = 10, .fw = 40});
    CHECK(gains.Cards() == 2);
    CHECK(PlayJourney("shop/claim-cards") == "");
    CHECK_FALSE(popup->IsActive());
}

#ifndef NDEBUG
// This case exists only in builds without NDEBUG. A month of 13 becomes January and 30 February
// becomes the 1st, while an empty field or the year 0 gives no date at all.
TEST_CASE("Older rewards: the developer's date is mended or refused") {
    Start();
    const auto panel = Make("TimeForTest");
    const auto fields = AllOf<InputField>(*panel);
    const std::vector<std::pair<std::array<const char*, 3>, std::optional<DateTime>>> cases{{{"2026", "13", "5"}, DateTime(2026, 1, 5)},
                                                                                            {{"2025", "2", "30"}, DateTime(2025, 2, 1)},
                                                                                            {{"2025", "", "3"}, {}},
                                                                                            {{"0", "1", "1"}, {}}};
    for (const auto& [typed, date] : cases) {
        // Otherwise the date of the round before could remain and hide whether this input was
        // refused.
        TimeForTest::dateTimeTest.reset();
        for (int i = 0; i < 3; i++) fields.at(i)->SetText(typed[i]);
        panel->Find<TimeForTest>()->GetTimeFromText();
        CHECK(TimeForTest::dateTimeTest == date);
    }
    Pass(0.5);
    CHECK(LookAt("older-test-date") == "");
}
#endif
