/*
 * Checks that the squad's screens follow changes made behind their back or in popups above them.
 * The cases start a game, change the squad through the repository or a popup, and then compare the
 * stored deck, its cached copy in LocalCachingHome and the list on screen. Pass lets time run
 * between the steps, so that a screen has opened or closed before it is looked at.
 */
#include <doctest/doctest.h>

#include <fstream>

#include "players/cards/PlayerCardPitchHome.h"
#include "players/details/PlayerInfoPopup.h"
#include "players/squad/PopupSquadListController.h"
#include "players/squad/SquadListScreen.h"
#include "players/squad/SquadSort.h"
#include "shell/screens/ScreenManager.h"
#include "state/session/DeckPrefers.h"
#include "state/session/LocalCachingHome.h"
#include "state/wallet/FinancePreferConfig.h"
#include "tests/fixtures/DeckIds.h"
#include "tests/fixtures/StartedGame.h"
#include "ui/Group.h"

// Presses the first button whose layout names this operation. Hidden screens keep their buttons in
// the tree, hence the check for active ones. REQUIRE ends the case before an end iterator is
// dereferenced.
static void Tap(const char* operation) {
    std::vector<Ref<Button>> buttons;
    Object::Root().FindAll(buttons);
    const auto found =
        std::ranges::find_if(buttons, [&](const auto& button) { return button->IsActive() && Layout::HasOperation(*button, operation); });
    REQUIRE(found != buttons.end());
    (*found)->Click();
}

TEST_CASE("Squad: only the onboarding's gift takes a place on the bench") {
    StartWith(0);
    const int gift = FootballerRepository::FirstOpenedCard;
    const std::vector<int> bench = Ids(DeckPrefers::GetDeckData(1)->ListSub);
    // The same player added the ordinary way leaves the bench as it was. He is removed again
    // afterwards, so that AddFirstOpenedCard starts without him.
    FootballerRepository::AddPlayerToFootballerTable(PlayerRepository::GetPlayerWithID(gift).value(), 1, true);
    CHECK(Ids(DeckPrefers::GetDeckData(1)->ListSub) == bench);
    FootballerRepository::RemoveFootballer(gift);

    CHECK(FootballerRepository::AddFirstOpenedCard() == gift);
    const DeckData deck = DeckPrefers::GetDeckData(1).value();
    CHECK(deck.ListSub.at(0)->_id == gift);
    // The gift takes the first place on the bench, and the player who had it moves to the end of
    // the reserves. Nobody is lost: 24 players and the gift make 25.
    CHECK(deck.ListReserves.back()->_id == bench[0]);
    CHECK(deck.ListMain.size() + deck.ListSub.size() + deck.ListReserves.size() == 25);
    // The cached lists must follow the stored deck, or screens that read them would show the old
    // bench.
    CHECK(Ids(LocalCachingHome::ListSubFootballer) == Ids(deck.ListSub));
    CHECK(Ids(LocalCachingHome::ListReverseFootballer) == Ids(deck.ListReserves));
}

TEST_CASE("Squad: the list keeps its order over a sale and a merge, and the developer's buttons outlive its top bar") {
    StartWith(3);
    ScreenManager::Instance->Show("SquadListScreen");
    Pass(1);
    SquadListScreen& screen = *SquadListScreen::Instance;
    screen.LoadData(SquadSort::ByPosition);
    const int first = screen.listFootballer.at(0).ID;
    // The comparisons below mean something only if sorting by position puts somebody else in front
    // than Star 1. Otherwise a list that fell back to another order could look unchanged.
    REQUIRE(screen.listFootballer[0].DISPLAYNAME != "Star 1");
    PopupSquadListController& popups = *PopupSquadListController::Instance;
    popups.OpenPopup();
    popups.ClosePopup();
    CHECK(screen.listFootballer.at(0).ID == first);
    popups.OpenMergePopup();
    popups.CloseMergePopup();
    CHECK(screen.listFootballer.at(0).ID == first);

    screen.Back();
    // The squad list with its top bar is gone by now; Tap must still find an active button for the
    // operation.
    Pass(1);
#ifndef NDEBUG
    // The button is tested in debug builds only, the ones without NDEBUG.
    const int gems = FinancePreferConfig::LoadGemBudget();
    Tap("Add10000GemAndCoin");
    CHECK(FinancePreferConfig::LoadGemBudget() == gems + 10000);
#endif
}

TEST_CASE("Squad: the list shows who came on a screen above it, and no longer who left") {
    StartWith(3);
    ScreenManager::Instance->Show("SquadListScreen");
    Pass(1);
    // The store covers the list while the squad changes, so the list has to catch up when the
    // store is hidden.
    const auto store = ScreenManager::Instance->Show("StoreScreen");
    Pass(1);
    const int leaves = DeckPrefers::GetDeckData(1)->ListReserves.at(0)->_id;
    // The returned id is kept for the search, as a card's id need not be the player's 7642.
    const int comes = FootballerRepository::AddPlayerToFootballerTable(PlayerRepository::GetPlayerWithID(7642).value(), 1, false);
    FootballerRepository::RemoveFootballer(leaves);
    store->HideScreen();
    Pass(1);
    const auto listed = [](int id) { return std::ranges::count(SquadListScreen::Instance->listFootballer, id, &Footballer::ID); };
    // Exactly 1 also rules out a newcomer listed twice.
    CHECK((listed(comes) == 1 && listed(leaves) == 0));
}

TEST_CASE("Squad: a host says how the details close") {
    StartWith(1);
    // The attribute on the Include sets the popup's onClose from outside, without a change to the
    // popup's own layout.
    std::ofstream("Host.xml") << R"(<Object><Include src="players/details/PlayerInfoPopup" PlayerInfoPopup.onClose="ClickExit"/></Object>)";
    const auto popup = Layout::Instantiate(std::filesystem::absolute("Host.xml").string(), &Object::Root())->FindBelow<PlayerInfoPopup>();
    const Footballer player = FootballerRepository::GetListFootballer().back();
    popup->SetDataFootballer2(player.ID);
    CHECK_FALSE(popup->object().FindChild("tmpAge")->Find<Text>()->GetText().empty());
    popup->Close();
    CHECK_FALSE(popup->IsActive());  // at once, without the fade
}

TEST_CASE("Squad: a reward's card shows at once, and the former hub can be hidden") {
    StartWith(0);
    const auto card = Layout::Instantiate("players/cards/PitchCard", &Object::Root())->Find<PlayerCardPitchHome>();
    card->SetDataPlayerEventReward(PlayerRepository::GetPlayerWithID(7642).value());
    // Read with no time passed since the data was set, so a card that fades in would fail here.
    CHECK(card->Find<Group>()->Opacity() == 1);
    CHECK_NOTHROW(ScreenManager::Instance->Hide("HomeScreen"));
}
