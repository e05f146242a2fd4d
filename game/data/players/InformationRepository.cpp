/*
 * Reads biographies by id, list or range and writes them back as whole rows, with UpdateName
 * building on the lookup and the list update.
 */
#include "data/players/InformationRepository.h"

#include "data/store/SqlQueryUtils.h"

std::optional<Information> InformationRepository::GetInformationByID(int playerID) {
    return Database::First<Information>("SELECT * FROM Information WHERE ID =?", playerID);
}

std::vector<Information> InformationRepository::GetAllInfos() { return Database::Query<Information>("SELECT * FROM Information"); }

std::vector<Information> InformationRepository::GetInformationByIDS(const std::vector<int>& ids) {
    return Database::Query<Information>(SqlQueryUtils::SelectTableWithIds("Information", "ID", ids));
}

// Both bounds are included; a start above the end finds nothing.
std::vector<Information> InformationRepository::GetInformationInRange(int startId, int endId) {
    return Database::Query<Information>("SELECT * FROM Information WHERE ID BETWEEN ? AND ?", startId, endId);
}

void InformationRepository::UpdateListPlayer(const std::vector<Information>& playersList) {
    for (const Information& row : playersList) Database::Update(row);
}

// Only NAME is taken from the given rows, the other columns keep their stored values. All rows are
// read before the first is written, so an unknown id throws while the table is still unchanged.
void InformationRepository::UpdateName(const std::vector<Information>& listData) {
    std::vector<Information> renamed;
    for (const Information& given : listData) {
        renamed.push_back(GetInformationByID(given.ID).value());
        renamed.back().NAME = given.NAME;
    }
    UpdateListPlayer(renamed);
}

void InformationRepository::RemoveInformationById(int id) { Database::Execute("DELETE FROM Information WHERE ID = ?", id); }
