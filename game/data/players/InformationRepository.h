/*
 * Offers lookups and whole-row updates of biographies, keyed by the same ids as the players.
 */
#pragma once
#include "data/players/PlayerRows.h"
#include "data/store/BaseRepository.h"

// The players' biographies. Duplicate cards have their own rows.
class InformationRepository : public TableRepository<Information> {
public:
    // Empty when the id has no row.
    static std::optional<Information> GetInformationByID(int playerID);
    static std::vector<Information> GetAllInfos();
    static std::vector<Information> GetInformationByIDS(const std::vector<int>& ids);
    static std::vector<Information> GetInformationInRange(int startId, int endId);
    static void UpdateListPlayer(const std::vector<Information>& playersList);
    // Changes nothing but the names; each given ID must have a row.
    static void UpdateName(const std::vector<Information>& listData);
    static void RemoveInformationById(int id);
};
