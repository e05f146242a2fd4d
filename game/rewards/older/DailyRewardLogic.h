// The tables of the fifteen-day calendar. A cycle runs in one of three phases, by the manager's level.
#pragma once
#include <array>

struct DailyRewardLogic {
    // Kinds 0 to 5 are those of RewardKind. The others give one player.
    enum Card { Forward = 6, Midfielder, Defender, FixedPlayer, AnyPlayer, BestPlayer };
    struct Day {
        int kind, amount;
        bool IsCard() const { return kind >= Forward; }
    };
    static constexpr int days = 15;
    using Table = std::array<Day, days>;

    // clang-format off
    static constexpr Table RewardPhase1{{{4, 210}, {6, 1}, {5, 80}, {4, 410}, {7, 1}, {5, 160}, {4, 620}, {5, 240},
                                         {4, 830}, {8, 1}, {5, 320}, {4, 1040}, {5, 400}, {5, 470}, {9, 1}}};
    static constexpr Table RewardPhase2{{{4, 410}, {6, 1}, {5, 160}, {4, 830}, {7, 1}, {5, 320}, {4, 1240}, {5, 470},
                                         {4, 1660}, {8, 1}, {5, 630}, {4, 2070}, {5, 790}, {5, 950}, {10, 1}}};
    static constexpr Table RewardPhase3{{{4, 620}, {6, 1}, {5, 240}, {4, 1240}, {7, 1}, {5, 470}, {4, 1840}, {5, 710},
                                         {4, 2490}, {8, 1}, {5, 950}, {4, 3110}, {5, 1190}, {5, 1420}, {11, 1}}};
    // clang-format on
    static constexpr const Table& Of(int phase) { return phase == 3 ? RewardPhase3 : phase == 2 ? RewardPhase2 : RewardPhase1; }
};
