/*
 * Shows one level of the track and lets the user step to the others and claim. SetData jumps to a
 * level, while SetClaimAfterAddExp stays on it and lets the bar glide; both draw the rest through
 * ShowLevel, whose result is the fill of the bar. ShowLevel reads the panel's CampaignQuestLogic
 * anew, so a change has to be stored before the redraw.
 */
#include "campaign/quests/InforLevelSideQuest.h"

#include "base/Numbers.h"
#include "campaign/ClaimBox.h"
#include "campaign/ladder/CampaignNewScreen.h"
#include "campaign/quests/CampaignQuestMidPanel.h"
#include "rewards/shown/RewardCells.h"
#include "shell/sound/SoundMaster.h"

COMPONENT(InforLevelSideQuest, Component,
          FIELDS(imgLevelProgress, txtlevel, txtEXPChapter, rewardCells, claimBox, listObjNextBack, listImageDotNextBack)
              HANDLERS(ClickNextLevel, ClickBackLevel, CLickClaimRewardLevelCampaign))

static constexpr int levelMax = CampaignQuestLogic::levelMax;
static const CampaignQuestLogic& Quests() { return CampaignQuestMidPanel::Instance->Quests(); }

void InforLevelSideQuest::SetData(int level) {
    // With all 20 levels complete LoadData passes 20, and the clamp shows the last one, 19.
    levelCurrent = std::clamp(level, 0, levelMax);
    // A glide still running would go on changing the bar after the new fill is set.
    gain.Cancel();
    imgLevelProgress->SetFill(ShowLevel());
}

void InforLevelSideQuest::SetClaimAfterAddExp() { gain = Tween::Fill(imgLevelProgress, ShowLevel(), 0.8); }

float InforLevelSideQuest::ShowLevel() {
    const std::vector<int> reached = Quests().GetItemCampaignQuest().levelChapter;
    const bool isComplete = levelCurrent < reached.at(0), isClaimed = isComplete && Quests().IsLevelClaimed(levelCurrent);
    const int need = Quests().GetRewardByLevel(levelCurrent).expNeed;
    // With 3 levels complete and 40 experience inside the next, level 2 shows a full bar, level 3
    // shows 40 and level 4 shows 0.
    const int exp = isComplete ? need : levelCurrent == reached[0] ? reached.at(1) : 0;
    txtlevel->SetText(levelCurrent + 1);
    txtEXPChapter->SetText(N0(exp) + "/" + N0(need));
    rewardCells->Show(Quests().RewardOfLevel(levelCurrent), isClaimed);
    claimBox->Show(isComplete, isClaimed);
    listObjNextBack.at(0)->SetActive(levelCurrent < levelMax);
    listObjNextBack.at(1)->SetActive(levelCurrent > 0);
    listImageDotNextBack.at(0)->SetActive(Quests().HasLevelReward(levelCurrent + 1, levelMax));
    listImageDotNextBack.at(1)->SetActive(Quests().HasLevelReward(0, levelCurrent - 1));
    return static_cast<float>(exp) / static_cast<float>(need);
}

void InforLevelSideQuest::ClickNextLevel() {
    SoundMaster::SoundClick();
    SetData(levelCurrent + 1);
}

void InforLevelSideQuest::ClickBackLevel() {
    SoundMaster::SoundClick();
    SetData(levelCurrent - 1);
}

void InforLevelSideQuest::CLickClaimRewardLevelCampaign() {
    SoundMaster::SoundClick();
    if (const Purchase claim = Quests().ClaimLevel(levelCurrent)) claim.reward.Show();
    SetData(levelCurrent);
    CampaignNewScreen::Instance->CheckStatusChapterQuest();
}
