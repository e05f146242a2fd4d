// The six arenas of the ranking mode, lowest first.
#pragma once
#include <algorithm>
#include <array>
#include <string>

struct ArenaConfig {
    const char* name;
    int promoted;        // places 1 to this one go up; -1: nobody does
    int firstRelegated;  // this place and all below it go down; -1: nobody does
    int roomSize;

    static constexpr int count = 6;
    static const std::array<ArenaConfig, count> all;
    static constexpr bool Exists(int arena) { return arena >= 0 && arena < count; }
    // A number that is no arena counts as the highest.
    static constexpr int Known(int arena) { return Exists(arena) ? arena : count - 1; }
    static const ArenaConfig& Of(int arena) { return all[Known(arena)]; }
    static std::string Emblem(int arena) { return "arenas/" + std::to_string(Known(arena)); }

    // Where a place leads: 1 up, -1 down, 0 nowhere.
    constexpr int ZoneOf(int place) const { return place <= promoted ? 1 : firstRelegated != -1 && place >= firstRelegated ? -1 : 0; }
};

inline constexpr std::array<ArenaConfig, ArenaConfig::count> ArenaConfig::all{{{"Bronze", 15, -1, 30},
                                                                               {"Silver", 15, -1, 30},
                                                                               {"Gold", 15, 21, 30},
                                                                               {"Platinum", 10, 21, 50},
                                                                               {"Diamond", 10, 21, 50},
                                                                               {"Grandmaster", -1, 50, 100}}};
