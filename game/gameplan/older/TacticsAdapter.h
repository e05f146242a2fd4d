#pragma once
#include "data/players/PlayerRows.h"

// The first way to keep a game plan: three records, in preferences or as a slot of their own. DeckData took their place.
struct Formation {
    int FORMATIONINDEX = 0;
    RECORD(Formation, FORMATIONINDEX)
};

struct Instructions {
    int DEFENSIVESTYLE = 0, CONTAINMENTAREA = 0, PRESSURING = 0, DEFENSIVELINE = 0, ATTACKSTYLE = 0, BUILDUP = 0, ATTACKINGAREA = 0,
        POSITIONING = 0, SUPPORTRANGE = 0, SETPIECE = 0, SUBSTITUTIONS = 0, ATTACK = 0, DEFENSIVE = 0;
    RECORD(Instructions, DEFENSIVESTYLE, CONTAINMENTAREA, PRESSURING, DEFENSIVELINE, ATTACKSTYLE, BUILDUP, ATTACKINGAREA, POSITIONING,
           SUPPORTRANGE, SETPIECE, SUBSTITUTIONS, ATTACK, DEFENSIVE)
};

struct PlayerRoles {
    std::string PLAYERIDS, PLAYERROLES, TACTICBYROLES;
    int CAPTAIN = 0, LONGFKTAKER = 0, SHORTFKTAKER = 0, LEFTCKTAKER = 0, RIGHTCKTAKER = 0, PKTAKER = 0;
    RECORD(PlayerRoles, PLAYERIDS, PLAYERROLES, TACTICBYROLES, CAPTAIN, LONGFKTAKER, SHORTFKTAKER, LEFTCKTAKER, RIGHTCKTAKER, PKTAKER)
};

// Between a slot and the records: whatever both have under one name is copied.
struct TacticsAdapter {
    static Tactics ConvertToTactics(const Formation& formation, const Instructions& instructions, const PlayerRoles& roles);
    static Formation ConvertTacticToFormation(const Tactics& tactics);
    static Instructions ConvertTacticToInstructions(const Tactics& tactics);
    static PlayerRoles ConvertTacticToPlayerRoles(const Tactics& tactics);
};
