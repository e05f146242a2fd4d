/*
 * Reads and updates the rows of the chapter event matches. Both updates load the whole row, change
 * some fields and write it back, so a missing row makes value() throw before anything is written.
 */
#include "data/events/EventReponsitory.h"

std::vector<EventMatch> EventReponsitory::GetListEventMatches() { return Database::Query<EventMatch>("SELECT * FROM EVENTMATCH"); }

std::vector<EventMatch> EventReponsitory::GetListLeagueByChapter(int chapter) {
    return Database::Query<EventMatch>("SELECT * FROM EventMatch WHERE CHAP =?", chapter);
}

std::optional<EventMatch> EventReponsitory::GetEventMatchByID(int id) {
    return Database::First<EventMatch>("SELECT * FROM EVENTMATCH WHERE ID =?", id);
}

std::optional<EventMatch> EventReponsitory::GetEventMatchByOpponentID(int id) {
    return Database::First<EventMatch>("SELECT * FROM EventMatch WHERE OPPONENID =?", id);
}

// Finds the row by OPPONENID, not ID. CLAIM goes back to 0, so a new result also reopens a reward
// that was already taken.
void EventReponsitory::UpdateScore(int opponentID, int myScore, int opponentScore) {
    EventMatch match = GetEventMatchByOpponentID(opponentID).value();
    match.MYSCORE = myScore;
    match.OPPONENDSCORE = opponentScore;
    match.STATUS = 1;
    match.CLAIM = 0;
    Database::Update(match);
}

void EventReponsitory::UpdateClaim(int id) {
    EventMatch match = GetEventMatchByID(id).value();
    match.CLAIM = 1;
    Database::Update(match);
}
