/*
 * Builds the players whom the user meets, either out of a club's cards or out of a saved ranking
 * deck. Both ways end in Place, which gives each starter the role of the slot with his index. The
 * order of the eleven therefore decides who plays where, and it has to be settled before Place
 * runs.
 */
#include "match/rules/OpponentLineUp.h"

#include "data/lineup/PlayerFormationAdapter.h"
#include "data/players/FootballerAdapter.h"
#include "data/players/PlayerRepository.h"
#include "data/players/PositionAttributeRepository.h"
#include "data/players/TeamRoleRepository.h"
#include "match/rules/MatchDeck.h"
#include "match/rules/MatchSides.h"
#include "matchday/MatchKind.h"
#include "state/session/DeckPrefers.h"
#include "state/session/LocalCachingMatch.h"

namespace {

using LineUp = std::pair<DeckPlayers, DeckPlayers>;

// The best card of each real player, in the order of their first cards.
std::vector<PlayersUse> OneOfEach(const std::vector<PlayersUse>& cards) {
    std::vector<PlayersUse> best;
    for (const PlayersUse& card : cards) {
        // A better card takes the place of the earlier one, which keeps the order. Of the ratings
        // 70, 82 and 82 for one player the second card stays, because an equal rating doesn't
        // replace it.
        const auto same = std::ranges::find(best, card.IDORIGIN, &PlayersUse::IDORIGIN);
        if (same == best.end())
            best.push_back(card);
        else if (card.OVR > same->OVR)
            *same = card;
    }
    return best;
}

LineUp OfClub(const Slots& slots) {
    const bool isChapterEvent = MatchSource::Played() == MatchKind::ChapterEvent;
    std::vector<PlayersUse> cards = PlayerRepository::GetListPlayerByTeamId(LocalCachingMatch::otherTeamId);
    if (!isChapterEvent) cards = OneOfEach(cards);
    const DeckPlayers squad = PlayerFormationAdapter::ConvertListFootballerToListPlayerFormation(cards, true);
    // Pairs by index: squad[i] has to be the player made from cards[i], so neither list may be
    // sorted or thinned out before this loop. A card without a role row gets the type of a default
    // TeamRole.
    for (std::size_t i = 0; i < squad.size(); i++)  // his stars
        squad[i]->type = TeamRoleRepository::GetTeamRoleInDbByIndex(cards[i].TEAMROLEID).value_or(TeamRole()).TYPE;
    DeckPlayers eleven = isChapterEvent ? squad : SlotPick::Specialists(slots, squad);  // an event's club is listed in slot order
    eleven.resize(std::min(eleven.size(), slots.size()));
    // Comes before the call of Bench, which is handed the whole squad and isn't told in any other
    // way who starts.
    for (const auto& player : eleven) player->SetSelected(true);
    std::erase_if(eleven, [](const auto& player) { return player->_id == 0; });
    return {eleven, SlotPick::Bench(squad)};
}

LineUp OfRanking() {
    const DeckDataRanking deck = DeckPrefers::GetDeckDataRanking().value();
    return {deck.ListMain, deck.ListSub};
}

void Place(MatchPlayers& eleven, const Slots& slots) {
    // Cuts surplus players, so that slots[i] exists for each one left.
    eleven.resize(std::min(eleven.size(), slots.size()));
    for (std::size_t i = 0; i < eleven.size(); i++) {
        PlayerMatch& player = *eleven[i];
        // The role goes first: the position is its name, and the rating below is looked up by that
        // position. A player without a row of ratings keeps the one he has.
        player.role = slots[i]._role;
        player.position = RoleName(player.role);
        if (MatchSides::IsRanking()) continue;  // another user's card keeps the rating it came with
        // The shipped rating: the user may own and train the same player.
        if (const auto ratings = PositionAttributeRepository::GetPositionAttributeByIDFromPositionAttribute(player.id))
            player.attribute = ratings->GetValue(player.position);
    }
}

}  // namespace

std::pair<MatchPlayers, MatchPlayers> OpponentLineUp() {
    const Slots slots = MatchDeck::SlotsOf(MatchSides::Opponent().formation);
    const auto [starters, bench] = MatchSides::IsRanking() ? OfRanking() : OfClub(slots);
    MatchPlayers eleven = FootballerAdapter::GetListPlayerMatch(starters, MatchDeck::Pitch);
    Place(eleven, slots);
    return {eleven, FootballerAdapter::GetListPlayerMatch(bench, MatchDeck::Bench)};
}

MatchPlayers OpponentInNormalForm() {
    const Slots slots = MatchDeck::SlotsOf(MatchSides::Opponent().formation);
    MatchPlayers eleven = FootballerAdapter::InNormalForm(OfClub(slots).first, MatchDeck::Pitch);
    Place(eleven, slots);
    return eleven;
}
