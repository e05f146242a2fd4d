/*
 * Keeps the user's line-up during a match and decides who may still come on. A change works on a
 * deck from Get and ends in Store, which saves it, refreshes the cache and raises OnChange. The
 * times of a player carry the bookkeeping: KickOff sets them, NoteMove updates them when somebody
 * comes on or goes off, and EndChanges makes the moves final by setting wasSwap. CardsInUse and
 * Barred read the cache and not the stored deck, so the two must agree before they are asked.
 */
#include "match/rules/MatchDeck.h"

#include "data/missions/DailyMissionRepository.h"
#include "data/players/PositionAttributeRepository.h"
#include "gameplan/FormationLogic.h"
#include "gameplan/deck/LineUpLogic.h"
#include "match/rules/OpponentLineUp.h"
#include "state/session/DeckPrefers.h"
#include "state/session/LocalCachingMatch.h"

namespace {

using Player = std::shared_ptr<PlayerMatch>;

void Cache(const DeckDataMatch& deck) {
    LocalCachingMatch::listMainFootballer = deck.listMain;
    LocalCachingMatch::listSubFootballer = deck.listSub;
    LocalCachingMatch::listReservesFootballer = deck.listReserves;
    LocalCachingMatch::listRoleFootballer = deck.listRole;
    LocalCachingMatch::listOpFootballer = deck.listOpMain;
    LocalCachingMatch::listOpSubFootballer = deck.listOpSub;
    LocalCachingMatch::formationPicked = deck.formation;
}

void Store(const DeckDataMatch& deck) {
    // Saving and caching come before the event, so that listeners find both up to date.
    DeckPrefers::SaveDeckMatch(deck);
    Cache(deck);
    MatchDeck::OnChange.Raise();
}

// Where one of the user's players stands in the deck.
struct Seat {
    // Points to the place in the deck's list, not to the man: after a swap it leads to whoever
    // sits there now. It is valid only while the list isn't resized.
    Player* player = nullptr;
    MatchDeck::State state = MatchDeck::Reserve;
    std::size_t index = 0;
};

// Looks through the user's three lists only. An unknown id gives a seat whose player is null,
// which callers have to check.
Seat SeatOf(DeckDataMatch& deck, int id) {
    for (const auto& [list, state] : {std::pair(&deck.listMain, MatchDeck::Pitch), std::pair(&deck.listSub, MatchDeck::Bench),
                                      std::pair(&deck.listReserves, MatchDeck::Reserve)})
        for (std::size_t i = 0; i < list->size(); i++)
            if ((*list)[i]->id == id) return {&(*list)[i], state, i};
    return {};
}

// A timeIn of -1 means that he hasn't come on; those who begin have 0.
bool HasPlayed(const PlayerMatch& player) { return MatchDeck::HasStarted() && player.timeIn != -1; }

// Who came on since the last EndChanges has no timeOut yet. If that is taken back, it leaves no trace.
void NoteMove(PlayerMatch& player, MatchDeck::State to, int minute) {
    // A substitute who comes on in minute 60 has timeIn 60 and timeOut -1; taken off before
    // EndChanges, he is back at -1 and counts as never used. One who began has 0 and 0; he gets
    // timeOut 60 when he goes off, and 0 again if he returns.
    const bool played = std::exchange(player.state, to) == MatchDeck::Pitch, plays = to == MatchDeck::Pitch;
    if (!MatchDeck::HasStarted() || played == plays) return;
    if (plays)
        HasPlayed(player) ? player.timeOut = 0 : player.timeIn = minute;
    else
        player.timeOut == -1 ? player.timeIn = -1 : player.timeOut = minute;
}

int CountGone(const DeckDataMatch& deck) { return MatchDeck::HasStarted() ? static_cast<int>(MatchDeck::TakenOff(deck).size()) : 0; }

void HandOver(DeckDataMatch& deck, int holderId, const PlayerMatch& to) {
    // One man can hold several roles, so the search doesn't stop at the first. Each entry becomes
    // a copy of its own, because its state is RoleHolder and the player in the line-up must keep
    // his.
    for (Player& holder : deck.listRole)
        if (holder->id == holderId) {
            holder = std::make_shared<PlayerMatch>(to);
            holder->state = MatchDeck::RoleHolder;
        }
}

void Rate(PlayerMatch& player, std::string_view position) {
    const auto ratings = PositionAttributeRepository::GetPositionAttributeByID(player.id);
    // Without ratings for his id he counts as 0.
    player.attribute = ratings ? ratings->GetValue(position) : 0;
}

}  // namespace

// A match deck must have been stored before; there is no empty one to fall back on.
DeckDataMatch MatchDeck::Get() { return DeckPrefers::GetDeckMatch().value(); }

void MatchDeck::Change(const std::function<void(DeckDataMatch&)>& change) {
    DeckDataMatch deck = Get();
    // The callback must not store a change of its own, as the Store below would overwrite it with
    // this deck.
    change(deck);
    Store(deck);
}

void MatchDeck::LoadDataPlayerMatch() { Cache(Get()); }

