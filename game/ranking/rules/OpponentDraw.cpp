/*
 * Fills the three slots of an opponent set from the room's table. Both forms of Find3Opponent end
 * in FillOpponentSlots, which first keeps the stored ids that still hold and then draws for the
 * empty slots. Each place used leaves the list of free ones, so nobody is offered twice. Offered
 * turns the ids back into rows.
 */
#include "ranking/rules/OpponentDraw.h"

#include <numeric>

#include "base/Random.h"

namespace {
constexpr std::array opponentSlots{&DataOpponent::IdOpponent1, &DataOpponent::IdOpponent2, &DataOpponent::IdOpponent3};

DataOpponent FillOpponentSlots(const RoomTable& table, int rank, DataOpponent set, const std::array<int, 3>& ranges) {
    std::vector<int> listIndex(table.Rows().size());
    std::iota(listIndex.begin(), listIndex.end(), 0);
    for (const auto slot : opponentSlots) {
        const int position = table.PositionOf(set.*slot);
        // A stranger's position is -1, and a place that an earlier slot has kept is gone from the
        // list; both erase nothing, so the slot is cleared.
        const bool stays = position != rank && std::erase(listIndex, position) > 0;
        if (!stays) (set.*slot).clear();
    }
    for (std::size_t i = 0; i < opponentSlots.size(); i++) {
        std::string& id = set.*opponentSlots[i];
        const int drawn = id.empty() ? OpponentDraw::GetIndexOpponent(rank, listIndex, ranges[i]) : -1;
        if (drawn == -1) continue;
        id = table.Rows().at(listIndex.at(drawn)).UserId;
        listIndex.erase(listIndex.begin() + drawn);
    }
    return set;
}
}  // namespace

int OpponentDraw::GetIndexOpponent(int rank, const std::vector<int>& listIndex, int range) {
    std::vector<int> candidates;
    // The window counts entries of the shrinking list, not places: with places 0 and 1 taken,
    // index 4 holds place 6. For rank 4, range 10 and 20 entries, i runs from 0 to 13.
    for (int i = std::max(0, rank - range); i < std::min(static_cast<int>(listIndex.size()), rank + range); i++)
        if (listIndex[i] != rank) candidates.push_back(i);
    return candidates.empty() ? -1 : Random("ranking").Pick(candidates);
}

DataOpponent OpponentDraw::Find3Opponent(const RoomTable& table, int rank) {
    return FillOpponentSlots(table, rank, {redraws, "", "", ""}, {10, 10, 30});
}

DataOpponent OpponentDraw::Find3Opponent(const RoomTable& table, int rank, DataOpponent stored) {
    stored.resetCount = std::clamp(stored.resetCount, 0, redraws);
    return FillOpponentSlots(table, rank, std::move(stored), {10, 10, 10});
}

std::vector<DataUser> OpponentDraw::Offered(const RoomTable& table, const DataOpponent& set) {
    std::vector<DataUser> users;
    for (const auto slot : opponentSlots)
        if (const DataUser* user = table.Find(set.*slot)) users.push_back(*user);
    std::ranges::sort(users, {}, &DataUser::Ranking);
    return users;
}
