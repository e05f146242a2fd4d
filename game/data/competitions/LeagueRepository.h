#pragma once
#include "data/competitions/CompetitionRows.h"
#include "data/store/BaseRepository.h"

class LeagueRepository : public TableRepository<League> {
public:
    static inline Ref<LeagueRepository> instance;
    void init() override { instance = this; }

    std::vector<League> GetListLeagues();
    std::optional<League> GetLeagueInDbById(int id);
    std::vector<League> GetListLeagueByType(int type);
    std::vector<League> GetListLeagueByTypeAndChapter(int type, int chapter);
    std::vector<League> GetListLeagueByChapter(int chapter);
    void UpdateClaim(int id) { UpdateTableList(id, 1); }  // the reward for finishing the league was taken
    void UpdateTableList(int id, int claim);
    void AddTeamToTable(const League& league) { AddDataToTable(league); }
};
