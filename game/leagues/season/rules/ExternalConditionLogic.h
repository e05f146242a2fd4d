#pragma once
#include "base/time/DateTime.h"
#include "leagues/season/rules/SeasonLeagueDataModel.h"

// The conditions of a match day, and what they are said to do to the players. They are only shown: no result depends on them.
struct ExternalConditionLogic {
    using Effects = std::array<float, 5>;  // attacking, defending, creativity, technique, stamina; whole percents, as fractions

    static int WeatherInMatchDay(const std::string& weatherConditionString);  // one of its words; clear where it has none
    // Each call draws anew. A number that names no kind stands for the last one.
    static Effects GetAttributeAffectByTime(int timePart);
    static Effects GetAttributeAffectByGrassCondition(int grassCondition);
    static Effects GetAttributeAffectByAttendanceCondition(int attendanceCondition);

    // Only the weather differs between match days: all are played by day, on long grass, before a high attendance.
    // A date has the same ones however often it is looked at.
    static Season::ExternalConditionMatchDay Draw(const std::string& weatherConditionString, DateTime date);
};
