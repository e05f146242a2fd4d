/*
 * Builds the text of SELECT statements and runs none of them. The first few put lists of ids into
 * an IN clause through shared helpers. The rest are fixed queries, some with a number set in, over
 * players, match results and squad. Those that count a team's matches have to look at both the
 * home and the away side of MatchResult.
 */
#include "data/store/SqlQueryUtils.h"

namespace {
// {3, 7} gives "3,7". No ids give an empty text, and SQLite takes IN () as matching nothing.
std::string Joined(const std::vector<int>& ids) {
    std::string text;
    for (const int id : ids) text += (text.empty() ? "" : ",") + std::to_string(id);
    return text;
}

// Doubles each quote inside, as SQL wants it: O'Neil becomes 'O''Neil'.
std::string Literal(const std::string& text) {
    std::string literal = "'";
    for (const char c : text) literal += c == '\'' ? "''" : std::string(1, c);
    return literal + "'";
}

// The list must already be SQL: numbers, or texts that went through Literal.
std::string InList(std::string_view table, std::string_view column, const std::string& list) {
    return "SELECT * FROM " + std::string(table) + " WHERE " + std::string(column) + " IN (" + list + ")";
}
}  // namespace

namespace SqlQueryUtils {
std::string SelectTableWithIds(std::string_view table, std::string_view column, const std::vector<int>& ids) {
    return InList(table, column, Joined(ids));
}

std::string SelectTableWithIds(std::string_view table, std::string_view column, const std::vector<std::string>& ids) {
    std::string list;
    for (const std::string& id : ids) list += (list.empty() ? "" : ",") + Literal(id);
    return InList(table, column, list);
}

// The closing bracket of the IN list ends the clause, so ORDER can follow without a space. Teams
// with fewer than five players between them give fewer rows.
std::string Select5PlayerRandom(std::string_view table, const std::vector<int>& teamIds) {
    return InList(table, "TEAMID", Joined(teamIds)) + "ORDER BY RANDOM() LIMIT 5";
}

std::string SelectOVRByRole(std::string_view column, int id) {
    return "SELECT " + std::string(column) + " FROM PositionAttribute  WHERE ID = " + std::to_string(id);
}

// Both bounds are left out: 70 and 75 give 71 to 74. The two queries below do the same on other
// tables.
std::string GetAllPlayerByOVR(int minOVR, int maxOVR) {
    return " Select * from Players where OVR > " + std::to_string(minOVR) + " AND  OVR < " + std::to_string(maxOVR);
}

std::string GetAllPlayerAgentStandardByOVR(int minOVR, int maxOVR) {
    return " Select * from AgentPoolStandard where OVR >" + std::to_string(minOVR) + " AND  OVR < " + std::to_string(maxOVR);
}

std::string GetAllPlayerTransferByOVR(int minOVR, int maxOVR) {
    return " Select * from TransferPool8Use where OVR > " + std::to_string(minOVR) + " AND  OVR < " + std::to_string(maxOVR);
}

// One row for each side of each match. UNION ALL matters: a plain UNION would merge a team's
// matches with equal points into one.
std::string GetMatchResultWithUnionPoint() {
    return "SELECT TeamID,TeamPoint FROM (SELECT HOMEID as TeamID, HOMEPOINT as TeamPoint FROM MatchResult "
           "Union all SELECT AWAYID, AWAYPOINT FROM MatchResult)";
}

// Each match is turned into two rows, one seen from each side, and a comparison counts as 1 or 0.
// A 2:1 gives the home team a win and 3 points and the away team a loss and none. A team without a
// match doesn't appear.
std::string GetAllResultPoint() {
    return "SELECT T.ID, T.NAME, COUNT(*) AS PLAYED, SUM(R.MINE > R.OTHERS) AS WIN, SUM(R.MINE < R.OTHERS) AS LOSE, "
           "SUM(R.MINE = R.OTHERS) AS DRAW, SUM(CASE WHEN R.MINE >= R.OTHERS THEN R.MINE ELSE 0 END) AS SCOREWIN, "
           "SUM(R.OTHERS) AS SCORELOSE, 3 * SUM(R.MINE > R.OTHERS) + 1 * SUM(R.MINE = R.OTHERS) AS Points "
           "FROM (SELECT HOMEID AS TEAM, HOMESCORE AS MINE, AWAYSCORE AS OTHERS FROM MatchResult "
           "UNION ALL SELECT AWAYID, AWAYSCORE, HOMESCORE FROM MatchResult) AS R "
           "INNER JOIN Teams AS T ON T.ID = R.TEAM GROUP BY T.NAME ORDER BY Points DESC";
}

std::string GetAllResultGoalPlayer() { return "Select * from MatchResultGoalPlayer"; }

// The inner join drops players whose team has no match yet.
std::string GetFootballerEventByTeamId(int id) {
    return "SELECT P.ID, P.POSITION, P.DISPLAYNAME, COUNT(M.ID) AS MATCHCOUNT FROM Players AS P "
           "INNER JOIN MatchResult AS M ON M.HOMEID = P.TEAMID OR M.AWAYID = P.TEAMID WHERE P.TEAMID = " +
           std::to_string(id) + " GROUP BY P.DISPLAYNAME";
}

// The same four columns as the query above, with 0 as the count and no need of a match.
std::string GetFootballerIsNotMatchByTeamId(int id) {
    return " SELECT ID, POSITION, DISPLAYNAME,0 FROM (  Select * from Players where TEAMID = " + std::to_string(id) + " ) ";
}

// Footballer rows get their team through Players, so the count is that of the matches of the team
// listed there.
std::string GetAllOVRPlayer() {
    return "SELECT F.POSITION, F.DISPLAYNAME, COUNT(M.ID) AS MATCHCOUNT FROM Footballer AS F INNER JOIN Players AS P ON P.ID = F.ID "
           "INNER JOIN MatchResult AS M ON M.HOMEID = P.TEAMID OR M.AWAYID = P.TEAMID GROUP BY F.DISPLAYNAME";
}

// A footballer without a Metrics row is left out.
std::string GetStaminaPlayer() { return "select P.ID, P.POSITION, M.STAMINA from Footballer as P inner join Metrics as M on P.ID = M.ID"; }

// TEAMNAME keeps the team's name apart from the player's own NAME. Players without an Information
// row or a team are left out.
std::string GetAllInfomationAdvanceSearchItems() {
    return "SELECT P.*, I.*, T.NAME AS TEAMNAME FROM Players AS P INNER JOIN Information AS I ON I.ID = P.ID "
           "INNER JOIN Teams AS T ON T.ID = P.TEAMID";
}
}  // namespace SqlQueryUtils
