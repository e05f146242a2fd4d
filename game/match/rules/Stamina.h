// How much of his stamina a player has left, as a share: bars clamp it.
#pragma once
#include "data/lineup/LineUp.h"

struct Stamina {
    // Lost each minute, by ERole.
    static constexpr std::array<float, 13> _dropStamina{0.056f, 0.77f, 0.77f, 0.77f, 0.89f, 0.89f, 0.89f, 0.89f, 0.89f, 1, 1, 1, 1};
    static constexpr float recovery = 15;  // at half-time

    static float OnPitch(const PlayerMatch& player, int minute, bool secondHalf);
    // Full for whoever hasn't played; who was taken off keeps what he had then.
    static float OnBench(const PlayerMatch& player, int minute);
};
