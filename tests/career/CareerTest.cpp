// The runs of the career player. The long one is best played by the optimised build, in some minutes:
//
//     cmake --preset play && cmake --build --preset play --target tests
//     FOLDER=/tmp/career DAYS=120 SEED=1 build/play/tests -ns -tc='Career: long'
//
// Each setting may be left out. He goes on from FOLDER/save if that is there: copy a FOLDER/day-N to it to
// play again from that evening.
#include <doctest/doctest.h>

#include "base/Assets.h"
#include "tests/account/OtherDevice.h"
#include "tests/career/Career.h"

static void PrintTable(const Diary& diary) {
    std::printf("day | level | strength | clubs beaten | next opponent | coins | gems | squad | save KB | ms to hub\n");
    for (const Evening& e : diary.evenings)
        if (e.day == 1 || e.day == 3 || e.day % 10 == 0 || &e == &diary.evenings.back())
            std::printf("%d | %d | %d | %d | %d | %d | %d | %d | %d | %d\n", e.day, e.level, e.strength, e.beaten, e.opponent, e.coins,
                        e.gems, e.squad, e.saveKilobytes, e.millisecondsToHub);
    for (const Deed& deed : diary.deeds) std::printf("%s: %d, days %d-%d\n", deed.what.c_str(), deed.amount, deed.firstDay, deed.lastDay);
}

static void CheckFeaturesOpenSoon(const Diary& diary) {
    const std::pair<int, std::vector<std::string>> latestDays[]{
        {1, {"campaign win", "scouting", "training level", "personality", "building", "chest 1", "side quest"}},
        {2,
         {"sign-in", "leaderboard", "cup 1", "camp", "season league match", "coach's style", "chemistry chosen", "negotiation level",
          "training house", "online reward"}},
        {5, {"signing", "tactic level", "chemistry level", "welcome pack", "sale", "merge", "star pass", "battle pass", "cup 2"}},
        {10, {"daily win", "daily league win", "ranking win", "rank-up", "quick match"}},
        {20, {"cup 3", "ranking reward", "chapter event win", "winter event win", "daily league reward", "monthly pass 1", "starter pack"}},
        {60, {"quiz reward", "campaign type", "monthly pass 2", "event shop", "cup 4", "chest 5"}},
        {120, {"cup 5", "Christmas final", "New Year final"}}};
    for (const auto& [day, features] : latestDays)
        for (const std::string& feature : features)
            if (const Deed deed = diary.Of(feature); day < diary.Today())
                CHECK_MESSAGE((deed.amount > 0 && deed.firstDay <= day),
                              feature << " comes on day " << deed.firstDay << ", not by " << day);
}

static void CheckEveryWeekBringsProgress(const Diary& diary) {
    for (std::size_t day = 7; day < diary.evenings.size(); day++) {
        const Evening &before = diary.evenings[day - 7], &now = diary.evenings[day];
        CHECK_MESSAGE((now.beaten > before.beaten || now.strength > before.strength), "the week up to day " << now.day << " stands still");
    }
}

static void CheckWholeCareer(const Diary& diary) {
    constexpr int clubs = 1150, mainMissions = 24;  // those that are listed
    CHECK(diary.evenings.at(29).beaten < clubs / 2);
    CHECK(diary.evenings.at(89).beaten < clubs);
    CHECK(std::ranges::count_if(diary.deeds, [](const Deed& deed) { return deed.what.starts_with("arena: "); }) >= 4);
    for (const std::string currency :
         {"coins", "gems", "training experience", "contracts", "tactic books", "tomes", "bond", "winter points", "winter exchange"})
        CHECK_MESSAGE(diary.Of(currency + " spent").amount > diary.Of(currency + " earned").amount / 3, "little use for " << currency);
    for (int mission = 0; mission < mainMissions; mission++)
        CHECK_MESSAGE(diary.Of("main mission " + std::to_string(mission)).amount > 0, "main mission " << mission << " is never done");
    for (const int mission : {1, 2, 3, 4, 5, 6, 7, 8, 9, 11, 12, 13})
        CHECK_MESSAGE(diary.Of("daily mission " + std::to_string(mission)).amount > 0, "daily mission " << mission << " is never done");
    for (const Deed& deed : diary.deeds)
        if (deed.what.starts_with("lit: "))
            CHECK_MESSAGE(diary.Of("put out: " + deed.what.substr(5)).amount > 0, "never put out: " << deed.what);
}

static void PlayAndJudge(const Career::Plan& plan) {
    const Diary diary = Career::Play(plan);
    PrintTable(diary);
    for (const std::string& fault : diary.faults) FAIL_CHECK(fault);
    REQUIRE(std::ssize(diary.evenings) >= plan.days);
    CHECK(diary.results.starts_with("WW"));
    CHECK(std::ranges::count(diary.results.substr(0, 10), 'W') >= 6);
    if (const auto last = plan.folder / ("day-" + std::to_string(plan.days)); std::filesystem::exists(last)) CheckCloudCarries(last);
    CheckFeaturesOpenSoon(diary);
    CheckEveryWeekBringsProgress(diary);
    if (plan.days >= 120) CheckWholeCareer(diary);
}

TEST_CASE("Career: the first visit") { PlayAndJudge({.days = 1, .comesOnce = true}); }

TEST_CASE("Career: long" * doctest::skip()) {
    Career::Plan plan{.folder = Assets::Folder().parent_path() / "career"};
    if (const char* const folder = std::getenv("FOLDER")) plan.folder = folder;
    if (const char* const days = std::getenv("DAYS")) plan.days = std::stoi(days);
    if (const char* const seed = std::getenv("SEED")) plan.seed = std::stoi(seed);
    PlayAndJudge(plan);
}
