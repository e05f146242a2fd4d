/*
 * Describes the rows of clubs, leagues, cups, matches and quests as plain structs that
 * repositories read and write whole. RECORD lists a row's fields, and TABLE ties the struct to a
 * table and its key, which is given by the caller for KEY and generated for AUTOKEY. Many fields
 * start at -1, so that a value which was never set differs from a real 0. DailyMatchResult has no
 * TABLE, as it isn't a database row.
 */
#pragma once
// Rows of the clubs, leagues, cups and matches.
#include <string>

#include "storage/Database.h"

struct Teams {
    int ID = 0;
    // INDEX is a reserved word in SQLite, so a query written by hand has to quote this column.
    int INDEX = 0;
    int LEAGUEID = 0;
    std::string NAME;
    std::string FORMATION;
    int COLLECTIVESTRENGTH = 0;
    float COEFFICIENTTP = 0;
    float COEFFICIENTCS = 0;
    std::string RWRANK;  // "kind-B-A-S"
    std::string RWCOIN;  // this and the next ranges: "min-max"
    std::string RWXPGK;
    std::string RWXPDF;
    std::string RWXPMF;
    std::string RWXPFW;
    int RWXPUSERS = 0;
    std::string RWTACTICBOOK;
    int TYPE = 0;
    int TEAMSPIRIT = 0;
    float COEFFICIENTTPEX = 0;
    float COEFFICIENTCSEX = 0;
    float COEFFICIENTTPLEA = 0;
    float COEFFICIENTCSLEA = 0;
    float COEFFICIENTREWARD = 0;
    std::string WEATHER;
    std::string DAY;
    std::string GLASS;
    std::string ATTENDANCE;
    int RWBOND = 0;
    RECORD(Teams, ID, INDEX, LEAGUEID, NAME, FORMATION, COLLECTIVESTRENGTH, COEFFICIENTTP, COEFFICIENTCS, RWRANK, RWCOIN, RWXPGK, RWXPDF,
           RWXPMF, RWXPFW, RWXPUSERS, RWTACTICBOOK, TYPE, TEAMSPIRIT, COEFFICIENTTPEX, COEFFICIENTCSEX, COEFFICIENTTPLEA, COEFFICIENTCSLEA,
           COEFFICIENTREWARD, WEATHER, DAY, GLASS, ATTENDANCE, RWBOND)
    TABLE("Teams", KEY(ID))
};

struct League {
    int ID = 0;
    std::string NAME;
    std::string COUNTRY;
    int TYPE = 0;
    int CHAPTER = 0;
    int STT = 0;
    int CLAIM = 0;
    RECORD(League, ID, NAME, COUNTRY, TYPE, CHAPTER, STT, CLAIM)
    TABLE("League", KEY(ID))
};

// One of the 90 fixtures of the daily ten-club league, with its slots in three layouts.
struct NewLeague {
    // Ten clubs that each host the nine others make 10 x 9 = 90 fixtures.
    int ID = -1;
    int MATCHDAY = -1;
    int MATCHINDAY = -1;
    // The suffixes 23, 34 and 5 name the three layouts. Each has its own pair of slots here and
    // its own RESULTMATCH field below, so the suffixes must be matched when one is read.
    int IDNUMBERHOME23 = 0;
    int IDNUMBERAWAY23 = 0;
    int IDNUMBERHOME34 = 0;
    int IDNUMBERAWAY34 = 0;
    int IDNUMBERHOME5 = 0;
    int IDNUMBERAWAY5 = 0;
    // The clubs themselves, as opposed to the slots above; -1 until they are filled in.
    int IDHOME = -1;
    int IDAWAY = -1;
    // No score can be -1, so a goalless side, at 0, is told apart from a result that isn't there.
    int RESULTHOME = -1;
    int RESULTAWAY = -1;
    int KICKED = -1;
    int RESULTMATCH = -1;
    int RESULTMATCH23 = 0;
    int RESULTMATCH34 = 0;
    int RESULTMATCH5 = 0;
    RECORD(NewLeague, ID, MATCHDAY, MATCHINDAY, IDNUMBERHOME23, IDNUMBERAWAY23, IDNUMBERHOME34, IDNUMBERAWAY34, IDNUMBERHOME5,
           IDNUMBERAWAY5, IDHOME, IDAWAY, RESULTHOME, RESULTAWAY, KICKED, RESULTMATCH, RESULTMATCH23, RESULTMATCH34, RESULTMATCH5)
    TABLE("NewLeague", KEY(ID))
};

