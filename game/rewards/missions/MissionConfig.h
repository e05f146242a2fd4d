// Where missions are advanced, and the chests that the daily ones open.
#pragma once
#include <array>
#include <string>

enum class MissionKind { Main, Daily };  // also the tabs of the missions' screen

struct MissionConfig {
    static std::string ScreenOf(MissionKind kind, int type);  // empty if it leads nowhere

    struct Chest {
        int points, energy, standard, silver;
    };
    static constexpr std::array<Chest, 5> chests{{{20, 5, 0, 0}, {40, 5, 0, 0}, {60, 10, 1, 0}, {80, 15, 2, 0}, {100, 20, 0, 1}}};
    static constexpr int fullPoints = chests.back().points;
};
