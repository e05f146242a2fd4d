/*
 * Supplies campaign defaults and brings stored quest lists up to the lengths their readers index.
 * The three chapter getters differ in key and in the count for claims and targets; padding happens
 * on the returned copy and isn't written back.
 */
#include "state/preferences/CompetitionPreferences.h"

template class Preference<ItemCampaignQuest>;

namespace {
ItemCampaignQuest Complete(const char* key, ItemCampaignQuest quests, int count) {
    // With nothing stored, the default is returned as it is, without padding.
    if (!Preferences::Has(key)) return quests;
    CompetitionPreferences::EnsureListSize(quests.inCreaseChapter, 9);
    CompetitionPreferences::EnsureListSize(quests.levelChapter, 2);
    CompetitionPreferences::EnsureListSize(quests.rewardChapter, 20);
    CompetitionPreferences::EnsureListSize(quests.claimChapter, count);
    CompetitionPreferences::EnsureListSize(quests.targetChapter, count);
    return quests;
}
}  // namespace

void CompetitionPreferences::SetCampaignDefault() {
    SetIndexInLeague(1);
    SetLeagueCampaign(1);
    SetTypeCampaign(1);
}

ItemCampaignQuest CompetitionPreferences::GetIncreaseCampaignQuestChapter1() {
    return Complete("IncreaseCampaignQuestChapter1", GetStoredChapter1(), 41);
}
ItemCampaignQuest CompetitionPreferences::GetIncreaseCampaignQuestChapter2() {
    return Complete("IncreaseCampaignQuestChapter2", GetStoredChapter2(), 89);
}
ItemCampaignQuest CompetitionPreferences::GetIncreaseCampaignQuestChapter3() {
    return Complete("IncreaseCampaignQuestChapter3", GetStoredChapter3(), 73);
}

void CompetitionPreferences::EnsureListSize(std::vector<int>& list, int size) {
    // Only grows: five entries asked for nine gain four zeros, while twelve stay twelve.
    list.resize(std::max(list.size(), static_cast<std::size_t>(size)));
}

void CompetitionPreferences::SetIDInLeague(int idx) {
    // Reaching 90 sets the end match result to 1, unless it is -1, which stays.
    if (idx == 90 && GetEndMatchResultMatch() != -1) SetEndMatchResultMatch(1);
    StoreIDInLeague(idx);
}
