#include "shell/hub/CareerScreen.h"

#include "base/Random.h"
#include "shell/hub/HomePanel.h"
#include "shell/screens/ScreenManager.h"
#include "shell/sound/SoundMaster.h"
#include "shell/topbar/HomeTopPanel.h"
#include "state/preferences/TutorialPlayerPrefef.h"

COMPONENT(CareerScreen, BaseScreen,
          FIELDS(topPanel, midPanel, bgCampaign, imgBgCampaign) OPTIONAL(matchTutorial) HANDLERS(Back, BackToHome))

void CareerScreen::OnStart() {
    imgBgCampaign->SetPicture(Random("career background").Pick(bgCampaign));
    LoadData();
    const TutorialModelData steps = TutorialPlayerPrefef::GetTutorialData();
    if (matchTutorial) matchTutorial->SetActive(!steps.MatchStep_1 || !steps.MatchStep_2 || !steps.MatchStep_3);
}

void CareerScreen::LoadData() {
    topPanel->LoadData();
    midPanel->LoadData();
}

bool CareerScreen::Reload() {
    LoadData();
    return true;
}

void CareerScreen::Back() {
    SoundMaster::SoundClick(UiSound::Back);
    HideScreen();
}

void CareerScreen::BackToHome() {
    SoundMaster::SoundClick(UiSound::Back);
    ScreenManager::Instance->HideAll();
}
