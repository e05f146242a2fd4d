/*
 * Binds each chapter's quest tables to the functions that load and save its progress, so that code
 * can handle the chapters alike.
 */
#include "data/competitions/QuestChapter.h"

#include "state/preferences/CompetitionPreferences.h"

using Config = CampaignQuestConfig;
using Stored = CompetitionPreferences;

// The position is the chapter less one; constinit makes the table ready before any dynamic
// initialisation.
constinit const std::array<QuestChapter, 3> QuestChapter::all{{
    {0, Config::CampaignQuestIncreaseChapter1, Config::CampaignQuestRewardChapter1, Stored::GetIncreaseCampaignQuestChapter1,
     Stored::SetIncreaseCampaignQuestChapter1},
    {29, Config::CampaignQuestIncreaseChapter2, Config::CampaignQuestRewardChapter2, Stored::GetIncreaseCampaignQuestChapter2,
     Stored::SetIncreaseCampaignQuestChapter2},
    {88, Config::CampaignQuestIncreaseChapter3, Config::CampaignQuestRewardChapter3, Stored::GetIncreaseCampaignQuestChapter3,
     Stored::SetIncreaseCampaignQuestChapter3},
}};
