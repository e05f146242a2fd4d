#pragma once
#include "gameplan/SlotPick.h"

// The steps of a pick one by one, as matches once made it. Each marks whom it takes as selected.
struct IPitchHandleImpl {
    static DeckPlayers GetCurrentPlayers(const Slots& slots, const DeckPlayers& players) {
        return SlotPick::HighestScores(SlotPick::InOrder(slots), players);
    }
    static DeckPlayers GetSubPlayers(const DeckPlayers& players) { return SlotPick::Bench(players); }
    // Whoever is left, by role.
    static DeckPlayers GetReverses(DeckPlayers players) {
        std::erase_if(players, [](const auto& player) { return player->IsSelected(); });
        std::ranges::stable_sort(players, std::less(), [](const auto& player) { return player->_role; });
        return players;
    }
};