bool MatchDeck::HasStarted() { return LocalCachingMatch::InMatch > 1; }

Slots MatchDeck::SlotsOf(int formation) { return SlotPick::InOrder(FormationLogic::GetFormation(formation)); }

void MatchDeck::Place(PlayerMatch& player, int role) {
    player.role = role;
    Rate(player, RoleName(role));
}

void MatchDeck::PlaceEleven(DeckDataMatch& deck) {
    const Slots slots = SlotsOf(deck.formation);
    // The order of listMain is the order of the slots: the man at index i plays in slot i. The
    // shorter of the two ends the loop, so an incomplete eleven is allowed.
    for (std::size_t i = 0; i < std::min(slots.size(), deck.listMain.size()); i++) Place(*deck.listMain[i], slots[i]._role);
}

void MatchDeck::Rest(PlayerMatch& player) { Rate(player, player.position); }

MatchPlayers MatchDeck::Placed(int formation) {
    DeckDataMatch deck;
    deck.formation = LocalCachingMatch::formationPicked;
    // Copies, because ChangeFormation writes roles and ratings into the players and the cached
    // ones must not change for a mere preview.
    for (const Player& player : LocalCachingMatch::listMainFootballer) deck.listMain.push_back(std::make_shared<PlayerMatch>(*player));
    ChangeFormation(deck, formation);
    return deck.listMain;
}

void MatchDeck::ChangeFormation(DeckDataMatch& deck, int formation) {
    // Needs the old formation as well as the new one, so deck.formation is set only afterwards,
    // and PlaceEleven then reads the new slots.
    FormationLogic::Change(deck.listMain, deck.formation, formation);
    deck.formation = formation;
    PlaceEleven(deck);
}

MatchPlayers MatchDeck::ByRole(MatchPlayers players) {
    // Sorts a copy of the list, since the order in the deck itself says who plays in which slot.
    // Players with equal roles keep their order.
    std::ranges::stable_sort(players, std::less(), [](const Player& player) { return player->role; });
    return players;
}

MatchPlayers MatchDeck::ByRating(MatchPlayers players) {
    std::ranges::stable_sort(players, std::greater(), [](const Player& player) { return player->attribute; });
    return players;
}

void MatchDeck::KickOff() {
    Change([](DeckDataMatch& deck) {
        LocalCachingMatch::FormationStart = deck.formation;
        PlaceEleven(deck);
        std::tie(deck.listOpMain, deck.listOpSub) = OpponentLineUp();
        // With 0 the elevens count as having played from the start, and with -1 everybody else as
        // not used yet. TakenOff and NoteMove rely on this difference.
        for (const MatchPlayers* eleven : {&deck.listMain, &deck.listOpMain})
            for (const Player& player : *eleven) player->timeIn = player->timeOut = 0;
        for (const MatchPlayers* waiting : {&deck.listSub, &deck.listReserves, &deck.listOpSub})
            for (const Player& player : *waiting) player->timeIn = player->timeOut = -1;
    });
}

std::function<int(int)> MatchDeck::CardsInUse() {
    std::map<int, int> cards;
    const auto add = [&](const MatchPlayers& players, bool onlyPlayed) {
        // The map keeps the first card entered for a man, so the order of the calls below is the
        // order of precedence: pitch, used bench, used reserves, then the rest of the bench.
        for (const Player& player : players)
            if (!onlyPlayed || HasPlayed(*player)) cards.emplace(LineUpLogic::OriginOf(player->id), player->id);
    };
    add(LocalCachingMatch::listMainFootballer, false);
    add(LocalCachingMatch::listSubFootballer, true);
    add(LocalCachingMatch::listReservesFootballer, true);
    add(LocalCachingMatch::listSubFootballer, false);
    // The function holds its own copy of the cards. It doesn't follow later changes and has to be
    // fetched again after one.
    return [cards](int id) {
        const auto card = cards.find(LineUpLogic::OriginOf(id));
        return card == cards.end() ? id : card->second;
    };
}

std::function<bool(const PlayerMatch&)> MatchDeck::Barred() {
    return [cardOf = CardsInUse()](const PlayerMatch& player) {
        // On the pitch only wasSwap bars a player; the comparison of cards concerns those who
        // would come on.
        return player.wasSwap || (player.state != Pitch && cardOf(player.id) != player.id);
    };
}

// Says something only once KickOff has set the times, which is why CountGone asks HasStarted
// first.
static bool HasBeenOn(const Player& player) { return player->timeIn != -1; }

MatchPlayers MatchDeck::TakenOff(const DeckDataMatch& deck) {
    MatchPlayers players;
    for (const MatchPlayers* waiting : {&deck.listSub, &deck.listReserves})
        std::ranges::copy_if(*waiting, std::back_inserter(players), HasBeenOn);
    return players;
}

MatchPlayers MatchDeck::Substitutes(const DeckDataMatch& deck) {
    MatchPlayers players = deck.listSub;
    std::ranges::copy_if(deck.listReserves, std::back_inserter(players), HasBeenOn);
    return players;
}