// A fresh row is -1 throughout, its key included, so the fields need real values before anything
// is added to them.
struct RankLeague {
    int ID = -1;
    int P = -1, W = -1, D = -1, L = -1, GD = -1, PTS = -1;
    RECORD(RankLeague, ID, P, W, D, L, GD, PTS)
    TABLE("RankLeague", KEY(ID))
};

// The order of the fields matters: CampaignResultRepository fills this struct by position, and two
// swapped numbers would still compile.
struct CampaignResult {
    int ID = 0;
    int CHAPTER = 0;
    int LEAGUEID = 0;
    int OPPONENTID = 0;
    std::string RANKED;  // "B", "A" or "S"
    int MYSCORE = 0;
    int OPPONENTSCORE = 0;
    RECORD(CampaignResult, ID, CHAPTER, LEAGUEID, OPPONENTID, RANKED, MYSCORE, OPPONENTSCORE)
    TABLE("CampaignResult", KEY(ID))
};

struct CampaignQuest {
    int ID = 0;
    int CHAPTER = 0;
    std::string ENGLISH, VIETNAMESE, PORTUGUES, ARABIC, TURKISH, FRENCH, SPAINISH, JAPAN, KOREA, BRAZIL, CHINESE;
    // For a stepped quest this is the target of the current step and is rewritten after each
    // claim.
    int TARGET = 0;
    // Carries on over the steps and may exceed the target.
    int COMPLETED = 0;
    int COIN = 0;
    int EXPUSER = 0;
    int EXPQUEST = 0;
    // 1 once COMPLETED has reached TARGET: 7 of 5 is 1, 4 of 5 is 0. A claim of a stepped quest
    // works it out again for the new target.
    int STATUS = 0;
    // 1 closes the quest to further progress. A stepped quest gets it only after its last step.
    int CLAIM = 0;
    RECORD(CampaignQuest, ID, CHAPTER, ENGLISH, VIETNAMESE, PORTUGUES, ARABIC, TURKISH, FRENCH, SPAINISH, JAPAN, KOREA, BRAZIL, CHINESE,
           TARGET, COMPLETED, COIN, EXPUSER, EXPQUEST, STATUS, CLAIM)
    TABLE("CampaignQuest", KEY(ID))
};

// One match of the older three-match cups. The opponent is the key, not ID.
struct Exhibition {
    int ID = -1;
    // As the key, it allows one row for each opponent, so a second match against the same club
    // can't have a row of its own.
    int OPPONENTID = -1;
    int STATUS = -1;
    int TYPE = -1;
    int MYSCORE = -1;
    int OPPENTSCORE = -1;
    int CLAIM = 0;
    RECORD(Exhibition, ID, OPPONENTID, STATUS, TYPE, MYSCORE, OPPENTSCORE, CLAIM)
    TABLE("Exhibition", KEY(OPPONENTID))
};

struct NewExhibition {
    // Generated by the database, so the 0 here is no real id.
    int ID = 0;
    int MODE = -1;
    int TEAMID = -1;
    int INDEXMATCH = -1;  // loses in the round before this one
    RECORD(NewExhibition, ID, MODE, TEAMID, INDEXMATCH)
    TABLE("NewExhibition", AUTOKEY(ID))
};

