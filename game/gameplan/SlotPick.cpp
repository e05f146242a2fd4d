/*
 * Assigns players to the slots of a formation and fills the bench. Specialists and HighestScores
 * walk the slots in the given order and let Best take one free player for each, so an earlier slot
 * has the first choice; InOrder supplies the usual order. Who is taken is marked on the shared
 * player objects themselves, and Bench relies on those marks to leave out the starters. BestSeats
 * is separate: it sets no marks and weighs all seatings of a fixed eleven against each other.
 */
#include "gameplan/SlotPick.h"

#include "data/players/PositionAttributeRepository.h"

namespace {

// A role's place in this list is its sort key in InOrder; a role that isn't listed would come
// last.
constexpr std::array order{ERole::GK, ERole::CF, ERole::CB,  ERole::SS,  ERole::AMF, ERole::DMF, ERole::CMF,
                           ERole::LB, ERole::RB, ERole::LWF, ERole::RWF, ERole::RMF, ERole::LMF};

using Player = std::shared_ptr<PlayerFormation>;

// By role.
using Ratings = std::array<int, RoleNames.size()>;
Ratings RatingsOf(const PositionAttributeUse& row) {
    // Candidate::At indexes this by role number, so the ratings must stand in the order of the
    // roles.
    return {row.GK, row.LB, row.CB, row.RB, row.DMF, row.CMF, row.LMF, row.AMF, row.RMF, row.LWF, row.RWF, row.SS, row.CF};
}

// Each player's ratings are read once for all slots.
struct Candidate {
    Player player;
    Ratings ratings;
    int At(int role) const { return ratings.at(role); }
};

std::vector<Candidate> Candidates(const DeckPlayers& players) {
    std::vector<Candidate> candidates;
    for (const Player& player : players) {
        // Clears the marks of an earlier pick. Another pick from the same players before Bench
        // would therefore lose who had been chosen.
        player->SetSelected(false);
        candidates.push_back({player, RatingsOf(PositionAttributeRepository::GetPositionAttributeByID(player->_id).value())});
    }
    return candidates;
}

// The free player with the highest score, the first of equals; none when nobody who suits is free.
template <class Score, class Suits>
Player Best(const std::vector<Candidate>& candidates, const Score& score, const Suits& suits) {
    Player best;
    for (const Candidate& candidate : candidates) {
        if (candidate.player->IsSelected() || !suits(candidate)) continue;
        candidate.player->temp = score(candidate);
        // Strictly greater, so that the first of equals stays. The score lies in temp on the
        // player, and whatever was there is overwritten.
        if (!best || candidate.player->temp > best->temp) best = candidate.player;
    }
    if (best) best->SetSelected(true);
    return best;
}

bool Anyone(const Candidate&) { return true; }

void SortByRating(DeckPlayers& players) {
    std::ranges::stable_sort(players, std::greater(), [](const Player& player) { return player->_attribute; });
}

}  // namespace

Slots SlotPick::InOrder(Slots layout) {
    std::ranges::stable_sort(layout, std::less(), [](const PlayerFormationParse& slot) { return std::ranges::find(order, slot._role); });
    return layout;
}

DeckPlayers SlotPick::Specialists(const Slots& ordered, const DeckPlayers& squad) {
    const std::vector<Candidate> candidates = Candidates(squad);
    DeckPlayers eleven;
    const auto ratingAt = [](int role) { return [role](const Candidate& candidate) { return static_cast<float>(candidate.At(role)); }; };
    // The first round takes only players whose own role fits. Filling gaps at once could cost a
    // later slot its man: an LB slot without a left back might take the only RB before the RB slot
    // is reached.
    for (const PlayerFormationParse& slot : ordered)
        eleven.push_back(Best(candidates, ratingAt(slot._role), [&](const Candidate& c) { return c.player->_role == slot._role; }));
    for (std::size_t i = 0; i < eleven.size(); i++)
        if (!eleven[i]) eleven[i] = Best(candidates, ratingAt(ordered[i]._role), Anyone);
    // Slots that found nobody get a blank player, so the result has one entry per slot and no
    // nulls.
    for (Player& player : eleven)
        if (!player) player = std::make_shared<PlayerFormation>();
    return eleven;
}

