#pragma once
#include "data/lineup/LineUp.h"

// The ids of a line-up's players: the starters, then the bench if it is asked for.
template <class Player>
std::vector<int> IdsOf(const std::vector<std::shared_ptr<Player>>& starters, const std::vector<std::shared_ptr<Player>>& bench = {}) {
    std::vector<int> ids;
    for (const auto* list : {&starters, &bench})
        for (const auto& player : *list) {
            if constexpr (std::is_same_v<Player, PlayerMatch>)
                ids.push_back(player->id);
            else
                ids.push_back(player->_id);
        }
    return ids;
}

// 0 without one.
template <class Player>
int CaptainOf(const std::vector<std::shared_ptr<Player>>& roles) {
    return roles.empty() ? 0 : IdsOf(roles)[0];
}
