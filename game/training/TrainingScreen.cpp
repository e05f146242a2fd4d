/*
 * Holds the footballer being trained and passes him on to the left panel. OnShow takes him from
 * the transition data, LoadData replaces him, and ReLoadData reads his card again by ID once a
 * training has changed it. Both exits run Leave before they hide anything. The tutorial shows
 * while its step is stored as 0, and completing it stores 1.
 */
#include "training/TrainingScreen.h"

#include "players/squad/SquadListScreen.h"
#include "shell/screens/ScreenManager.h"
#include "shell/sound/SoundMaster.h"
#include "state/preferences/TutorialPlayerPrefef.h"
#include "state/session/LocalCachingHome.h"
#include "training/LeftPanelTraining.h"
#include "training/TrainedPlayer.h"

COMPONENT(TrainingScreen, BaseScreen, FIELDS(leftPanelTraining, tutorialController) HANDLERS(GoToBack, GoToHome, OnCompletedTutorial))

void TrainingScreen::OnShow() {
    // The pointer form of any_cast gives null instead of throwing when the data is empty or of
    // another type. The first footballer listed is taken then, so the list must not be empty.
    const auto* given = std::any_cast<Footballer>(&transitionData);
    LoadData(given ? *given : FootballerRepository::GetListFootballer().at(0));
    CheckOpenTutorial();
}

bool TrainingScreen::Reload() {
    const bool isThere = FootballerRepository::IsFootballerIDExist(_footballer.ID);  // a squad list above may have sold him
    isThere ? leftPanelTraining->Refresh() : LoadData(FootballerRepository::GetListFootballer().at(0));
    return true;
}

void TrainingScreen::LoadData(const Footballer& footballer) {
    // A static method, so it writes through Instance: the screen must exist before this is called.
    Instance->_footballer = footballer;
    Instance->leftPanelTraining->SetDataFirst(footballer);
}

void TrainingScreen::ReLoadData() {
    _footballer = TrainedPlayer::Card(_footballer.ID);
    leftPanelTraining->ReLoadData();
}

// First of all, so that the screens below show the new ratings.
void TrainingScreen::Leave() {
    SoundMaster::SoundClick(UiSound::Back);
    LocalCachingHome::Instance->PrepareData();
}

void TrainingScreen::GoToBack() {
    Leave();
    HideScreen();
    if (const auto squad = SquadListScreen::Instance) {
        squad->playerInfoPopup->SetActive(false);
        squad->LoadAfterBackAllScreen();
    }
}

void TrainingScreen::GoToHome() {
    Leave();
    ScreenManager::Instance->HideAll();
}

void TrainingScreen::CheckOpenTutorial() { tutorialController->SetActive(TutorialPlayerPrefef::GetTutorialData().TrainingStep_1 == 0); }

void TrainingScreen::OnCompletedTutorial() {
    TutorialModelData steps = TutorialPlayerPrefef::GetTutorialData();
    // A second completion finds the step set and saves nothing.
    if (steps.TrainingStep_1 != 0) return;
    steps.TrainingStep_1 = 1;
    TutorialPlayerPrefef::SaveTutorialData(steps);
}
