/*
 * Checks which cards are on the pitch, the bench and the reserves during a match, and which
 * changes are accepted. A match is chosen, its data prepared and the kick-off given. The tests
 * then change the line-up directly with MatchDeck::Swap, through Substitutions that are loaded,
 * edited and committed, or by handing an automatic pick to SetLineUp. They read the result back
 * with MatchDeck::Get and compare it with a deck taken earlier. The match, the saved deck and the
 * phase are shared static state, so cards must be signed before the match that uses them is
 * prepared.
 */
#include <doctest/doctest.h>

#include "base/Random.h"
#include "data/lineup/PlayerFormationAdapter.h"
#include "data/players/FootballerRepository.h"
#include "data/players/PlayerRepository.h"
#include "gameplan/deck/LineUpLogic.h"
#include "match/older/IPitchHandleImpl.h"
#include "match/plan/DeckInstruction.h"
#include "match/plan/GamePlanMatch.h"
#include "match/rules/LiveStrength.h"
#include "match/rules/MatchAutoPick.h"
#include "match/rules/MatchDeck.h"
#include "match/rules/MatchSides.h"
#include "match/rules/Substitutions.h"
#include "state/preferences/CompetitionPreferences.h"
#include "strength/TeamStrengthLogic.h"
#include "tests/fixtures/MatchDay.h"
#include "tests/fixtures/Ratings.h"

namespace {

// Fixture for tests that start with a match under way. Prepare is static and does not depend on
// the constructor, so a test can begin another match halfway through, as the loops over match
// kinds do.
struct KickedOff : PlayingClub {
    explicit KickedOff(MatchKind kind = MatchKind::Replay) { Prepare(kind); }
    static void Prepare(MatchKind kind, int club = 2) {
        MatchSource::Choose(kind, club);
        MatchPreparation::SetPreDataMatch();
        // The phase is 1 while the line-up is still open and 3 once play has begun. Swaps made
        // between this line and KickOff shape the eleven and do not use up any of the five
        // substitutions.
        LocalCachingMatch::InMatch = 1;
        MatchDeck::KickOff();
        LocalCachingMatch::InMatch = 3;
    }
};

// Keeps the order of the list, so comparing two results with == also checks who stands in which
// place. Use is_permutation where only the set of men matters.
std::vector<int> Ids(const MatchPlayers& players) {
    std::vector<int> ids;
    for (const auto& player : players) ids.push_back(player->id);
    return ids;
}

// A new card of a player of the catalogue, in the squad and among the deck's reserves.
int SignReserve(int playerId) {
    // Returns the id of the new card, which is what swaps expect. An id unknown to the catalogue
    // makes value() throw.
    const int card = FootballerRepository::AddPlayerToFootballerTable(PlayerRepository::GetPlayerWithID(playerId).value(), 0, false);
    DeckData deck = DeckPrefers::GetDeckData().value();
    deck.ListReserves.push_back(
        PlayerFormationAdapter::ConvertListFootballerToListPlayerFormation(FootballerRepository::GetFootballerByIDS({card}))[0]);
    // The longer reserve list is only local until it is saved here.
    DeckPrefers::SaveDeckData(deck);
    return card;
}

}  // namespace

TEST_CASE_FIXTURE(KickedOff, "Match deck: every kind of opponent fields eleven on his slots, and nobody is also on the bench") {
    const DeckData own = DeckPrefers::GetDeckData().value();
    DeckDataRanking rival;
    rival.ListMain = own.ListMain;
    rival.ListSub = own.ListSub;
    // A marker that no calculation is expected to give. Finding 123 again below shows that a
    // ranking opponent keeps his saved rating instead of getting a new one.
    rival.ListMain[3]->_attribute = 123;
    rival.national = "Rivals";
    rival.idclub = 9999;
    DeckPrefers::SaveDeckDataRanking(rival);

    for (const MatchKind kind : {MatchKind::Replay, MatchKind::ChapterEvent, MatchKind::Ranking}) {
        Prepare(kind);
        const DeckDataMatch deck = MatchDeck::Get();
        const Slots slots = MatchDeck::SlotsOf(MatchSides::Opponent().formation);
        // The loop below indexes eleven entries, so a wrong size has to end the test here.
        REQUIRE(deck.listOpMain.size() == 11);
        for (std::size_t i = 0; i < 11; i++) CHECK(deck.listOpMain[i]->role == slots[i]._role);
        for (const auto& substitute : deck.listOpSub) {
            CHECK(std::ranges::count(Ids(deck.listOpMain), substitute->id) == 0);
            // A timeIn of -1 marks a man who has not come on. Starters have 0, and substitutes the
            // minute they entered.
            CHECK(substitute->timeIn == -1);
        }
        LiveStrength strength;
        strength.Begin();
        // No change is made between the two moments, so the first figure has to fall from 46 to 80
        // by itself.
        CHECK(strength.At({80, true}).first < strength.At({46, true}).first);
        if (kind != MatchKind::Ranking) continue;
        CHECK(deck.listOpMain[3]->attribute == 123);
        CHECK(MatchSides::Opponent().name == "Rivals");
        CHECK(strength.At({}) == strength.Reference());
    }
}

