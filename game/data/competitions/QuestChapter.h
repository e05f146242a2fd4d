#pragma once
// What belongs to the side quests of one chapter: its tables, and where its progress is kept.
#include "data/tables/CampaignQuestConfig.h"

struct ItemCampaignQuest;

struct QuestChapter {
    static const std::array<QuestChapter, 3> all;

    int firstStepped;  // the id of the quest that has the first ladder
    const CampaignQuestConfig::Ladders& ladders;
    const std::array<RewardLevelCampaignQuest, 20>& levels;
    ItemCampaignQuest (*load)();
    void (*save)(const ItemCampaignQuest&);

    bool IsStepped(int id) const { return id >= firstStepped && id < firstStepped + std::ssize(ladders); }
};
