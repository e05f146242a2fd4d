#pragma once
#include "data/competitions/CompetitionRows.h"
#include "data/store/BaseRepository.h"

// The clubs. Those below 231 are the base clubs; the campaign's later types repeat them under higher ids.
class TeamRepository : public TableRepository<Teams> {
public:
    static inline Ref<TeamRepository> instance;
    void init() override { instance = this; }

    std::vector<Teams> GetListTeams();
    std::vector<Teams> GetListTeamsCampaign();  // the base clubs
    std::vector<Teams> GetListTeamsByLeague(int leagueId);
    std::optional<Teams> GetTeamInDbByIndex(int index);  // by id
    Teams ClubOrBlank(int id) { return GetTeamInDbByIndex(id).value_or(Teams()); }
    std::vector<Teams> GetListTeamInDbByType(int type);  // base clubs of one tier
    std::vector<Teams> GetListTeamsByIds(const std::vector<int>& ids);
    std::vector<Teams> GetListTeamsByLeagueIds(const std::vector<int>& ids);

    // The bond of all leagues before one, and of a league's clubs before a position.
    int GetTotalBondForLowLeagues(int leagueId);
    int GetTotalBondinLeague(int leagueId, int maxIndex);

    void UpdateTeam(const Teams& team) { Database::Update(team); }
    void UpdateListCsTeams(const std::vector<Teams>& ltTeams);
    void AddTeamToTable(const Teams& team) { AddDataToTable(team); }

    // Draws the nine opponents of the daily league's current level.
    std::vector<int> FindTeamInLeague();
    // Draws the user's five opponents for each of the five cup modes.
    std::vector<std::vector<int>> FindTeamInExhibition();
};
