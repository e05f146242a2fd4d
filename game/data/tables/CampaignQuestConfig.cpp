/*
 * Holds the numbers behind the side quests of three campaign chapters: the targets that stepped
 * quests climb through, and what each of twenty quest levels needs and pays. The ladders are built
 * by StartingWith when the program starts, because they hold vectors, whereas the reward tables
 * are constants fixed at build time. An initialiser of a static object elsewhere can therefore
 * count on the rewards but not on the ladders.
 */
#include "data/tables/CampaignQuestConfig.h"

namespace {

// Matches won, goals, wins with each of six tactics, S ranks. Only the first ladder differs by chapter.
CampaignQuestConfig::Ladders StartingWith(std::vector<int> matches) {
    const std::vector<int> wins{2, 4, 6, 8, 10, 12, 14, 16, 18, 20};
    // The place in this list is the quest: 0 matches, 1 goals, 2 to 7 the tactics, 8 S ranks. The
    // last ladder has nine steps where the others have ten, so a step must be checked against its
    // own vector's size.
    return {std::move(matches),
            {20, 40, 60, 80, 100, 120, 140, 160, 180, 200},
            wins,
            wins,
            wins,
            wins,
            wins,
            wins,
            {5, 10, 15, 20, 25, 30, 35, 40, 45}};
}

}  // namespace

const CampaignQuestConfig::Ladders CampaignQuestConfig::CampaignQuestIncreaseChapter1 =
    StartingWith({5, 10, 15, 20, 25, 30, 35, 40, 45, 48});
const CampaignQuestConfig::Ladders CampaignQuestConfig::CampaignQuestIncreaseChapter2 =
    StartingWith({10, 20, 30, 40, 50, 60, 70, 80, 90, 104});
const CampaignQuestConfig::Ladders CampaignQuestConfig::CampaignQuestIncreaseChapter3 =
    StartingWith({7, 14, 21, 28, 35, 42, 50, 60, 70, 78});

// Experience needed, then cash, experience of a position and standard contracts.
constinit const std::array<RewardLevelCampaignQuest, 20> CampaignQuestConfig::CampaignQuestRewardChapter1{
    {{125, 500, 100, 0},  {125, 1000, 100, 1}, {125, 1250, 100, 0}, {125, 1500, 100, 0}, {125, 1750, 100, 1},
     {125, 2000, 125, 0}, {125, 2250, 125, 0}, {125, 2500, 125, 0}, {125, 2750, 125, 0}, {125, 3000, 125, 1},
     {125, 3250, 150, 0}, {125, 3500, 150, 0}, {125, 3750, 150, 0}, {125, 4000, 150, 0}, {125, 4250, 150, 1},
     {125, 4500, 200, 0}, {125, 4750, 200, 0}, {125, 5000, 200, 0}, {125, 5500, 200, 0}, {125, 6000, 200, 1}}};
// Each row needs the same 150, so the twenty levels take 3000 experience together, against 2500 in
// chapter 1 and 4000 in chapter 3.
constinit const std::array<RewardLevelCampaignQuest, 20> CampaignQuestConfig::CampaignQuestRewardChapter2{
    {{150, 1000, 150, 1}, {150, 1500, 150, 0}, {150, 1750, 150, 1}, {150, 2000, 150, 0}, {150, 2250, 150, 1},
     {150, 2500, 175, 0}, {150, 2750, 175, 0}, {150, 3000, 175, 1}, {150, 3250, 175, 0}, {150, 3500, 175, 1},
     {150, 3750, 225, 0}, {150, 4000, 225, 1}, {150, 4250, 225, 0}, {150, 4500, 225, 1}, {150, 4750, 225, 0},
     {150, 5000, 300, 0}, {150, 5250, 300, 1}, {150, 5500, 300, 0}, {150, 5750, 300, 0}, {150, 6000, 300, 1}}};
constinit const std::array<RewardLevelCampaignQuest, 20> CampaignQuestConfig::CampaignQuestRewardChapter3{
    {{200, 1000, 200, 1}, {200, 2000, 200, 0}, {200, 2250, 200, 1}, {200, 2500, 200, 0}, {200, 2750, 200, 1},
     {200, 3000, 250, 0}, {200, 3250, 250, 0}, {200, 3500, 250, 1}, {200, 3750, 250, 0}, {200, 4000, 250, 1},
     {200, 4250, 300, 0}, {200, 4500, 300, 1}, {200, 4750, 300, 0}, {200, 5000, 300, 1}, {200, 5250, 300, 0},
     {200, 5500, 400, 0}, {200, 5750, 400, 1}, {200, 6000, 400, 0}, {200, 6250, 400, 0}, {200, 6500, 400, 1}}};
