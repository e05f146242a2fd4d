/*
 * Collects the IDs of a line-up and sorts copies of the squad by rating, position or line-up. The
 * sorts are stable, so players with equal keys keep the order they came in.
 */
#include "players/squad/SquadSort.h"

#include "base/Utf8.h"
#include "data/lineup/ERole.h"
#include "state/session/DeckPrefers.h"

std::vector<int> SquadSort::LineUpIds(const DeckPlayers& main, const DeckPlayers& substitutes) {
    std::vector<int> ids;
    // Starters come before substitutes, and empty places are skipped.
    for (const DeckPlayers* list : {&main, &substitutes})
        for (const auto& player : *list)
            if (player) ids.push_back(player->_id);
    return ids;
}

std::vector<int> SquadSort::SavedLineUpIds() {
    // Without a saved deck the result is empty, and nobody counts as in the line-up.
    const DeckData deck = DeckPrefers::GetDeckData(1).value_or(DeckData());
    return LineUpIds(deck.ListMain, deck.ListSub);
}

bool SquadSort::IsIn(const std::vector<int>& ids, int id) { return std::ranges::find(ids, id) != ids.end(); }

bool SquadSort::ComparePlayer(const Footballer& p1, const Footballer& p2) {
    const auto key = [](const Footballer& player) {
        // Negated numbers put the highest first: -85 comes before -80. The rating is widened to 64
        // bits before, so that negating cannot overflow.
        return std::tuple(-RoleOf(player.POSITION), -std::int64_t{player.OVR}, CutToUtf16(player.DISPLAYNAME, 1));
    };
    return key(p1) < key(p2);
}

std::vector<Footballer> SquadSort::GetLineUp(std::vector<Footballer> footballers, const std::vector<int>& playerID, bool isFirst) {
    // false sorts before true. With isFirst set, a player of the line-up gets false and leads;
    // without it, he gets true and follows the others.
    const auto key = [&](const Footballer& player) { return std::pair(IsIn(playerID, player.ID) != isFirst, -std::int64_t{player.OVR}); };
    std::ranges::stable_sort(footballers, {}, key);
    return footballers;
}

std::vector<Footballer> SquadSort::Sorted(std::vector<Footballer> footballers, int order, const std::vector<int>& playerID) {
    if (order == ByRating) std::ranges::stable_sort(footballers, {}, [](const Footballer& player) { return -std::int64_t{player.OVR}; });
    if (order == ByPosition) std::ranges::stable_sort(footballers, ComparePlayer);
    return order == LineUpFirst ? GetLineUp(std::move(footballers), playerID) : footballers;
}
