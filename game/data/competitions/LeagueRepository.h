/*
 * Declares static access to the League table, with the single-row insert taken from the base
 * class. Claiming goes through one general setter that can write other states too.
 */
#pragma once
#include "data/competitions/CompetitionRows.h"
#include "data/store/BaseRepository.h"

class LeagueRepository : public TableRepository<League> {
public:
    static std::vector<League> GetListLeagues();
    static std::optional<League> GetLeagueInDbById(int id);
    static std::vector<League> GetListLeagueByType(int type);
    static std::vector<League> GetListLeagueByTypeAndChapter(int type, int chapter);
    static std::vector<League> GetListLeagueByChapter(int chapter);
    static void UpdateClaim(int id) { UpdateTableList(id, 1); }  // the reward for finishing the league was taken
    static void UpdateTableList(int id, int claim);
    static void AddTeamToTable(const League& league) { AddDataToTable(league); }
};
