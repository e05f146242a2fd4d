/*
 * Tests the first star pass from its arithmetic up to its screen: levels and weeks, the summing of
 * rewards, claims and purchases, saving and undoing, the change of periods, and damaged or missing
 * data. Most cases start on the hub on 1 May 2024, move the clock with WakeAt and drive the
 * missions through the hooks that the features call. Gains is created after the setup, so it
 * measures just what the claims under test pay. The last cases play journeys and random steps on
 * the screen.
 */
#include "data/store/JsonDataManager.h"
#include "passes/PassCalendar.h"
#include "passes/StarPassGenerateReward.h"
#include "passes/StarPassLevel.h"
#include "shell/screens/ScreenManager.h"
#include "state/preferences/RewardPreferences.h"
#include "storage/SavedFiles.h"
#include "storage/Storage.h"
#include "tests/fixtures/GameData.h"
#include "tests/fixtures/Journey.h"
#include "tests/passes/StarPass.h"
#include "tests/random/RandomPlayer.h"
#include "ui/Layout.h"

using enum StarPassMissionEnum;
using enum StarPassMissionSeasonEnum;
using Hooks = StarPassMissionClaimLogic;

TEST_CASE("Passes: levels and weeks") {
    // A level takes 125 points, and the result is held between 0 and 100: 12499 / 125 gives 99,
    // while 20000 would give 160 and stays at 100.
    for (const auto& [exp, level] : {std::pair(-5, 0), {124, 0}, {125, 1}, {12499, 99}, {12500, 100}, {20000, 100}})
        CHECK(StarPassLevel::Of(exp) == level);
    // Weeks run from Monday to Sunday and are numbered as in ISO 8601, by the year that holds
    // their Thursday. So 29 December 2025 is already in week 1, and 2 January 2027 is still in
    // week 53.
    const std::tuple<DateTime, const char*, int> weeks[]{{DateTime(2025, 3, 12, 14), "03/16/2025 23:59:59", 11},
                                                         {DateTime(2025, 3, 16, 10), "03/16/2025 23:59:59", 11},
                                                         {DateTime(2025, 3, 17), "03/23/2025 23:59:59", 12},
                                                         {DateTime(2025, 12, 29), "01/04/2026 23:59:59", 1},
                                                         {DateTime(2027, 1, 2), "01/03/2027 23:59:59", 53}};
    for (const auto& [day, end, number] : weeks) {
        CHECK(PassCalendar::EndOfWeek(day).ToText() == end);
        CHECK(PassCalendar::GetWeekOfYear(day) == number);
    }
}

TEST_CASE("Passes: what waits is summed level by level, each kind in its own place") {
    // 1749 points reach level 13, so the cells 0 to 13 wait and the one at place 14 does not.
    PassStrip strip = StarPassGenerateReward::StripOf(13 * 125 + 124, 0);
    RewardStarPassTypePack everyKind;
    // The amount equals the kind, so a kind that ends up in the wrong field shows in the sums. The
    // 22 coins exceed any single amount, since several kinds pay coins.
    for (int type = 0; type <= 13; type++) everyKind.ListLevelReward.push_back({type, type});
    everyKind.ListLevelReward.push_back({1, 1000});  // not reached
    HistoryClaimPackStarPass firstClaimed;
    // Just level 0 is marked as claimed, which removes the 500 coins. Levels past the end of the
    // list count as unclaimed, so player 77 at level 1 still waits.
    firstClaimed.ListClaim = {1};
    StarPassGenerateReward::AddTrack(strip, "", everyKind, {});
    StarPassGenerateReward::AddTrack(strip, "", {{{1, 500}, {13, 77}}}, firstClaimed);
    CHECK(strip.Waiting() == Reward{.coins = 22,
                                    .gems = 12,
                                    .gk = 2,
                                    .df = 5,
                                    .mf = 4,
                                    .fw = 3,
                                    .standard = 6,
                                    .silver = 7,
                                    .gold = 8,
                                    .platinum = 9,
                                    .players = {77, 13}});
    // Level 0 is claimed in one track and holds an amount of 0 in the other, so it does not count
    // as unclaimed.
    CHECK(strip.FirstUnclaimed() == 1);
    CHECK_THROWS_AS(StarPassGenerateReward::KindOf(14), std::out_of_range);
}

