#pragma once
#include "data/competitions/CompetitionRows.h"
#include "data/store/BaseRepository.h"

// The best win against each campaign club. A club without a row hasn't been beaten.
class CampaignResultRepository : public TableRepository<CampaignResult> {
public:
    using TableRepository::AddDataToTable;
    static void AddDataToTable(int id, int chapter, int leagueId, int opId, const std::string& ranked, int myScore, int opScore);
    static void UpdateResult(int opponentID, const std::string& ranked, int myScore, int opponentScore);
    static int ResultCount();  // the next free id; also the number of results, unless a restored save had gaps
    static std::vector<CampaignResult> GetListCampaignResults();
    static std::optional<CampaignResult> GetCampaignResultByID(int id);
    static std::optional<CampaignResult> GetCampaignResultByOpponentID(int id);
    static std::optional<CampaignResult> GetCampaignResultByOpponentIDAndLeagueID(int oppId, int leagueId);
    static std::vector<CampaignResult> GetListCampaignResultsByLeague(int leagueId);
    static std::vector<CampaignResult> GetListCampaignResultsByChapter(int chapter);
    static std::vector<CampaignResult> GetListCampaignResultsByType(int Type);  // from 0
    static bool CheckFinalCampaign(int idTeam);
    static void SetTableDataNew(const std::vector<CampaignResult>& listResults);
};
