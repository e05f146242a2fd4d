/*
 * Serves two tables that share one record type: the catalogue Players and its working copy
 * PlayersUse. The record is bound to PlayersUse, so Insert and Update go there, and only
 * statements that name Players reach the catalogue. Resetting a player therefore means reading his
 * row from the one and updating it in the other. The bulk additions look for an existing row first
 * and skip it.
 */
#include "data/players/PlayerRepository.h"

#include "data/store/SqlQueryUtils.h"
#include "data/tables/CampaignClubs.h"

int PlayerRepository::CatalogueTeamId(int teamId) { return CampaignClubs::Base(teamId); }

std::vector<PlayersUse> PlayerRepository::GetListPlayers() { return Database::Query<PlayersUse>("SELECT * FROM Players"); }

std::optional<PlayersUse> PlayerRepository::GetPlayerWithID(int ID) {
    return Database::First<PlayersUse>("SELECT * FROM Players WHERE ID =?", ID);
}

// Reads the catalogue, so a TEAMID changed in the working copy has no effect on the result.
std::vector<PlayersUse> PlayerRepository::GetListPlayerByTeamId(int teamId) {
    return Database::Query<PlayersUse>("SELECT * FROM Players WHERE TEAMID = ?", CatalogueTeamId(teamId));
}

std::vector<PlayersUse> PlayerRepository::GetListPlayerByOVR(int minOVR, int maxOVR) {
    return Database::Query<PlayersUse>(SqlQueryUtils::GetAllPlayerByOVR(minOVR, maxOVR));
}

std::vector<PlayersUse> PlayerRepository::GetListPlayerByIds(const std::vector<int>& playerIds) {
    // The condition is appended to the helper's text, which therefore has to end inside its WHERE
    // clause.
    return Database::Query<PlayersUse>(SqlQueryUtils::SelectTableWithIds("Players", "ID", playerIds) + "AND Players.TEAMID != -1");
}

std::vector<PlayersUse> PlayerRepository::GetListPlayer() { return Database::Query<PlayersUse>("SELECT * FROM PlayersUse"); }

std::optional<PlayersUse> PlayerRepository::GetPlayerUseWithID(int ID) {
    return Database::First<PlayersUse>("SELECT * FROM PlayersUse WHERE ID =?", ID);
}

std::vector<PlayersUse> PlayerRepository::GetPlayerByID(int playerID) {
    return Database::Query<PlayersUse>("SELECT * FROM PlayersUse WHERE ID =?", playerID);
}

std::vector<PlayersUse> PlayerRepository::GetListPlayerByTeamID(const std::vector<int>& teamIds) {
    return Database::Query<PlayersUse>(SqlQueryUtils::Select5PlayerRandom("PlayersUse", teamIds));
}

std::vector<PlayersUse> PlayerRepository::GetPlayersInRange(int startId, int endId) {
    return Database::Query<PlayersUse>("SELECT * FROM PlayersUse WHERE ID BETWEEN ? AND ?", startId, endId);
}

bool PlayerRepository::CheckIfPlayerExists(int id) { return GetPlayerUseWithID(id).has_value(); }

// SQLite keeps this value for each connection, not for each table, so ask right after the insert,
// before another row goes in anywhere.
int PlayerRepository::GetIDJustAdd() { return Database::Scalar<int>("SELECT last_insert_rowid()"); }

void PlayerRepository::AddDataToTableInPlayersUse(const PlayersUse& row) {
    // The check keeps the upsert from overwriting a row that already holds trained values.
    if (!GetPlayerUseWithID(row.ID)) Database::Upsert(row);
}

void PlayerRepository::AddDataToTableInPlayers(const PlayersUse& row) {
    if (!GetPlayerWithID(row.ID)) Database::Upsert(row, "Players");
}

void PlayerRepository::SetTableData(const std::vector<PlayersUse>& listData) {
    for (const PlayersUse& row : listData) AddDataToTableInPlayersUse(row);
}

void PlayerRepository::AddPlayerin1Table(const std::vector<PlayersUse>& listData) {
    for (const PlayersUse& row : listData) AddDataToTableInPlayers(row);
}

// Each table is checked by itself, so a player found in only one of them is still added to the
// other.
void PlayerRepository::AddPlayerin2Table(const std::vector<PlayersUse>& listData) {
    SetTableData(listData);
    AddPlayerin1Table(listData);
}

void PlayerRepository::AddPlayerToTable(PlayersUse& playerUse) { Database::Insert(playerUse); }

void PlayerRepository::UpdateListPlayer(const std::vector<PlayersUse>& playersList) {
    for (const PlayersUse& row : playersList) Database::Update(row);
}

void PlayerRepository::UpdateOvrPlayer(int id, int ovr) {
    PlayersUse player = GetPlayerUseWithID(id).value();
    player.OVR = ovr;
    Database::Update(player);
}

// Both tables use the same ID, so the shipped row simply overwrites the working one. An id that
// isn't in the catalogue throws; RemoveFootballer calls this only for ids up to LastCatalogueId.
void PlayerRepository::UpdatePlayerBackNormal(int id) { Database::Update(GetPlayerWithID(id).value()); }

// The working row takes just these three fields and so keeps its trained rating, while the
// catalogue row is replaced whole by the given one. The given rows must therefore be complete.
void PlayerRepository::UpdateNameDispayNameRole(const std::vector<PlayersUse>& listData) {
    std::vector<PlayersUse> renamed;
    for (const PlayersUse& given : listData) {
        PlayersUse player = GetPlayerUseWithID(given.ID).value();
        player.NAME = given.NAME;
        player.DISPLAYNAME = given.DISPLAYNAME;
        player.TEAMROLEID = given.TEAMROLEID;
        renamed.push_back(player);
        // The old catalogue row must go before AddPlayerin1Table runs, which would skip an id it
        // still finds.
        DeletePlayerFromPlayerTB(given.ID);
    }
    AddPlayerin1Table(listData);
    UpdateListPlayer(renamed);
}

void PlayerRepository::RemovePlayersUseById(int id) { Database::Execute("DELETE FROM PlayersUse WHERE ID = ?", id); }

// The rows are read from the catalogue and written whole to the working copy, so their other
// columns take the shipped values too. The catalogue keeps its TEAMID.
void PlayerRepository::RemovePlayerInTeamSelected(int teamID) {
    for (PlayersUse& player : GetListPlayerByTeamId(teamID)) {
        player.TEAMID = -1;
        Database::Update(player);
    }
}

void PlayerRepository::DeletePlayerFromPlayerTB(int id) { Database::Execute("DELETE FROM Players WHERE ID = ?", id); }
