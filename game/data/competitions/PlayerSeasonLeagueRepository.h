#pragma once
#include "data/competitions/CompetitionRows.h"
#include "data/store/BaseRepository.h"

// The players from whom the season league makes its clubs.
class PlayerSeasonLeagueRepository : public TableRepository<PlayerSeasonLeague> {
public:
    static std::vector<PlayerSeasonLeague> GetListPlayerSeasonLeague();
    static std::optional<PlayerSeasonLeague> GetPlayerSeasonLeagueByID(int id);
    static void SetTableData(const std::vector<PlayerSeasonLeague>& listData);
    static void AddDataToTableInPlayersUse(int id, int index, int level, const std::string& role);  // unless there is a row with that id
};
