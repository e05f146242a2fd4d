// The members of a room, in the order of their places.
#pragma once
#include "ranking/api/RankingRecords.h"

class RoomTable {
public:
    RoomTable() = default;
    // By Elo, then by strength; equal ones keep their order. An entry whose id is none, or stands twice, is left out.
    explicit RoomTable(std::vector<DataUser> listDataUser);

    const std::vector<DataUser>& Rows() const { return rows; }
    const DataUser* Find(const std::string& userId) const;  // null for a stranger
    int PositionOf(const std::string& userId) const;        // from 0; -1 for a stranger
    // The last place of the promotion zone, by the arena of the top entry; 0 without such a zone, or with nobody below it.
    int CutOff() const;

private:
    std::vector<DataUser> rows;
};
