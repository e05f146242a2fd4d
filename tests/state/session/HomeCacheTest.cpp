/*
 * Checks the manager's progress, the choice of pictures and the log of scores. Progress is stored
 * first, then a cache is created and given experience, and the results are read back from the
 * preferences. The picture tests compare the names of loaded pictures, which show how an id was
 * reduced, redirected or replaced by a default. The last test reads the log file to see whether an
 * event left a line.
 */
#include <doctest/doctest.h>

#include "base/Random.h"
#include "data/lineup/ERole.h"
#include "data/missions/MissionRows.h"
#include "scene/Frame.h"
#include "state/common/ResourceLoadUtils.h"
#include "state/preferences/ProfilePreferences.h"
#include "state/preferences/TutorialPlayerPrefef.h"
#include "state/session/EventHubs.h"
#include "state/session/LocalCachingHome.h"
#include "tests/fixtures/LogFile.h"

// Adds another cache on each call, which lets a test imitate a new run of the program over the
// same preferences.
static LocalCachingHome& Start() { return *Object::Create("cache", &Object::Root())->Add<LocalCachingHome>(); }

TEST_CASE("Experience raises the manager's level and opens what it unlocks") {
    Database::CreateTable<MainMission>();
    struct Case {
        Ints before;
        int exp;
        Ints after;
        int squad, transfers, club;
    };
    // Level 1 takes 25, so 20 + 10 gives level 2 with 5 left over. 1175 is exactly what levels 1
    // to 9 take. At level 250 the experience stops at 500. A step opens when its level is crossed
    // by this gain: going from 4 to 5 opens the club but not the squad list, which belongs to
    // level 2.
    for (const Case& c : {Case{{1, 20}, 4, {1, 24}, 0, 0, 0},
                          {{1, 20}, 10, {2, 5}, 1, 0, 0},
                          {{1, 0}, 1175, {10, 0}, 1, 1, 1},
                          {{4, 99}, 1, {5, 0}, 0, 0, 1},
                          {{250, 400}, 5000, {250, 500}, 0, 0, 0}}) {
        CAPTURE(c.before);
        CAPTURE(c.exp);
        // Clears the tutorial steps opened by the previous case, which would otherwise still read
        // as 1.
        Preferences::DeleteAll();
        ProfilePreferences::StorePlayerLevel(c.before);
        LocalCachingHome& cache = Start();
        cache.UpLevel(c.exp, false);
        CHECK(ProfilePreferences::GetPlayerLevel() == c.after);
        CHECK(ProfilePreferences::GetHasLevelUp() == (c.after[0] > c.before[0]));
        CHECK(ProfilePreferences::GetPreviousLevel() == c.before[0]);
        const auto steps = TutorialPlayerPrefef::GetTutorialData();
        CHECK(steps.SquadlistStep_1 == c.squad);
        CHECK(steps.Transfer_1 == c.transfers);
        CHECK(steps.ClubStep_1 == c.club);
    }
}

TEST_CASE("A level up is shown from where it began also when the run ended before") {
    Database::CreateTable<MainMission>();
    // 30 passes the 25 of level 1. The second gain comes before the first was shown, so the level
    // to start from must stay 1.
    Start().UpLevel(30, true);
    LocalCachingHome::Instance->UpLevel(60, true);
    CHECK(ProfilePreferences::GetPreviousLevel() == 1);
    // The hub shows it, and the program ends before the rewards are paid.
    ProfilePreferences::SetHasLevelUp(0);
    // With the other flag cleared, this one alone must bring the display back in the next run.
    ProfilePreferences::SetLevelUpOwed(1);
    Start();
    // The new cache gets one frame to find what is owed before the checks.
    Frame::Step(0.02);
    CHECK(LocalCachingHome::CheckUpLv);
    CHECK(LocalCachingHome::CurrentLevel == 1);
}

