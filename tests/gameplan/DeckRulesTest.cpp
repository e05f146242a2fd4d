/*
 * Tests the rules of the line-up without a screen: swapping, saving, changing the formation,
 * picking a team and the figures told about it. Players are put into a squad first, and the rules
 * then find them by id. A deck in hand isn't the stored one, so it is read again after each save.
 * ListMain follows the order of the formation's slots, which lets a player and his slot share an
 * index.
 */
#include <doctest/doctest.h>

#include "data/tables/FormationConfig.h"
#include "gameplan/FormationLogic.h"
#include "gameplan/deck/DeckFigures.h"
#include "gameplan/deck/IDeckSaveLoadImpl.h"
#include "gameplan/deck/IPitchFormationHandleImpl.h"
#include "gameplan/deck/LineUpLogic.h"
#include "state/session/DeckPrefers.h"
#include "state/session/LocalCachingHome.h"
#include "strength/TeamStrengthLogic.h"
#include "tests/fixtures/MatchDay.h"
#include "tests/fixtures/Squad.h"

namespace {

// Two players for each position, rated 70 and 60 there and 40 elsewhere, picked for 4-4-2.
struct PickedSquad : Squad {
    DeckData deck;
    PickedSquad() {
        for (const int ovr : {70, 60})
            for (const auto role : RoleNames) Add({.position = std::string(role), .ovr = ovr});
        DeckPrefers::SaveDeckData({{}, {}, {}, {}, 0});
        // The pick fills LocalCachingHome and tells whether it found an eleven. It is saved before
        // the deck is read back.
        REQUIRE(IPitchFormationHandleImpl::AutoPickDeckRole(FormationLogic::GetDefaultFormation()));
        IDeckSaveLoadImpl::SaveLineUp();
        deck = DeckPrefers::GetDeckData(1).value();
    }
};

}  // namespace

TEST_CASE_FIXTURE(PickedSquad, "Game plan: who leaves the pitch hands over his slot and his roles") {
    // He joins after the deck was saved, so he is in neither its substitutes nor its reserves.
    const auto newerThanTheDeck = PlayerFormationAdapter::ConvertToPlayerFormation(
        FootballerRepository::GetFootballerInDbByID(Add({.position = "CB", .ovr = 80})).value());
    // The player in slot 0 holds two of the five roles, the first and the fourth. Both have to
    // pass to whoever takes his slot.
    deck.ListRole = {deck.ListMain[0], deck.ListMain[1], deck.ListMain[2], deck.ListMain[0], deck.ListMain[4]};
    for (const auto& coming : {deck.ListSub.back(), deck.ListReserves.back(), newerThanTheDeck}) {
        const auto leaving = deck.ListMain[0];
        LineUpLogic::Swap(deck, coming, leaving);
        // None of the three is at home in slot 0, so each is rated 40 there. Whoever leaves it
        // must have the rating of his own position again, 60 or more.
        CHECK(std::tuple(deck.ListMain[0]->_id, deck.ListMain[0]->_attribute, deck.ListMain[0]->roleInPitch) ==
              std::tuple(coming->_id, 40, 0));
        CHECK(deck.ListRole == DeckPlayers{deck.ListMain[0], deck.ListMain[1], deck.ListMain[2], deck.ListMain[0], deck.ListMain[4]});
        CHECK(leaving->roleInPitch == -1);
        CHECK(leaving->_attribute >= 60);
        // In one list and not in both, also after the third swap, whose newcomer left no place
        // free in either.
        CHECK(std::ranges::count(deck.ListSub, leaving) + std::ranges::count(deck.ListReserves, leaving) == 1);
        CHECK_FALSE(LineUpLogic::GiveRole(deck, 0, leaving->_id));
    }
}

TEST_CASE_FIXTURE(PickedSquad, "Game plan: a formation is saved with its ratings, and each save keeps what it should") {
    IDeckSaveLoadImpl::saveStrategy({0, 0, 1, 0, 0});
    IDeckSaveLoadImpl::saveTacticsDeckData(1, 4, 7);
    deck = DeckPrefers::GetDeckData(1).value();
    CHECK(std::tuple(deck.formationIndex, deck.tacticIndex, deck.listStrategy[2]) == std::tuple(4, 7, 1));
    // The second forward of 4-4-2 now stands at centre back.
    CHECK(deck.ListMain[2]->roleInPitch == Roles::CB);
    CHECK(deck.ListMain[2]->_attribute == 40);

    // Saving only a formation sets the tactic back to 0 and keeps the strategy: 4, 7, 1 becomes 3,
    // 0, 1. The plain save after it clears the strategy too.
    IDeckSaveLoadImpl::saveFormationDeckData(1, 3);
    deck = DeckPrefers::GetDeckData(1).value();
    CHECK(std::tuple(deck.formationIndex, deck.tacticIndex, deck.listStrategy[2]) == std::tuple(3, 0, 1));
    IDeckSaveLoadImpl::saveDeckData(1);
    deck = DeckPrefers::GetDeckData(1).value();
    CHECK(std::tuple(deck.formationIndex, deck.tacticIndex, deck.listStrategy[2]) == std::tuple(6, 0, 0));
}

