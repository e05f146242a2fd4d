/*
 * Tests the battle pass by setting the clock and the stored day count, then asking the logic what
 * is left of the season. LoadDataTimerBattlePass counts the days that have gone by and starts a
 * new season when none is left; experience and claims depend on the season this leaves. Both the
 * stored level and the rewards are checked, since a new season must reset the one and offer the
 * others again. The last test claims through the screen instead of the logic.
 */
#include "data/missions/DailyMissionRepository.h"
#include "passes/battle/BattlePassConfig.h"
#include "passes/battle/BattlePassLogic.h"
#include "rewards/missions/MissionLogic.h"
#include "services/Http.h"
#include "shell/screens/ScreenManager.h"
#include "state/preferences/BattlePassPreferConfig.h"
#include "tests/fixtures/Journey.h"
#include "tests/passes/StarPass.h"

using Stored = BattlePassPreferConfig;

static constexpr int bonusOfDay = 25;  // for the login, as soon as the hub is seen

TEST_CASE("Passes: the battle pass counts its days, and starts over each time") {
    StartInMay();
    WakeAt(DateTime(2024, 5, 10, 10));
    // The day is May 10. Without a counted date all 30 days remain; counted on May 9, 5 days
    // become 4; counted today they stay 5. When the last day has run out, a new season begins with
    // 30 days at level 1, whichever index the old one had.
    const struct {
        DateTime counted;
        int days, index, left, level;
    } cases[]{{DateTime(), 30, 0, 30, 7},
              {DateTime(2024, 5, 9), 5, 0, 4, 7},
              {DateTime(2024, 5, 10), 5, 0, 5, 7},
              {DateTime(2024, 5, 8), 1, 0, 30, 1},
              {DateTime(2024, 5, 9), 1, 1, 30, 1}};
    for (const auto& c : cases) {
        Stored::SetBattlePassTime(c.counted);
        Stored::SetBattlePassDayCount(c.days);
        Stored::SetBattlePassIndex(c.index);
        Stored::SetBattlePassLevel({7, 0}, false);
        // Opening twice on one day must count that day only once.
        for (int opening = 0; opening < 2; opening++) CHECK(BattlePassLogic::LoadDataTimerBattlePass() == c.left);
        CHECK(Stored::GetBattlePassLevel()[0] == c.level);
    }

    std::vector<int> headliners;
    // A day count of 0 ends the season at once. The first premium reward then changes, and two
    // seasons later it is the same again.
    for (int season = 0; season < 3; season++) {
        headliners.push_back(BattlePassLogic::Strip().At(BattlePassConfig::Premium, 0).amount);
        Stored::SetBattlePassDayCount(0);
        BattlePassLogic::LoadDataTimerBattlePass();
    }
    CHECK(headliners[0] != headliners[1]);
    CHECK(headliners[0] == headliners[2]);
}

TEST_CASE("Passes: what is earned after the battle pass's last day belongs to the next season") {
    StartInMay();
    Stored::AddExpBattlePass(200);
    WakeAt(DateTime(2024, 6, 3, 10));
    // June 3 lies beyond the 30 days, and this comes before anything has opened the pass. The
    // season must therefore change before the 10 are added: they stay, with the login's 25, and
    // the 200 from May are gone.
    Stored::AddExpBattlePass(10);
    CHECK(BattlePassLogic::LoadDataTimerBattlePass() == 30);
    CHECK(Stored::GetBattlePassLevel() == Ints{1, 10 + bonusOfDay});
}

TEST_CASE("Passes: a battle pass lasts 30 days by the game's clock, though the device's is some seconds behind") {
    StartInMay();
    Stored::SetBattlePassTime({2024, 5, 1, 10});  // as a new game stores it
    Stored::SetBattlePassDayCount(30);
    Stored::AddExpBattlePass(200);
    // 29 days after May 1, 30 - 29 = 1 day is left.
    WakeAt({2024, 5, 30, 23, 59, 50});
    CHECK(BattlePassLogic::LoadDataTimerBattlePass() == 1);
    // The server is already in May 31 while the device shows 23:59:55, so the 10 points belong to
    // the new season. When the device passes midnight itself, that must not cost another day: 30
    // remain, not 29.
    HttpFunction::Add("getServerTime", [](const HttpParameters&) { return std::string(R"({"serverTime": "2024-05-31T00:00:02Z"})"); });
    WakeAt({2024, 5, 30, 23, 59, 55});
    Stored::AddExpBattlePass(10);
    WakeAt({2024, 5, 31, 0, 0, 2});
    CHECK(BattlePassLogic::LoadDataTimerBattlePass() == 30);
    CHECK(Stored::GetBattlePassLevel() == Ints{1, 10 + bonusOfDay});
}

TEST_CASE("Passes: the battle pass gives one bonus a day, and each reward once") {
    StartInMay();
    Database::Execute("UPDATE DAILYMISSION SET STATUS = 1");
    for (int opening = 0; opening < 10; opening++) BattlePassLogic::AddMissionBonuses();
    CHECK(Stored::GetBattlePassLevel() == Ints{1, 25});
    WakeAt(DateTime(2024, 5, 2, 10));
    Database::Execute("UPDATE DAILYMISSION SET STATUS = 1");
    for (const DailyMission& mission : DailyMissionRepository::GetAllDailyMissions()) MissionLogic::Claim(MissionKind::Daily, mission.ID);
    BattlePassLogic::AddMissionBonuses();
    CHECK(Stored::GetBattlePassLevel() == Ints{2, 13});
    CHECK_FALSE(BattlePassLogic::Claim(0, 3));

    // Each round is one season with its own cards. 4000 points fill the last level, one reward is
    // claimed alone and ClaimAllCollect takes the rest, so a second call finds nothing.
    // ReLoadBattlePass then makes the same tier claimable again.
    for (const Ints& players : {Ints{7646, 28, 5645, 148, 5325, 5962, 7646}, Ints{7647, 4138, 215, 363, 4193, 7268, 7647}}) {
        Stored::AddExpBattlePass(4000);
        CHECK(BattlePassLogic::Strip().exp == BattlePassLogic::Strip().expOfLevel);
        CHECK(BattlePassLogic::Claim(0, 3).reward == Reward{.coins = 1000});
        CHECK_FALSE(BattlePassLogic::Claim(0, 3));
        CHECK(BattlePassLogic::ClaimAllCollect().reward.players == players);
        CHECK_FALSE(BattlePassLogic::ClaimAllCollect());
        Stored::ReLoadBattlePass();
    }
}

TEST_CASE("Passes: the battle pass has paid when its reveal begins") {
    StartInMay();
    Stored::AddExpBattlePass(200);
    // Made before the screen is shown, so that it counts what the journey brings in.
    const Gains gains;
    ScreenManager::Instance->Show("BattlePassScreen");
    REQUIRE(PlayJourney("passes/battle-pass") == "");
    CHECK(gains.Amounts() == Reward{.coins = 4000, .gems = 45, .gk = 150, .df = 150});
    CHECK(gains.Cards() == 1);
}
