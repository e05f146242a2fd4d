#include "campaign/ladder/CampaignNewScreen.h"

#include "base/Random.h"
#include "campaign/ladder/LeftDataCampaign.h"
#include "campaign/ladder/MidDataCampaign.h"
#include "campaign/ladder/PopupCampaignController.h"
#include "campaign/ladder/TopDataCampaign.h"
#include "campaign/quests/CampaignQuestLogic.h"
#include "shell/screens/ScreenManager.h"
#include "shell/sound/SoundMaster.h"
#include "shell/topbar/HomeTopPanel.h"
#include "shell/widgets/Overlay.h"
#include "state/session/HubGates.h"
#include "state/session/LocalCachingHome.h"

COMPONENT(CampaignNewScreen, BaseScreen,
          FIELDS(left, top, mid, topPanel, objDotChapterQuest, objDotType, lockTransfer, lockSquadlist, txtStatusChapterQuest, imgBG,
                 listSptBG) HANDLERS(CLickChapterQuest, OpenButtonRight))

using Position = LocalCachingHome;

void CampaignNewScreen::OnStart() {
    imgBG->SetPicture(Random("campaign background").Pick(listSptBG));
    LoadData();
    LoadDataCampaign();
}

void CampaignNewScreen::LoadData() {
    CampaignLogic::LoadCampaign();
    topPanel->LoadData();
    lockTransfer->SetActive(!HubGates::IsOpen(HubGates::Transfers));
    lockSquadlist->SetActive(!HubGates::IsOpen(HubGates::SquadList));
}

void CampaignNewScreen::LoadDataCampaign() {
    ShowChapter(Position::Type, Position::Chapter);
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
}

bool CampaignNewScreen::Reload() {
    LoadDataAfterEndMatch();
    return true;
}

void CampaignNewScreen::CheckStatusDotType() {
    bool waits = false;
    for (int type = 0; type < Position::Type; type++) waits |= !CampaignLogic::IsTypeClaimed(type);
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

void CampaignNewScreen::OpenButtonRight(int i) {
    using enum EnumManager::EHomeScreen;
    static constexpr std::pair<EnumManager::EHomeScreen, std::optional<HubGates::Gate>> shortcuts[]{
        {TRANSFERMARKETSCREEN, HubGates::Transfers}, {GACHA_SCREEN, {}}, {GAMEPLANSCREEN, {}}, {SQUADLISTSREEN, HubGates::SquadList}};
    SoundMaster::SoundClick(UiSound::Select);
    if (i < 0 || i >= std::ssize(shortcuts)) return;
    const auto& [screen, gate] = shortcuts[i];
    if (gate && !HubGates::IsOpen(*gate))
        Overlay::Notice(HubGates::Notice(*gate));
    else
        ScreenManager::Instance->ShowScreenByEnum(screen);
}