TEST_CASE("Passes: each level and each target pays once") {
    StartInMay();
    const Gains gains;
    REQUIRE(StarPass().ClaimLevel(0, StarPassDataManager::Value));
    // The first refusal is for a reward already taken, the second for a level that a club without
    // points has not reached.
    CHECK_FALSE(StarPass().ClaimLevel(0, StarPassDataManager::Value));
    CHECK_FALSE(StarPass().ClaimLevel(1, StarPassDataManager::Value));
    REQUIRE(StarPass().ClaimAll());
    CHECK_FALSE(StarPass().ClaimAll());
    CHECK(gains.Amounts() == Reward{.standard = 1, .silver = 1, .gold = 1});

    for (int i = 0; i < 3; i++) Hooks::UpdateRankUpPlayerMission();
    // A claim pays one target at a time, so three steps of progress take three claims. Once the
    // targets are used up, further progress pays nothing.
    for (const int paid : {50, 50, 50, 0}) CHECK(Hooks::ClaimWeeklyMission(RankUpPlayer) == paid);
    Hooks::UpdateRankUpPlayerMission();
    CHECK(Hooks::ClaimWeeklyMission(RankUpPlayer) == 0);
    CHECK(Hooks::ClaimSeasonMission(Spend500kCash) == 0);
    CHECK(PassExp() == 150);

    for (int i = 0; i < 4; i++) Hooks::UpdatePlayMatchMission();
    Hooks::UpdateContactPlayerMission();
    const auto list = StarPassDataManager::STAR_PASS_MISSION().ListWeeklyMission;
    // Missions that have moved come before ExhibitionNormal, which has not, and RankUpPlayer,
    // whose targets are all claimed, has sunk to place 13.
    for (const auto& [place, kind] : {std::pair(0, Login), {1, PlayMatch}, {2, ContactPlayers}, {3, ExhibitionNormal}, {13, RankUpPlayer}})
        CHECK(list.at(place).TypeMission == static_cast<int>(kind));

    // 150 + 12290 = 12440 points is level 99, so one level is left to buy. Buying none or two is
    // refused and costs nothing. Buying one adds 125 points, and the total may pass 12500.
    Reward{.gems = 5000, .passExp = 12290}.Pay();
    CHECK_FALSE(StarPassDataManager::BuyLevels(0));
    CHECK_FALSE(StarPassDataManager::BuyLevels(2));
    CHECK(StarPassDataManager::BuyLevels(1));
    CHECK(PassExp() == 12565);
    CHECK(gains.Amounts().gems == 5000 - 43);
}

TEST_CASE("Passes: what fails leaves neither progress nor claims") {
    StartInMay();
    // Progress reaches the file later than it reaches memory, so the game runs on briefly before
    // the file is read for comparison.
    Pass(0.1);
    const auto file = SavedFiles::Read("MissionStarPass.json");
    {
        // The transaction ends without a commit, so the 300000 must vanish from the progress held
        // in memory too. The next step therefore shows 2000 and not 302000.
        Transaction undone;
        Hooks::UpdateSpendMoneyMission(300000);
    }
    Hooks::UpdateSpendMoneyMission(2000);
    CHECK(MissionOf(Spend300kCash).Current == 2000);
    CHECK(SavedFiles::Read("MissionStarPass.json") == file);
    // Pausing the app writes the progress that had been waiting in memory.
    App::Pause(true);
    CHECK(SavedFiles::Read("MissionStarPass.json") != file);
    CHECK(MissionOf(Spend300kCash).Current == 2000);

    Reward{.passExp = 12500}.Pay();
    const Reward waiting = StarPass().CalculateDataSummary();
    // Without his catalogue row the second player cannot be paid. Taking the second lets rewards
    // before him be paid first, so the checks below show that those are undone as well and that
    // the whole sum still waits.
    Database::Execute("DELETE FROM Players WHERE ID = ?", waiting.players.at(1));
    const Gains gains;
    CHECK_FALSE(StarPass().ClaimAll());
    CHECK(gains.Amounts() == Reward{});
    CHECK(gains.Cards() == 0);
    CHECK(StarPass().CalculateDataSummary() == waiting);
}

