/*
 * Tests the popups around the squad: details, comparison, sale, merge and the explanation of an
 * effect. Some open from the squad list through PopupSquadListController, others are created
 * directly under the root, the way other screens use them. Several cases turn on which data a
 * popup shows: the SetDataFootballer functions differ in whether they show the player's own
 * trained card or the one on offer, and whether there is a price.
 */
#include <doctest/doctest.h>

#include "data/players/AbilityRepository.h"
#include "players/details/PlayerInfoPopup.h"
#include "players/details/TeamRolePanel.h"
#include "players/merge/PanelMerge.h"
#include "players/notices/PopupEffectPanel.h"
#include "players/sale/SellPlayerPanel.h"
#include "players/squad/PopupSquadListController.h"
#include "players/squad/SquadListScreen.h"
#include "shell/screens/ScreenManager.h"
#include "shell/widgets/Overlay.h"
#include "tests/fixtures/Claims.h"
#include "tests/fixtures/LookAt.h"
#include "tests/fixtures/OnScreen.h"
#include "tests/fixtures/StartedGame.h"

TEST_CASE("a player's details and a comparison") {
    StartWith(30);
    CHECK(PlayJourney("players/player-details") == "");
}

TEST_CASE("the squad list closes the popup that it opened last, and its comparison") {
    StartWith(0);
    ScreenManager::Instance->Show("SquadListScreen");
    Pass(0.5);
    const Object& screen = SquadListScreen::Instance->object();
    PopupSquadListController& popups = *PopupSquadListController::Instance;
    const Ref<Object> details = screen.FindChild("playerInfoPopup"), comparison = screen.FindChild("objPopupCompare");
    // Closing with nothing open must do no harm, since the controller has no popup to turn to yet.
    popups.ClosePopupInfo();  // none is open
    // The popup is handed over so that the controller knows which one ClosePopupInfo has to close
    // later.
    popups.OpenPopupInfo(details);
    details->Find<PlayerInfoPopup>()->SetDataFootballer(0, false);
    popups.OpenPopupCompare();
    CHECK((details->IsActive() && comparison->IsActive()));
    popups.ClosePopupCompare();
    // Closing the comparison leaves the details beneath it open; they go only with their own call.
    CHECK((details->IsActive() && !comparison->IsActive()));
    popups.ClosePopupInfo();
    CHECK_FALSE(details->IsActive());
}

TEST_CASE("three players are sold") {
    StartWith(8);
    CHECK(PlayJourney("players/sale") == "");
}

TEST_CASE("four cards are merged") {
    StartWith(5);
    CHECK(PlayJourney("players/merge") == "");
}

TEST_CASE("a card rated 100 stands behind those that can be merged, and says why") {
    StartWith(8);
    // Changed in the database before the screen opens, so that the list and the merge panel load
    // the new rating.
    Database::Execute("UPDATE Footballer SET OVR = 100 WHERE DISPLAYNAME = 'Star 1'");
    ScreenManager::Instance->Show("SquadListScreen");
    Pass(0.5);
    PopupSquadListController::Instance->OpenMergePopup();
    PanelMerge::instance->ClickTypeCombine(3);
    Pass(0.5);
    std::string names;
    const auto cards = AllOf<ClickMerge>();
    // Takes the last character of each name, the digit of Star 1 to Star 8. The others come first
    // as 2 to 8, and Star 1 follows as the eighth. More cards may stand behind, hence starts_with.
    for (const auto& card : cards) names += card->GetFootballer().DISPLAYNAME.back();
    CHECK(names.starts_with("23456781"));
    // Index 7 is Star 1. He can be tapped, but the tap brings the reason instead of choosing him.
    cards.at(7)->Click();
    CHECK(Sees("Players rated 100 or more can't be merged"));
    CHECK(LookAt("merge-too-strong") == "");
}

// Opened by other screens it shows a player who isn't in the squad.
TEST_CASE("a player of the catalogue is shown with his price") {
    StartWith(0);
    const auto popup = Layout::Instantiate("players/details/PlayerInfoPopup", &Object::Root())->Find<PlayerInfoPopup>();
    const auto says = [&](const char* field, const std::string& text) {
        CHECK(popup->object().FindChild(field)->Find<Text>()->GetText() == text);
    };
    popup->SetDataFootballer3(3457, "12,345");
    says("tmpBuy", "12,345");
    CHECK(popup->object().FindChild("btnBuy")->IsActive());
    // The same popup is used again, so this call has to hide the button that the price brought up.
    popup->SetDataFootballer6(3457);
    CHECK_FALSE(popup->object().FindChild("btnBuy")->IsActive());
}

