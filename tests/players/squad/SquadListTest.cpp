/*
 * Drives the squad list and the older team page as a player would, partly through recorded
 * journeys and partly through direct calls. The direct cases compare what the screen holds with
 * the repository: the list in listFootballer, the cards made for it in two views, and the card
 * chosen in PlayerCardSquadListPanel. After players are removed, LoadAfterBackAllScreen brings
 * these three back in line.
 */
#include <doctest/doctest.h>

#include "base/Numbers.h"
#include "data/players/FootballerTeamRoleRepository.h"
#include "gameplan/FormationLogic.h"
#include "players/cards/PlayerCardPitchHome.h"
#include "players/squad/PlayerCardSquadListPanel.h"
#include "players/squad/SquadListScreen.h"
#include "shell/screens/ScreenManager.h"
#include "state/session/LocalCachingHome.h"
#include "state/wallet/FinancePreferConfig.h"
#include "tests/fixtures/Journey.h"
#include "tests/fixtures/StartedGame.h"
#include "ui/lists/ScrollView.h"

static SquadListScreen& Open() {
    ScreenManager::Instance->Show("SquadListScreen");
    // Gives the screen time to open before its instance is handed out.
    Pass(0.5);
    return *SquadListScreen::Instance;
}

TEST_CASE("A player finds his way through the squad list") {
    StartWith(40);
    CHECK(PlayJourney("players/squad-list") == "");
}

TEST_CASE("Squad cards are made in batches and surplus ones go") {
    StartWith(40);
    SquadListScreen& screen = Open();
    const int all = static_cast<int>(screen.listFootballer.size());
    const auto cards = [](const Ref<CardList>& list) { return static_cast<int>(list->Cards().size()); };
    CHECK(cards(screen.listCardType1) == 15);
    // Scrolling to the end at 0 asks for the next batch, which takes the view from 15 to 30 cards.
    screen.listCardType1->Find<ScrollView>()->SetPosition(0);
    Pass(0.05);
    CHECK(cards(screen.listCardType1) == 30);
    screen.ClickType();
    CHECK(cards(screen.listCardType2) == 30);
    screen.ClickType();
    screen.ClickType();
    // Showing the second view again adds another 30 to the 30 that it had.
    CHECK(cards(screen.listCardType2) == 60);

    // Most of them leave, among them the chosen one.
    const int chosen = PlayerCardSquadListPanel::Instance->_CurrentPlayer()->_Footballer().ID;
    CHECK(chosen == screen.listFootballer[0].ID);
    // listFootballer still holds the old players during this loop, as it is renewed only by the
    // reload below. The index therefore stays valid while rows disappear from the database. The
    // chosen player, at index 0, goes first.
    for (int i = 0; i < all - 20; i++) FootballerRepository::RemoveFootballer(screen.listFootballer[i].ID);
    screen.LoadAfterBackAllScreen();
    // The visible view drops from 30 cards to the 20 players left, and the hidden one gives up all
    // of its 60.
    CHECK(cards(screen.listCardType1) == 20);
    CHECK(cards(screen.listCardType2) == 0);
    const auto& now = PlayerCardSquadListPanel::Instance->_CurrentPlayer();
    // The choice must have moved on to the new first player; a null here would crash the next
    // line.
    REQUIRE(now);
    CHECK(now->_Footballer().ID == screen.listFootballer[0].ID);

    // Without anybody the buttons beside the list do nothing.
    for (const Footballer& player : std::vector(screen.listFootballer)) FootballerRepository::RemoveFootballer(player.ID);
    screen.LoadAfterBackAllScreen();
    CHECK_FALSE(PlayerCardSquadListPanel::Instance->_CurrentPlayer());
    // With nobody chosen there is no one to train, so the click must neither fail nor open the
    // training screen.
    screen.panelRightInforCardSquadlist->CLickTraining();
    CHECK_FALSE(ScreenManager::Instance->IsShowingScreen("TrainingScreen"));
}

TEST_CASE("On the first visit to the squad the coach explains it, once") {
    StartWith(0);
    TutorialModelData steps = TutorialPlayerPrefef::GetTutorialData();
    // Saved before the screen is shown, because the screen decides by the stored step whether the
    // coach appears. Afterwards the step stands at 3, which keeps him from coming back.
    steps.SquadlistStep_1 = 2;
    TutorialPlayerPrefef::SaveTutorialData(steps);
    ScreenManager::Instance->Show("SquadListScreen");
    CHECK(PlayJourney("players/squad-tutorial") == "");
    CHECK(TutorialPlayerPrefef::GetTutorialData().SquadlistStep_1 == 3);
}

TEST_CASE("The squad's older page lays everybody out on a formation") {
    StartWith(0);
    ScreenManager::Instance->Show("TeamInfo");
    CHECK(PlayJourney("players/team-info") == "");
    CHECK(LocalCachingHome::FormationPicked == FormationLogic::IndexOf("4-3-3"));
    CHECK(LocalCachingHome::ListMainFootballer.size() == 11);
    // Here the second list holds everybody outside the eleven, not just a bench.
    CHECK(LocalCachingHome::ListSubFootballer.size() == FootballerRepository::GetListFootballer().size() - 11);
    const Object& page = ScreenManager::Instance->Current()->object();
    std::vector<Ref<PlayerCardPitchHome>> cards;
    page.FindAll(cards);
    CHECK(cards.size() == 11);

    // Adds the difference to the present balance, so the total is 12345 whatever the game started
    // with. The page is already open and has to update its text by itself.
    FinancePreferConfig::AddSubCoinBudget(12345 - FinancePreferConfig::LoadCoinBuget());
    CHECK(page.FindChild("tmpCoinBuget")->Find<Text>()->GetText() == " " + N0(12345));
}
