/*
 * Compares the open database with what the code expects of it and describes each mismatch in a
 * line of text. Most of the work is done by queries that select the offending rows, so an empty
 * result means that a rule holds. The tables of constants supply the row counts, the references
 * between tables and the special rules; FindFaults turns them into queries and runs them. What
 * depends on lists or formulas in C++ is checked by the three functions that follow the rules. A
 * fault doesn't stop the later checks, so one run gathers them all.
 */
#include "Checks.h"

#include "data/competitions/CompetitionRows.h"
#include "data/lineup/ERole.h"
#include "data/players/PlayerRows.h"
#include "data/tables/FormationConfig.h"
#include "data/tables/NameNational.h"
#include "data/tables/TrainingLogic.h"

namespace {
// A rule, and a query that finds what breaks it.
struct Rule {
    // Says what should be true, not what is wrong: FindFaults puts ": broken by" and the first
    // finding behind it.
    const char* text;
    // Has to select a single column, whose values are read as strings and shown in the report, and
    // no row at all while the rule holds. Where no id or name fits, a count or a constant does:
    // the rule on sqlite_sequence selects 0 just to have a row.
    std::string query;
};

struct Count {
    const char* table;
    int rows;
};
// The numbers are exact, not lower limits. Whoever adds or removes rows in one of these tables has
// to change its number here too, or FindFaults reports the table.
constexpr Count counts[] = {
    {"Players", 8426},          {"Teams", 1181},        {"League", 57},           {"NewLeague", 90},          {"CampaignQuest", 203},
    {"MAINMISSION", 25},        {"DAILYMISSION", 12},   {"DAILYEVENTMISSION", 6}, {"MissionStarPassNew", 26}, {"TeamRole", 17},
    {"RewardLevelPlayer", 251}, {"BUILDING", 31},       {"PlayerBuilding", 15},   {"BattlePass", 30},         {"EventMatch", 30},
    {"GUESSNATION", 120},       {"GUESSTRANSFER", 120}, {"SELECTPLAYER", 120},    {"TICTACTOE", 120}};

// Tables whose column names a row of another one. Ids that a rule of its own allows are left out by the condition.
struct Reference {
    // The target is searched by its ID column. The default condition "1" is true for SQL, so each
    // row is checked. A condition is put in front of an AND without brackets, so one that contains
    // OR must bring its own.
    const char *table, *column, *target, *condition = "1";
};
// Several entries share a table, one for each column that points elsewhere. The conditions leave
// out values that name no row on purpose, such as 0 for a missing third club in GUESSTRANSFER, or
// the rows of EventNew that aren't matches.
constexpr Reference references[] = {{"Players", "TEAMROLEID", "TeamRole"},
                                    {"Teams", "LEAGUEID", "League"},
                                    {"TransferPool8", "ID", "Players"},
                                    {"TransferPool8", "LEAGUE", "League"},
                                    {"AgentPoolStandard", "ID", "Players"},
                                    {"POOLSCOUTING", "ID", "Players"},
                                    {"POOLDAILY", "PLAYERID", "Players"},
                                    {"PlayerSeasonLeague", "INDEX", "Players"},
                                    {"NewLeague", "IDHOME", "Teams", "IDHOME != 0"},  // the user's club
                                    {"NewLeague", "IDAWAY", "Teams", "IDAWAY != 0"},
                                    {"EventMatch", "OPPONENID", "Teams"},
                                    {"EventNew", "TEAMID", "Teams", "ISMATCH = 1"},
                                    {"MissionMainIncrease", "TYPE", "MAINMISSION"},
                                    {"GUESSNATION", "PlayerID1", "Players"},
                                    {"GUESSNATION", "PlayerID2", "Players"},
                                    {"GUESSNATION", "PlayerID3", "Players"},
                                    {"GUESSNATION", "PlayerID4", "Players"},
                                    {"GUESSTRANSFER", "PlayerID1", "Players"},
                                    {"GUESSTRANSFER", "PlayerID2", "Players"},
                                    {"GUESSTRANSFER", "PlayerID3", "Players"},
                                    {"GUESSTRANSFER", "PlayerID4", "Players"},
                                    {"GUESSTRANSFER", "TeamID1", "NAMECLUBEVENT"},
                                    {"GUESSTRANSFER", "TeamID2", "NAMECLUBEVENT"},
                                    {"GUESSTRANSFER", "TeamID3", "NAMECLUBEVENT", "TeamID3 != 0"},
                                    {"SELECTPLAYER", "PlayerID1", "PLAYEREVENT"},
                                    {"SELECTPLAYER", "PlayerID2", "PLAYEREVENT"},
                                    {"SELECTPLAYER", "PlayerID3", "PLAYEREVENT"},
                                    {"SELECTPLAYER", "PlayerID4", "PLAYEREVENT"},
                                    {"TICTACTOE", "PlayerID1", "PLAYEREVENT"},
                                    {"TICTACTOE", "PlayerID2", "PLAYEREVENT"},
                                    {"TICTACTOE", "PlayerID3", "PLAYEREVENT"},
                                    {"TICTACTOE", "PlayerID4", "PLAYEREVENT"},
                                    {"PLAYEREVENT", "ID", "Players"},
                                    {"PLAYEREVENT", "TeamID", "NAMECLUBEVENT"}};

// Many of these use HAVING without GROUP BY: the whole table is then one group, and the query
// gives one row if the condition is met and none otherwise. Numbering without gaps is tested by
// comparing the extremes with the count: ids 1, 2 and 4 have the maximum 4 but the count 3, and
// are reported. Where something must exist for each value, the existing combinations are counted:
// 13 positions at the 15 ratings from 70 to 84 make 195. A rating without a single row would be
// lost in a GROUP BY, so the rule on packs makes its own list from 68 to 84 and counts against
// that.
const Rule rules[] = {
    {"players have ids from 1 without gaps", "SELECT MAX(ID) FROM Players HAVING MIN(ID) != 1 OR MAX(ID) != COUNT(*) OR MAX(ID) > 9999"},
    {"players belong to clubs that have squads",
     "SELECT TEAMID FROM Players WHERE TEAMID != -1 AND (TEAMID > 260 OR TEAMID NOT IN (SELECT ID FROM Teams))"},
    {"no two players have one name", "SELECT NAME FROM Players GROUP BY NAME HAVING COUNT(*) > 1"},
    {"a player stands for himself in line-ups", "SELECT ID FROM Players WHERE IDORIGIN != ID"},
    {"duplicate cards get their ids from 10001",
     "SELECT 0 WHERE NOT EXISTS (SELECT * FROM sqlite_sequence WHERE name = 'PlayersUse' AND seq = 10000)"},
    {"the user's first squad fills an eleven and a bench, with three goalkeepers",
     "SELECT COUNT(*) FROM Players WHERE TEAMID = -1 HAVING COUNT(*) < 24 OR SUM(POSITION = 'GK') < 3"},
    {"a club has 23 players, two goalkeepers among them",
     "SELECT T.ID FROM Teams T LEFT JOIN Players P ON P.TEAMID = T.ID WHERE T.ID <= 260 GROUP BY T.ID HAVING COUNT(P.ID) < 23 OR "
     "SUM(POSITION = 'GK') < 2"},
    {"a league's clubs are numbered from 1 without gaps",
     "SELECT LEAGUEID FROM Teams GROUP BY LEAGUEID HAVING MIN(\"INDEX\") != 1 OR MAX(\"INDEX\") != COUNT(*) OR COUNT(DISTINCT \"INDEX\") "
     "!= COUNT(*)"},
    {"a league's clubs are stored in their order",
     "SELECT A.ID FROM Teams A JOIN Teams B ON A.LEAGUEID = B.LEAGUEID AND A.\"INDEX\" + 1 = B.\"INDEX\" WHERE A.rowid > B.rowid"},
    {"every club has its strength and coefficients",
     "SELECT ID FROM Teams WHERE COLLECTIVESTRENGTH < 1000 OR MIN(COEFFICIENTTP, COEFFICIENTCS, COEFFICIENTTPEX, COEFFICIENTCSEX, "
     "COEFFICIENTTPLEA, COEFFICIENTCSLEA, COEFFICIENTREWARD) <= 0"},
    {"a ground's conditions are the words that the match knows",
     "SELECT ID FROM Teams WHERE WEATHER NOT IN ('Clear', 'Cloudy', 'Fog', 'Rain', 'Snow') OR DAY NOT IN ('Day', 'Night') OR GLASS NOT IN "
     "('Short', 'Long') OR ATTENDANCE NOT IN ('Low', 'Mid', 'High', 'Full', 'Over')"},
    {"the older cups find clubs of each of their nine types",
     "SELECT COUNT(DISTINCT TYPE) FROM Teams WHERE ID BETWEEN 1 AND 230 HAVING COUNT(DISTINCT TYPE) != 9 OR MIN(TYPE) != 1"},
    {"opponents of the events are different clubs",
     "SELECT OPPONENID FROM EventMatch GROUP BY OPPONENID HAVING COUNT(*) > 1 UNION ALL SELECT TEAMID FROM EventNew WHERE ISMATCH = 1 "
     "GROUP BY "
     "TEAMID HAVING COUNT(*) > 1"},
    {"the daily league has ten clubs, the user's among them",
     "SELECT COUNT(DISTINCT IDHOME) FROM NewLeague HAVING COUNT(DISTINCT IDHOME) != 10 OR MIN(IDHOME) != 0"},
    {"the user loses each match of the first daily league that he leaves or misses",
     "SELECT ID FROM NewLeague WHERE (IDHOME = 0 AND RESULTHOME >= RESULTAWAY) OR (IDAWAY = 0 AND RESULTAWAY >= RESULTHOME)"},
    {"every mission has its first step", "SELECT ID FROM MAINMISSION WHERE ID NOT IN (SELECT TYPE FROM MissionMainIncrease WHERE ID = 0)"},
    {"packs and scouts find five players of each rating",
     "WITH RECURSIVE Wanted(OVR) AS (SELECT 68 UNION SELECT OVR + 1 FROM Wanted WHERE OVR < 84) SELECT OVR FROM Wanted WHERE (SELECT "
     "COUNT(*) "
     "FROM TransferPool8 T WHERE T.OVR = Wanted.OVR) < 5"},
    {"scouts find every position at every rating from 70 to 84",
     "SELECT COUNT(*) FROM (SELECT DISTINCT POSITION, OVR FROM TransferPool8 WHERE OVR BETWEEN 70 AND 84) HAVING COUNT(*) < 13 * 15"},
    {"agents find ten players of each rating from 75 to 89",
     "SELECT COUNT(*) FROM (SELECT OVR FROM AgentPoolStandard WHERE OVR BETWEEN 75 AND 89 GROUP BY OVR HAVING COUNT(*) >= 10) HAVING "
     "COUNT(*) < 15"},
    {"a pool's rows agree with its players",
     "SELECT T.ID FROM TransferPool8 T JOIN Players P USING (ID) WHERE T.OVR != P.OVR OR T.POSITION != P.POSITION OR P.TEAMID = -1"},
    {"whoever is offered counts for a club's and a league's chemistry",
     "SELECT ID FROM Players WHERE TEAMID > 230 AND ID IN (SELECT ID FROM TransferPool8 UNION SELECT ID FROM POOLSCOUTING UNION SELECT ID "
     "FROM AgentPoolStandard UNION SELECT PLAYERID FROM POOLDAILY UNION SELECT ID FROM Players WHERE ID > 7540)"},
    {"the season league's players stand on their own position",
     "SELECT S.ID FROM PlayerSeasonLeague S JOIN Players P ON P.ID = S.\"INDEX\" WHERE S.ROLE != P.POSITION"},
    {"a grid of the quiz can be solved",
     "SELECT T.ID FROM TICTACTOE T WHERE (SELECT COUNT(DISTINCT TeamID * 1000 + Nation) FROM PLAYEREVENT E WHERE E.ID IN (PlayerID1, "
     "PlayerID2, "
     "PlayerID3, PlayerID4) AND E.TeamID IN (TeamID1, TeamID2) AND E.Nation IN (Country1, Country2)) != 4"},
    {"a grid of the quiz doesn't solve itself",
     "SELECT T.ID FROM TICTACTOE T JOIN PLAYEREVENT A ON A.ID = PlayerID1 JOIN PLAYEREVENT B ON B.ID = PlayerID2 JOIN PLAYEREVENT C ON "
     "C.ID = PlayerID3 WHERE A.TeamID = TeamID1 AND B.TeamID = TeamID1 AND A.Nation = Country1 AND C.Nation = Country1"},
    {"the cards of a question of the quiz have four names",
     "SELECT Q.ID FROM (SELECT * FROM SELECTPLAYER UNION ALL SELECT ID, PlayerID1, PlayerID2, PlayerID3, PlayerID4 FROM TICTACTOE) Q WHERE "
     "(SELECT COUNT(DISTINCT DisplayName) FROM PLAYEREVENT E WHERE E.ID IN (PlayerID1, PlayerID2, PlayerID3, PlayerID4)) != 4"},
    {"a running comment is true at any moment, so it reports nothing",
     "WITH Event(WORD) AS (VALUES ('shot'), ('shoot'), ('save'), ('keeper'), ('header'), ('cross'), ('pass'), ('tackle'), ('post'), "
     "('corner'), ('offside'), ('throw'), ('kick'), ('penalty'), ('foul'), ('score'), ('goal')) "
     "SELECT ENGLISH FROM COMMENT, Event WHERE TYPE = 4 AND ENGLISH LIKE '%' || WORD || '%'"},
    {"every text is there",
     "SELECT ID FROM CampaignQuest WHERE '' IN (ENGLISH, VIETNAMESE, PORTUGUES, ARABIC, TURKISH, FRENCH, SPAINISH, JAPAN, KOREA)"}};

// The known formations are a list in C++ and not a table, so no query can compare them. The name
// must match exactly, capitals and blanks included; the message quotes it so that a stray blank or
// an empty name can be seen.
void FindWrongClubs(std::vector<std::string>& faults) {
    for (const Teams& club : Database::Query<Teams>("SELECT * FROM Teams"))
        if (std::ranges::find(FormationConfig::names, club.FORMATION) == FormationConfig::names.end())
            faults.push_back("club " + std::to_string(club.ID) + " plays in no known formation: \"" + club.FORMATION + "\"");
}

// The stored ratings must be what training would compute anew, or the first training makes them jump.
void FindWrongRatings(std::vector<std::string>& faults) {
    // All three lists are ordered by ID because the loop pairs them by index: place i must be the
    // same player in each. The shipped tables are read into the types of their "Use" copies, which
    // have the same columns, so the game's own methods can be called on them.
    const auto players = Database::Query<PlayersUse>("SELECT * FROM Players ORDER BY ID");
    const auto abilities = Database::Query<AbilityUse>("SELECT * FROM Ability ORDER BY ID");
    const auto ratings = Database::Query<PositionAttributeUse>("SELECT * FROM PositionAttribute ORDER BY ID");
    if (abilities.size() != players.size() || ratings.size() != players.size()) return;  // reported as different ids
    for (std::size_t i = 0; i < players.size(); i++) {
        const std::string who = "player " + std::to_string(players[i].ID) + " (" + players[i].NAME + ")";
        const AbilityUse::Skills skills = abilities[i].GetSkills();
        // For each role the rating is computed anew from the skills and from the value stored
        // under the role's name with an S added, and must equal the stored one exactly. One player
        // can therefore bring several faults, one for each role that differs.
        for (const std::string_view role : RoleNames)
            if (ratings[i].GetValue(role) != TrainingLogic::GetRating(role, skills, ratings[i].GetValue(std::string(role) + "S")))
                faults.push_back(who + " has a rating at " + std::string(role) + " that his skills don't give");
        // The overall rating is stored twice, with the player and as the rating at his POSITION,
        // and the two have to agree.
        if (players[i].OVR != ratings[i].GetValue(players[i].POSITION)) faults.push_back(who + " isn't rated as at his own position");
        // UpdateGroups overwrites the group values, so it works on a copy and the stored ones
        // remain to be compared with. The five groups share one fault, however many of them
        // differ.
        AbilityUse groups = abilities[i];
        groups.UpdateGroups();
        if (groups.ATTACKING != abilities[i].ATTACKING || groups.TECHNICAL != abilities[i].TECHNICAL ||
            groups.CREATIVITY != abilities[i].CREATIVITY || groups.DEFENDING != abilities[i].DEFENDING ||
            groups.STAMINA != abilities[i].STAMINA)
            faults.push_back(who + " has group values that his skills don't give");
    }
}

// DISTINCT makes this one fault for a nation, not one for each of its players. An index of 0
// counts as unknown too, not just a negative one.
void FindUnknownNations(std::vector<std::string>& faults) {
    for (const std::string& nation : Database::Column<std::string>("SELECT DISTINCT NATIONAL FROM Information"))
        if (NameNational::IndexOf(nation) < 1) faults.push_back("there is no nation \"" + nation + "\"");
}
}  // namespace