TEST_CASE_FIXTURE(PlayingClub, "Game plan: in no formation could its eleven stand better than where the change puts it") {
    const DeckData before = DeckPrefers::GetDeckData(1).value();
    std::map<int, std::map<int, int>> ratings;
    for (const int id : IdsOf(before.ListMain))
        for (int role = Roles::GK; role <= Roles::CF; role++) ratings[id][role] = LineUpLogic::RatingAt(id, role);

    for (int formation = 0; formation < std::ssize(FormationConfig::names); formation++) {
        CAPTURE(FormationConfig::names[formation]);
        const Slots slots = SlotPick::InOrder(FormationLogic::GetFormation(formation));
        const auto sum = [&](const std::vector<int>& eleven) {
            int ratingsThere = 0;
            for (std::size_t i = 0; i < eleven.size(); i++) ratingsThere += ratings.at(eleven[i]).at(slots[i]._role);
            return ratingsThere;
        };
        // Each formation starts from the same line-up, so the change is made to a trial and not to
        // before. In kept nobody moves: the same order of players meets the new slots.
        DeckData deck = LineUpLogic::Trial(before), kept = before;
        LineUpLogic::ChangeFormation(deck, formation);
        kept.formationIndex = formation;
        CHECK(TeamStrengthLogic::TotalsOf(deck).strength >= TeamStrengthLogic::TotalsOf(kept).strength);
        const std::vector<int> eleven = IdsOf(deck.ListMain);
        CHECK(std::ranges::is_permutation(eleven, IdsOf(before.ListMain)));
        // Neither two nor three who change places are worth more.
        for (std::size_t a = 0; a < 11; a++)
            for (std::size_t b = 0; b < 11; b++)
                for (std::size_t c = 0; c < 11; c++) {
                    // Two swaps make a ring of three. Where a equals b or b equals c, at most two
                    // change places, so the same loops cover the pairs.
                    std::vector<int> other = eleven;
                    std::swap(other[a], other[b]);
                    std::swap(other[b], other[c]);
                    REQUIRE(sum(other) <= sum(eleven));
                }
    }
}

TEST_CASE("Game plan: among equals, whoever can stay does, and nobody moves without another formation") {
    Squad squad;
    DeckData deck{{}, {}, {}, {}, 0};
    for (int i = 0; i < 11; i++) deck.ListMain.push_back(Squad::Player(squad.Add({.elsewhere = 70}), 70));
    const std::vector<int> before = IdsOf(deck.ListMain);
    LineUpLogic::ChangeFormation(deck, 0);
    CHECK(IdsOf(deck.ListMain) == before);
    // The goalkeeper and the four at the back, from left to right.
    const auto defence = [&] {
        // The map sorts by role and then by x, so the result doesn't depend on the order of the
        // slots.
        std::map<std::pair<int, float>, int> places;
        const Slots slots = SlotPick::InOrder(FormationLogic::GetFormation(deck.formationIndex));
        for (std::size_t i = 0; i < slots.size(); i++)
            if (slots[i]._role <= Roles::RB) places[{slots[i]._role, slots[i]._localposX}] = deck.ListMain[i]->_id;
        std::vector<int> ids;
        for (const auto& [place, id] : places) ids.push_back(id);
        return ids;
    };
    const std::vector<int> four = defence();
    for (const char* name : {"4-3-3", "4-2-3-1", "4-1-2-3", "4-4-2"}) {
        LineUpLogic::ChangeFormation(deck, FormationLogic::IndexOf(name));
        CHECK(defence() == four);
    }
}

TEST_CASE("Game plan: a small squad is topped up with second cards, or keeps its line-up") {
    Squad squad;
    for (int i = 0; i < 10; i++) squad.Add({});
    // A lone player marks the cache: after the failed pick he must still be there. Ten players are
    // one short, and a second card of player 1 makes up the eleven.
    LocalCachingHome::ListMainFootballer = {Squad::Player(1, 70)};
    CHECK_FALSE(IPitchFormationHandleImpl::AutoPickDeckRole(FormationLogic::GetDefaultFormation()));
    CHECK(LocalCachingHome::ListMainFootballer.size() == 1);
    squad.Add({.origin = 1});
    CHECK(IPitchFormationHandleImpl::AutoPickDeckRole(FormationLogic::GetDefaultFormation()));
    CHECK(LocalCachingHome::ListMainFootballer.size() == 11);
}

TEST_CASE("Game plan: averages go by line, stamina by 23, and the first of the best brings an effect") {
    Squad squad;
    DeckPlayers starters, bench;
    for (int i = 0; i < 20; i++) {
        const bool isMidfielder = i == 19;
        const auto player = Squad::Player(squad.Add({.ovr = isMidfielder ? 71 : 70}), 0);
        player->_role = isMidfielder ? Roles::RMF : Roles::CB;
        (i < 11 ? starters : bench).push_back(player);
    }
    // Attack, defence, midfield and stamina. Nobody here is a forward, which gives 0 and no
    // division by zero.
    CHECK(DeckFigures::Averages(starters, bench) == std::array{0, 70, 71, 60});
    // Here midfield comes before defence, unlike in the averages above. The goalkeeper counts as
    // defence: (60 + 65) / 2 = 62.5.
    CHECK(DeckFigures::LineRatings({{Roles::GK, 60}, {Roles::RB, 65}, {Roles::LWF, 80}}) == std::array{80.0f, 0.0f, 62.5f});

    TeamRole generous;
    generous.ID = 20;
    generous.EFFECT = "310";
    Database::Insert(generous);
    const int captain = squad.Add({.teamRole = 2}), first = squad.Add({.teamRole = 20});
    const int second = squad.Add({.teamRole = 20});
    CHECK(DeckFigures::Effects(captain, {captain, second})[0].playerId == second);  // who plays is named first
    // "310" has one digit for each effect: levels 3, 1 and 0. Of the two players who bring the 3
    // the first is named. The third effect reaches 2 through someone else's role.
    const auto effects = DeckFigures::Effects(captain);
    CHECK(std::tuple(effects[0].level, effects[0].playerId, effects[1].level, effects[2].level) == std::tuple(3, first, 1, 2));
}
