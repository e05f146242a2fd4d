/*
 * Declares plain row records that the repositories read from and write to the database. Each
 * struct names its fields a second time in RECORD and gives its table and key in TABLE, so a new
 * column needs both a member and an entry in RECORD. Numbers start at 0, which leaves no member of
 * a fresh record undefined.
 */
#pragma once
// Rows of the older pass, the timeline event, the commentary and the quiz.
#include <string>

#include "storage/Database.h"

// The key is the level itself, so a level has one row and lookups by id compare with LEVEL.
struct BattlePass {
    int LEVEL = 0;
    int POINT = 0;
    int POINTPERMATCH = 0;
    int DAILYMISSIONBONUS = 0;
    int MAINMISSIONBONUS = 0;
    int REWARDFREE = 0;
    int REWARDPREMIUM = 0;
    RECORD(BattlePass, LEVEL, POINT, POINTPERMATCH, DAILYMISSIONBONUS, MAINMISSIONBONUS, REWARDFREE, REWARDPREMIUM)
    TABLE("BattlePass", KEY(LEVEL))
};

// Queries filter on PHASE, TYPE and TEAMID under exactly these names, so renaming a field means
// changing the SQL too. The two coefficients are the fractional values here.
struct EventNew {
    int ID = 0;
    int PHASE = 0;
    int TYPE = 0;
    int ISMATCH = 0;
    int INDEX = 0;
    int WINTERPOINT = 0;
    int WINTEREXCHANGE = 0;
    int CONDITION = 0;
    int CASH = 0;
    int EXPPLAYER = 0;
    int TEAMID = 0;
    int TYPEREWARD = 0;
    int NUMBERREWARD = 0;
    int COLLECTIVESTRENGTH = 0;
    float COEFFICIENTTP = 0;
    float COEFFICIENTCS = 0;
    RECORD(EventNew, ID, PHASE, TYPE, ISMATCH, INDEX, WINTERPOINT, WINTEREXCHANGE, CONDITION, CASH, EXPPLAYER, TEAMID, TYPEREWARD,
           NUMBERREWARD, COLLECTIVESTRENGTH, COEFFICIENTTP, COEFFICIENTCS)
    TABLE("EventNew", KEY(ID))
};

// One row holds the same line in nine languages, so a further language is a further column, not a
// further row. The spelling of the fields goes into RECORD as it stands.
struct Comment {
    int ID = 0;
    int TYPE = 0;
    std::string ENGLISH, VIETNAMESE, PORTUGUES, ARABIC, TURKISH, FRENCH, SPAINISH, JAPAN, KOREA;
    RECORD(Comment, ID, TYPE, ENGLISH, VIETNAMESE, PORTUGUES, ARABIC, TURKISH, FRENCH, SPAINISH, JAPAN, KOREA)
    TABLE("COMMENT", KEY(ID))
};

struct EventEuro {
    int ID = 0;
    std::string NAME;
    std::string POSITION;
    int OVR = 0;
    RECORD(EventEuro, ID, NAME, POSITION, OVR)
    TABLE("EventEuro", KEY(ID))
};

// Four players against a single country. The players are held as IDs, so their names have to be
// looked up elsewhere.
struct GuessNation {
    int ID = 0;
    int PlayerID1 = 0, PlayerID2 = 0, PlayerID3 = 0, PlayerID4 = 0;
    int Country = 0;
    RECORD(GuessNation, ID, PlayerID1, PlayerID2, PlayerID3, PlayerID4, Country)
    TABLE("GUESSNATION", KEY(ID))
};

// Four players again, but with three teams and three years.
struct GuessTransfer {
    int ID = 0;
    int PlayerID1 = 0, PlayerID2 = 0, PlayerID3 = 0, PlayerID4 = 0;
    int TeamID1 = 0, TeamID2 = 0, TeamID3 = 0;
    int Year1 = 0, Year2 = 0, Year3 = 0;
    RECORD(GuessTransfer, ID, PlayerID1, PlayerID2, PlayerID3, PlayerID4, TeamID1, TeamID2, TeamID3, Year1, Year2, Year3)
    TABLE("GUESSTRANSFER", KEY(ID))
};

struct SelectPlayer {
    int ID = 0;
    int PlayerID1 = 0, PlayerID2 = 0, PlayerID3 = 0, PlayerID4 = 0;
    RECORD(SelectPlayer, ID, PlayerID1, PlayerID2, PlayerID3, PlayerID4)
    TABLE("SELECTPLAYER", KEY(ID))
};

// Two teams and two countries beside the four players.
struct TicTacToe {
    int ID = 0;
    int PlayerID1 = 0, PlayerID2 = 0, PlayerID3 = 0, PlayerID4 = 0;
    int TeamID1 = 0, TeamID2 = 0;
    int Country1 = 0, Country2 = 0;
    RECORD(TicTacToe, ID, PlayerID1, PlayerID2, PlayerID3, PlayerID4, TeamID1, TeamID2, Country1, Country2)
    TABLE("TICTACTOE", KEY(ID))
};

// The table is called NAMECLUBEVENT, unlike the struct.
struct NameClub {
    int ID = 0;
    std::string TeamName;
    std::string NewName;
    RECORD(NameClub, ID, TeamName, NewName)
    TABLE("NAMECLUBEVENT", KEY(ID))
};

// Carries its own name, position and rating, so it can be read without a second lookup.
struct PlayerEvent {
    int ID = 0;
    std::string Name;
    std::string DisplayName;
    int TeamID = 0;
    std::string Position;
    int OVR = 0;
    int Nation = 0;
    RECORD(PlayerEvent, ID, Name, DisplayName, TeamID, Position, OVR, Nation)
    TABLE("PLAYEREVENT", KEY(ID))
};
