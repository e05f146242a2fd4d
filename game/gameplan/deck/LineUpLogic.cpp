/*
 * Changes a line-up and keeps its parts in agreement. The order of ListMain matters: starter i
 * plays in slot i of the formation as SlotPick::InOrder sorts it. Edits therefore move entries
 * between places, and Seat then works out roles, ratings and role holders from the new order.
 * Working shares its players with the home cache, while Trial clones them, so a change to a player
 * reaches the cache through the first but not through the second.
 */
#include "gameplan/deck/LineUpLogic.h"

#include "data/players/PlayerRepository.h"
#include "data/players/PositionAttributeRepository.h"
#include "gameplan/FormationLogic.h"
#include "state/session/DeckPrefers.h"
#include "state/session/LocalCachingHome.h"

using LineUpLogic::Player;

// Returns the entry inside the list, not a copy, so a caller can put another player there. The
// pointer holds only until the list grows.
static Player* PlaceIn(DeckPlayers& list, int id) {
    const auto found = std::ranges::find(list, id, [](const Player& player) { return player->_id; });
    return found == list.end() ? nullptr : &*found;
}

static Player* PlaceIn(DeckData& deck, int id) {
    for (DeckPlayers* list : {&deck.ListMain, &deck.ListSub, &deck.ListReserves})
        if (Player* place = PlaceIn(*list, id)) return place;
    return nullptr;
}

DeckData LineUpLogic::Working() {
    // Without a saved deck a default record supplies the formation, the tactic and the strategy.
    DeckData deck = DeckPrefers::GetDeckData(1).value_or(DeckData());
    deck.ListMain = LocalCachingHome::ListMainFootballer;
    deck.ListSub = LocalCachingHome::ListSubFootballer;
    deck.ListReserves = LocalCachingHome::ListReverseFootballer;
    deck.ListRole = LocalCachingHome::ListRoleFootballer;
    return deck;
}

DeckData LineUpLogic::Trial(DeckData deck) {
    deck.ListReserves.clear();
    // Role holders are cloned apart from the starters, so in a trial a captain and his entry in
    // ListMain are two objects until Seat joins them again.
    for (DeckPlayers* list : {&deck.ListMain, &deck.ListSub, &deck.ListRole})
        for (Player& player : *list) player = std::make_shared<PlayerFormation>(*player);
    return deck;
}

void LineUpLogic::LayOut(const DeckData& deck) {
    LocalCachingHome::ListMainFootballer = deck.ListMain;
    LocalCachingHome::ListSubFootballer = deck.ListSub;
    LocalCachingHome::ListReverseFootballer = deck.ListReserves;
    LocalCachingHome::ListRoleFootballer = deck.ListRole;
}

int LineUpLogic::RatingAt(int playerId, int role) {
    const auto ratings = PositionAttributeRepository::GetPositionAttributeByID(playerId);
    return ratings ? ratings->GetValue(RoleName(role)) : 0;
}

int LineUpLogic::OriginOf(int playerId) {
    const auto row = PlayerRepository::GetPlayerUseWithID(playerId);
    return row ? row->IDORIGIN : playerId;
}

void LineUpLogic::Seat(DeckData& deck) {
    const Slots slots = SlotPick::InOrder(FormationLogic::GetFormation(deck.formationIndex));
    // The shorter of the two lists sets the limit, so an incomplete eleven gets roles for the
    // places it has.
    for (std::size_t i = 0; i < std::min(slots.size(), deck.ListMain.size()); i++) {
        PlayerFormation& starter = *deck.ListMain[i];
        starter.roleInPitch = slots[i]._role;
        starter._attribute = RatingAt(starter._id, starter.roleInPitch);
    }
    for (const Player& sub : deck.ListSub) sub->_attribute = RatingAt(sub->_id, sub->_role);
    // A holder who starts is replaced by the starter's own object, so both show the same role and
    // rating. One who doesn't start is left as he is.
    for (Player& holder : deck.ListRole)
        if (const Player* starter = PlaceIn(deck.ListMain, holder->_id)) holder = *starter;
}

void LineUpLogic::ChangeFormation(DeckData& deck, int formation) {
    // The change is given the old formation as well as the new one, so the index may only be
    // overwritten afterwards.
    FormationLogic::Change(deck.ListMain, deck.formationIndex, formation);
    deck.formationIndex = formation;
    Seat(deck);
}

void LineUpLogic::Swap(DeckData& deck, const Player& one, const Player& other) {
    // A card that joined the squad after the deck was made is in none of its lists.
    for (const Player& player : {one, other})
        if (!PlaceIn(deck, player->_id)) deck.ListReserves.push_back(std::make_shared<PlayerFormation>(*player));

    const bool starts = PlaceIn(deck.ListMain, one->_id), otherStarts = PlaceIn(deck.ListMain, other->_id);
    // Both ids have a place by now, so neither lookup gives null, and no list grows while these
    // references are in use.
    Player &first = *PlaceIn(deck, one->_id), &second = *PlaceIn(deck, other->_id);
    // If starter 10 changes with substitute 20, then 10 leaves and 20 takes over the roles he
    // held. Two starters, or two who are both off the pitch, keep their roles.
    if (starts != otherStarts) {
        const Player &leaving = starts ? first : second, &coming = starts ? second : first;
        leaving->roleInPitch = -1;
        // Seat rates only starters and substitutes; a player who goes to the reserves would keep
        // the rating of his old slot without this.
        leaving->_attribute = RatingAt(leaving->_id, leaving->_role);
        for (Player& holder : deck.ListRole)
            if (holder->_id == leaving->_id) holder = coming;
    }
    // The entries trade their pointers. `leaving` and `coming` name these same entries, so the
    // handover has to be done before.
    std::swap(first, second);
    Seat(deck);
}

bool LineUpLogic::GiveRole(DeckData& deck, int role, int playerId) {
    const Player* starter = PlaceIn(deck.ListMain, playerId);
    if (starter) deck.ListRole.at(role) = *starter;
    return starter;
}
