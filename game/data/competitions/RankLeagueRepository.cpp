/*
 * Rebuilds the daily league's table with zeros for each club found in the fixtures, which
 * therefore have to be stored before AddNew10Team runs.
 */
#include "data/competitions/RankLeagueRepository.h"

#include "data/competitions/NewLeagueReporitory.h"
#include "storage/Storage.h"

void RankLeagueRepository::AddNew10Team() {
    Transaction transaction;
    CreateAgain();
    AddAllTeam();
    transaction.Commit();
}

void RankLeagueRepository::AddAllTeam() {
    for (const NewLeague& club : NewLeagueReporitory::GetAllTeam()) AddDataToTable({club.IDHOME, 0, 0, 0, 0, 0, 0});
}

std::vector<RankLeague> RankLeagueRepository::GetAll() { return Database::Query<RankLeague>("SELECT * FROM RankLeague"); }
