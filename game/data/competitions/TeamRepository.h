#pragma once
#include "data/competitions/CompetitionRows.h"
#include "data/store/BaseRepository.h"

// The clubs. Those below 231 are the base clubs; the campaign's later types repeat them under higher ids.
class TeamRepository : public TableRepository<Teams> {
public:
    static std::vector<Teams> GetListTeams();
    static std::vector<Teams> GetListTeamsCampaign();  // the base clubs
    static std::vector<Teams> GetListTeamsByLeague(int leagueId);
    static std::optional<Teams> GetTeamInDbByIndex(int index);  // by id
    static Teams ClubOrBlank(int id) { return GetTeamInDbByIndex(id).value_or(Teams()); }
    static std::vector<Teams> GetListTeamInDbByType(int type);  // base clubs of one tier
    static std::vector<Teams> GetListTeamsByIds(const std::vector<int>& ids);
    static std::vector<Teams> GetListTeamsByLeagueIds(const std::vector<int>& ids);

    // The bond of all leagues before one, and of a league's clubs before a position.
    static int GetTotalBondForLowLeagues(int leagueId);
    static int GetTotalBondinLeague(int leagueId, int maxIndex);

    static void UpdateTeam(const Teams& team) { Database::Update(team); }
    static void UpdateListCsTeams(const std::vector<Teams>& ltTeams);
    static void AddTeamToTable(const Teams& team) { AddDataToTable(team); }

    // Draws the nine opponents of the daily league's current level.
    static std::vector<int> FindTeamInLeague();
    // Draws the user's five opponents for each of the five cup modes.
    static std::vector<std::vector<int>> FindTeamInExhibition();
};
