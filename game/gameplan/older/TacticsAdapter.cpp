/*
 * Joins the three records into one tactic slot and splits a slot into them again, by field name.
 */
#include "gameplan/older/TacticsAdapter.h"

namespace {
template <class To, class From>
To Copied(const From& from) {
    // Starts from the defaults, which stay in fields the source doesn't have.
    To to;
    Fields::Copy(from, to);
    return to;
}
}  // namespace

Tactics TacticsAdapter::ConvertToTactics(const Formation& formation, const Instructions& instructions, const PlayerRoles& roles) {
    Tactics tactics;
    // The three records share no field name, so none of these copies overwrites another.
    Fields::Copy(formation, tactics);
    Fields::Copy(instructions, tactics);
    Fields::Copy(roles, tactics);
    return tactics;
}

Formation TacticsAdapter::ConvertTacticToFormation(const Tactics& tactics) { return Copied<Formation>(tactics); }
Instructions TacticsAdapter::ConvertTacticToInstructions(const Tactics& tactics) { return Copied<Instructions>(tactics); }
PlayerRoles TacticsAdapter::ConvertTacticToPlayerRoles(const Tactics& tactics) { return Copied<PlayerRoles>(tactics); }
