/*
 * Checks the fixed numbers behind training, with no club set up: the skill gains of a level, the
 * rating for a position and the experience a level costs. The gains are looked at from two sides,
 * as sums through the lookup by position and as single rows in the tables. The sums catch a wrong
 * amount anywhere, the rows catch a gain that has moved to another level.
 */
#include <doctest/doctest.h>

#include "data/tables/TrainingLogic.h"

TEST_CASE("The level gains add up for every position") {
    struct {
        const char* position;
        int total;
    } cases[]{{"CF", 312},  {"LWF", 310}, {"RWF", 310}, {"SS", 304}, {"AMF", 310}, {"CMF", 312}, {"DMF", 312},
              {"RMF", 320}, {"LMF", 320}, {"RB", 316},  {"LB", 316}, {"CB", 336},  {"GK", 224},  {"?", 224}};
    for (const auto& [position, total] : cases) {
        CAPTURE(position);
        int sum = 0;
        for (int level = 1; level <= 100; level++)
            for (int gain : TrainingLogic::GetListTrainByPosition(position, level)) sum += gain;
        CHECK(sum == total);
        // Levels 1 to 101 are accepted, and 101 gives nothing; 0 and 102 throw. The unknown
        // position "?" keeps to the same limits and adds up to 224, as a goalkeeper does.
        CHECK(TrainingLogic::GetListTrainByPosition(position, 101) == SkillGains{});
        CHECK_THROWS(TrainingLogic::GetListTrainByPosition(position, 102));
        CHECK_THROWS(TrainingLogic::GetListTrainByPosition(position, 0));
    }
}

TEST_CASE("Levels that leave the repeated block have their own gains") {
    const SkillGains setA{1, 0, 0, 0, 0, 0, 1, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 1},
        setC{0, 0, 1, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 1, 0, 0, 1};
    SkillGains twice = setA;
    for (int& gain : twice) gain *= 2;
    CHECK(TrainingLogic::DictionaryCF.at(1) == twice);
    CHECK(TrainingLogic::DictionaryCF.at(39) == setA);
    CHECK(TrainingLogic::DictionaryCF.at(77) == setA);
    CHECK(TrainingLogic::DictionarySS.at(100) == setA);
    CHECK(TrainingLogic::DictionaryCB.at(100) == setC);
    CHECK(TrainingLogic::DictionaryRMFLMF.at(98) == SkillGains{});
}

TEST_CASE("A rating weighs the skills of the position and rounds half up") {
    struct {
        const char* position;
        int at50, at70;
    } cases[]{{"GK", 61, 85}, {"LB", 57, 0},  {"RB", 57, 0},  {"CB", 55, 76}, {"DMF", 56, 0}, {"LMF", 56, 0}, {"RMF", 56, 0},
              {"CMF", 57, 0}, {"AMF", 56, 0}, {"LWF", 55, 0}, {"RWF", 55, 0}, {"SS", 57, 0},  {"CF", 58, 81}};
    for (const auto& [position, at50, at70] : cases) {
        CAPTURE(position);
        std::array<int, 26> skills;
        skills.fill(50);
        // With equal skills the rating is the skill times the sum of the weights. For GK 50 gives
        // 61, a sum near 1.22, and 70 * 1.22 = 85.4 gives the 85 below. An at70 of 0 means that it
        // isn't checked.
        CHECK(TrainingLogic::GetRating(position, skills) == at50);
        CHECK(TrainingLogic::GetRating(position, skills, 3) == at50 + 3);
        skills.fill(70);
        if (at70) CHECK(TrainingLogic::GetRating(position, skills) == at70);
    }
}

TEST_CASE("The experience for a training level rises in steps") {
    // The index is the level before the step: entry 0 pays for level 1 and entry 99 for level 100.
    for (auto [level, xp] :
         {std::pair{0, 10}, {14, 240}, {15, 250}, {30, 300}, {59, 350}, {78, 400}, {79, 450}, {88, 450}, {89, 500}, {99, 500}})
        CHECK(TrainingLogic::TrainingXpRequired.at(level) == xp);
}
