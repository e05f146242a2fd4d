/*
 * Keeps nine matches as rows with TYPE 1 to 9, where ID is the cup and STATUS the progress: 0 for
 * a match that is open, 1 for one that waits, -1 for one that was played. A new set is drawn
 * inside one transaction. After that, each reported score closes its match and opens the next one
 * of the same cup.
 */
#include "data/competitions/ExhibitionRepository.h"

#include "base/Random.h"
#include "data/competitions/TeamRepository.h"
#include "storage/Storage.h"

void ExhibitionRepository::SetNew9Exhibition() {
    Transaction transaction;
    CreateAgain();
    SetExhibition();
    transaction.Commit();
}

void ExhibitionRepository::SetExhibition() {
    for (int type = 1; type <= 9; type++) {
        const std::vector<Teams> clubs = TeamRepository::GetListTeamInDbByType(type);
        const bool isFirst = type % 3 == 1;
        // Integer division gives the cup: types 1 to 3 go to cup 1, 4 to 6 to cup 2, 7 to 9 to cup
        // 3. Types 1, 4 and 7 start open.
        AddDataToTable((type + 2) / 3, Random("exhibition").Pick(clubs).ID, isFirst ? 0 : 1, type, -1);
    }
}

void ExhibitionRepository::AddDataToTable(int id, int opId, int status, int type, int claim) {
    Database::Execute("INSERT INTO Exhibition (ID, OPPONENTID, STATUS,TYPE,CLAIM) VALUES ( ?, ?, ?, ?, ?)", id, opId, status, type, claim);
}

std::vector<Exhibition> ExhibitionRepository::GetExhibitionByID(int id) {
    return Database::Query<Exhibition>("SELECT * FROM Exhibition WHERE ID =?", id);
}

std::optional<Exhibition> ExhibitionRepository::GetExhibitionByOpponentID(int opId) {
    return Database::First<Exhibition>("SELECT * FROM Exhibition WHERE OPPONENTID =?", opId);
}

std::vector<Exhibition> ExhibitionRepository::GetExhibition() { return Database::Query<Exhibition>("SELECT * FROM Exhibition"); }
// Despite its name, the argument is compared with ID, so it is a cup number from 1 to 3 and
// changes all three rows.
void ExhibitionRepository::UpdateCLaimTo1(int type) { Database::Execute("UPDATE Exhibition SET CLAIM = 1 WHERE ID =?", type); }
void ExhibitionRepository::UpdateClaimTo0(int type) { Database::Execute("UPDATE Exhibition SET CLAIM = 0 WHERE ID =?", type); }

void ExhibitionRepository::UpdateScore(int opponentID, int myScore, int opponentScore) {
    // Throws std::bad_optional_access if no match has this opponent.
    Exhibition match = GetExhibitionByOpponentID(opponentID).value();
    match.STATUS = -1;
    match.MYSCORE = myScore;
    match.OPPENTSCORE = opponentScore;
    Database::Update(match);
    UpdatereadyNextMatch(match.TYPE);
}

void ExhibitionRepository::UpdatereadyNextMatch(int type) {
    // Types 3, 6 and 9 end a cup, so the next type belongs to another cup, whose first match is
    // open from the start.
    if (type != 3 && type != 6 && type != 9) Database::Execute("UPDATE Exhibition SET STATUS = 0 WHERE TYPE =?", type + 1);
}

void ExhibitionRepository::SetExhibitionOnUpdate(const std::vector<Exhibition>& exhibitions) {
    Transaction transaction;
    CreateAgain();
    SetTableData(exhibitions);
    transaction.Commit();
}
