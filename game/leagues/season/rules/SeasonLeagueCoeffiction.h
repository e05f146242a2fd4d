#pragma once
#include <array>

#include "data/tables/TrainingLogic.h"
#include "leagues/season/rules/SeasonLeagueDataModel.h"

// The fixed tables of the season league.
struct SeasonLeagueCoeffiction {
    struct Range {
        int lowest, highest;  // both included
    };
    using Weights = std::array<float, 5>;  // attacking, defending, creativity, technique, stamina

    // The percentage that a condition may draw, and how it is shared among the attributes; by the kinds of GroundConditions.
    static constexpr std::array<Range, 2> DictionaryTimeCondition{{{-5, 15}, {-12, 8}}}, DictionaryGrassCondition{{{7, 22}, {-8, 7}}};
    static constexpr std::array<Range, 5> DictionaryAttendanceCondition{{{-5, 0}, {0, 5}, {6, 9}, {10, 13}, {14, 15}}};
    static constexpr std::array<Weights, 2> DictionaryTimeAffectAttribute{
        {{0.32f, 0.08f, 0.27f, 0.15f, 0.18f}, {0.08f, 0.27f, 0.15f, 0.18f, 0.32f}}};
    static constexpr std::array<Weights, 2> DictionaryGrassAffectAttribute{
        {{0.27f, 0.15f, 0.18f, 0.32f, 0.08f}, {0.18f, 0.32f, 0.08f, 0.27f, 0.15f}}};
    static constexpr Weights AttendanceAffectAtribute{0.15f, 0.18f, 0.32f, 0.08f, 0.27f};

    // By EDivision.
    static constexpr std::array<Range, 10> ExpPerDivisionDictionary{
        {{0, 53}, {54, 107}, {108, 143}, {144, 251}, {252, 503}, {504, 755}, {756, 1007}, {1008, 1259}, {1260, 1511}, {1512, 1512}}};
    static constexpr int mostExperience = ExpPerDivisionDictionary.back().highest;
    static EDivision GetDivisionForExperience(int x);  // raises std::out_of_range where there is none

    // Entry n - 1 coaches club n. The first is stored with the user's results, and never shown.
    static const std::array<const char*, Season::clubCount> listCoaches;

    // What the skills of a position have gained at a training level, all levels before it included.
    static const SkillGains& CumulativeGains(const std::string& position, int level);
};
