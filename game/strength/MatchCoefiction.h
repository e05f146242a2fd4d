#pragma once
#include <array>
#include <string_view>

#include "base/ConstantMap.h"

// What the ground of the opposing club does to a match. A club's row names the conditions; they have codes, the codes have effects.
struct MatchCoefiction {
    static constexpr ConstantMap<std::string_view, int, 2> DayStringToInt{{{{"Day", 1}, {"Night", 2}}}};
    static constexpr ConstantMap<std::string_view, int, 2> GrassStringToInt{{{{"Short", 1}, {"Long", 2}}}};
    static constexpr ConstantMap<std::string_view, int, 5> AttendanceStringToInt{
        {{{"Low", 1}, {"Mid", 2}, {"High", 3}, {"Full", 4}, {"Over", 5}}}};
    static constexpr ConstantMap<std::string_view, int, 5> WeatherStringToInt{
        {{{"Clear", 1}, {"Cloudy", 2}, {"Fog", 3}, {"Rain", 4}, {"Snow", 5}}}};

    // Added to the user's strength.
    static constexpr ConstantMap<int, int, 2> TimeAffect{{{{1, 20}, {2, 10}}}}, GrassAffect{{{{1, 20}, {2, 10}}}};
    static constexpr ConstantMap<int, int, 5> AttendanceAffect{{{{1, 10}, {2, 15}, {3, 20}, {4, 25}, {5, 30}}}};
    // Added to each player's stamina.
    static constexpr ConstantMap<int, int, 5> WeatherStamina{{{{1, 10}, {2, 5}, {3, 2}, {4, -5}, {5, -10}}}};

    // Added to the style sums of a team. Tactics: 0 down middle, 2 long ball, 3 possession, 5 all-out defence, 7 out wide, 8 counter
    // attack.
    static constexpr ConstantMap<int, std::array<int, 6>, 5> WeatherTacticsTeam{{{{1, {20, 20, 20, 20, 20, 20}},
                                                                                  {2, {10, 10, 10, 10, 10, 10}},
                                                                                  {3, {-4, -8, -6, 4, -6, -8}},
                                                                                  {4, {-10, 4, -10, 4, -8, -14}},
                                                                                  {5, {-20, 0, -16, -10, -2, -14}}}}};
    // Added to a player's tactical values: possession, counter attack, short pass, long pass, centre, wide, front-line pressure, all-out
    // defence, conservative, aggressive.
    static constexpr ConstantMap<int, std::array<int, 10>, 5> WeatherTacticsPlayer{{{{1, {5, 4, 5, 4, 5, 5, 4, 5, 5, 4}},
                                                                                     {2, {3, 3, 3, 3, 3, 3, 3, 3, 3, 3}},
                                                                                     {3, {-2, -2, -1, -3, -2, -2, -2, -4, -2, -2}},
                                                                                     {4, {-5, -4, -5, 1, -4, -2, -5, -2, -3, -3}},
                                                                                     {5, {-3, -3, -3, 1, -2, -3, -4, -3, -3, -4}}}}};
};