DeckPlayers SlotPick::HighestScores(const Slots& ordered, const DeckPlayers& pool) {
    const std::vector<Candidate> candidates = Candidates(pool);
    DeckPlayers eleven;
    for (const PlayerFormationParse& slot : ordered) {
        const auto score = [&](const Candidate& candidate) {
            // Playing in his own position doubles the weight of a rating: 70 there counts 42,
            // while 80 elsewhere counts 24. tempPointSub is added unweighted.
            const float weight = candidate.player->_position == RoleName(slot._role) ? 0.6f : 0.3f;
            return weight * static_cast<float>(candidate.At(slot._role)) + candidate.player->tempPointSub;
        };
        // With too few players the slot is skipped, so this result can be shorter than the slots,
        // unlike that of Specialists.
        if (Player best = Best(candidates, score, Anyone)) eleven.push_back(best);
    }
    return eleven;
}

// Returns for each slot of the new formation the index of the player who takes it. Both playerIds
// and before need at least as many entries as after, or at() throws. The work doubles with each
// player: eleven make 2048 sets.
std::vector<std::size_t> SlotPick::BestSeats(const std::vector<int>& playerIds, const Slots& before, const Slots& after) {
    const std::size_t count = after.size();
    std::vector<std::vector<double>> worth(count);  // by player and slot
    for (std::size_t player = 0; player < count; player++) {
        const auto row = PositionAttributeRepository::GetPositionAttributeByID(playerIds.at(player));
        // A player without ratings gets a default row here and still receives a seat.
        const Ratings ratings = RatingsOf(row.value_or(PositionAttributeUse()));
        const PlayerFormationParse& from = before.at(player);
        for (const PlayerFormationParse& to : after) {
            const double way = std::hypot(to._localposX - from._localposX, to._localposY - from._localposY);
            // The way decides only between seatings with the same sum of ratings: 300 units cost
            // 0.003.
            worth[player].push_back(ratings.at(to._role) - way / 1e5);  // all ways together are less than a point
        }
    }

    // For each set of players, one bit each, who share the first slots: what they are worth there at best, and who takes the last of these.
    std::vector<std::pair<double, std::size_t>> best(std::size_t{1} << count);
    // Taking a player out of a set gives a smaller number, so counting upwards finds those results
    // ready. For set 0b101 the last player sits in slot 1, as one other player fills slot 0. The
    // empty set starts at 0.
    for (std::size_t set = 1; set < best.size(); set++) {
        best[set].first = std::numeric_limits<double>::lowest();
        for (std::size_t player = 0; player < count; player++)
            if (const std::size_t others = set & ~(std::size_t{1} << player); others != set)
                best[set] = std::max(best[set], {best[others].first + worth[player][std::popcount(others)], player});
    }
    std::vector<std::size_t> seats(count);
    // Walks back from the full set: the player noted for it takes the last slot, his bit is
    // removed, and the remaining set tells who has the slot before.
    for (std::size_t slot = count, set = best.size() - 1; slot-- > 0; set ^= std::size_t{1} << seats[slot]) seats[slot] = best[set].second;
    return seats;
}

DeckPlayers SlotPick::Bench(const DeckPlayers& squad) {
    constexpr std::size_t size = 12;
    DeckPlayers sorted = squad, bench;
    SortByRating(sorted);
    const auto take = [&](const Player& player) {
        player->SetSelected(true);
        bench.push_back(player);
    };
    // A keeper, a centre back and a striker are secured first, the best rated of each as the list
    // is sorted; a role with nobody free is passed over.
    for (const ERole role : {ERole::GK, ERole::CB, ERole::CF}) {
        const auto best =
            std::ranges::find_if(sorted, [&](const Player& player) { return !player->IsSelected() && player->_role == role; });
        if (best != sorted.end()) take(*best);
    }
    for (const Player& player : sorted)
        if (bench.size() < size && !player->IsSelected()) take(player);
    // A full bench is put back in order of rating. A shorter one keeps the players secured by role
    // in front.
    if (bench.size() == size) SortByRating(bench);
    return bench;
}
