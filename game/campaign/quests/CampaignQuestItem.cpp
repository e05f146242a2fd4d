/*
 * Draws one side quest as a row and acts on its button. SetDataItem keeps a copy of the quest,
 * whose STATUS decides both the look of the row and whether ClickButton claims or leads to the
 * chapter. Claims go through the shared CampaignQuestMidPanel, which must exist before a row is
 * filled.
 */
#include "campaign/quests/CampaignQuestItem.h"

#include "base/Numbers.h"
#include "base/Texts.h"
#include "campaign/ladder/CampaignNewScreen.h"
#include "campaign/quests/CampaignQuestMidPanel.h"
#include "motion/Tween.h"
#include "shell/sound/SoundMaster.h"
#include "shell/widgets/ButtonSwitch.h"
#include "ui/Group.h"

COMPONENT(CampaignQuestItem, Component,
          FIELDS(tmpMission, tmpCoin, tmpExpUser, tmpExpCampaignQuest, tmpStatus, imgStatus, btnClaim) HANDLERS(ClickButton))

static CampaignQuestMidPanel& Panel() { return *CampaignQuestMidPanel::Instance; }

void CampaignQuestItem::SetDataItem(const CampaignQuest& shown) {
    quest = shown;
    tmpMission->SetText(Panel().Quests().DescriptionOf(quest));
    tmpCoin->SetText("x" + N0(quest.COIN));
    tmpExpUser->SetText("x" + N0(quest.EXPUSER));
    tmpExpCampaignQuest->SetText("x" + N0(quest.EXPQUEST));
    ShowMissionItem();
}

void CampaignQuestItem::ShowMissionItem() {
    const bool isDone = quest.STATUS != 0;
    tmpStatus->SetText(isDone ? Texts::Find("(Done)") : Texts::Format("({0}/{1})", N0(quest.COMPLETED), N0(quest.TARGET)));
    imgStatus->SetFill(isDone ? 1 : CampaignQuestLogic::ShareOf(quest));
    btnClaim->Label()->SetKey(isDone ? "Claim" : "Go");
    if (!isDone) return;
    tmpStatus->SetColor({157, 247, 127});
    btnClaim->SwitchToGreen();
}

void CampaignQuestItem::ClickButton() {
    // A claimed row stays on screen while it fades, and its copy of the quest still has STATUS 1,
    // so this stops a second claim.
    if (isLeaving) return;
    if (quest.STATUS == 1)
        Claim();
    else
        GoTo();
}

void CampaignQuestItem::Claim() {
    if (!Panel().Claim(quest)) return;
    SoundMaster::SoundClick(UiSound::Reward);
    HideItem();
}

void CampaignQuestItem::HideItem() {
    isLeaving = true;
    // The list is loaded again after the fade of 0.8 seconds, since loading at once would clear
    // the row before it has faded.
    Tween::Fade(Find<Group>(), 0, 0.8).From(1).Then([] { Panel().LoadData(Panel().Quests().Chapter()); });
}

void CampaignQuestItem::GoTo() {
    SoundMaster::SoundClick(UiSound::Select);
    Panel().object().SetActive(false);
    // The chapter is passed counted from 0: chapter 2 goes as 1.
    CampaignNewScreen::Instance->GoToChapter(Panel().Quests().Chapter() - 1);
}
