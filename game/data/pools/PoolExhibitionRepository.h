/*
 * Declares the queries on the exhibition pool, from the whole table down to one player, and the
 * removal of several players by ID.
 */
#pragma once
#include "data/competitions/CompetitionRows.h"
#include "data/store/BaseRepository.h"

// A pool of players that no feature draws from.
class PoolExhibitionRepository : public TableRepository<PoolExhibitionUse> {
public:
    static std::vector<PoolExhibitionUse> GetListPoolExhibiton();
    static std::vector<PoolExhibitionUse> GetListPoolExhibitonByType(int type);
    static std::vector<PoolExhibitionUse> GetListPoolExhibitonByTypeandOVR(int type, int OVR);
    static std::optional<PoolExhibitionUse> GetPlayerByID(int ID);
    // The index is the player's ID and not a position in the table.
    static std::optional<PoolExhibitionUse> GetPlayerInDbByIndex(int index) { return GetPlayerByID(index); }
    static void DeleteListPlayers(const std::vector<int>& playerIds);
};
