/*
 * Plays out the knock-out cups on paper: from the entrants of a mode it derives who meets whom in
 * each round, with scores that fit the round each club is meant to reach. The result depends on
 * NewExhibition being filled first. Reads by mode or by pair first draw the matches of a mode that
 * has none.
 */
#include "data/competitions/MatchExhibitionRepository.h"

#include "base/Log.h"
#include "base/Random.h"
#include "data/competitions/NewExhibitionRepository.h"
#include "storage/Storage.h"

constexpr int modes = 5, rounds = 5;

void MatchExhibitionRepository::SetNewMatchExhibition() {
    DropTable();
    Database::CreateTable<MatchExhibition>();
    for (int mode = 0; mode < modes; mode++) CreateMode(NewExhibitionRepository::GetListExhibitionByMode(mode));
}

// Takes its list by value because it sorts and shrinks it. The order by ID is the bracket, so
// neighbours meet.
void MatchExhibitionRepository::CreateMode(std::vector<NewExhibition> listDataExhibitions) {
    std::sort(listDataExhibitions.begin(), listDataExhibitions.end(), [](const auto& a, const auto& b) { return a.ID < b.ID; });
    std::vector<MatchExhibition> matches;
    for (int round = 0; round < rounds; round++) {
        // INDEXMATCH is the number of rounds a club plays: one with 2 plays in rounds 0 and 1 and
        // is removed before round 2. Erasing keeps the order, so the survivors become the next
        // neighbours.
        std::erase_if(listDataExhibitions, [round](const NewExhibition& club) { return club.INDEXMATCH <= round; });
        for (std::size_t i = 1; i < listDataExhibitions.size(); i += 2)
            matches.push_back(CreateItemMatch(listDataExhibitions[i - 1], listDataExhibitions[i], round));
    }
    SetTableData(matches);
}

MatchExhibition MatchExhibitionRepository::CreateItemMatch(const NewExhibition& item1, const NewExhibition& item2, int indexMatch) {
    RandomStream& random = Random("exhibition");
    const int winner = random.Between(1, 5);
    // The loser's goals stay below the winner's, so there is no draw: a winner with 3 gets a loser
    // with 0 to 2.
    const int loser = random.Between(0, winner - 1);
    // The club with the higher INDEXMATCH wins. On equal values the away club does.
    const bool homeWins = item2.INDEXMATCH < item1.INDEXMATCH;
    return {0, item1.MODE, indexMatch, item1.TEAMID, item2.TEAMID, homeWins ? winner : loser, homeWins ? loser : winner};
}

void MatchExhibitionRepository::SetTableData(const std::vector<MatchExhibition>& listResults) {
    try {
        Transaction transaction;
        for (const MatchExhibition& match : listResults) Database::Insert(match);
        transaction.Commit();
    } catch (const DatabaseError& error) {
        Log::Error(std::string("Insert failed: ") + error.what());
    }
}

void MatchExhibitionRepository::AddMissingMatches(int mode) {
    // Looks for a mode without any matches; one that has some is left as it is.
    if (Database::Scalar<int>("SELECT COUNT(*) FROM MatchExhibition WHERE MODE = ?", mode) == 0)
        CreateMode(NewExhibitionRepository::GetListExhibitionByMode(mode));
}

std::vector<MatchExhibition> MatchExhibitionRepository::GetMatchByModeAndIndex(int mode, int index) {
    AddMissingMatches(mode);
    return Database::Query<MatchExhibition>("SELECT * FROM MatchExhibition WHERE MODE = ? AND INDEXSCHEDULE =?", mode, index);
}

std::vector<MatchExhibition> MatchExhibitionRepository::GetMatchByModeAndIndexFinal(int mode, int index) {
    AddMissingMatches(mode);
    return Database::Query<MatchExhibition>("SELECT * FROM MatchExhibition WHERE MODE = ? AND INDEXSCHEDULE >=?", mode, index);
}

std::optional<MatchExhibition> MatchExhibitionRepository::GetMatchByIDHomeAndIdAway(int idHome, int idAway) {
    // The pair does not tell its mode, so all five are filled before the search.
    for (int mode = 0; mode < modes; mode++) AddMissingMatches(mode);
    return Database::First<MatchExhibition>("SELECT * FROM MatchExhibition WHERE IDHOME = ? AND IDAWAY =?", idHome, idAway);
}
