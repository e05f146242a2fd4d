#pragma once
#include "data/competitions/CompetitionRows.h"
#include "data/store/BaseRepository.h"

// The daily league's table, in no order.
class RankLeagueRepository : public TableRepository<RankLeague> {
public:
    static inline Ref<RankLeagueRepository> Instance;
    void init() override { Instance = this; }

    void AddNew10Team();  // a fresh table of the clubs that the fixtures hold
    void AddAllTeam();
    std::vector<RankLeague> GetAll();
    void UpdateRank(const RankLeague& result) { Database::Update(result); }
};