TEST_CASE("Passes: days, weeks and seasons begin while the game is open") {
    StartInMay();
    CHECK(RewardPreferences::GetLastWeekStarPass() == "05/05/2024 23:59:59");
    // The day's login was counted at the start, so following the clock again on the same day must
    // not add another.
    StarPass().FollowClock();
    CHECK(MissionOf(Login).Current == 1);
    Hooks::UpdateContactPlayerMission();
    Hooks::ClaimWeeklyMission(Login);
    ScreenManager::Instance->Show("StarPassScreen");

    struct {
        DateTime time;
        int loginsOfWeek, loginsOfSeason, signedInSeason, exp;
    } const steps[]{{DateTime(2024, 5, 5, 23), 2, 2, 1, 30}, {DateTime(2024, 5, 6, 1), 1, 3, 1, 30}, {DateTime(2024, 6, 1, 1), 1, 1, 0, 0}};
    for (const auto& step : steps) {
        CAPTURE(step.time.ToText());
        WakeAt(step.time);
        CHECK(MissionOf(Login).Current == step.loginsOfWeek);
        CHECK(MissionOf(Login7Day).Current == step.loginsOfSeason);
        CHECK(MissionOf(Contact20Players).Current == step.signedInSeason);
        CHECK(PassExp() == step.exp);
        CHECK(Sees(std::to_string(step.exp) + "/125"));
    }

    // A flight west, and the way back to June.
    Hooks::ClaimWeeklyMission(Login);
    // Going back to 31 May must not bring the old season back or wipe the new one, and the second
    // arrival on 1 June must not count another login.
    for (const DateTime time : {DateTime(2024, 5, 31, 20), DateTime(2024, 6, 1, 3)}) {
        WakeAt(time);
        StarPass().FollowClock();
        CHECK(PassExp() == 30);
        CHECK(MissionOf(Login7Day).Current == 1);
    }
    // The month is the same but the year is not, so comparing months alone would keep the 30
    // points.
    WakeAt(DateTime(2025, 6, 1, 3));
    CHECK(PassExp() == 0);
}

TEST_CASE("Passes: fourteen months have their tracks, and no level pays for itself") {
    StartInMay();
    for (int month = 0; month < 14; month++) {
        // Months are added to the first of June before the day is taken off, so the result is the
        // last day of a month whatever its length, at 22:00, two hours before the season ends.
        const DateTime lastDay = DateTime(2024, 6, 1, 22).AddMonths(month).AddDays(-1);
        CAPTURE(lastDay.ToText());
        WakeAt(lastDay);
        CHECK(StarPass().dateChecker->REMAIN_TIME_SEASON().TotalHours() == doctest::Approx(2).epsilon(0.01));
        CHECK(StarPass().dateChecker->REMAIN_TIME_WEEK() > TimeSpan());
        CHECK(StarPass().dateChecker->REMAIN_TIME_WEEK().TotalHours() < 2.1);  // the season's end takes the week with it
        CHECK(PassExp() == 0);
        // 12500 points reach level 100, so the strip's whole sum can be checked below.
        StarPassDataManager::AddPointToPlayer(12500);
        const PassStrip strip = StarPass().Strip();
        int mostGems = 0, emptyCells = 0;
        for (int level = 0; level <= 100; level++) {
            Reward ofLevel;
            for (const PassTrack& track : strip.tracks) {
                // at() checks that the track has a cell for this level before the next line reads
                // the same cell unchecked.
                emptyCells += track.cells.at(level).Gives().IsEmpty();
                ofLevel += track.cells[level].Gives();
            }
            mostGems = std::max(mostGems, ofLevel.gems);
        }
        CHECK(emptyCells == 0);
        // The gems of a level are summed over the tracks. If they came to the price of a level,
        // buying levels would cost nothing.
        CHECK(mostGems < StarPassLevel::gems);
        const Reward all = strip.Waiting();
        CHECK(all.CanBePaid());
        CHECK(std::set(all.players.begin(), all.players.end()).size() == 2);
    }
}

