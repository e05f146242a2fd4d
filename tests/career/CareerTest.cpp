// The runs of the career player. The long one is best played by the optimised build, in some minutes:
//
//     cmake --preset play && cmake --build --preset play --target career_player
//     FOLDER=/tmp/career DAYS=120 SEED=1 build/play/career_player -ns -tc='Career: long'
//
// The preset `brisk` plays it under the sanitizers. Each setting may be left out. He goes on from FOLDER/save if that is there: copy a
// FOLDER/day-N to it to play again from that evening. "Career: casual" is somebody who comes once a day and plays six matches.
#include <doctest/doctest.h>

#include "base/Assets.h"
#include "data/competitions/QuestChapter.h"
#include "passes/StarPassMissionInitData.h"
#include "tests/account/OtherDevice.h"
#include "tests/career/Career.h"

// The rows are days 1 and 3, each tenth day and the last evening, which is known by its address: a
// diary of 25 evenings gives 1, 3, 10, 20 and 25. The deeds follow with the first and last day of
// each, which helps to choose the limits that the checks below hold them to.
static void PrintTable(const Diary& diary) {
    std::printf("day | level | strength | clubs beaten | next opponent | coins | gems | squad | save KB | ms to hub\n");
    for (const Evening& e : diary.evenings)
        if (e.day == 1 || e.day == 3 || e.day % 10 == 0 || &e == &diary.evenings.back())
            std::printf("%d | %d | %d | %d | %d | %d | %d | %d | %d | %d\n", e.day, e.level, e.strength, e.beaten, e.opponent, e.coins,
                        e.gems, e.squad, e.saveKilobytes, e.millisecondsToHub);
    for (const Deed& deed : diary.deeds) std::printf("%s: %d, days %d-%d\n", deed.what.c_str(), deed.amount, deed.firstDay, deed.lastDay);
}

// Each row holds deeds by the names that the errands write into the diary, so a deed renamed there
// must be renamed here too. The day is the latest on which it may first be done.
static void CheckFeaturesOpenSoon(const Diary& diary) {
    const std::pair<int, std::vector<std::string>> latestDays[]{
        {1, {"campaign win", "scouting", "training level", "personality", "building", "chest 1", "side quest"}},
        {2,
         {"sign-in", "leaderboard", "cup 1", "camp", "season league match", "coach's style", "chemistry chosen", "negotiation level",
          "training house", "online reward"}},
        {5,
         {"signing", "level of Down Middle", "chemistry level", "Welcome pack 1", "sale", "merge", "star pass", "battle pass", "cup 2",
          "gift code", "scout sent", "campaign pass", "pay row of campaign pass 1", "last chest without a ranked match"}},
        {10, {"daily win", "daily league win", "ranking win", "rank-up", "quick match", "agent 1", "all-star pack", "scout hurried"}},
        {20,
         {"cup 3", "ranking reward", "chapter event win", "winter event win", "daily league reward", "monthly pass 1", "Welcome pack 5",
          "Starter pack 1", "European pack", "event quest", "scout's find"}},
        {30,
         {"mail: League", "mail: Exhibition", "transfer pack", "Starter pack 3", "level of Long Ball", "level of Possession Ball",
          "level of All-Out Defence", "level of Out Wide", "level of Counter Attack"}},
        {60, {"quiz reward", "campaign type", "monthly pass 2", "event shop", "cup 4", "agent 2", "agent 3", "Bundle 1"}},
        {120, {"cup 5", "Christmas final", "New Year final", "event player", "pay row of campaign pass 4"}}};
    // A row is judged only when the diary's today is past its day, so a short run isn't blamed for
    // what comes later. When today is 21, the rows up to 20 count and those of 30, 60 and 120
    // don't. A deed with amount 0 fails like a late one.
    for (const auto& [day, features] : latestDays)
        for (const std::string& feature : features)
            if (const Deed deed = diary.Of(feature); day < diary.Today())
                CHECK_MESSAGE((deed.amount > 0 && deed.firstDay <= day),
                              feature << " comes on day " << deed.firstDay << ", not by " << day);
}

// When `beaten` reaches this, the campaign is over and the weekly check asks for no more. Half of
// it, 575, is the bound for the first thirty evenings.
constexpr int clubs = 1150;

// The week slides: each evening is compared with the one seven places before it, first index 7
// with index 0, so seven evenings or fewer are not judged at all. Either a club more or a higher
// strength is enough.
static void CheckEveryWeekBringsProgress(const Diary& diary) {
    for (std::size_t day = 7; day < diary.evenings.size(); day++) {
        const Evening &before = diary.evenings[day - 7], &now = diary.evenings[day];
        // It looks at the earlier evening, because the week in which the last club falls still
        // shows progress of its own.
        const bool isOver = before.beaten == clubs;
        CHECK_MESSAGE((isOver || now.beaten > before.beaten || now.strength > before.strength),
                      "the week up to day " << now.day << " stands still");
    }
}

