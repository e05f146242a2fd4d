#pragma once
#include "data/competitions/CompetitionRows.h"
#include "data/store/BaseRepository.h"

// The players from whom the season league makes its clubs.
class PlayerSeasonLeagueRepository : public BaseRepository {
public:
    static inline Ref<PlayerSeasonLeagueRepository> instance;
    void init() override { instance = this; }

    std::vector<PlayerSeasonLeague> GetListPlayerSeasonLeague();
    std::optional<PlayerSeasonLeague> GetPlayerSeasonLeagueByID(int id);
    void SetTableData(const std::vector<PlayerSeasonLeague>& listData);
    void AddDataToTableInPlayersUse(int id, int index, int level, const std::string& role);  // unless there is a row with that id
    void DeleteTable() { Empty("PlayerSeasonLeague"); }
    void DropTable() { Drop("PlayerSeasonLeague"); }
};
