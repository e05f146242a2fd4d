/*
 * Tests the squad list on a running game, with a recorded journey and with direct calls on the
 * screen. StartWith logs in, adds players straight to the squad table and loads the hub, and Open
 * then shows the list. The second test follows the cards as they are made in batches of 15, and
 * then removes players behind the screen's back. The screen learns of that when
 * LoadAfterBackAllScreen is called.
 */
#include <doctest/doctest.h>

#include "account/LoginManager.h"
#include "data/FootballerRepository.h"
#include "data/FootballerTeamRoleRepository.h"
#include "data/PlayerRepository.h"
#include "players/PlayerCardSquadListPanel.h"
#include "players/SquadListScreen.h"
#include "scene/Scenes.h"
#include "shell/ProcessLoginManager.h"
#include "shell/ScreenManager.h"
#include "state/TutorialPlayerPrefef.h"
#include "storage/Database.h"
#include "tests/fixtures/Journey.h"

// Time moves in whole frames of 0.05 seconds, so Pass(0.05) is a single frame.
static void Pass(double seconds) {
    for (double passed = 0; passed < seconds; passed += 0.05) Frame::Step(0.05);
}

// A game that has reached the hub with the squad list open, and more players, who are called "Star 1", "Star 2" and so on.
static void StartWith(int players) {
    // The login steps depend on one another: each call needs objects that the previous step has
    // put in place, hence the time let pass between them.
    Scenes::Load("LoginScene");
    Pass(5);
    LoginManager::Instance->LoginTemporaryOption();
    Pass(2);
    Object::Root().FindBelow<ProcessLoginManager>()->OnAgree();
    Pass(1);
    // The tutorial's progress for the squad list is saved before the hub is loaded, so it is in
    // force when the list is opened.
    TutorialModelData steps = TutorialPlayerPrefef::GetTutorialData();
    steps.SquadlistStep_1 = 3;
    TutorialPlayerPrefef::SaveTutorialData(steps);

    int number = 0;
    // Players already in the squad are left out, so nobody is added twice. The loop works on
    // copies, so the new names and ratings do not change the catalogue.
    for (PlayersUse player :
         Database::Query<PlayersUse>("SELECT * FROM PlayersUse WHERE ID NOT IN (SELECT ID FROM Footballer) AND POSITION "
                                     "= 'CB' ORDER BY ID LIMIT ?",
                                     players)) {
        player.DISPLAYNAME = "Star " + std::to_string(++number);
        // Ratings fall from 95 for "Star 1" to 56 for "Star 40", so no two of the added players
        // tie.
        player.OVR = 96 - number;
        FootballerRepository::instance->AddPlayerToFootballerTable(player, 1, false);
    }
    Scenes::Load("Home");
    Pass(1);
}
static SquadListScreen& Open() {
    ScreenManager::Instance->Show("SquadListScreen");
    Pass(0.5);
    return *SquadListScreen::Instance;
}

TEST_CASE("A player finds his way through the squad list") {
    StartWith(40);
    CHECK(PlayJourney("squad-list") == "");
}

TEST_CASE("Squad cards are made in batches and surplus ones go") {
    StartWith(40);
    SquadListScreen& screen = Open();
    const int all = static_cast<int>(screen.listFootballer.size());
    const auto cards = [](const Ref<CardList>& list) { return static_cast<int>(list->Cards().size()); };
    CHECK(cards(screen.listCardType1) == 15);
    // Scrolling to the end asks for the next batch, which is there one frame later: 15 + 15 = 30.
    screen.listCardType1->Find<ScrollView>()->SetPosition(0);
    Pass(0.05);
    CHECK(cards(screen.listCardType1) == 30);
    screen.ClickType();
    // The other kind of card has a list of its own, which is filled as far as the first one was.
    CHECK(cards(screen.listCardType2) == 30);
    screen.ClickType();
    screen.ClickType();
    CHECK(cards(screen.listCardType2) == 60);

    // Most of them leave, among them the chosen one.
    const int chosen = PlayerCardSquadListPanel::Instance->_CurrentPlayer()->_Footballer().ID;
    CHECK(chosen == screen.listFootballer[0].ID);
    // Indexing while removing works because the screen keeps its old list until it is reloaded.
    // The first to go is the chosen player, and the last 20 stay.
    for (int i = 0; i < all - 20; i++)
        FootballerRepository::instance->RemoveFootballer(screen.listFootballer[static_cast<std::size_t>(i)].ID);
    screen.LoadAfterBackAllScreen();
    // The reload returns to the first kind of card with one card for each remaining player, and
    // the second list is emptied.
    CHECK(cards(screen.listCardType1) == 20);
    CHECK(cards(screen.listCardType2) == 0);
    const auto& now = PlayerCardSquadListPanel::Instance->_CurrentPlayer();
    REQUIRE(now);
    CHECK(now->_Footballer().ID == screen.listFootballer[0].ID);

    // Without anybody the buttons beside the list do nothing.
    for (const Footballer& player : std::vector(screen.listFootballer)) FootballerRepository::instance->RemoveFootballer(player.ID);
    screen.LoadAfterBackAllScreen();
    CHECK_FALSE(PlayerCardSquadListPanel::Instance->_CurrentPlayer());
    // With no current player the button has nobody to train, so it must neither open the training
    // screen nor fail.
    screen.panelRightInforCardSquadlist->CLickTraining();
    CHECK_FALSE(ScreenManager::Instance->IsShowingScreen("TrainingScreen"));
}
