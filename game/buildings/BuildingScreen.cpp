/*
 * Connects the club's ground with the rest of the game: it opens the tactics page directly,
 * refreshes what is open, and shows the tour. The tour starts from OnStart if the saved step is 2,
 * and completing it saves step 3.
 */
#include "buildings/BuildingScreen.h"

#include "buildings/UpgradeBuilding.h"
#include "buildings/ground/BuildingMidPanel.h"
#include "buildings/house/PopupBuilldingTrainingHouse.h"
#include "buildings/pages/PopupIforBuildingCtrl.h"
#include "data/tables/TypeBuilding.h"
#include "onboarding/overlay/TutorialController.h"
#include "shell/frames/ScreenFrame.h"
#include "state/preferences/TutorialPlayerPrefef.h"

COMPONENT(BuildingScreen, BaseScreen, FIELDS(tutorialController) HANDLERS(BackToHome, OnCompletedTutorial, OnCloseTutorialSpeedUp))

void BuildingScreen::OpenTrainingTactic() {
    // Opens the page straight away, so that CheckOpenTutorial finds it open and holds the tour
    // back.
    BuildingMidPanel& ground = *BuildingMidPanel::Instance;
    ground.OpenPopup(ground.Item(TypeBuilding::TrainingHouse));
    UpgradeBuilding::Instance->OpenPage(TypeBuilding::TrainingHouse, PopupIforBuildingCtrl::Enter);
}

bool BuildingScreen::Reload() {
    UpgradeBuilding::Instance->Refresh();
    // The popup of the Training House is made on first use, so there may be none yet.
    if (const auto& house = PopupBuilldingTrainingHouse::instance; house && house->IsActive()) house->FollowSquad();
    return true;
}

void BuildingScreen::BackToHome() { Find<ScreenFrame>()->LeaveScreen(); }

// Who came for the tactics is shown round at his next visit.
void BuildingScreen::CheckOpenTutorial() {
    if (TutorialPlayerPrefef::GetTutorialData().ClubStep_1 == 2 && !UpgradeBuilding::Instance->IsPageOpen())
        tutorialController->object().SetActive(true);
}

bool BuildingScreen::CheckStateTutorial() const { return tutorialController->IsActive(); }

void BuildingScreen::OnCompletedTutorial() {
    // Reads the saved steps and changes one, so that the others are kept. With step 3 the tour no
    // longer opens by itself.
    TutorialModelData steps = TutorialPlayerPrefef::GetTutorialData();
    steps.ClubStep_1 = 3;
    TutorialPlayerPrefef::SaveTutorialData(steps);
}

void BuildingScreen::OnCloseTutorialSpeedUp() { tutorialController->object().SetActive(false); }
