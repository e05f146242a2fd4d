/*
 * Picks the strongest eleven for the deck's formation and sorts everyone else onto the bench or
 * into the reserves. Before kick-off the candidates come from the saved deck; afterwards they are
 * the match's own pitch and bench, and the pick must respect the substitutions made and those
 * still left. Selection is marked on the player objects themselves, and the bench is later found
 * by that mark.
 */
#include "match/rules/MatchAutoPick.h"

#include "data/lineup/LineUpIds.h"
#include "data/lineup/PlayerFormationAdapter.h"
#include "data/players/FootballerAdapter.h"
#include "data/players/FootballerRepository.h"
#include "data/players/PositionAttributeRepository.h"
#include "gameplan/AutoPickPlayerRoleLogic.h"
#include "match/rules/MatchDeck.h"
#include "state/session/DeckPrefers.h"

// The best eleven with no more than so many of those who wait beside the pitch.
static DeckPlayers BestEleven(const Slots& slots, DeckPlayers fit, const std::set<int>& waiting, std::size_t mayComeOn) {
    const DeckPlayers eleven = SlotPick::HighestScores(slots, fit);
    const auto isWaiting = [&](const auto& player) { return waiting.contains(player->_id); };
    DeckPlayers coming;
    std::ranges::copy_if(eleven, std::back_inserter(coming), isWaiting);
    // The free pick stands if it brings on no more players than allowed.
    if (coming.size() <= mayComeOn) return eleven;
    // Otherwise only the strongest newcomers stay. If two may come on and the pick wants four
    // rated 80, 75, 90 and 70, those with 90 and 80 are kept.
    std::ranges::stable_sort(coming, std::greater(), [](const auto& player) { return player->_attribute; });
    coming.resize(mayComeOn);
    // All other waiting players leave the candidates, including those the first pick passed over,
    // so the second pick cannot exceed the allowance with someone new.
    std::erase_if(fit, [&](const auto& player) { return isWaiting(player) && std::ranges::find(coming, player) == coming.end(); });
    // The first pick's marks have to go, or a player dropped by the second would still count as
    // selected and be missing from the bench.
    for (const auto& player : eleven) player->SetSelected(false);
    return SlotPick::Reseated(SlotPick::HighestScores(slots, fit), slots, slots);
}

DeckDataMatch AutoPitchDeckRole(DeckDataMatch deck) {
    // Gathered before the lists are replaced, so the adapter can be given the match's existing
    // records when it builds the new ones.
    MatchPlayers known = deck.listMain;
    for (const MatchPlayers* list : {&deck.listSub, &deck.listReserves}) known.insert(known.end(), list->begin(), list->end());
    const bool hasStarted = MatchDeck::HasStarted();
    const DeckData saved = DeckPrefers::GetDeckData().value();
    const auto cardOf = MatchDeck::CardsInUse();
    std::set<int> poolIds, substituted, waiting;
    for (const int id : hasStarted ? IdsOf(deck.listMain, deck.listSub) : IdsOf(saved.ListMain, saved.ListSub))
        poolIds.insert(hasStarted ? cardOf(id) : id);
    for (const auto& player : known) {
        if (player->wasSwap) substituted.insert(player->id);
        // Before kick-off nobody is entered as waiting, so the allowance does not restrict the
        // pick.
        if (hasStarted && player->timeOut == -1) waiting.insert(player->id);
    }

    std::vector<Footballer> cards = FootballerRepository::GetListFootballer();
    // The score travels to the players in this field; nothing is written back.
    for (Footballer& card : cards)
        if (poolIds.contains(card.ID)) card.RELEASEFEE = PositionAttributeRepository::GetPointInSubPos(card);
    DeckPlayers pool, reserves;
    // Every owned card outside the pool becomes a reserve.
    for (const auto& player : PlayerFormationAdapter::ConvertListFootballerToListPlayerFormation(cards))
        (poolIds.contains(player->_id) ? pool : reserves).push_back(player);
    std::ranges::stable_sort(pool, std::less(), [](const auto& player) { return player->_role; });

    const Slots slots = MatchDeck::SlotsOf(deck.formation);
    DeckPlayers fit = pool;
    // Players already substituted cannot return. They are taken out of the candidates but not out
    // of the pool, so they end up on the bench.
    std::erase_if(fit, [&](const auto& player) { return substituted.contains(player->_id); });
    // With too few candidates for the slots the deck goes back unchanged; none of its lists has
    // been touched yet.
    if (fit.size() < slots.size()) return deck;
    // Substitutions already made use up the allowance: were the limit 5 and two made, three more
    // could come on. The count must not exceed the limit, as the difference is unsigned.
    const DeckPlayers eleven = BestEleven(slots, fit, waiting, MatchDeck::limit - substituted.size());
    // What remains unselected is the bench. This works because the pool and the candidates share
    // the same player objects.
    std::erase_if(pool, [](const auto& player) { return player->IsSelected(); });

    deck.listMain = FootballerAdapter::GetListPlayerMatchInMatchAutoPick(eleven, MatchDeck::Pitch, known);
    deck.listSub = FootballerAdapter::GetListPlayerMatchInMatchAutoPick(pool, MatchDeck::Bench, known);
    deck.listReserves = FootballerAdapter::GetListPlayerMatchInMatchAutoPick(reserves, MatchDeck::Reserve, known);
    // Special roles are chosen anew from the picked eleven, so none stays with a player who has
    // left it.
    deck.listRole =
        FootballerAdapter::GetListPlayerMatchInMatchAutoPick(AutoPickPlayerRoleLogic::SelectRoles(eleven), MatchDeck::RoleHolder, known);
    return deck;
}