TEST_CASE_FIXTURE(KickedOff,
                  "Match deck: in every kind of match a club's men have their stars, and the catalogue's rating for their places") {
    // Club 7 is stored here and in DailyMatch below, matching the club that the cases with 7 pass
    // to Prepare.
    Database::Execute("UPDATE MatchExhibition SET IDAWAY = 7");
    LocalCachingHome::DailyMatch = {.TeamId = 7, .Condition = 1};
    for (const auto& [kind, club] : {std::pair(MatchKind::Campaign, 2),
                                     {MatchKind::Campaign, 1100},
                                     {MatchKind::Cup, 7},
                                     {MatchKind::DailyLeague, 7},
                                     {MatchKind::Daily, 7},
                                     {MatchKind::TimelineEvent, 196}}) {
        CAPTURE(static_cast<int>(kind));
        CAPTURE(club);
        Prepare(kind, club);
        for (const auto& player : MatchDeck::Get().listOpMain) {
            CHECK(player->stars > 0);
            CHECK(player->attribute == CatalogueRating(*player));
        }
    }
}

TEST_CASE_FIXTURE(KickedOff, "Match deck: an opponent plays in his own league, wherever the campaign is") {
    // Set after the fixture has chosen club 2, so the opponent's league must come from the club
    // and not from the campaign.
    CompetitionPreferences::SetLeagueCampaign(8);
    CHECK(MatchSides::Opponent().league == "Brazilian League");
}

TEST_CASE_FIXTURE(KickedOff, "Match deck: who replaces the captain takes his roles and begins fresh") {
    const DeckDataMatch before = MatchDeck::Get();
    const int captain = before.listRole[0]->id, substitute = before.listSub[0]->id;
    // Needs a starter who is not the captain: place 1, or place 2 if the captain stands at 1.
    const int other = before.listMain[before.listMain[1]->id == captain ? 2 : 1]->id;

    // Both men are on the pitch, so this only exchanges their places. The same eleven play on and
    // the roles stay with their holders.
    MatchDeck::Swap(captain, other, 20);
    CHECK(Ids(MatchDeck::Get().listRole) == Ids(before.listRole));
    CHECK(std::ranges::is_permutation(Ids(MatchDeck::Get().listMain), Ids(before.listMain)));

    MatchDeck::Swap(substitute, captain, 60);
    const DeckDataMatch deck = MatchDeck::Get();
    CHECK(deck.listRole[0]->id == substitute);
    CHECK(std::ranges::count(Ids(deck.listRole), captain) == 0);
    CHECK((*std::ranges::find(deck.listMain, substitute, &PlayerMatch::id))->timeIn == 60);
    // The man who goes off gets the bench place of his replacement, which is why the captain is
    // now first there.
    CHECK(deck.listSub[0]->id == captain);
    CHECK(deck.listSub[0]->timeOut == 60);
    // The cached list of starters has to follow the deck in the same order, or the two would show
    // different teams.
    CHECK(Ids(LocalCachingMatch::listMainFootballer) == Ids(deck.listMain));

    const int next = deck.listSub[1]->id;
    Substitutions pending;
    pending.Load();
    // The captaincy is handed on a second time, now by way of a commit: from the captain to the
    // substitute at 60, and on to the next man at 70.
    pending.Swap(next, substitute);
    pending.Commit(70);
    CHECK(MatchDeck::Get().listRole[0]->id == next);
}

