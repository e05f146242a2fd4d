/*
 * Takes the loss of the role for each minute played off the stamina, adds the half-time recovery
 * where it is due, and divides by the full value.
 */
#include "match/rules/Stamina.h"

static float Left(const PlayerMatch& player, int until, bool rested) {
    // Also keeps the division below from a zero.
    if (player.stamina <= 0) return 0;
    const float lost = Stamina::_dropStamina.at(player.role) * static_cast<float>(until - player.timeIn);
    return (player.stamina - lost + (rested ? Stamina::recovery : 0)) / player.stamina;
}

float Stamina::OnPitch(const PlayerMatch& player, int minute, bool secondHalf) {
    return Left(player, minute, secondHalf && player.timeIn < 45);
}

float Stamina::OnBench(const PlayerMatch& player, int minute) {
    return player.timeIn == -1 ? 1 : Left(player, player.wasSwap ? player.timeOut : minute, player.timeOut > 45);
}
