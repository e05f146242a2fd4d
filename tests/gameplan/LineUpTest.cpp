/*
 * Checks how a squad of cards becomes a line-up: which slots a formation has, in what order they
 * are filled, which cards take them, and how the result is saved as a deck and repaired later.
 * Cards go into a Squad fixture and come back through the repositories, so they must be added
 * before the catalogue is read or a pick is run. The deck tests read the outcome from DeckPrefers
 * and compare it with the lists in LocalCachingHome.
 */
#include <doctest/doctest.h>

#include "data/lineup/ERole.h"
#include "data/tables/FormationConfig.h"
#include "gameplan/AutoPickPlayerRoleLogic.h"
#include "gameplan/DeckDataSaveLoad.h"
#include "gameplan/FormationLogic.h"
#include "gameplan/SquadPick.h"
#include "state/session/DeckPrefers.h"
#include "state/session/LocalCachingHome.h"
#include "state/session/PrepareDataImpl.h"
#include "tests/fixtures/DeckIds.h"
#include "tests/fixtures/Squad.h"

namespace {

// Numbers the slots through _localposX: the size is read after emplace_back, so the first slot
// gets 1. A test can then tell two slots of the same role apart after reordering.
Slots Layout(std::initializer_list<ERole> roles) {
    Slots slots;
    for (const ERole role : roles) {
        slots.emplace_back()._role = role;
        slots.back()._localposX = static_cast<float>(slots.size());
    }
    return slots;
}

const std::initializer_list<ERole> fourFourTwo{ERole::GK,  ERole::LB,  ERole::CB,  ERole::CB, ERole::RB, ERole::LMF,
                                               ERole::CMF, ERole::CMF, ERole::RMF, ERole::CF, ERole::CF};

DeckPlayers FromCatalogue() {
    return PlayerFormationAdapter::ConvertListFootballerToListPlayerFormation(PlayerRepository::GetListPlayers(), true);
}

// Two cards of each position, 70 and 60.
void AddTwoOfEach(Squad& squad) {
    // The rating is the outer loop, so with thirteen role names ids 1 to 13 are the cards rated 70
    // and 14 to 26 those rated 60.
    for (const int ovr : {70, 60})
        for (const auto role : RoleNames) squad.Add({.position = std::string(role), .ovr = ovr});
}

}  // namespace

TEST_CASE("Every formation has eleven places of its own") {
    for (std::size_t i = 0; i < FormationConfig::names.size(); i++) {
        CAPTURE(FormationConfig::names[i]);
        const Slots& slots = FormationLogic::GetFormation(static_cast<int>(i));
        CHECK(slots.size() == 11);
        CHECK(std::ranges::count(slots, 0, &PlayerFormationParse::_role) == 1);
        std::set<std::pair<float, float>> places;
        for (const auto& slot : slots) places.emplace(slot._localposX, slot._localposY);
        CHECK(places.size() == 11);
        // This also fails when two formations share a name, since one name can give just one
        // index.
        CHECK(FormationLogic::IndexOf(FormationConfig::names[i]) == static_cast<int>(i));
    }
    CHECK(FormationLogic::IndexOf("1-1-8") == 0);
    CHECK_THROWS(FormationLogic::GetFormation(28));
}

TEST_CASE("Formations have the roles that events ask for by their index") {
    using namespace Roles;
    struct Case {
        std::vector<std::pair<std::vector<int>, int>> needs;  // so many of these roles
        std::vector<int> formations;
    };
    const std::vector<int> defenders{LB, CB, RB}, midfielders{DMF, CMF, LMF, AMF, RMF};
    const Case cases[] = {{{{{CF}, 2}}, {0, 3, 20}},
                          {{{{SS}, 1}, {{CMF}, 2}}, {1, 2, 5, 14, 21, 22}},
                          {{{{LMF}, 1}, {{RMF}, 1}, {{SS}, 1}}, {1, 4, 5, 19, 21, 22, 23}},
                          {{{{DMF}, 1}, {defenders, 4}}, {0, 2, 4, 6, 8, 9, 10, 12}},
                          {{{{AMF}, 2}}, {6, 8, 10}},
                          {{{midfielders, 5}}, {6, 7, 8, 9, 19, 20, 21, 22, 23}},
                          {{{{CMF}, 2}, {{DMF}, 1}}, {2, 8, 9, 12, 14, 21, 25}},
                          {{{{DMF}, 2}}, {7, 11, 13, 15, 19, 20}}};
    for (const auto& [needs, formations] : cases) {
        std::vector<int> found;
        for (int i = 0; i < std::ssize(FormationConfig::names); i++) {
            const auto has = [&](const auto& need) {
                const auto plays = [&](const auto& slot) { return std::ranges::count(need.first, slot._role) > 0; };
                // The count must match exactly, so three CF slots don't meet a need for two. The
                // roles of one need are counted together: one LB, two CB and one RB make four
                // defenders.
                return std::ranges::count_if(FormationLogic::GetFormation(i), plays) == need.second;
            };
            if (std::ranges::all_of(needs, has)) found.push_back(i);
        }
        CHECK(found == formations);
    }
}

