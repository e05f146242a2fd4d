#include <doctest/doctest.h>

#include "data/players/InformationRepository.h"
#include "gameplan/FormationConfig.h"
#include "gameplan/FormationLogic.h"
#include "gameplan/deck/LineUpLogic.h"
#include "gameplan/screen/AutoPickController.h"
#include "gameplan/screen/GamePlanScreen.h"
#include "gameplan/screen/InformationPopup.h"
#include "gameplan/screen/PopUpController.h"
#include "gameplan/screen/SingleDeckInstruction.h"
#include "players/details/PlayerInfoLogic.h"
#include "shell/screens/ScreenManager.h"
#include "state/preferences/CompetitionPreferences.h"
#include "state/preferences/PlayerPreferConfigNew.h"
#include "state/preferences/ProfilePreferences.h"
#include "state/session/DeckPrefers.h"
#include "state/session/LocalCachingHome.h"
#include "strength/TeamStrengthLogic.h"
#include "tests/fixtures/Journey.h"
#include "tests/fixtures/StartedGame.h"

namespace {

DeckData Saved() { return DeckPrefers::GetDeckData(1).value(); }

void SetLessons(int first, int second) {
    TutorialModelData steps = TutorialPlayerPrefef::GetTutorialData();
    steps.GamePlanStep_1 = first;
    steps.GamePlanStep_2 = second;
    TutorialPlayerPrefef::SaveTutorialData(steps);
}

}  // namespace

TEST_CASE("Game plan: everything is changed by hand") {
    StartWith(3);
    ProfilePreferences::StorePlayerLevel({10, 0});
    const std::string nation = InformationRepository::instance->GetInformationByID(Saved().ListMain[0]->_id)->NATIONAL;
    PlayerPreferConfigNew::SetNationalChemistryUse({PlayerInfoLogic::GetNational(nation), 0, 0, 0});
    ScreenManager::Instance->Show("GamePlanScreen");
    REQUIRE(PlayJourney("game-plan") == "");
}

TEST_CASE("Game plan: two lessons, each until it was finished") {
    StartWith(1);
    SetLessons(0, 0);
    ScreenManager::Instance->Show("GamePlanScreen");
    REQUIRE(PlayJourney("game-plan-lessons") == "");
    CHECK(TutorialPlayerPrefef::GetTutorialData().GamePlanStep_1 == 1);

    SetLessons(1, 0);
    ScreenManager::Instance->Show("GamePlanScreen");
    REQUIRE(PlayJourney("game-plan-lessons-2") == "");
}