TEST_CASE_FIXTURE(KickedOff, "Match deck: pending substitutions come to what is left of them") {
    const DeckDataMatch deck = MatchDeck::Get();
    const int a = deck.listMain[5]->id, d = deck.listMain[6]->id, b = deck.listSub[0]->id, c = deck.listSub[1]->id;
    struct Case {
        // The drags are made in order, and either man of a pair may be named first. Each pair in
        // net is the man going off, then the man coming on.
        std::vector<std::pair<int, int>> drags;
        std::vector<Substitutions::Pending> net;
    };
    // Here a and d start, b and c sit on the bench. In the fifth case b comes on for a, then a
    // returns for d, so only d for b remains. In the sixth b and c come on for a and d, then d
    // returns for b, which leaves a for c. Exchanges within the pitch or within the bench leave
    // nothing.
    for (const Case& test : {Case{{{b, a}}, {{a, b}}}, Case{{{a, b}, {b, c}}, {{a, c}}}, Case{{{a, b}, {b, a}}, {}}, Case{{{a, d}}, {}},
                             Case{{{a, b}, {d, a}}, {{d, b}}}, Case{{{a, b}, {d, c}, {b, d}}, {{a, c}}}, Case{{{b, c}}, {}}}) {
        Substitutions pending;
        pending.Load();
        for (const auto& [first, second] : test.drags) pending.Swap(first, second);
        CHECK(pending.GetListSwap() == test.net);
    }
    // Nothing was committed, so the deck itself must be untouched.
    CHECK(Ids(MatchDeck::Get().listMain) == Ids(deck.listMain));
}

TEST_CASE_FIXTURE(KickedOff, "Match deck: who was substituted stays off, also in a quick build") {
    const DeckDataMatch before = MatchDeck::Get();
    const int out = before.listMain[1]->id, in = before.listSub[0]->id, benched = before.listMain[2]->id;
    Substitutions pending;
    pending.Load();
    pending.Swap(in, out);
    pending.Commit(55);
    CHECK(MatchDeck::Get().listMain[1]->timeIn == 55);
    CHECK(MatchDeck::Get().listSub[0]->timeOut == 55);
    // Loading again starts from the committed deck, where the first man is already off for good.
    // Dragging him back must therefore leave no pending change.
    pending.Load();
    pending.Swap(out, in);
    CHECK(pending.GetListSwap().empty());

    // This change is not closed with EndChanges, so the quick build in the same minute may still
    // take it back.
    MatchDeck::Swap(benched, before.listSub[1]->id, 70);
    MatchDeck::SetLineUp(AutoPitchDeckRole(MatchDeck::Get()), 70);
    const DeckDataMatch deck = MatchDeck::Get();
    CHECK(std::ranges::count(Ids(deck.listMain), out) == 0);
    // Nobody may be lost or doubled when the line-up is rebuilt.
    CHECK(deck.listMain.size() + deck.listSub.size() == before.listMain.size() + before.listSub.size());
    const auto back = std::ranges::find(deck.listMain, benched, &PlayerMatch::id);
    REQUIRE(back != deck.listMain.end());
    // Having been put back before the change was final, he counts as never having left: still on
    // since 0, with his condition unchanged.
    CHECK((*back)->timeIn == 0);
    CHECK((*back)->condition == before.listMain[2]->condition);
    CHECK(deck.listMain[0]->timeIn == 0);
}

TEST_CASE_FIXTURE(KickedOff,
                  "Match deck: two starters who change places are saved, and a new formation has everybody rated where he stands") {
    const DeckDataMatch before = MatchDeck::Get();
    Substitutions pending;
    pending.Load();
    pending.Swap(before.listMain[5]->id, before.listMain[6]->id);
    // The net list of substitutions is empty here, yet the commit still has to save the new
    // places.
    pending.Commit(50);
    CHECK(MatchDeck::Get().listMain[5]->id == before.listMain[6]->id);
    // The role belongs to the place and not to the man, so it stays when the two are exchanged.
    CHECK(MatchDeck::Get().listMain[5]->role == before.listMain[5]->role);

    const auto figures = DeckInstruction::ListTacticalValue();
    IDeckMatchSaveLoadImpl::SaveFormationDeckData(7);
    const MatchPlayers eleven = MatchDeck::Get().listMain;
    const Slots slots = MatchDeck::SlotsOf(7);
    for (std::size_t i = 0; i < eleven.size(); i++) {
        CHECK(eleven[i]->role == slots[i]._role);
        CHECK(eleven[i]->attribute == LineUpLogic::RatingAt(eleven[i]->id, slots[i]._role));
    }
    // Attack, defence and the like are those of the same men.
    const auto figuresNow = DeckInstruction::ListTacticalValue();
    // The last figure is left out of the comparison. This form of std::equal needs figuresNow to
    // be at least as long as the range compared.
    CHECK(std::equal(figures.begin(), figures.end() - 1, figuresNow.begin()));
}