// A mission counts as done if the diary has a deed of its kind and number, such as "main mission
// 5". Claims.cpp builds the same words from the mission's type. Weekly and season missions come
// from the game's own tables, so a mission added there is asked for here without a change.
static void CheckEveryMissionIsDone(const Diary& diary) {
    const auto check = [&](const std::string& kind, int id) {
        CHECK_MESSAGE(diary.Of(kind + " " + std::to_string(id)).amount > 0, kind << " " << id << " is never done");
    };
    constexpr int mainMissions = 24, eventQuests = 6;  // those that are listed
    for (int mission = 0; mission < mainMissions; mission++) check("main mission", mission);
    for (const int mission : {1, 2, 3, 4, 5, 6, 7, 8, 9, 11, 12, 13}) check("daily mission", mission);
    for (const auto& mission : StarPassMissionInitData::InitWeeklyDataMissionFirstTime()) check("weekly mission", mission.TypeMission);
    for (const auto& mission : StarPassMissionInitData::InitSeasonalDataMissionFirstTime()) check("season mission", mission.TypeMission);
    // The quests of single clubs and leagues are walked through in tests/campaign/LadderTest.cpp.
    for (const QuestChapter& chapter : QuestChapter::all)
        for (int quest = chapter.firstStepped; chapter.IsStepped(quest); quest++) check("last step of side quest", quest);
    CHECK(diary.Of("event quest").amount >= eventQuests);
}

// More than half of what is earned must be spent. The division drops the remainder: of 101 earned,
// 51 must go. A currency that is neither earned nor spent fails too, as 0 isn't more than 0.
static void CheckEveryCurrencyIsUsed(const Diary& diary) {
    for (const std::string currency :
         {"coins", "gems", "training experience", "contracts", "tactic books", "tomes", "bond", "winter points", "winter exchange"})
        CHECK_MESSAGE(diary.Of(currency + " spent").amount > diary.Of(currency + " earned").amount / 2, "little use for " << currency);
    CHECK_MESSAGE(diary.Of("platinum contracts earned").amount == 0, "platinum contracts buy nothing");
}

// Pairs each "lit: " deed with the "put out: " deed of the same name; 5 is the length of the
// prefix. A dot last lit on day 100 must have gone out on day 71 or later, and one that never went
// out fails by its amount.
static void CheckEveryDotGoesOut(const Diary& diary) {
    for (const Deed& deed : diary.deeds)
        if (deed.what.starts_with("lit: ")) {
            const Deed putOut = diary.Of("put out: " + deed.what.substr(5));
            CHECK_MESSAGE((putOut.amount > 0 && putOut.lastDay > deed.lastDay - 30), deed.what << ", and not put out for a month");
        }
}

// The first two checks are upper bounds, so that the campaign doesn't run out of clubs too early:
// index 29 is the thirtieth evening and 89 the ninetieth. They need that many evenings, which the
// caller makes sure of.
static void CheckWholeCareer(const Diary& diary) {
    CHECK(diary.evenings.at(29).beaten < clubs / 2);
    CHECK(diary.evenings.at(89).beaten < clubs);
    CHECK(std::ranges::count_if(diary.deeds, [](const Deed& deed) { return deed.what.starts_with("arena: "); }) >= 4);
    CheckEveryMissionIsDone(diary);
    CheckEveryCurrencyIsUsed(diary);
    CheckEveryDotGoesOut(diary);
}

// The table is printed before anything is judged, so it can be read even when a check ends the
// test. Faults are reported one by one without stopping, but too few evenings stop it, since the
// later checks would judge a career that was cut short.
static void PlayAndJudge(const Career::Plan& plan) {
    const Diary diary = Career::Play(plan);
    PrintTable(diary);
    for (const std::string& fault : diary.faults) FAIL_CHECK(fault);
    REQUIRE(std::ssize(diary.evenings) >= plan.days);
    CHECK(diary.results.starts_with("WW"));
    // With fewer than ten results substr takes those that are there, and six of them must still be
    // won.
    CHECK(std::ranges::count(diary.results.substr(0, 10), 'W') >= 6);
    if (const auto last = plan.folder / ("day-" + std::to_string(plan.days)); std::filesystem::exists(last)) CheckCloudCarries(last);
    CheckFeaturesOpenSoon(diary);
    CheckEveryWeekBringsProgress(diary);
    if (plan.days >= 120) CheckWholeCareer(diary);
}

// It is the only one of the three that runs unasked, as the others are skipped without `-ns`.
TEST_CASE("Career: the first visit") { PlayAndJudge({.days = 1, .comesOnce = true}); }

// The environment wins over what a test passes in, so DAYS also changes the 60 days of the casual
// player. He needs at least 35, because his test reads the evening at index 34. A value that
// doesn't begin with a number makes std::stoi throw.
static Career::Plan Chosen(Career::Plan plan) {
    plan.folder = Assets::Folder().parent_path() / "career";
    if (const char* const folder = std::getenv("FOLDER")) plan.folder = folder;
    if (const char* const days = std::getenv("DAYS")) plan.days = std::stoi(days);
    if (const char* const seed = std::getenv("SEED")) plan.seed = std::stoi(seed);
    return plan;
}

TEST_CASE("Career: long" * doctest::skip()) { PlayAndJudge(Chosen({})); }

// He opens everything within a month, and the daily league, which rises each week, doesn't leave him behind.
TEST_CASE("Career: casual" * doctest::skip()) {
    const Diary diary = Career::Play(Chosen({.days = 60, .comesOnce = true, .matches = 6}));
    PrintTable(diary);
    for (const std::string& fault : diary.faults) FAIL_CHECK(fault);
    for (const auto& [deed, day] : {std::pair{"daily league match", 15}, {"ranking match", 22}})
        CHECK_MESSAGE((diary.Of(deed).amount > 0 && diary.Of(deed).firstDay <= day), deed << " comes on day " << diary.Of(deed).firstDay);
    CHECK(diary.evenings.at(34).level >= 25);  // it opens the events
    // More than a third must be won: of 10 matches 4 are enough, as 12 is more than 10, but 3 are
    // not. No match at all fails too.
    CHECK(3 * diary.Of("daily league win").amount > diary.Of("daily league match").amount);
}
