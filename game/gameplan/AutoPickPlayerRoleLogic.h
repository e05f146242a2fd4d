#pragma once
#include "data/lineup/LineUp.h"

// Who of a line-up leads it and takes the set pieces. Each pick is independent of the others; of equals the first one wins.
struct AutoPickPlayerRoleLogic {
    static std::shared_ptr<PlayerFormation> SelectCaptainRoleInGamePlan(const DeckPlayers& players);
    static std::shared_ptr<PlayerFormation> SelectPenaltyInGamePlan(const DeckPlayers& players);
    static std::shared_ptr<PlayerFormation> SelectFreeKickInGamePlan(const DeckPlayers& players);
    static DeckPlayers SelectCornerKickInGamePlan(const DeckPlayers& players);  // two

    static constexpr std::size_t roles = 5;
    // All of them, in the order of a deck's role list.
    static DeckPlayers SelectRoles(const DeckPlayers& players);
};