TEST_CASE_FIXTURE(KickedOff, "Match deck: nobody plays twice") {
    // The second id is that of a man in the opponent's eleven. Signing him too shows that an id on
    // the other side does not keep one's own card off the pitch.
    const int man = MatchDeck::Get().listMain[4]->id, reserve = MatchDeck::Get().listOpMain[3]->id;
    const int copy = SignReserve(man);
    REQUIRE(SignReserve(reserve) == reserve);
    // The match is prepared again so that its deck includes the two cards just signed.
    Prepare(MatchKind::Replay);

    const DeckDataMatch before = MatchDeck::Get();
    const int other = before.listMain[1]->id, substitute = before.listSub[0]->id;
    const auto eleven = [] { return Ids(MatchDeck::Get().listMain); };
    CHECK_FALSE(MatchDeck::Swap(copy, other, 30));
    // During play a man's second card is refused even in exchange for his first.
    CHECK_FALSE(MatchDeck::Swap(copy, man, 30));

    // As long as the game plan is open a change can be taken back.
    CHECK(MatchDeck::Swap(substitute, other, 60));
    // The same swap a second time undoes the first. After EndChanges both men have their old
    // times, 0 and -1, as if nothing had happened.
    CHECK(MatchDeck::Swap(substitute, other, 60));
    MatchDeck::EndChanges();
    CHECK(eleven() == Ids(before.listMain));
    CHECK(MatchDeck::Get().listMain[1]->timeIn == 0);
    CHECK(MatchDeck::Get().listSub[0]->timeIn == -1);

    CHECK(MatchDeck::Swap(reserve, man, 61));
    // The first card has just gone off, and that bars the second as well, although it has not
    // played.
    CHECK_FALSE(MatchDeck::Swap(copy, other, 61));
    CHECK(MatchDeck::Swap(substitute, other, 61));
    MatchDeck::EndChanges();
    // After EndChanges these are final: two men have left, and the unused second card counts as
    // one of them.
    for (const int gone : {man, copy, other}) CHECK_FALSE(MatchDeck::Swap(gone, before.listMain[2]->id, 70));
    CHECK(eleven()[4] == reserve);
    CHECK(eleven()[1] == substitute);
}

TEST_CASE_FIXTURE(KickedOff, "Match deck: once five have left the pitch nobody else comes on") {
    const DeckDataMatch before = MatchDeck::Get();
    const auto starter = [&](int i) { return before.listMain[i]->id; };
    const auto substitute = [&](int i) { return before.listSub[i]->id; };
    // Substitutes 0 to 3 replace starters 1 to 4, which leaves one change of the five.
    for (int i = 0; i < 4; i++) REQUIRE(MatchDeck::Swap(substitute(i), starter(i + 1), 60));
    MatchDeck::EndChanges();

    Substitutions pending;
    pending.Load();
    CHECK(pending.Swap(substitute(4), starter(5)));
    // This would be a sixth man leaving. The next line is allowed because it only changes who
    // comes on for starter 5, so the number of men leaving stays at five.
    CHECK_FALSE(pending.Swap(substitute(5), starter(6)));
    CHECK(pending.Swap(substitute(5), substitute(4)));  // somebody else for the same man
    CHECK(pending.Swap(substitute(5), starter(5)));     // taken back
    // The count includes the four changes made before loading, so it is back at 4 once the fifth
    // is withdrawn.
    CHECK(pending.Count() == 4);

    CHECK(MatchDeck::Swap(substitute(4), starter(5), 60));
    CHECK_FALSE(MatchDeck::Swap(substitute(5), starter(6), 60));
    CHECK(MatchDeck::Swap(substitute(5), substitute(4), 60));
    CHECK(MatchDeck::Swap(substitute(5), starter(5), 60));
    CHECK(MatchDeck::Substituted() == 4);
    CHECK(MatchDeck::Swap(substitute(4), starter(5), 60));
    MatchDeck::EndChanges();

    const std::vector<int> eleven = Ids(MatchDeck::Get().listMain);
    const int strength = TeamStrengthLogic::TotalsOf(MatchDeck::Get()).strength;
    // EndChanges decides, not the clock: at the same minute 60 this exchange was accepted before
    // and is refused now.
    CHECK_FALSE(MatchDeck::Swap(substitute(5), substitute(4), 60));  // nor in the same minute
    pending.Load();
    CHECK_FALSE(pending.Swap(substitute(5), substitute(4)));
    // Starters may still change places, since nobody leaves the pitch. It is not committed, so the
    // order checked next is the old one.
    CHECK(pending.Swap(starter(6), starter(7)));
    CHECK(Ids(MatchDeck::Get().listMain) == eleven);
    MatchDeck::SetLineUp(AutoPitchDeckRole(MatchDeck::Get()), 61);
    // With all five used the quick build can only rearrange the same eleven, and the result must
    // not be weaker.
    CHECK(std::ranges::is_permutation(Ids(MatchDeck::Get().listMain), eleven));
    CHECK(TeamStrengthLogic::TotalsOf(MatchDeck::Get()).strength >= strength);
}

