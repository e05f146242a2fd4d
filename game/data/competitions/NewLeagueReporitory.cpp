/*
 * Holds the fixture list of the daily league and swaps clubs in and out of it. Each fixture
 * carries the clubs that play and, beside them, slot numbers for three layouts. Assigning a club
 * looks up the slot and writes the club column, so the slots remain usable for later assignments.
 */
#include "data/competitions/NewLeagueReporitory.h"

#include "storage/Storage.h"

std::vector<NewLeague> NewLeagueReporitory::GetAllLeague() { return Database::Query<NewLeague>("SELECT * FROM NewLeague"); }

std::vector<NewLeague> NewLeagueReporitory::GetMatchForDay(int matchday) {
    return Database::Query<NewLeague>("SELECT * FROM NewLeague WHERE  MATCHDAY =?", matchday);
}

std::vector<NewLeague> NewLeagueReporitory::GetMatch(int matchday, int inMatchDay) {
    return Database::Query<NewLeague>("SELECT * FROM NewLeague WHERE MATCHDAY =? AND MATCHINDAY =?", matchday, inMatchDay);
}

std::optional<NewLeague> NewLeagueReporitory::GetMatchForPlayer(int id) {
    return Database::First<NewLeague>("SELECT * FROM NewLeague WHERE ID =?", id);
}

std::vector<int> NewLeagueReporitory::GetListIDforDay(int day) {
    return Database::Column<int>("SELECT ID FROM NewLeague WHERE (IDAWAY = 0 OR IDHOME =0) AND MATCHDAY =? ORDER BY ID", day);
}

std::vector<NewLeague> NewLeagueReporitory::GetMatchIDToMatchday(int ID, int idMatchDay) {
    return Database::Query<NewLeague>("SELECT * FROM NewLeague WHERE (IDAWAY = ? OR IDHOME =?) AND ID <?", ID, ID, idMatchDay);
}

// Finds clubs by their home fixtures, so a club must play at home at least once to be listed.
std::vector<NewLeague> NewLeagueReporitory::GetAllTeam() { return Database::Query<NewLeague>("SELECT DISTINCT IDHOME FROM NewLeague"); }

void NewLeagueReporitory::SetNewKICKED() { Database::Execute("UPDATE NewLeague SET KICKED = 0 WHERE KICKED = 1"); }

void NewLeagueReporitory::SetNewID(int league, int oldid, int newid) {
    // Levels 1 and 2 share a layout, as do 3 and 4; other levels use the last one. Here oldid is a
    // slot number, not a club.
    if (league == 1 || league == 2) {
        SetNewIDHOME23(oldid, newid);
        SetNewIDAWAY23(oldid, newid);
    } else if (league == 3 || league == 4) {
        SetNewIDHOME34(oldid, newid);
        SetNewIDAWAY34(oldid, newid);
    } else {
        SetNewIDHOME5(oldid, newid);
        SetNewIDAWAY5(oldid, newid);
    }
}

void NewLeagueReporitory::ReplaceClub(int club, int by) {
    // Passing the same column twice makes SetClub search for the club itself instead of a slot. If
    // the new club already had fixtures, the two could no longer be told apart.
    for (const std::string side : {"IDHOME", "IDAWAY"}) SetClub(side, side, club, by);
}

void NewLeagueReporitory::SetClub(const std::string& side, const std::string& slots, int slot, int club) {
    // Column names cannot be bound as parameters, so they are joined into the text and must come
    // from fixed names in the code. The values are bound.
    Database::Execute("UPDATE NewLeague SET " + side + " = ? WHERE " + slots + " = ?", club, slot);
}

void NewLeagueReporitory::SetTableData(const std::vector<NewLeague>& listResults) {
    Transaction transaction;
    // Dropping and refilling share one transaction, so the old fixtures are given up only when all
    // new ones are in.
    DropTable();
    Database::CreateTable<NewLeague>();
    for (const NewLeague& result : listResults) AddDataToTable(result);
    transaction.Commit();
}

void NewLeagueReporitory::AddDataToTable(int id, int matchday, int matchinday, int idhome, int idaway, int resulthome, int resutlaway) {
    // Columns not named here, such as KICKED and the slot numbers, get their defaults.
    Database::Execute("INSERT INTO NewLeague (ID, MATCHDAY,MATCHINDAY,IDHOME,IDAWAY,RESULTHOME,RESULTAWAY) VALUES ( ?, ?, ?, ?, ?, ?, ?)",
                      id, matchday, matchinday, idhome, idaway, resulthome, resutlaway);
}