// The database must be open already. The checks run from the simple to the special: row counts,
// references, matching ids, copies, rules, and at last those written in C++. The faults come back
// in that order, and an empty list means that none was found.
std::vector<std::string> FindFaults() {
    std::vector<std::string> faults;
    // Runs one query and makes at most one fault of it, however many rows it finds, so that a
    // broken table doesn't flood the report. Findings of 7, 9 and 12 become "broken by 7 and 2
    // more".
    const auto check = [&](const std::string& text, const std::string& query) {
        const std::vector<std::string> found = Database::Column<std::string>(query);
        if (!found.empty())
            faults.push_back(text + ": broken by " + found.front() +
                             (found.size() > 1 ? " and " + std::to_string(found.size() - 1) + " more" : ""));
    };
    // With one player too few the line reads "Players has 8425 rows instead of 8426".
    for (const auto& [table, rows] : counts)
        if (const int count = Database::Scalar<int>("SELECT COUNT(*) FROM " + std::string(table)); count != rows)
            faults.push_back(std::string(table) + " has " + std::to_string(count) + " rows instead of " + std::to_string(rows));
    // The entry for Players and TEAMROLEID selects the values of that column that aren't among the
    // IDs of TeamRole. The report thus shows the id that leads nowhere, not the row that holds it.
    // The column is quoted because one of them is called INDEX, a keyword of SQL.
    for (const auto& [table, column, target, condition] : references) {
        const std::string name = std::string(table) + "." + column;
        check(name + " names a row of " + target, "SELECT " + Database::Quoted(column) + " FROM " + table + " WHERE " + condition +
                                                      " AND " + Database::Quoted(column) + " NOT IN (SELECT ID FROM " + target + ")");
    }
    // Asks in both directions: the first half finds players without a row in the table, the second
    // finds rows without a player. FindWrongRatings relies on this check to report such
    // differences, since it gives up without a word when the lengths differ.
    for (const char* table : {"Ability", "PositionAttribute", "Information"})
        check(std::string(table) + " has the players' ids", "SELECT ID FROM Players WHERE ID NOT IN (SELECT ID FROM " + std::string(table) +
                                                                ") UNION ALL SELECT ID FROM " + table +
                                                                " WHERE ID NOT IN (SELECT ID FROM Players)");
    // EXCEPT compares whole rows, so a difference in a single column is enough. It only finds what
    // the left side has and the right side lacks, hence the two halves. A row that was changed on
    // one side turns up in both of them, so a single changed player is reported as his id "and 1
    // more". Both tables need the same number of columns, or the query itself fails.
    for (const std::string table : {"Players", "Ability", "PositionAttribute", "TransferPool8"})
        check(table + "Use is a copy of " + table, "SELECT ID FROM (SELECT * FROM " + table + " EXCEPT SELECT * FROM " + table +
                                                       "Use) UNION ALL SELECT ID FROM (SELECT * FROM " + table +
                                                       "Use EXCEPT SELECT * FROM " + table + ")");
    for (const auto& [text, query] : rules) check(text, query);
    FindWrongClubs(faults);
    FindWrongRatings(faults);
    FindUnknownNations(faults);
    return faults;
}
