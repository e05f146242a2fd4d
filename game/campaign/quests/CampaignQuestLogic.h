// The side quests of one chapter, and the track of twenty levels that their experience fills.
#pragma once
#include "data/competitions/CompetitionRows.h"
#include "data/tables/CampaignQuestConfig.h"
#include "state/preferences/ItemCampaignQuest.h"
#include "state/wallet/Purchase.h"

class CampaignQuestLogic {
public:
    static constexpr int levelMax = 19;  // levels count from 0

    explicit CampaignQuestLogic(int chapter = 1) : chapter(chapter) {}  // 1 to 3
    int Chapter() const { return chapter; }

    std::vector<CampaignQuest> OpenQuests() const;  // those nearest to their target first
    static float ShareOf(const CampaignQuest& quest);
    std::string DescriptionOf(const CampaignQuest& quest) const;  // in the player's language
    Purchase ClaimQuest(int id) const;

    struct Progress {
        int claimed = 0, of = 0;  // every step of a stepped quest counts
    };
    Progress GetProgress() const;
    bool HasReward() const;  // a quest or a level waits to be claimed
    // The chapter whose quests hold a reward: this one, if it has any; 0 if none has.
    static int ChapterWithReward(int shown = 1);

    ItemCampaignQuest GetItemCampaignQuest() const;
    int LevelsCompleted() const { return GetItemCampaignQuest().levelChapter.at(0); }
    const RewardLevelCampaignQuest& GetRewardByLevel(int level) const;
    Reward RewardOfLevel(int level) const;
    bool IsLevelClaimed(int level) const;
    bool HasLevelReward(int from, int to) const;  // one of these levels is complete and unclaimed; both included
    Purchase ClaimLevel(int level) const;
    void UpLevel(int exp) const;

private:
    void Store(const ItemCampaignQuest& record) const;
    std::optional<std::size_t> LadderOf(int id) const;  // none for a quest without steps

    int chapter;
};
