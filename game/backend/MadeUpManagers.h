// The managers who fill the rooms and the leaderboard where real users are missing. The build makes them (database/Managers.cpp), so the
// back end needs no database for them.
#pragma once
#include "state/session/DeckRecords.h"

struct LeaderBoardPelloran;

struct MadeUpManager {
    std::string UserId, nameUser, national;  // `national` is his club's name
    int idNation = 0, idclub = 0, collectiveStrength = 0;
    int arena = 0;  // each has as many as one room holds
    RECORD(MadeUpManager, UserId, nameUser, national, idNation, idclub, collectiveStrength, arena)
};

namespace MadeUpManagers {
const std::vector<MadeUpManager>& All();           // by arena, and within it the weakest first
const MadeUpManager* Find(const std::string& id);  // null for anybody else
// His eleven in slot order, and his bench.
std::optional<DeckDataRanking> LineUp(const std::string& id);
const LeaderBoardPelloran& Leaderboard();  // the entries of all of them
}  // namespace MadeUpManagers
