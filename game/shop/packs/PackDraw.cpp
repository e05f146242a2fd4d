/*
 * Draws player ids in one of three ways: from a league's featured list, by rolling a rating for
 * each player, or evenly from all players within the bounds. All of them use the same random
 * stream. Only the featured draw changes stored data.
 */
#include "shop/packs/PackDraw.h"

#include "base/Random.h"
#include "data/pools/TransferPool8Repository.h"
#include "state/preferences/MarketPreferences.h"

namespace {
RandomStream& Lot() { return Random("packs"); }

std::vector<int> DrawFeatured(int league) {
    Ints left = MarketPreferences::GetPlayerPackLimit(league);
    std::erase(left, -1);
    if (left.empty()) return {};
    const int id = Lot().Pick(left);
    std::erase(left, id);
    // The shorter list is stored during the draw itself, so the next draw can't pick this player
    // again.
    MarketPreferences::SetPlayerPackLimit(league, left);
    return {id};
}

std::vector<int> DrawRolled(const PackDraw& draw) {
    constexpr int attempts = 10;
    std::vector<int> ids;
    // An empty rating or a repeated player uses up an attempt. The limit ends the loop when the
    // pool has too few different players, and the result is then shorter than count.
    for (int i = 0; i < attempts && std::ssize(ids) < draw.count; i++) {
        const auto rows = TransferPool8Repository::GetListPlayerByOVR(draw.RatingOfRoll(Lot().Between(0, 100)));
        if (rows.empty()) continue;
        if (const int id = Lot().Pick(rows).ID; std::ranges::count(ids, id) == 0) ids.push_back(id);
    }
    return ids;
}
}  // namespace

std::vector<int> PackDraw::Draw() const {
    if (league != 0) return DrawFeatured(league);
    // With a single rating there is nothing to roll, so Bundle 3 with its odds of 0, 0 and 100
    // draws evenly among the 84s.
    return IsRolled() && lowest < highest ? DrawRolled(*this) : GetRandomPlayers(Candidates(), count);
}

std::vector<int> PackDraw::Candidates() const {
    // The bounds are moved out by one so that lowest and highest themselves are included.
    auto rows = TransferPool8Repository::GetListPlayerByOVR(lowest - 1, highest + 1);
    std::ranges::stable_sort(rows, std::greater{}, &TransferPool8Use::OVR);
    std::vector<int> ids;
    for (const TransferPool8Use& row : rows) ids.push_back(row.ID);
    return ids;
}

// Odds of 60, 35 and 5 give 82 for rolls 0 to 59, 83 for 60 to 94 and 84 for 95 to 100. The count
// starts at 82 whatever lowest is.
int PackDraw::RatingOfRoll(int roll) const { return lowestRolled + (roll >= odds[0]) + (roll >= odds[0] + odds[1]); }

std::vector<int> PackDraw::GetRandomPlayers(std::vector<int> ids, int count) {
    Lot().Shuffle(ids);
    ids.resize(std::min(ids.size(), static_cast<std::size_t>(count)));
    return ids;
}
