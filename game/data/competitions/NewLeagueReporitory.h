#pragma once
#include "data/competitions/CompetitionRows.h"
#include "data/store/BaseRepository.h"

// The fixtures of the daily league. The user is club 0.
class NewLeagueReporitory : public TableRepository<NewLeague> {
public:
    static std::vector<NewLeague> GetAllLeague();
    static std::vector<NewLeague> GetMatchForDay(int matchday);
    static std::vector<NewLeague> GetMatch(int matchday, int inMatchDay);
    static std::optional<NewLeague> GetMatchForPlayer(int id);
    static std::vector<int> GetListIDforDay(int day);                            // the user's fixtures, ascending
    static std::vector<NewLeague> GetMatchIDToMatchday(int ID, int idMatchDay);  // a club's fixtures numbered below this one
    static std::vector<NewLeague> GetAllTeam();                                  // the league's clubs; only IDHOME is filled

    static void UpdateScore(const NewLeague& newLeague) { Database::Update(newLeague); }
    static void SetNewKICKED();
    // Puts a club into a slot of the fixture layout that belongs to the league's level.
    static void SetNewID(int league, int oldid, int newid);
    static void ReplaceClub(int club, int by);
    static void SetNewIDHOME23(int slot, int club) { SetClub("IDHOME", "IDNUMBERHOME23", slot, club); }
    static void SetNewIDAWAY23(int slot, int club) { SetClub("IDAWAY", "IDNUMBERAWAY23", slot, club); }
    static void SetNewIDHOME34(int slot, int club) { SetClub("IDHOME", "IDNUMBERHOME34", slot, club); }
    static void SetNewIDAWAY34(int slot, int club) { SetClub("IDAWAY", "IDNUMBERAWAY34", slot, club); }
    static void SetNewIDHOME5(int slot, int club) { SetClub("IDHOME", "IDNUMBERHOME5", slot, club); }
    static void SetNewIDAWAY5(int slot, int club) { SetClub("IDAWAY", "IDNUMBERAWAY5", slot, club); }

    static void SetTableData(const std::vector<NewLeague>& listResults);  // instead of all fixtures there were
    using TableRepository::AddDataToTable;
    static void AddDataToTable(int id, int matchday, int matchinday, int idhome, int idaway, int resulthome, int resutlaway);

private:
    static void SetClub(const std::string& side, const std::string& slots, int slot, int club);
};
