// The four classes of players that scouts find.
#pragma once
#include <array>
#include <optional>

#include "data/players/PlayerRows.h"

enum DropRatePlayerEnum { NormalPlayer, ProPlayer, StarPlayer, SuperStarPlayer };
using PlayerPool = std::vector<PlayersUse>;

// Captains and players of packs, passes and banners: no ordinary pool has them, whatever their rating.
inline constexpr std::array listIdCaptain{7446, 7642, 7643, 7644, 7648, 7651, 7652, 7653, 7654, 7655, 7656, 7657, 7658, 7740, 7786,
                                          7787, 7794, 7801, 7825, 7834, 7839, 7842, 7851, 7852, 7853, 7861, 7919, 7995, 8004, 8005,
                                          8108, 8342, 8398, 8399, 8400, 8401, 8402, 8403, 8404, 8406, 8407, 8408, 8409, 8410, 8411,
                                          8412, 8413, 8414, 8415, 8416, 8417, 8418, 8419, 8420, 8421, 8422, 8423, 8424, 8425, 8426};

// Whom Silver contracts bring today.
struct PoolPlayerSilverContact {
    int TypeToday = 0;                // 1 to 5, see DataPlayerFavorite
    std::array<PlayerPool, 4> lists;  // by class, the best first

    // The day's classes are wider than the ordinary pools. Above 86 there is none.
    static constexpr std::optional<DropRatePlayerEnum> ClassOf(int ovr) {
        if (ovr > 86) return std::nullopt;
        return ovr <= 75 ? NormalPlayer : ovr <= 79 ? ProPlayer : ovr <= 82 ? StarPlayer : SuperStarPlayer;
    }
};
