// The runs of the career player. The long one is best played by the optimised build:
//
//     cmake --preset play && cmake --build --preset play --target tests
//     FOLDER=/tmp/career DAYS=120 SEED=1 build/play/tests -ns -tc='Career: long'
//
// Each setting may be left out. He goes on from FOLDER/save if that is there: copy a FOLDER/day-N to it to play again from that evening.
#include <doctest/doctest.h>

#include "base/Assets.h"
#include "tests/career/Career.h"

static void PrintTable(const Diary& diary) {
    std::printf("day | level | strength | clubs beaten | next opponent | coins | gems | squad | save KB | ms to hub\n");
    for (const Evening& e : diary.evenings)
        if (e.day <= 3 || e.day == 5 || e.day % 10 == 0 || &e == &diary.evenings.back())
            std::printf("%d | %d | %d | %d | %d | %d | %d | %d | %d | %d\n", e.day, e.level, e.strength, e.beaten, e.opponent, e.coins,
                        e.gems, e.squad, e.saveKilobytes, e.millisecondsToHub);
    for (const Deed& deed : diary.deeds) std::printf("%s: %d, days %d-%d\n", deed.what.c_str(), deed.amount, deed.firstDay, deed.lastDay);
}

static Diary PlayWithoutFault(const Career::Plan& plan) {
    const Diary diary = Career::Play(plan);
    PrintTable(diary);
    for (const std::string& fault : diary.faults) FAIL_CHECK(fault);
    REQUIRE(std::ssize(diary.evenings) == plan.days);
    CHECK(diary.results.starts_with("WWW"));
    return diary;
}

TEST_CASE("Career: the first two days") { PlayWithoutFault({.days = 2}); }

TEST_CASE("Career: long" * doctest::skip()) {
    Career::Plan plan{.folder = Assets::Folder().parent_path() / "career"};
    if (const char* const folder = std::getenv("FOLDER")) plan.folder = folder;
    if (const char* const days = std::getenv("DAYS")) plan.days = std::stoi(days);
    if (const char* const seed = std::getenv("SEED")) plan.seed = std::stoi(seed);
    PlayWithoutFault(plan);
}