// The two clubs and their scores are kept in one row; MODE and INDEXSCHEDULE tell which cup and
// which place in its schedule it belongs to.
struct MatchExhibition {
    int ID = 0;
    int MODE = 0;
    int INDEXSCHEDULE = 0;
    int IDHOME = 0;
    int IDAWAY = 0;
    int SCROEHOME = 0;
    int SCOREAWAY = 0;
    RECORD(MatchExhibition, ID, MODE, INDEXSCHEDULE, IDHOME, IDAWAY, SCROEHOME, SCOREAWAY)
    TABLE("MatchExhibition", AUTOKEY(ID))
};

struct EventMatch {
    // Unlike the MatchExhibition key, this one isn't generated, so it must be set before the row
    // is stored.
    int ID = -1;
    int OPPONENID = -1;
    int CHAP = -1;
    int MYSCORE = -1;
    int OPPONENDSCORE = -1;
    int STATUS = -1;
    std::string OLDSCORE;
    std::string DATE;
    int CLAIM = 0;
    RECORD(EventMatch, ID, OPPONENID, CHAP, MYSCORE, OPPONENDSCORE, STATUS, OLDSCORE, DATE, CLAIM)
    TABLE("EventMatch", KEY(ID))
};

struct PlayerSeasonLeague {
    // The row's own generated key. INDEX isn't unique, so one player of the catalogue can stand
    // for several rows.
    int ID = 0;
    int INDEX = 0;  // the player of the catalogue that stands for this one
    int LEVEL = 0;
    std::string ROLE;
    RECORD(PlayerSeasonLeague, ID, INDEX, LEVEL, ROLE)
    TABLE("PlayerSeasonLeague", AUTOKEY(ID))
};

struct PoolExhibitionUse {
    int ID = 0;
    std::string NAME;
    std::string ROLE;
    int OVR = 0;
    int TYPE = 0;
    RECORD(PoolExhibitionUse, ID, NAME, ROLE, OVR, TYPE)
    TABLE("PoolExhibitionUse", KEY(ID))
};

struct Schedule {
    int ID = 0;
    int MATCHDAY = 0;
    int HOME = 0;
    int AWAY = 0;
    // Starts with the month, so sorting the text would mix up the years; parse it before comparing
    // dates.
    std::string MATCHDATE;  // "MM/dd/yyyy"
    std::string MATCHTIME;
    int STATUS = 0;
    RECORD(Schedule, ID, MATCHDAY, HOME, AWAY, MATCHDATE, MATCHTIME, STATUS)
    TABLE("Schedule", KEY(ID))
};

// Goals and points are stored separately for both sides, so a reader needn't work out the points
// from the score.
struct MatchResult {
    int ID = 0;
    std::string MATCHDATE;
    int MATCHDAY = 0;
    int HOMEID = 0;
    int AWAYID = 0;
    int HOMESCORE = 0;
    int AWAYSCORE = 0;
    int HOMEPOINT = 0;
    int AWAYPOINT = 0;
    RECORD(MatchResult, ID, MATCHDATE, MATCHDAY, HOMEID, AWAYID, HOMESCORE, AWAYSCORE, HOMEPOINT, AWAYPOINT)
    TABLE("MatchResult", KEY(ID))
};

// ID is the only key, so rows of all leagues share the table and LEAGUEID tells them apart.
struct Standing {
    int ID = 0;
    int State = 0;
    int LEAGUEID = 0;
    std::string NAME;
    int Point = 0, point_W = 0, point_D = 0, point_L = 0, point_F = 0, point_A = 0, point_DG = 0;
    RECORD(Standing, ID, State, LEAGUEID, NAME, Point, point_W, point_D, point_L, point_F, point_A, point_DG)
    TABLE("Standing", KEY(ID))
};

// The day's daily match. Lives in the preferences as seven numbers in this order, not in the database.
struct DailyMatchResult {
    // The numbers are stored by position, without names. A field moved or inserted before another
    // would give saved values a new meaning.
    int TeamId = 0;
    int MyScore = 0;
    int OtherScore = 0;
    int Rank = 0;
    int Condition = 0;
    int Qualified = 0;
    int Played = 0;
    RECORD(DailyMatchResult, TeamId, MyScore, OtherScore, Rank, Condition, Qualified, Played)
};
