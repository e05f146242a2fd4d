#pragma once
#include "data/lineup/LineUp.h"
#include "data/players/PlayerRows.h"

// Between a saved tactic slot and the game plan's three records: whatever both have under one name is copied.
struct TacticsAdapter {
    static Tactics ConvertToTactics(const Formation& formation, const Instructions& instructions, const PlayerRoles& roles);
    static Formation ConvertTacticToFormation(const Tactics& tactics);
    static Instructions ConvertTacticToInstructions(const Tactics& tactics);
    static PlayerRoles ConvertTacticToPlayerRoles(const Tactics& tactics);
};
