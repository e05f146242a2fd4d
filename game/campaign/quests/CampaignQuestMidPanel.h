#pragma once
#include "campaign/quests/CampaignQuestLogic.h"
#include "ui/Text.h"

class InforLevelSideQuest;
class LongList;

// A chapter's open side quests, beside the level that they fill.
class CampaignQuestMidPanel : public Component {
public:
    static inline Ref<CampaignQuestMidPanel> Instance;

    void LoadData(int chapter);  // from 1
    const CampaignQuestLogic& Quests() const { return quests; }
    bool Claim(const CampaignQuest& quest);  // pays and shows it; the list stays as it is

private:
    Ref<LongList> questList;
    Ref<Object> noQuests;
    Ref<Text> txtNameChapterQuest;
    Ref<InforLevelSideQuest> inforLevelSideQuest;
    CampaignQuestLogic quests;
    REFLECTED
};
