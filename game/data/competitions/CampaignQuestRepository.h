#pragma once
#include "data/competitions/CompetitionRows.h"
#include "data/store/BaseRepository.h"

// The side quests of the campaign's chapters. Nine of each chapter are stepped: their target rises with every claim.
class CampaignQuestRepository : public TableRepository<CampaignQuest> {
public:
    static std::vector<CampaignQuest> GetAllCampaignQuests();
    static std::optional<CampaignQuest> GetCampaignQuestByID(int id);
    static std::vector<CampaignQuest> GetListCampaignQuestsByChapter(int chapter);  // still open
    static std::vector<CampaignQuest> GetAllListCampaignQuestsByChapter(int chapter);

    static bool IsOneClaimable(int chapter);

    // Progress of an open quest: so many more, or the best value so far, as the quest wants it.
    static void UpdateCampaignQuestByID(int id, int cnt);
    static void UpdateMission(int id);         // claimed
    static void UpdateListMissionsID(int id);  // brings the quest to its current step

    // For the cloud save, by ascending quest.
    static std::vector<int> GetListClaimChapter(int chapter);
    static std::vector<int> GetListTargetChapter(int chapter);
    static void UpdateListMissionsForSaveLoadData();
};
