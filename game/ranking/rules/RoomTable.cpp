/*
 * Sorts, filters and numbers the members once, in the constructor. The lookups rest on that: a
 * row's Ranking is its index plus 1, and the front row is the best placed.
 */
#include "ranking/rules/RoomTable.h"

#include "account/cloud/CloudPaths.h"
#include "ranking/rules/ArenaConfig.h"
#include "ranking/rules/ForeignLineUp.h"

RoomTable::RoomTable(std::vector<DataUser> listDataUser) {
    std::ranges::stable_sort(listDataUser, std::greater(),
                             [](const DataUser& user) { return std::pair(user.Elo, user.collectiveStrength); });
    std::set<std::string> seen;
    for (DataUser& user : listDataUser) {
        // As the list is sorted by now, the better entry of a doubled id is the one that stays.
        if (!CloudPaths::IsId(user.UserId) || !seen.insert(user.UserId).second) continue;
        user.nameUser = ForeignLineUp::Name(user.nameUser);
        user.national = ForeignLineUp::Name(user.national);
        // Counted from the rows kept, so a dropped entry leaves no gap.
        user.Ranking = static_cast<int>(rows.size()) + 1;
        rows.push_back(std::move(user));
    }
}

const DataUser* RoomTable::Find(const std::string& userId) const {
    const auto found = std::ranges::find(rows, userId, &DataUser::UserId);
    return found == rows.end() ? nullptr : &*found;
}

int RoomTable::PositionOf(const std::string& userId) const {
    const DataUser* user = Find(userId);
    return user ? user->Ranking - 1 : -1;
}

int RoomTable::CutOff() const {
    const int promoted = rows.empty() ? 0 : ArenaConfig::Of(rows.front().Rank).promoted;
    // With 10 promoted, 11 rows give 10 and 10 rows give 0.
    return promoted > 0 && promoted < std::ssize(rows) ? promoted : 0;
}
