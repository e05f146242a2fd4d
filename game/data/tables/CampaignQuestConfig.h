#pragma once
#include <array>
#include <vector>

// What the next level of a chapter's side quests needs and gives.
struct RewardLevelCampaignQuest {
    int expNeed = 0, cash = 0, expReward = 0, standardContact = 0;
};

struct CampaignQuestConfig {
    // The rising targets of a chapter's nine stepped quests.
    using Ladders = std::array<std::vector<int>, 9>;
    static const Ladders CampaignQuestIncreaseChapter1, CampaignQuestIncreaseChapter2, CampaignQuestIncreaseChapter3;
    static const std::array<RewardLevelCampaignQuest, 20> CampaignQuestRewardChapter1, CampaignQuestRewardChapter2,
        CampaignQuestRewardChapter3;
};
