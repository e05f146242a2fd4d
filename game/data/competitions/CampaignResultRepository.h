#pragma once
#include "data/competitions/CompetitionRows.h"
#include "data/store/BaseRepository.h"

// The best win against each campaign club. A club without a row hasn't been beaten.
class CampaignResultRepository : public TableRepository<CampaignResult> {
public:
    static inline Ref<CampaignResultRepository> Instance;
    void init() override { Instance = this; }

    using TableRepository::AddDataToTable;
    void AddDataToTable(int id, int chapter, int leagueId, int opId, const std::string& ranked, int myScore, int opScore);
    void UpdateResult(int opponentID, const std::string& ranked, int myScore, int opponentScore);
    int ResultCount();  // the next free id; also the number of results, unless a restored save had gaps
    std::vector<CampaignResult> GetListCampaignResults();
    std::optional<CampaignResult> GetCampaignResultByID(int id);
    std::optional<CampaignResult> GetCampaignResultByOpponentID(int id);
    std::optional<CampaignResult> GetCampaignResultByOpponentIDAndLeagueID(int oppId, int leagueId);
    std::vector<CampaignResult> GetListCampaignResultsByLeague(int leagueId);
    std::vector<CampaignResult> GetListCampaignResultsByChapter(int chapter);
    std::vector<CampaignResult> GetListCampaignResultsByType(int Type);  // from 0
    bool CheckFinalCampaign(int idTeam);
    void SetTableDataNew(const std::vector<CampaignResult>& listResults);
    void DeleteTable() { Empty("CampaignResult"); }
};
