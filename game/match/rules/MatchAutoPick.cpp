#include "match/rules/MatchAutoPick.h"

#include "data/lineup/PlayerFormationAdapter.h"
#include "data/players/FootballerAdapter.h"
#include "data/players/FootballerRepository.h"
#include "data/players/PositionAttributeRepository.h"
#include "gameplan/AutoPickPlayerRoleLogic.h"
#include "match/rules/MatchDeck.h"
#include "state/session/DeckPrefers.h"

DeckDataMatch AutoPitchDeckRole(DeckDataMatch deck) {
    MatchPlayers known = deck.listMain;
    for (const MatchPlayers* list : {&deck.listSub, &deck.listReserves}) known.insert(known.end(), list->begin(), list->end());
    std::set<int> poolIds, substituted;
    const DeckData saved = DeckPrefers::GetDeckData().value();
    const auto cardOf = MatchDeck::CardsInUse();
    for (const DeckPlayers* list : {&saved.ListMain, &saved.ListSub})
        for (const auto& player : *list) poolIds.insert(MatchDeck::HasStarted() ? cardOf(player->_id) : player->_id);
    for (const auto& player : known)
        if (player->wasSwap) substituted.insert(player->id);

    std::vector<Footballer> cards = FootballerRepository::GetListFootballer();
    // The score travels to the players in this field; nothing is written back.
    for (Footballer& card : cards)
        if (poolIds.contains(card.ID)) card.RELEASEFEE = PositionAttributeRepository::GetPointInSubPos(card);
    DeckPlayers pool, reserves;
    for (const auto& player : PlayerFormationAdapter::ConvertListFootballerToListPlayerFormation(cards))
        (poolIds.contains(player->_id) ? pool : reserves).push_back(player);
    std::ranges::stable_sort(pool, std::less(), [](const auto& player) { return player->_role; });

    const Slots slots = MatchDeck::SlotsOf(deck.formation);
    DeckPlayers fit = pool;
    std::erase_if(fit, [&](const auto& player) { return substituted.contains(player->_id); });
    if (fit.size() < slots.size()) return deck;
    const DeckPlayers eleven = SlotPick::HighestScores(slots, fit);
    std::erase_if(pool, [](const auto& player) { return player->IsSelected(); });

    deck.listMain = FootballerAdapter::GetListPlayerMatchInMatchAutoPick(eleven, MatchDeck::Pitch, known);
    deck.listSub = FootballerAdapter::GetListPlayerMatchInMatchAutoPick(pool, MatchDeck::Bench, known);
    deck.listReserves = FootballerAdapter::GetListPlayerMatchInMatchAutoPick(reserves, MatchDeck::Reserve, known);
    deck.listRole =
        FootballerAdapter::GetListPlayerMatchInMatchAutoPick(AutoPickPlayerRoleLogic::SelectRoles(eleven), MatchDeck::RoleHolder, known);
    return deck;
}
