/*
 * Shows the career screen: the start picks a background and then loads both panels, while a reload
 * loads the panels again and keeps the picture. Both ways out play the back sound; one hides this
 * screen, the other hides all.
 */
#include "shell/hub/CareerScreen.h"

#include "base/Random.h"
#include "shell/hub/HomePanel.h"
#include "shell/screens/ScreenManager.h"
#include "shell/sound/SoundMaster.h"
#include "shell/topbar/HomeTopPanel.h"
#include "state/preferences/TutorialPlayerPrefef.h"

COMPONENT(CareerScreen, BaseScreen,
          FIELDS(topPanel, midPanel, bgCampaign, imgBgCampaign) OPTIONAL(matchTutorial) HANDLERS(Back, BackToHome))

static bool HasPlayedFirstMatches() {
    const TutorialModelData steps = TutorialPlayerPrefef::GetTutorialData();
    return steps.MatchStep_1 && steps.MatchStep_2 && steps.MatchStep_3;
}

void CareerScreen::OnStart() {
    imgBgCampaign->SetPicture(Random("career background").Pick(bgCampaign));
    LoadData();
    // Only this line can show the hint, since LoadData does no more than hide it once all three
    // steps are done.
    if (matchTutorial) matchTutorial->SetActive(!HasPlayedFirstMatches());
}

// The last of the first matches may be any, and then nobody has followed the hint.
void CareerScreen::LoadData() {
    topPanel->LoadData();
    midPanel->LoadData();
    if (matchTutorial && HasPlayedFirstMatches()) matchTutorial->SetActive(false);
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