int MatchDeck::Substituted() { return CountGone(Get()); }

void MatchDeck::EndChanges() {
    DeckDataMatch deck = Get();
    int count = 0;
    // Setting wasSwap while counting makes each man count once: if two were final before and a
    // third has gone off since, the count is 1.
    for (const MatchPlayers* list : {&deck.listSub, &deck.listReserves})
        for (const Player& player : *list)
            if (HasPlayed(*player) && !std::exchange(player->wasSwap, true)) count++;
    if (count == 0) return;
    // Replaces the -1 of those who have just come on, so that NoteMove records their next leaving
    // as a real one instead of erasing their timeIn.
    for (const Player& player : deck.listMain) player->timeOut = 0;
    Store(deck);
    DailyMissionRepository::UpdateListMissionsByType(DailyMissions::Substitutions, count);
}

bool MatchDeck::Swap(int firstId, int secondId, int minute) {
    DeckDataMatch deck = Get();
    const Seat first = SeatOf(deck, firstId), second = SeatOf(deck, secondId);
    const auto isBarred = Barred();
    if (!first.player || !second.player || isBarred(**first.player) || isBarred(**second.player)) return false;
    // Only the occupants change places. Both seats keep their state and index, so below each seat
    // is read with its new man in it.
    first.player->swap(*second.player);
    const Slots slots = SlotsOf(deck.formation);
    for (const auto& [seat, other] : {std::pair(first, second), std::pair(second, first)}) {
        PlayerMatch& player = **seat.player;
        NoteMove(player, seat.state, minute);
        if (seat.state != Pitch) {
            Rest(player);
            continue;
        }
        Place(player, slots.at(seat.index)._role);
        // The other seat now holds the man who left, so his roles go to the one who replaced him.
        // If both are on the pitch, roles stay as they are.
        if (other.state != Pitch) HandOver(deck, (*other.player)->id, player);
    }
    // Counted after the move, so taking a change back lowers the number. A sixth man off means
    // that nothing is stored; before the match has started the count is 0.
    if (CountGone(deck) > limit) return false;
    Store(deck);
    return true;
}

void MatchDeck::PassRoles(int holderId, int toId) {
    Change([&](DeckDataMatch& deck) {
        // If the new holder isn't in the deck, the roles stay where they are.
        if (const Seat seat = SeatOf(deck, toId); seat.player) HandOver(deck, holderId, **seat.player);
    });
}

void MatchDeck::SetLineUp(const DeckDataMatch& lineUp, int minute) {
    Change([&](DeckDataMatch& deck) {
        // The lists of the deck are replaced one after another, so old seats are looked up in this
        // copy; otherwise somebody moving from pitch to bench would no longer be found.
        DeckDataMatch before = deck;
        const auto take = [&](const MatchPlayers& players, State state) {
            MatchPlayers taken;
            for (const Player& player : players) {
                const Seat known = SeatOf(before, player->id);
                // A known player is copied from the stored deck, so his times and wasSwap survive
                // whatever the new line-up says. A new one starts as an unused reserve.
                taken.push_back(std::make_shared<PlayerMatch>(known.player ? **known.player : *player));
                if (!known.player) {
                    taken.back()->state = Reserve;
                    taken.back()->timeIn = taken.back()->timeOut = -1;
                }
                NoteMove(*taken.back(), state, minute);
                // Whoever leaves the pitch gets the rating of his own position back; the eleven
                // are rated by PlaceEleven at the end.
                if (state != Pitch && known.state == Pitch) Rest(*taken.back());
            }
            return taken;
        };
        deck.listMain = take(lineUp.listMain, Pitch);
        deck.listSub = take(lineUp.listSub, Bench);
        deck.listReserves = take(lineUp.listReserves, Reserve);
        deck.listRole = lineUp.listRole;
        // The slots come from the deck's own formation; that of the line-up passed in isn't taken
        // over.
        PlaceEleven(deck);
    });
}

void IDeckMatchSaveLoadImpl::SaveDeckData() {
    MatchDeck::Change([](DeckDataMatch& deck) {
        // Goes from the cache to the deck, the opposite way to Cache. No times are noted here, and
        // formation, tactic and opponent stay as stored.
        deck.listMain = LocalCachingMatch::listMainFootballer;
        deck.listSub = LocalCachingMatch::listSubFootballer;
        deck.listReserves = LocalCachingMatch::listReservesFootballer;
        deck.listRole = LocalCachingMatch::listRoleFootballer;
    });
}

void IDeckMatchSaveLoadImpl::SaveFormationDeckData(int formation) {
    MatchDeck::Change([&](DeckDataMatch& deck) { MatchDeck::ChangeFormation(deck, formation); });
}

void IDeckMatchSaveLoadImpl::SaveTacticDeckData(int tactic) {
    MatchDeck::Change([&](DeckDataMatch& deck) { deck.tactic = tactic; });
}

void IDeckMatchSaveLoadImpl::SaveStrategy(const std::vector<int>& choices) {
    MatchDeck::Change([&](DeckDataMatch& deck) { deck.ListTactical = choices; });
}