// Uses PlayingClub instead of KickedOff because the cards must be signed and exchanged before the
// kick-off.
TEST_CASE_FIXTURE(PlayingClub, "Match deck: who plays as his second card doesn't come on as his first") {
    const DeckData plan = DeckPrefers::GetDeckData().value();
    const int man = plan.ListMain[4]->_id, substitute = plan.ListSub[0]->_id, other = plan.ListSub[1]->_id;
    const int copy = SignReserve(man), reserve = SignReserve(PlayerRepository::GetListPlayerByTeamId(2).front().ID);
    MatchSource::Choose(MatchKind::Replay, 2);
    MatchPreparation::SetPreDataMatch();
    LocalCachingMatch::InMatch = 1;
    REQUIRE(MatchDeck::Swap(reserve, man, 0));
    // The second card comes on in two steps: the reserve replaces the man, then the copy replaces
    // the reserve. The first card is left among the reserves while the second one starts.
    REQUIRE(MatchDeck::Swap(copy, reserve, 0));
    MatchDeck::KickOff();
    LocalCachingMatch::InMatch = 3;

    const auto quickBuild = [&](int minute) {
        MatchDeck::SetLineUp(AutoPitchDeckRole(MatchDeck::Get()), minute);
        MatchDeck::EndChanges();
        const DeckDataMatch deck = MatchDeck::Get();
        CHECK(deck.listMain.size() == 11);
        CHECK(std::ranges::count(Ids(deck.listReserves), man) == 1);
    };
    quickBuild(30);
    REQUIRE(std::ranges::count(Ids(MatchDeck::Get().listMain), copy) == 1);
    // The quick build may have fielded either of the two substitutes, so the one still on the
    // bench is looked up first.
    CHECK(MatchDeck::Swap(copy, std::ranges::count(Ids(MatchDeck::Get().listSub), other) ? other : substitute, 60));
    MatchDeck::EndChanges();
    quickBuild(70);
    // The quick build at 70 must not bring back the card that left at 60, and the next check
    // refuses the man's first card too.
    CHECK(std::ranges::count(Ids(MatchDeck::Get().listMain), copy) == 0);
    CHECK_FALSE(MatchDeck::Swap(man, MatchDeck::Get().listMain[1]->id, 70));
}

