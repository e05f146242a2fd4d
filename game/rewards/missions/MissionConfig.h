// Where missions are advanced, the points of the daily ones, and the chests that they open.
#pragma once
#include <array>
#include <string>

enum class MissionKind { Main, Daily };  // also the tabs of the missions' screen

struct MissionConfig {
    static std::string ScreenOf(MissionKind kind, int type);  // empty if it leads nowhere

    static constexpr std::array<int, 12> MissionsPoint{10, 5, 15, 10, 15, 10, 15, 15, 5, 10, 5, 5};  // by the mission's id
    static int PointsOf(int id) { return id >= 0 && id < std::ssize(MissionsPoint) ? MissionsPoint[id] : 0; }

    struct Chest {
        int points, energy, standard, silver;
    };
    static constexpr std::array<Chest, 5> chests{{{20, 5, 0, 0}, {40, 5, 0, 0}, {60, 10, 1, 0}, {80, 15, 2, 0}, {100, 20, 0, 1}}};
    static constexpr int fullPoints = chests.back().points;
};
