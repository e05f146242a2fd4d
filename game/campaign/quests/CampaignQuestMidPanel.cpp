/*
 * Lists a chapter's open side quests and carries out the claims of their rows. LoadData replaces
 * the CampaignQuestLogic that the rows and the level view reach through Instance, so it does that
 * before filling either. Claim pays and then refreshes the level and the chapter's status; the row
 * itself calls LoadData once it has faded.
 */
#include "campaign/quests/CampaignQuestMidPanel.h"

#include "base/Texts.h"
#include "campaign/ladder/CampaignNewScreen.h"
#include "campaign/quests/CampaignQuestItem.h"
#include "campaign/quests/InforLevelSideQuest.h"
#include "rewards/shown/ClaimRewardAnimCtrl.h"
#include "ui/lists/LongList.h"

COMPONENT(CampaignQuestMidPanel, Component, FIELDS(questList, noQuests, txtNameChapterQuest, inforLevelSideQuest))

void CampaignQuestMidPanel::LoadData(int chapter) {
    quests = CampaignQuestLogic(chapter);
    txtNameChapterQuest->SetText(Texts::Format("Chapter {0} Side Quest", chapter));
    const std::vector<CampaignQuest> open = quests.OpenQuests();
    noQuests->SetActive(open.empty());
    questList->Clear();
    questList->Show<CampaignQuestItem>(std::ssize(open), [open](CampaignQuestItem& row, int i) { row.SetDataItem(open[i]); });
    questList->ScrollToTop();
    inforLevelSideQuest->SetData(quests.LevelsCompleted());
}

// With the chapter's experience, which is in no wallet and so in no Reward.
static void ShowAnimReward(const CampaignQuest& quest) {
    // Amounts are placed by animation slot, and the slots of other kinds stay at 0.
    std::vector<int> amounts(RewardKinds::animationSlots);
    for (const auto& [kind, amount] :
         {std::pair{RewardKind::Coins, quest.COIN}, {RewardKind::ManagerExp, quest.EXPUSER}, {RewardKind::ChapterExp, quest.EXPQUEST}})
        amounts.at(RewardKinds::AnimationSlot(kind).value()) = amount;
    ClaimRewardAnimCtrl::Shared()->SetAnimRewardByList(amounts);
}

bool CampaignQuestMidPanel::Claim(const CampaignQuest& quest) {
    if (!quests.ClaimQuest(quest.ID)) return false;
    ShowAnimReward(quest);
    // The level view reads the stored record, so its update has to follow the payment.
    inforLevelSideQuest->SetClaimAfterAddExp();
    CampaignNewScreen::Instance->CheckStatusChapterQuest();
    return true;
}
