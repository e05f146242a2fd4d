/*
 * Describes the rows of four tables as plain structs. RECORD lists the fields that make up a row,
 * and TABLE names the table and its key. PlayerBuilding holds the user's own state, while Building
 * tells what a level gives, so a building's LEVEL leads to the Building row with that ID.
 */
#pragma once
// Rows of the club's buildings and of the coaches.
#include <string>

#include "storage/Database.h"

struct PlayerBuilding {
    int ID = 0;
    int LEVEL = 0;
    // 1 while an upgrade is running, otherwise 0.
    int UPGRADE = 0;
    std::string ENDTIME;
    RECORD(PlayerBuilding, ID, LEVEL, UPGRADE, ENDTIME)
    TABLE("PlayerBuilding", KEY(ID))
};

// What each building gives at level ID.
struct Building {
    // The level, not a building: one row covers all buildings at that level, with a column for
    // each.
    int ID = 0;
    int STADIUM = 0;
    int MANAGEMENT = 0;
    int ENERGY = 0;
    std::string YOUTHACADEMY;
    int TRAININGHOUSE = 0;
    std::string CLUBAWARD;
    std::string HOSPITAL;
    int ENTERTAIMENTCENTER = 0;
    int GOALKEEPERMATERIALCENTER = 0;
    int DEFENDERMATERIALCENTER = 0;
    int MIDFIELDERMATERIALCENTER = 0;
    int FOWARDMATERIALCENTER = 0;
    std::string EVENTCENTER;
    std::string UPGRADECENTER;
    int LOCKERROOM = 0;
    int COST = 0;
    int TIME = 0;
    int SPEEDUP = 0;
    RECORD(Building, ID, STADIUM, MANAGEMENT, ENERGY, YOUTHACADEMY, TRAININGHOUSE, CLUBAWARD, HOSPITAL, ENTERTAIMENTCENTER,
           GOALKEEPERMATERIALCENTER, DEFENDERMATERIALCENTER, MIDFIELDERMATERIALCENTER, FOWARDMATERIALCENTER, EVENTCENTER, UPGRADECENTER,
           LOCKERROOM, COST, TIME, SPEEDUP)
    TABLE("BUILDING", KEY(ID))
};

struct ExpCoachManager {
    // The coach's level, by which the row is looked up.
    int ID = 0;
    int EXP = 0;
    int TOME = 0;
    int BOOK = 0;
    RECORD(ExpCoachManager, ID, EXP, TOME, BOOK)
    TABLE("ExpCoachManager", KEY(ID))
};

struct Coach {
    int ID = 0;
    int TEAMID = 0;
    std::string TEAMNAME, COACHNAME, NATION, FORMATION, COLORHOME, COLORAWAY;
    RECORD(Coach, ID, TEAMID, TEAMNAME, COACHNAME, NATION, FORMATION, COLORHOME, COLORAWAY)
    TABLE("COACH", KEY(ID))
};
