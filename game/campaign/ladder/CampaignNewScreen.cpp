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

COMPONENT(CampaignNewScreen, BaseScreen,
          FIELDS(left, top, mid, topPanel, objDotChapterQuest, objDotType, lockTransfer, lockSquadlist, txtStatusChapterQuest, imgBG,
                 listSptBG, popupCompleted, imgCompleted, txtCompleted, prize) HANDLERS(CLickChapterQuest, GoOn))

void CampaignNewScreen::OnStart() {
    imgBG->SetPicture(Random("campaign background").Pick(listSptBG));
    LoadData();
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
    CheckStatusDotType();
    mid->StartTutorial();
}

void CampaignNewScreen::ShowChapter(int type, int chapter) {
    left->LoadDataCampaignForChapterAndType(chapter, type);
    top->LoadDataCampaignForChapter(chapter, type);
    mid->LoadDataCampaignForLeague(left->ChosenLeague());
    CheckStatusChapterQuest();
}

void CampaignNewScreen::LoadDataAfterEndMatch() {
    LoadData();
    left->LoadDataCampaignForChapterAndTypeAfterMatch();
    top->LoadDataCampaignForChapter(left->ChapterCampaign(), left->_TypeCampaign());
    mid->LoadDataCampaignForLeague();
    CheckStatusChapterQuest();
    CheckStatusDotType();
    mid->LeadHome();
    CelebrateCompletedType();
}

void CampaignNewScreen::CelebrateCompletedType() {
    const int completed = CampaignPosition::Now().CompletedTypes();
    if (completed <= std::exchange(completedTypes, completed)) return;
    const int type = completedTypes - 1;
    imgCompleted->SetPicture(CampaignLogic::listSptIconType.at(type));
    txtCompleted->SetText(
        Texts::Format("You have beaten all clubs of the {0} campaign.", Texts::Find(CampaignLogic::listNameType.at(type))));
    prize->Show(CampaignLogic::RewardOfType(type));
    popupCompleted->SetActive(true);
}

void CampaignNewScreen::GoOn() {
    popupCompleted->SetActive(false);
    const auto now = CampaignPosition::Now();
    ShowChapter(now.Type(), now.Chapter());
    PopupCampaignController::Instance->OpenPrizeOf(completedTypes - 1);
}

bool CampaignNewScreen::Reload() {
    LoadDataAfterEndMatch();
    return true;
}

void CampaignNewScreen::OnUncovered() { mid->FollowLineUp(); }

void CampaignNewScreen::CheckStatusDotType() {
    bool waits = false;
    for (int type = 0; type < CampaignLogic::types; type++)
        waits |= CampaignLogic::IsTypeComplete(type) && !CampaignLogic::IsTypeClaimed(type);
    objDotType->SetActive(waits);
}

void CampaignNewScreen::CheckStatusChapterQuest() {
    const auto [claimed, of, hasReward] = CampaignQuestLogic(left->ChapterCampaign() + 1).GetProgress();
    txtStatusChapterQuest->SetText(std::to_string(claimed) + "/" + std::to_string(of));
    objDotChapterQuest->SetActive(hasReward);
}

void CampaignNewScreen::CLickChapterQuest() {
    SoundMaster::SoundClick();
    PopupCampaignController::Instance->OpenCampaignQuest(left->ChapterCampaign() + 1);
}