TEST_CASE("a star in a pack has the frame of his rank") {
    StartWith(0);
    const auto popup = Layout::Instantiate("players/details/PlayerInfoPopup", &Object::Root())->Find<PlayerInfoPopup>();
    // Picks a player with a role of type 5 who isn't in the squad yet. at(0) below throws if the
    // catalogue has none, so the case can't pass unnoticed without a player.
    const auto stars = Database::Query<PlayersUse>(
        "SELECT * FROM Players WHERE TEAMROLEID IN (SELECT ID FROM TeamRole WHERE TYPE = 5) AND ID NOT IN (SELECT ID FROM Footballer)");
    popup->SetDataFootballer5(stars.at(0).ID);
    CHECK(popup->object().FindChild("imgFg")->Find<Image>()->GetPicture().Name() == "frames/card-front-2");
}

TEST_CASE("an offer shows the card that one gets, not the copy that one has trained") {
    StartWith(0);
    const auto popup = Layout::Instantiate("players/details/PlayerInfoPopup", &Object::Root())->Find<PlayerInfoPopup>();
    constexpr int id = 7643;
    // The three ways to offer a player. Each is called twice, once before and once after the squad
    // has a copy of him, and must give the same texts.
    const std::pair<const char*, std::function<void()>> offers[]{{"market", [&] { popup->SetDataFootballer3(id, "2,000"); }},
                                                                 {"pack", [&] { popup->SetDataFootballer5(id); }},
                                                                 {"reward", [&] { popup->SetDataFootballer6(id); }}};
    std::vector<std::string> shipped;
    for (const auto& [name, show] : offers) {
        show();
        shipped.push_back(AllTexts(popup->object()));
    }
    FootballerRepository::AddPlayerToFootballerTable(PlayerRepository::GetPlayerWithID(id).value(), 1, false);
    AbilityUse::Skills ten;
    // All skills are raised by the value 10; the name says nothing about how many there are.
    ten.fill(10);
    AbilityRepository::UpdateAbilityNew(FootballerRepository::GetFootballerInDbByID(id).value(), ten);
    popup->SetDataFootballer4(id);
    // Proves that the training shows in the texts at all when his own card is displayed. Without
    // this, the equal texts below would say nothing.
    CHECK(AllTexts(popup->object()) != shipped[2]);
    for (std::size_t i = 0; i < shipped.size(); i++) {
        offers[i].second();
        CHECK_MESSAGE(AllTexts(popup->object()) == shipped[i], offers[i].first);
    }
}

TEST_CASE("details that lie over the squad list explain an effect themselves") {
    StartWith(0);
    ScreenManager::Instance->Show("SquadListScreen");
    Pass(0.5);
    const auto popup = Layout::Instantiate("players/details/PlayerInfoPopup", &Object::Root())->Find<PlayerInfoPopup>();
    popup->SetDataFootballer6(3457);
    // The details were created under the root, but the squad list is open as well and has an
    // effect popup of its own. That one would lie beneath the details, so the explanation must
    // come up in the overlay.
    popup->FindBelow<TeamRolePanel>()->OpenPopup(0);
    CHECK_FALSE(SquadListScreen::Instance->object().FindChild("objPopupEffect")->IsActive());
    CHECK(Overlay::Get<PopupEffectPanel>("players/notices/TeamRoleEffect")->IsActive());
}

TEST_CASE("a starter tapped before his card has loaded isn't sold") {
    StartWith(8);
    ScreenManager::Instance->Show("SquadListScreen");
    Pass(0.5);
    PopupSquadListController::Instance->OpenPopup();
    int refused = 0;
    // No time passes between opening the popup and this loop, so the cards are still loading. A
    // Pass here would let them finish and miss the moment in question.
    for (const auto& card : Object::Root().FindBelow<SellPlayerPanel>()->FindBelow<CardList>()->Cards()) {
        if (!card->IsInLineUp()) continue;
        CHECK(card->IsLoading());
        // The refusal must rest on IsInLineUp, which is known already, not on anything that
        // arrives with the loaded card.
        card->ClickToCard();
        CHECK_FALSE(card->IsSelected());
        refused++;
    }
    // Makes sure that at least one starter was in the list, as the loop would otherwise pass
    // without checking anything.
    CHECK(refused > 0);
}
