/*
 * Plain row types that carry missions and mail between the database and the repositories. In each,
 * RECORD lists the fields that belong to the stored row and TABLE names the table, with its key
 * where one is declared. A field that is added to a struct but not to its RECORD stays in memory
 * only. The mission texts are kept in the row itself, one column for each language.
 */
#pragma once
// Rows of the missions and of the mailbox.
#include <string>

#include "storage/Database.h"

struct MainMission {
    int ID = 0;
    int TYPE = 0;
    std::string ENGLISH, VIETNAMESE, PORTUGUES, ARABIC, TURKISH, FRENCH, SPAINISH, JAPAN, KOREA, BRAZIL, CHINESE;
    int TARGET = 0;
    int COMPLETED = 0;
    int COIN = 0;
    int GEM = 0;
    int STATUS = 0;
    int CLAIM = 0;
    RECORD(MainMission, ID, TYPE, ENGLISH, VIETNAMESE, PORTUGUES, ARABIC, TURKISH, FRENCH, SPAINISH, JAPAN, KOREA, BRAZIL, CHINESE, TARGET,
           COMPLETED, COIN, GEM, STATUS, CLAIM)
    TABLE("MAINMISSION", KEY(ID))
};

// One step (ID) of the main mission TYPE.
struct MissionMainIncrease {
    // Numbers the step within its mission, so it's not unique by itself. TABLE declares no key
    // here.
    int ID = 0;
    int TYPE = 0;
    std::string ENGLISH, VIETNAMESE, PORTUGUES, ARABIC, TURKISH, FRENCH, SPAINISH, JAPAN, KOREA, BRAZIL, CHINESE;
    int TARGET = 0;
    int COIN = 0;
    int GOLD = 0;
    RECORD(MissionMainIncrease, ID, TYPE, ENGLISH, VIETNAMESE, PORTUGUES, ARABIC, TURKISH, FRENCH, SPAINISH, JAPAN, KOREA, BRAZIL, CHINESE,
           TARGET, COIN, GOLD)
    TABLE("MissionMainIncrease")
};

struct DailyMission {
    int ID = 0;
    int TYPE = 0;
    std::string ENGLISH, VIETNAMESE, PORTUGUES, ARABIC, TURKISH, FRENCH, SPAINISH;
    int TARGET = 0;
    int COMPLETED = 0;
    int COIN = 0;
    int STATUS = 0;
    int CLAIM = 0;
    // These languages follow CLAIM in the RECORD list too, unlike in the other mission rows.
    std::string JAPAN, KOREA, BRAZIL, CHINESE;
    int POINT = 0;  // towards the day's chests
    RECORD(DailyMission, ID, TYPE, ENGLISH, VIETNAMESE, PORTUGUES, ARABIC, TURKISH, FRENCH, SPAINISH, TARGET, COMPLETED, COIN, STATUS,
           CLAIM, JAPAN, KOREA, BRAZIL, CHINESE, POINT)
    TABLE("DAILYMISSION", KEY(ID))
};

struct DailyEventMission {
    int ID = 0;
    int TYPE = 0;
    std::string ENGLISH, VIETNAMESE, PORTUGUES, ARABIC, TURKISH, FRENCH, SPAINISH, JAPAN, KOREA;
    int TARGET = 0;
    int COMPLETED = 0;
    int COIN = 0;
    // Takes the place that GEM has in MainMission: this row pays coins and these points.
    int WINTERPOINT = 0;
    int STATUS = 0;
    int CLAIM = 0;
    RECORD(DailyEventMission, ID, TYPE, ENGLISH, VIETNAMESE, PORTUGUES, ARABIC, TURKISH, FRENCH, SPAINISH, JAPAN, KOREA, TARGET, COMPLETED,
           COIN, WINTERPOINT, STATUS, CLAIM)
    TABLE("DAILYEVENTMISSION", KEY(ID))
};

// The lists are JSON arrays of numbers, one entry for each tier.
struct MissionStarPass {
    int ID = 0;
    int TypeStarPass = 0;
    int TypeTime = 0;
    int TypeMission = 0;
    std::string NameMission;
    // The entry at one index of ListTarget, ListStateClaim and ListExpClaim belongs to the same
    // tier.
    std::string ListTarget;
    // The number of tiers. A reset builds the new state list from it, not from ListTarget.
    int LengthTarget = 0;
    // One value for all tiers. With targets [5,10,20], a progress of 12 reaches the first two.
    int Progress = 0;
    // The state of each tier: 0 below the target, 1 to be claimed, 2 claimed.
    std::string ListStateClaim;
    std::string ListExpClaim;
    RECORD(MissionStarPass, ID, TypeStarPass, TypeTime, TypeMission, NameMission, ListTarget, LengthTarget, Progress, ListStateClaim,
           ListExpClaim)
    TABLE("MissionStarPassNew", AUTOKEY(ID))
};

struct MailBox {
    int ID = 0;
    int CASH = 0;
    int GEM = 0;
    int TACTICBOOK = 0;
    int BOND = 0;
    // Ids of players, separated by commas.
    std::string LISTPLAYER;  // "7412,7052"
    std::string EXP;         // goalkeepers, defenders, midfielders, forwards: "0,0,0,0"
    std::string TICKET;      // standard, silver, gold: "0,0,0"
    std::string NAME;
    std::string INFOR;
    std::string DATE;
    int READED = 0;
    int CLAIM = 0;
    RECORD(MailBox, ID, CASH, GEM, TACTICBOOK, BOND, LISTPLAYER, EXP, TICKET, NAME, INFOR, DATE, READED, CLAIM)
    TABLE("MailBox", AUTOKEY(ID))
};
