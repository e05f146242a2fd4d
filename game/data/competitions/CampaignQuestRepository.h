#pragma once
#include "data/competitions/CompetitionRows.h"
#include "data/store/BaseRepository.h"

// The side quests of the campaign's chapters. Nine of each chapter are stepped: their target rises with every claim.
class CampaignQuestRepository : public TableRepository<CampaignQuest> {
public:
    static inline Ref<CampaignQuestRepository> Instance;
    void init() override { Instance = this; }

    std::vector<CampaignQuest> GetAllCampaignQuests();
    std::optional<CampaignQuest> GetCampaignQuestByID(int id);
    std::vector<CampaignQuest> GetListCampaignQuestsByChapter(int chapter);  // still open
    std::vector<CampaignQuest> GetAllListCampaignQuestsByChapter(int chapter);

    bool IsOneClaimable(int chapter);

    // Progress of an open quest: so many more, or the best value so far, as the quest wants it.
    void UpdateCampaignQuestByID(int id, int cnt);
    void UpdateMission(int id);         // claimed
    void UpdateListMissionsID(int id);  // brings the quest to its current step

    // For the cloud save, by ascending quest.
    std::vector<int> GetListClaimChapter(int chapter);
    std::vector<int> GetListTargetChapter(int chapter);
    void UpdateListMissionsForSaveLoadData();
};