TEST_CASE("Line-ups list the slots of a layout by role") {
    const Slots ordered = SlotPick::InOrder(Layout(fourFourTwo));
    const std::vector<int> places{1, 10, 11, 3, 4, 7, 8, 2, 5, 9, 6};
    for (std::size_t i = 0; i < places.size(); i++) CHECK(ordered[i]._localposX == places[i]);
}

TEST_CASE("A club fields its specialists and fills gaps with the best left over") {
    Squad squad;
    const int keeper = squad.Add({.position = "GK", .ovr = 60}), second = squad.Add({.position = "GK", .ovr = 75});
    const int forward = squad.Add({.position = "CF", .ovr = 80}), winger = squad.Add({.position = "LWF", .ovr = 70, .elsewhere = 66});
    const int back = squad.Add({.position = "CB", .ovr = 65, .elsewhere = 50}),
              other = squad.Add({.position = "DMF", .ovr = 90, .elsewhere = 55});
    // The 75 keeper beats the 60 one, and the forward takes the first CF. No second CF card is
    // left, so the winger goes there with his 66 elsewhere. The second CB likewise gets the DMF
    // card with 55, and SS is left with the spare keeper.
    const Slots slots = SlotPick::InOrder(Layout({ERole::GK, ERole::CF, ERole::CF, ERole::CB, ERole::CB, ERole::SS}));
    DeckPlayers players = FromCatalogue();
    // In slot order: GK, CF, CF, CB, CB, SS.
    CHECK(Ids(SlotPick::Specialists(slots, players)) == std::vector{second, forward, winger, back, other, keeper});
    // The list still holds its six cards, so an empty bench means that those just fielded are
    // passed over.
    CHECK(SlotPick::Bench(players).empty());
    players.pop_back();
    CHECK(Ids(SlotPick::Specialists(slots, players)).back() == 0);
}

TEST_CASE("A bench has a goalkeeper and a centre back and a centre forward") {
    Squad squad;
    for (const char* position : {"GK", "CB", "CF"}) squad.Add({.position = position, .ovr = 50});
    for (int i = 0; i < 5; i++) squad.Add({.position = "CMF", .ovr = 60 + i});
    DeckPlayers players = FromCatalogue();
    CHECK(Ids(SlotPick::Bench(players)) == std::vector{1, 2, 3, 8, 7, 6, 5, 4});
    for (int i = 0; i < 12; i++) squad.Add({.position = "CMF", .ovr = 70 + i});
    // Twenty cards now compete for twelve places. Ids 20 to 12, rated 81 down to 73, take nine,
    // and the three cards rated 50 keep theirs although stronger midfielders stay out.
    players = FromCatalogue();
    const std::vector<int> full = Ids(SlotPick::Bench(players));
    CHECK(full == std::vector{20, 19, 18, 17, 16, 15, 14, 13, 12, 1, 2, 3});
}

TEST_CASE("The best line-up of a squad holds one card of each player") {
    Squad squad;
    AddTwoOfEach(squad);
    // Both cards share their origin with card 13, so the squad has three cards of one player, and
    // the one rated 75 wins the place.
    const int better = squad.Add({.position = "CF", .ovr = 75, .origin = 13}, 10001),
              worse = squad.Add({.position = "CF", .ovr = 50, .origin = 13}, 10002);
    const SquadPick pick = AutoPick(SlotPick::InOrder(Layout(fourFourTwo)), true);

    REQUIRE(pick.main.size() == 11);
    CHECK(pick.sub.size() == 12);
    CHECK(pick.main[0]->_position == "GK");
    CHECK(pick.main[1]->_id == better);
    for (const auto& player : pick.main) CHECK(player->roleInPitch == -1);
    CHECK(std::ranges::is_sorted(pick.sub, {}, [](const auto& player) { return player->_role; }));
    const std::vector<int> reserves = Ids(pick.reserves);
    // Eleven starters and twelve substitutes leave five of the 28 cards. Card 13 is among them
    // despite its 70, so the rule covers the bench too.
    CHECK(reserves.size() == 28 - 23);
    for (const int id : {13, worse}) CHECK(std::ranges::count(reserves, id) == 1);
}

