/*
 * These cases drive the main, daily, event, campaign and star pass missions through their whole
 * life: progress is reported, a target is reached, the reward is claimed, and the mission moves to
 * its next step, closes or is reset. A case usually puts a mission into a known state by writing
 * its row, calls the repository, and reads the row again. Some steps also live in the preferences,
 * and the checks on loading a save cover how these and the tables fit together.
 */
#include <doctest/doctest.h>

#include "data/tables/CampaignQuestConfig.h"
#include "state/preferences/CompetitionPreferences.h"
#include "state/preferences/PlayerPreferConfigNew.h"
#include "tests/fixtures/GameData.h"

namespace {
// Reads the row anew on each call, so a check sees what is in the database. An unknown ID throws
// and ends the case.
MainMission Mission(int id) { return MainMissionRepository::GetMainMissionByID(id).value(); }
CampaignQuest Quest(int id) { return CampaignQuestRepository::GetCampaignQuestByID(id).value(); }

// Takes a copy of the row, so a freshly read one can be passed straight in. STATUS is cleared to
// let the next report decide completion, while CLAIM stays as it was read.
void Set(auto row, int target, int completed) {
    row.TARGET = target;
    row.COMPLETED = completed;
    row.STATUS = 0;
    Database::Update(row);
}
}  // namespace

TEST_CASE("Each main mission counts in its own way") {
    GameData data;
    using enum MainMissions::Id;
    struct Case {
        MainMissions::Id id;
        int target, before, reported, after;
        bool complete;
    };
    // CoinsSpent adds up: 100 + 50 = 150 passes 120. ManagerLevel and SquadSize keep the higher
    // value, so a report of 5 leaves 7. ClubsOfLeague takes the report even when it is lower. For
    // LeaderboardRank a low number is good: rank 1 meets target 1 but not target 0.
    for (const Case& c : {Case{CoinsSpent, 120, 100, 50, 150, true},
                          {CoinsSpent, 120, 0, 100, 100, false},
                          {ManagerLevel, 20, 7, 5, 7, false},
                          {ManagerLevel, 9, 7, 9, 9, true},
                          {ClubsOfLeague, 9, 7, 5, 5, false},
                          {LeaderboardRank, 1, 5, 1, 1, true},
                          {LeaderboardRank, 0, 5, 1, 1, false},
                          {SquadSize, 50, 30, 24, 30, false}}) {
        CAPTURE(c.id);
        CAPTURE(c.reported);
        // Several cases use the same mission, so its target, progress and status are written again
        // before each report.
        Set(Mission(c.id), c.target, c.before);
        MainMissionRepository::UpdateListMissionsByType(c.id, c.reported);
        CHECK(Mission(c.id).COMPLETED == c.after);
        CHECK(Mission(c.id).STATUS == c.complete);
    }
    Set(Mission(SquadSize), 50, 30);
    // This way SquadSize counts on by one, from 30 to 31, instead of being compared with a
    // reported total.
    MainMissionRepository::UpdateListMissionsByType2(1);
    CHECK(Mission(SquadSize).COMPLETED == 31);
    // No check follows, so the case only asks that this report does not throw.
    MainMissionRepository::UpdateListMissionsByType(RanksS, 1);
}

TEST_CASE("A claimed main mission goes on to its next step until it is closed") {
    GameData data;
    const auto next = MissionMainIncreaseRository::GetMissionByTypeAndId(10, 1).value();
    // The progress is already enough for the following step, which makes that step complete as
    // soon as the first one is claimed.
    Set(Mission(10), 1, next.TARGET);
    MainMissionRepository::UpdateMission(10);
    CHECK(Mission(10).ENGLISH == next.ENGLISH);
    CHECK(Mission(10).TARGET == next.TARGET);
    CHECK(Mission(10).GEM == next.GOLD);
    CHECK(Mission(10).STATUS == 1);  // progress carries over

    MainMissionRepository::UpdateListMissionsByType(MainMissions::ClubsOfLeague, 100);
    MainMissionRepository::UpdateMission(5);
    // Unlike mission 10, this one starts its next step from zero.
    CHECK(Mission(5).COMPLETED == 0);
    CHECK(Mission(5).STATUS == 0);

    MainMissionRepository::UpdateMission(21);
    // One claim is enough to close this mission.
    CHECK(Mission(21).CLAIM == 1);
    const auto steps = MissionMainIncreaseRository::GetListByType(6).size();
    // Mission 6 has to stay open before each claim and close with the last one, after as many
    // claims as its ladder has steps.
    for (std::size_t i = 0; i < steps; i++) {
        CHECK(Mission(6).CLAIM == 0);
        MainMissionRepository::UpdateMission(6);
    }
    CHECK(Mission(6).CLAIM == 1);
    MainMissionRepository::UpdateListMissionsByType(MainMissions::CupsWon, 1000);
    // A closed mission takes no more reports, so the 1000 must not arrive.
    CHECK(Mission(6).COMPLETED < 1000);

    const Ints counters = PlayerPreferConfigNew::GetIncreaseMission();
    // The position in the list is the mission's ID: 7 lands on mission 2, and mission 10 lies
    // beyond the end and gets 0. Loading progress must leave the reached step alone, both its
    // target and the stored counters.
    MainMissionRepository::UpdateListMissionsForSaveLoadData({0, 0, 7});  // a short save
    CHECK(Mission(2).COMPLETED == 7);
    CHECK(Mission(10).COMPLETED == 0);
    CHECK(Mission(10).TARGET == next.TARGET);
    CHECK(PlayerPreferConfigNew::GetIncreaseMission() == counters);
}