TEST_CASE("Passes: damaged records count as missing, and short ones are mended") {
    StartInMay();
    // Months count from 0, so 4 is May and the record belongs to the running season. 250 points
    // reach level 2. The claim list covers just level 0, so level 2 can still be claimed and level
    // 0 cannot.
    SavedFiles::Write("HistoryStarPass.json", R"({"totalExp": 250, "RegularHistory": {"ListClaim": [1]}, "currentMonth": 4})");
    // Of these three missions one is kept: the first has no targets, the second a target of 0 and
    // the third a target of 5.
    SavedFiles::Write("MissionStarPass.json", R"({"ListWeeklyMission": [{"TypeMission": 1}, {"TypeMission": 5, "ListTarget": [0]},
                                                  {"TypeMission": 6, "ListTarget": [5]}]})");
    StarPass().FollowClock();
    CHECK(StarPassDataManager::STAR_PASS_MISSION().ListWeeklyMission.size() == 1);
    CHECK(StarPass().ClaimLevel(2, StarPassDataManager::Regular));
    CHECK_FALSE(StarPass().ClaimLevel(0, StarPassDataManager::Regular));

    // Neither text is valid JSON, so both records start afresh: no points, and new missions in
    // which today's login is ready to claim.
    for (const char* name : {"HistoryStarPass.json", "MissionStarPass.json"}) SavedFiles::Write(name, "{ broken");
    StarPass().FollowClock();
    CHECK(PassExp() == 0);
    CHECK(MissionOf(Login).IsReady());
}

TEST_CASE("Passes: without the server's time nothing is stored, and signing works") {
    const GameData data;
    Object::Create("files", &Object::Root())->Add<JsonDataManager>();
    const auto holder = Object::Create("pass", &Object::Root());
    holder->Add<StarPassDataManager>()->dateChecker = holder->Add<DateChecker>();
    // Month 9 would be an old season if the time were known. As it is not, the record has to stay
    // as it is, byte for byte.
    const std::string october = R"({"totalExp": 3000, "currentMonth": 9})";
    SavedFiles::Write("HistoryStarPass.json", october);
    StarPass().FollowClock();
    const Gains gains;
    // Signing a player also reports to the missions, which cannot be started yet. He must arrive
    // all the same, and no mission file may appear.
    Reward{.players = {7853}}.Pay();
    CHECK(gains.Cards() == 1);
    CHECK(SavedFiles::Read("HistoryStarPass.json") == october);
    CHECK_FALSE(SavedFiles::Exists("MissionStarPass.json"));
    Layout::Instantiate("passes/star/StarPassScreen", &Object::Root());
    CHECK(Sees("Loading.."));
    CHECK_FALSE(Sees("Claim all"));
}

TEST_CASE("Passes: a mission, a reward, ten levels for gems, and all the rest") {
    StartInMay();
    // 430 gems are the price of ten levels at 43 each. Subtracting what is held makes the sum
    // exact whatever the club started with.
    Reward{.gems = 430 - Wallet::Held(RewardKind::Gems), .passExp = 975}.Pay();
    const Gains gains;
    Reward expected{.gems = -430};
    // The journey ends at 975 + 1250 for ten levels + 30 for the mission = 2255 points, which is
    // level 18. Without the mission's 30 it would be level 17.
    for (const PassTrack& track : StarPass().Strip().tracks)
        for (int level = 0; level <= 18; level++) expected += track.cells[level].Gives();
    REQUIRE(PlayJourney("passes/star-pass") == "");
    CHECK(PassExp() == 2255);
    CHECK(gains.Amounts() == expected);
    Reward{.passExp = 12500}.Pay();
    CHECK(PlayJourney("passes/star-pass-top") == "");
}

TEST_CASE("Passes: the random player finds no fault in the star pass") {
    // Play returns a description of the first trouble, so an empty text means that the 60 steps
    // went through.
    CHECK(RandomPlayer::Play({.steps = 60, .enter = [] { ScreenManager::Instance->Show("StarPassScreen"); }}) == "");
}