TEST_CASE("A new deck starts in the first formation with its best players in charge") {
    Squad squad;
    AddTwoOfEach(squad);
    const int captain = squad.Add({.position = "CB", .ovr = 90});
    DeckData before;
    // The old deck has a tactic and strategies other than 0, so the zeros checked below show a
    // reset.
    before.tacticIndex = 3;
    before.listStrategy = {1, 1, 1, 1, 1};
    DeckPrefers::SaveDeckData(before, 1);
    DeckDataSaveLoad::AutoPickFirstTime();
    const DeckData deck = DeckPrefers::GetDeckData(1).value();
    CHECK(deck.formationIndex == 0);
    CHECK(deck.tacticIndex == 0);
    CHECK(deck.listStrategy == std::vector<int>(5));
    REQUIRE(deck.ListMain.size() == 11);
    REQUIRE(deck.ListRole.size() == 5);
    CHECK(deck.ListRole[0]->_id == captain);
    CHECK(Ids(deck.ListSub) == Ids(LocalCachingHome::ListSubFootballer));
    CHECK_FALSE(deck.ListMain[0]->IsSelected());
}

TEST_CASE("A deck is laid out without the cards that have left the squad") {
    Squad squad;
    AddTwoOfEach(squad);
    squad.Add({.position = "CB", .ovr = 90});
    DeckDataSaveLoad::AutoPickFirstTime();
    const DeckData before = DeckPrefers::GetDeckData(1).value();
    // One of the two stands in the eleven and in the roles, the other on the bench, so deleting
    // them leaves gaps in three lists.
    const int captain = before.ListRole.at(0)->_id, substitute = before.ListSub.back()->_id;
    const std::set<int> gone{captain, substitute};
    for (const int id : gone) Database::Delete(FootballerRepository::GetFootballerInDbByID(id).value());

    PrepareDataImpl().PrepareData();
    const DeckData deck = DeckPrefers::GetDeckData(1).value();
    REQUIRE(deck.ListMain.size() == 11);
    // Another centre back takes the captain's place and the other ten cards stay, so the repair
    // fills the gap instead of picking the eleven anew.
    for (std::size_t i = 0; i < 11; i++)
        if (before.ListMain[i]->_id == captain)
            CHECK(deck.ListMain[i]->_position == "CB");
        else
            CHECK(deck.ListMain[i]->_id == before.ListMain[i]->_id);
    CHECK(deck.ListRole.size() == 5);
    std::set<int> all;
    for (const auto* list : {&deck.ListMain, &deck.ListSub, &deck.ListReserves})
        for (const auto& player : *list) CHECK(all.insert(player->_id).second);
    for (const auto& player : deck.ListRole) CHECK(all.contains(player->_id));
    for (const int id : gone) CHECK_FALSE(all.contains(id));
    CHECK(Ids(LocalCachingHome::ListMainFootballer) == Ids(deck.ListMain));
}

TEST_CASE("Captain and set pieces go to the best of the eleven") {
    Squad squad;
    const int strongest = squad.Add({.ovr = 90}), leader = squad.Add({.ovr = 60, .teamRole = 2}),
              older = squad.Add({.ovr = 60, .teamRole = 2, .age = 33});
    // teamRole outweighs the rating for the first and the last role, and between its two holders
    // age decides. The three roles in the middle go to the card rated 90.
    const DeckPlayers roles = AutoPickPlayerRoleLogic::SelectRoles(FromCatalogue());
    CHECK(Ids(roles) == std::vector{older, strongest, strongest, strongest, leader});
}

TEST_CASE("A player is rated at the position he occupies") {
    Squad squad;
    const auto player = Squad::Player(squad.Add({.position = "CB", .ovr = 77, .elsewhere = 44}), 77);
    // The card has its own 77 at CB, the lower 44 away from it, and 0 with -1, when it has no role
    // on the pitch.
    for (const auto& [role, rating] : {std::pair<int, int>{ERole::CB, 77}, {ERole::CF, 44}, {-1, 0}}) {
        player->roleInPitch = role;
        CHECK(player->GetCurrentAttribute() == rating);
    }
}
