#pragma once
#include "data/competitions/CompetitionRows.h"
#include "data/store/BaseRepository.h"

// The fixtures of the daily league. The user is club 0.
class NewLeagueReporitory : public BaseRepository {
public:
    static inline Ref<NewLeagueReporitory> Instance;
    void init() override { Instance = this; }

    std::vector<NewLeague> GetAllLeague();
    std::vector<NewLeague> GetMatchForDay(int matchday);
    std::vector<NewLeague> GetMatch(int matchday, int inMatchDay);
    std::optional<NewLeague> GetMatchForPlayer(int id);
    std::vector<int> GetListIDforDay(int day);                            // the user's fixtures, ascending
    std::vector<NewLeague> GetMatchIDToMatchday(int ID, int idMatchDay);  // a club's fixtures numbered below this one
    std::vector<NewLeague> GetAllTeam();                                  // the league's clubs; only IDHOME is filled

    void UpdateScore(const NewLeague& newLeague) { Database::Update(newLeague); }
    void SetNewKICKED();
    // Puts a club into a slot of the fixture layout that belongs to the league's level.
    void SetNewID(int league, int oldid, int newid);
    void ReplaceClub(int club, int by);
    void SetNewIDHOME23(int slot, int club) { SetClub("IDHOME", "IDNUMBERHOME23", slot, club); }
    void SetNewIDAWAY23(int slot, int club) { SetClub("IDAWAY", "IDNUMBERAWAY23", slot, club); }
    void SetNewIDHOME34(int slot, int club) { SetClub("IDHOME", "IDNUMBERHOME34", slot, club); }
    void SetNewIDAWAY34(int slot, int club) { SetClub("IDAWAY", "IDNUMBERAWAY34", slot, club); }
    void SetNewIDHOME5(int slot, int club) { SetClub("IDHOME", "IDNUMBERHOME5", slot, club); }
    void SetNewIDAWAY5(int slot, int club) { SetClub("IDAWAY", "IDNUMBERAWAY5", slot, club); }

    void SetTableData(const std::vector<NewLeague>& listResults);  // instead of all fixtures there were
    void AddDataToTable(const NewLeague& result) { Database::Insert(result); }
    void AddDataToTable(int id, int matchday, int matchinday, int idhome, int idaway, int resulthome, int resutlaway);
    void DropTable() { Drop("NewLeague"); }

private:
    void SetClub(const std::string& side, const std::string& slots, int slot, int club);
};
