#pragma once
// Rows of the pools from which features draw players. ID is the player's id in the catalogue.
#include <string>

#include "storage/Database.h"

struct AgentPoolStandard {
    int ID = 0;
    std::string NAME;
    std::string POSITION;
    int OVR = 0;
    RECORD(AgentPoolStandard, ID, NAME, POSITION, OVR)
    TABLE("AgentPoolStandard", KEY(ID))
};

struct PoolScouting {
    int ID = 0;
    std::string NAME;
    std::string POSITION;
    int OVR = 0;
    RECORD(PoolScouting, ID, NAME, POSITION, OVR)
    TABLE("POOLSCOUTING", KEY(ID))
};

// Tables TransferPool8 (shipped) and TransferPool8Use (working copy).
struct TransferPool8Use {
    int ID = 0;
    std::string NAME;
    std::string POSITION;
    int OVR = 0;
    int LEAGUE = 0;
    RECORD(TransferPool8Use, ID, NAME, POSITION, OVR, LEAGUE)
    TABLE("TransferPool8Use", KEY(ID))
};

// Here ID only numbers the rows.
struct PoolDaily {
    int ID = 0;
    int TYPE = 0;
    int PLAYERID = 0;
    RECORD(PoolDaily, ID, TYPE, PLAYERID)
    TABLE("POOLDAILY", KEY(ID))
};
