#pragma once
#include <string>
#include <vector>

#include "storage/Record.h"

// The side-quest progress of one campaign chapter.
struct ItemCampaignQuest {
    std::vector<int> inCreaseChapter = std::vector<int>(9);  // claimed steps of the nine stepped quests
    std::vector<int> levelChapter = std::vector<int>(2);     // level, and experience inside it
    std::vector<int> claimChapter, targetChapter;            // of each quest, by number
    std::vector<int> rewardChapter = std::vector<int>(20);   // 1: that level's reward was claimed
    RECORD(ItemCampaignQuest, inCreaseChapter, levelChapter, claimChapter, targetChapter, rewardChapter)
};
