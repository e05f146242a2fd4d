#pragma once
#include "data/competitions/CompetitionRows.h"
#include "data/store/BaseRepository.h"

// The daily league's table, in no order.
class RankLeagueRepository : public TableRepository<RankLeague> {
public:
    static void AddNew10Team();  // a fresh table of the clubs that the fixtures hold
    static void AddAllTeam();
    static std::vector<RankLeague> GetAll();
    static void UpdateRank(const RankLeague& result) { Database::Update(result); }
};