TEST_CASE("Daily missions stop when complete and begin anew each day") {
    GameData data;
    // Looks the row up again at each use. The result of the search is dereferenced at once, so a
    // mission of type 2 has to exist.
    const auto wins = [&] {
        const auto all = DailyMissionRepository::GetAllDailyMissions();
        return *std::find_if(all.begin(), all.end(), [](const DailyMission& m) { return m.TYPE == 2; });
    };
    DailyMissionRepository::ResetAllMissions();
    Set(wins(), 2, 0);
    // Five wins are reported for a target of 2. The progress stays at 2 and does not run past it.
    for (int i = 0; i < 5; i++) DailyMissionRepository::UpdateListMissionsByType(DailyMissions::MatchesWon, 1);
    CHECK(wins().COMPLETED == 2);
    CHECK(wins().STATUS == 1);
    DailyMissionRepository::UpdateDailyMission(wins().ID);
    CHECK(wins().CLAIM == 1);
    DailyMissionRepository::ResetAllMissions();
    CHECK(wins().COMPLETED + wins().STATUS + wins().CLAIM == 0);
    const auto all = DailyMissionRepository::GetAllDailyMissions();
    // Exactly one mission is complete right after the reset.
    CHECK(std::count_if(all.begin(), all.end(), [](const DailyMission& m) { return m.STATUS == 1; }) == 1);  // logging in

    DailyEventMissionRepository::UpdateAllMissionIsClaim({1, 0, 1});
    // The list is shorter than the six missions, and those without an entry count as unclaimed.
    CHECK(DailyEventMissionRepository::GetListClaimDaillyQuest() == std::vector{1, 0, 1, 0, 0, 0});
}

TEST_CASE("A stepped campaign quest climbs its ladder") {
    GameData data;
    const std::vector<int> first = CampaignQuestConfig::CampaignQuestIncreaseChapter1[0];
    REQUIRE(Quest(0).TARGET == first[0]);
    // This passes the first two targets at once, so after the first claim the quest is complete
    // again without another report.
    CampaignQuestRepository::UpdateCampaignQuestByID(0, first[1] + 1);
    CHECK(Quest(0).STATUS == 1);
    // With three targets, the first two claims would move to the next target and the third would
    // close the quest. It keeps the last target then.
    for (std::size_t step = 1; step <= first.size(); step++) {
        CHECK(Quest(0).CLAIM == 0);
        CampaignQuestRepository::UpdateMission(0);
        if (step == 1) CHECK(Quest(0).STATUS == 1);
    }
    CHECK(Quest(0).CLAIM == 1);
    CHECK(Quest(0).TARGET == first.back());

    Set(Quest(5), 100, 5);
    CampaignQuestRepository::UpdateCampaignQuestByID(5, 3);
    // Quest 5 adds reports up, 5 + 3 = 8, while quest 10 below keeps its 5 when 3 is reported.
    CHECK(Quest(5).COMPLETED == 8);
    Set(Quest(10), 100, 5);
    CampaignQuestRepository::UpdateCampaignQuestByID(10, 3);
    CHECK(Quest(10).COMPLETED == 5);

    // To the cloud save and back.
    ItemCampaignQuest saved = CompetitionPreferences::GetIncreaseCampaignQuestChapter1();
    // Only the two lists are replaced in the stored item, so whatever else it holds goes back
    // unchanged.
    saved.claimChapter = CampaignQuestRepository::GetListClaimChapter(1);
    saved.targetChapter = CampaignQuestRepository::GetListTargetChapter(1);
    CompetitionPreferences::SetIncreaseCampaignQuestChapter1(saved);
    // Progress and claims are wiped in the table alone, so the load can only restore them from the
    // preferences.
    Database::Execute("UPDATE CampaignQuest SET COMPLETED = 0, CLAIM = 0");
    CampaignQuestRepository::UpdateListMissionsForSaveLoadData();
    CHECK(CampaignQuestRepository::GetListClaimChapter(1) == saved.claimChapter);
    CHECK(CampaignQuestRepository::GetListTargetChapter(1) == saved.targetChapter);
}

TEST_CASE("Tiers of a star pass mission are reached and claimed one by one") {
    GameData data;
    MissionStarPass row = StarPassMissionRepository::GetAllMission().at(0);
    row.ListTarget = "[5,10,20]";
    // One state for each target: 0 is not reached, 1 is reached, 2 is claimed.
    row.ListStateClaim = "[0,0,0]";
    row.LengthTarget = 3;
    row.Progress = 0;
    Database::Update(row);
    const auto states = [&] { return StarPassMissionRepository::GetMissionById(row.ID)->ListStateClaim; };
    StarPassMissionRepository::UpdateProgressMission(row.ID, 4);
    CHECK(states() == "[0,0,0]");
    StarPassMissionRepository::UpdateProgressMission(row.ID, 8);
    // Progress adds up: 4 + 8 = 12 passes 5 and 10 but not 20. The 8 alone would have reached only
    // the first tier.
    CHECK(states() == "[1,1,0]");
    StarPassMissionRepository::UpdateClaimStateMission(row.ID);
    // One claim takes the first tier that is reached and leaves the second to be claimed later.
    CHECK(states() == "[2,1,0]");
    StarPassMissionRepository::ResetMissionByInformation(row);
    CHECK(states() == "[0,0,0]");
    CHECK(StarPassMissionRepository::GetMissionById(row.ID)->Progress == 0);
}
