/*
 * Ties the campaign's three panels together. A chapter is shown from left to right in control
 * flow: the left panel picks the league, the top one marks the chapter, and the middle one loads
 * the chosen league's matches. After a match the panels are refreshed in place, and a newly
 * completed type is celebrated before the user moves on to the next.
 */
#include "campaign/ladder/CampaignNewScreen.h"

#include "base/Random.h"
#include "base/Texts.h"
#include "campaign/ladder/CampaignPosition.h"
#include "campaign/ladder/LeftDataCampaign.h"
#include "campaign/ladder/MidDataCampaign.h"
#include "campaign/ladder/PopupCampaignController.h"
#include "campaign/ladder/TopDataCampaign.h"
#include "campaign/quests/CampaignQuestLogic.h"
#include "rewards/shown/RewardCells.h"
#include "shell/sound/SoundMaster.h"
#include "shell/topbar/HomeTopPanel.h"
#include "state/session/HubGates.h"
#include "storage/SaveChanges.h"

COMPONENT(CampaignNewScreen, BaseScreen,
          FIELDS(left, top, mid, topPanel, lockTransfer, lockSquadlist, txtStatusChapterQuest, imgBG, listSptBG, popupCompleted,
                 imgCompleted, txtCompleted, prize) HANDLERS(CLickChapterQuest, GoOn))

void CampaignNewScreen::OnStart() {
    imgBG->SetPicture(Random("campaign background").Pick(listSptBG));
    LoadData();
    // Sets the mark that CelebrateCompletedType compares with, so types completed before the
    // screen opened aren't celebrated again.
    completedTypes = CampaignPosition::Now().CompletedTypes();
    LoadDataCampaign();
}

void CampaignNewScreen::LoadData() {
    topPanel->LoadData();
    lockTransfer->SetActive(!HubGates::IsOpen(HubGates::Transfers));
    lockSquadlist->SetActive(!HubGates::IsOpen(HubGates::SquadList));
}

void CampaignNewScreen::LoadDataCampaign() {
    const auto now = CampaignPosition::Now();
    ShowChapter(now.Type(), now.Chapter());
    mid->StartTutorial();
}

void CampaignNewScreen::ShowChapter(int type, int chapter) {
    // Must come first, since it sets the chosen league that the middle panel is given below. The
    // panels take the chapter before the type.
    left->LoadDataCampaignForChapterAndType(chapter, type);
    top->LoadDataCampaignForChapter(chapter, type);
    mid->LoadDataCampaignForLeague(left->ChosenLeague());
    CheckStatusChapterQuest();
}

void CampaignNewScreen::GoToChapter(int chapter) {
    // Steps back through the types until the chapter is open. If type 2 is open only up to chapter
    // 0, a request for chapter 1 leads to type 1.
    int type = left->_TypeCampaign();
    while (type > 0 && CampaignLogic::LastOpenChapter(type) < chapter) type--;
    // A chapter that is already shown isn't rebuilt, which keeps the chosen league.
    if (std::pair(type, chapter) != std::pair(left->_TypeCampaign(), left->ChapterCampaign())) ShowChapter(type, chapter);
}

void CampaignNewScreen::LoadDataAfterEndMatch() {
    LoadData();
    // Refreshes the shown chapter even if the win has opened the next one. GoOn makes that move
    // when a type is completed.
    left->LoadDataCampaignForChapterAndTypeAfterMatch();
    top->LoadDataCampaignForChapter(left->ChapterCampaign(), left->_TypeCampaign());
    mid->LoadDataCampaignForLeague();
    CheckStatusChapterQuest();
    mid->LeadHome();
    CelebrateCompletedType();
}

void CampaignNewScreen::CelebrateCompletedType() {
    const int completed = CampaignPosition::Now().CompletedTypes();
    // Stores the new count and compares it with the old one, so each rise is celebrated once.
    if (completed <= std::exchange(completedTypes, completed)) return;
    // Types count from 0: a rise to 2 completed types means that type 1 was the last.
    const int type = completedTypes - 1;
    imgCompleted->SetPicture(CampaignLogic::listSptIconType.at(type));
    txtCompleted->SetText(
        Texts::Format("You've beaten every club in the {0} campaign.", Texts::Find(CampaignLogic::listNameType.at(type))));
    prize->Show(CampaignLogic::RewardOfType(type));
    popupCompleted->SetActive(true);
}

void CampaignNewScreen::GoOn() {
    popupCompleted->SetActive(false);
    const auto now = CampaignPosition::Now();
    // Moves on first, so the prize popup opens with the new chapter already behind it.
    ShowChapter(now.Type(), now.Chapter());
    PopupCampaignController::Instance->OpenPrizeOf(completedTypes - 1);
}

bool CampaignNewScreen::Reload() {
    LoadDataAfterEndMatch();
    return true;
}

// The chances go by all of the game plan, the coach and the training.
void CampaignNewScreen::OnUncovered() {
    // The middle panel is reloaded only if the save has changed since the mark.
    if (SaveChanges::HaveComeSince(ofChange)) mid->LoadDataCampaignForLeague();
    mid->LeadHome();
}

void CampaignNewScreen::CheckStatusChapterQuest() {
    const auto progress = CampaignQuestLogic(left->ChapterCampaign() + 1).GetProgress();
    txtStatusChapterQuest->SetText(std::to_string(progress.claimed) + "/" + std::to_string(progress.of));
}

// A chapter that is over keeps its rewards, also while its tab is locked in the next campaign.
void CampaignNewScreen::CLickChapterQuest() {
    SoundMaster::SoundClick();
    // Quests count chapters from 1. A waiting chapter of 0 means that no reward is due, and the
    // shown chapter opens instead.
    const int shown = left->ChapterCampaign() + 1, waiting = CampaignQuestLogic::ChapterWithReward(shown);
    PopupCampaignController::Instance->OpenCampaignQuest(waiting ? waiting : shown);
}