TEST_CASE_FIXTURE(PlayingClub, "Match deck: whatever is changed, and how, no man is on the pitch twice, none comes back, and five go") {
    const DeckData plan = DeckPrefers::GetDeckData().value();
    std::vector<int> cards;
    for (const DeckPlayers* list : {&plan.ListMain, &plan.ListSub})
        for (const auto& player : *list) cards.push_back(player->_id);
    // Gives ten men a second card, taking places 0, 2 and so on to 18. This relies on the ids of
    // the first cards also being ids of the catalogue.
    for (std::size_t i = 0; i < 20; i += 2) cards.push_back(SignReserve(cards[i]));
    for (const PlayersUse& player : PlayerRepository::GetListPlayerByTeamId(2)) cards.push_back(SignReserve(player.ID));

    // A fixed start for the random numbers, so that a failing run can be repeated.
    RandomStream chance(3);
    const auto anybody = [&] { return cards[static_cast<std::size_t>(chance.Below(static_cast<int>(cards.size())))]; };
    for (int match = 0; match < 8; match++) {
        MatchSource::Choose(MatchKind::Replay, 2);
        MatchPreparation::SetPreDataMatch();
        LocalCachingMatch::InMatch = 1;
        // Refused swaps are expected here, so the results are ignored. The rules are judged by the
        // deck afterwards.
        for (int change = 0; change < 30; change++) MatchDeck::Swap(anybody(), anybody(), 0);
        MatchDeck::KickOff();
        LocalCachingMatch::InMatch = 3;

        const auto men = [](const std::vector<int>& ids) {
            std::set<int> origins;
            // Leads each card back to its man. Two cards of one man become a single entry, so
            // eleven entries mean eleven different men.
            for (const int id : ids) origins.insert(LineUpLogic::OriginOf(id));
            return origins;
        };
        std::set<int> gone, playing = men(Ids(MatchDeck::Get().listMain));
        for (int minute = 1; minute < 90; minute += 3) {
            // The minutes run 1, 4, 7 and so on to 88, so direct changes and pending ones take
            // turns, fifteen times each.
            if (minute % 2) {
                for (int change = 0; change < 3; change++) MatchDeck::Swap(anybody(), anybody(), minute);
                if (chance.Chance(0.3)) MatchDeck::SetLineUp(AutoPitchDeckRole(MatchDeck::Get()), minute);
                MatchDeck::EndChanges();
            } else {
                Substitutions pending;
                pending.Load();
                for (int change = 0; change < 3; change++) pending.Swap(anybody(), anybody());
                pending.Commit(minute);
            }
            const DeckDataMatch deck = MatchDeck::Get();
            const std::vector<int> eleven = Ids(deck.listMain);
            for (const int holder : Ids(deck.listRole)) REQUIRE(std::ranges::count(eleven, holder) == 1);
            const std::set<int> now = men(eleven);
            REQUIRE(now.size() == 11);
            // Only men missing after a whole round of changes count as gone. Someone taken off and
            // put back within it does not.
            for (const int man : playing)
                if (!now.contains(man)) gone.insert(man);
            for (const int man : now) REQUIRE_FALSE(gone.contains(man));
            REQUIRE(gone.size() <= 5);
            playing = now;
        }
        // Shows that the random changes did reach the limit. With fewer men gone, the check for at
        // most five would prove little.
        CHECK(gone.size() == 5);
    }
}

TEST_CASE_FIXTURE(KickedOff, "Match deck: one man has one form of the day and one rating, whatever he is chosen for") {
    const DeckDataMatch deck = MatchDeck::Get();
    for (const auto& holder : deck.listRole)
        CHECK(holder->condition == (*std::ranges::find(deck.listMain, holder->id, &PlayerMatch::id))->condition);

    DeckData plan = DeckPrefers::GetDeckData().value();  // its captain has grown since
    // Spoils only the captain's entry in the role list. After preparing again his rating must be
    // unchanged, so it cannot come from this copy.
    plan.ListRole[0]->_attribute = 1;
    DeckPrefers::SaveDeckData(plan);
    MatchPreparation::SetPreDataMatch();
    CHECK(MatchDeck::Get().listRole[0]->attribute == deck.listRole[0]->attribute);
}

TEST_CASE_FIXTURE(PlayingClub, "Match deck: the older steps of a pick place everybody once") {
    DeckData deck = DeckPrefers::GetDeckData().value();
    DeckPlayers all = deck.ListMain;
    all.insert(all.end(), deck.ListSub.begin(), deck.ListSub.end());
    // The order of these calls matters: the first takes eleven men, the next two see only the
    // rest, and the last finds nobody left although it is given the same list.
    CHECK(IPitchHandleImpl::GetCurrentPlayers(MatchDeck::SlotsOf(0), all).front()->_position == "GK");
    CHECK(IPitchHandleImpl::GetReverses(all).size() == all.size() - 11);
    CHECK(IPitchHandleImpl::GetSubPlayers(all).size() == all.size() - 11);
    CHECK(IPitchHandleImpl::GetReverses(all).empty());
}

TEST_CASE("Match deck: the fifth match has the first advertisement") {
    // Each call counts one match, so it is made once per round. Matches six to nine show that the
    // fifth is not followed by another straight away.
    for (int match = 1; match <= 9; match++) CHECK(GamePlanMatch::TakeAdTurn() == (match == 5));
}