TEST_CASE("Higher ids show the pictures of the first ones again") {
    struct Case {
        int id;
        const char* picture;
    };
    for (const Case& c : {Case{260, "TEAM/260"}, {261, "TEAM/1"}, {950, "TEAM/230"}, {1000, "TEAM/50"}, {-5, "TEAM/default"}})
        CHECK(ResourceLoadUtils::LoadTeamImageByID(c.id).Name() == c.picture);
    // Eleven pictures repeat: 12 starts again at 1, 22 is the eleventh once more and 23 is 1.
    for (const Case& c : {Case{11, "LEAGUE/11"}, {12, "LEAGUE/1"}, {22, "LEAGUE/11"}, {23, "LEAGUE/1"}})
        CHECK(ResourceLoadUtils::LoadLeagueImageByID(c.id).Name() == c.picture);
    // An id up to 230 can name a team's picture, but 0 and 231 stay in the event folder.
    for (const Case& c : {Case{0, "CLUB_EVENT/0"}, {230, "TEAM/230"}, {231, "CLUB_EVENT/231"}})
        CHECK(ResourceLoadUtils::LoadClubEventChristmasNewYear(c.id).Name() == c.picture);
    for (const Case& c : {Case{7, "FLAG/7"}, {-5, "FLAG/default"}}) CHECK(ResourceLoadUtils::LoadFlagTeamById(c.id).Name() == c.picture);
    for (int role = Roles::GK; role <= Roles::CF; role++)
        CHECK(ResourceLoadUtils::LoadRoleImage(role).Name() == "positions/" + std::string(RoleName(role)));
    // Neither these pictures nor their defaults are shipped, which is no error.
    CHECK_FALSE(ResourceLoadUtils::LoadNumberByID(7));
    CHECK_FALSE(ResourceLoadUtils::LoadSpriteImageByID(7));
}

TEST_CASE("The first squad, whose club is -1, wears the user's colours") {
    for (const int club : {12, 272}) {  // the same club of another campaign
        ProfilePreferences::SaveTeamID(club);
        // The first hyphen separates player and club, so the club here is -1 and the user's team
        // takes its place. 272 - 260 = 12, so both teams give the same name.
        CHECK(ResourceLoadUtils::LoadPlayersImageID("7545--1").Name() == "FACE/7545-12");
    }
    // Here the club is 1, not -1, and the name stays as it is.
    CHECK(ResourceLoadUtils::LoadPlayersImageID("7-1").Name() == "FACE/7-1");
}

TEST_CASE("A picture id from outside means no other file") {
    // Separators, a dot or no text at all make an id unusable as a picture name.
    for (const char* id : {"../icons/coin", "a/b", "", "x.svg"}) {
        CAPTURE(id);
        CHECK(ResourceLoadUtils::LoadPlayersImageID(id).Name() == "FACE/default");
        CHECK(ResourceLoadUtils::LoadNationalImageID(id).Name() == "FLAG/0");
        const auto face = ResourceLoadUtils::LoadPlayersImageIDAsync(id), flag = ResourceLoadUtils::LoadNationalImageIDAsync(id);
        // Completes the pending loads, so that both results can be read at once.
        Pictures::Finish();
        CHECK(face.IsDone());
        // The asynchronous face load gives an empty result where the direct one gives the default
        // picture; the flag falls back in both.
        CHECK_FALSE(face.Result());
        CHECK(flag.Result().Name() == "FLAG/0");
    }
}

TEST_CASE("A score is logged only when somebody listens") {
    const LogFile log;
    const auto hub = Object::Create("events", &Object::Root())->Add<MatchEventManager>();
    hub->ScoreUpdate({1, 0});
    CHECK_FALSE(log.Holds("Event Score Match"));
    int heard = 0;
    const Subscription listening = hub->OnScoreRecorded.Add([&](const ScoreMatch& score) { heard += score.awayScore; });
    hub->ScoreUpdate({1, 2});
    // The first score was sent before anybody listened, so just the 2 of the second one is added.
    CHECK(heard == 2);
    CHECK(log.Holds("Event Score Match"));
}
