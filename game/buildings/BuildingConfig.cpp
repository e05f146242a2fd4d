/*
 * Holds the fixed data of the club's buildings and answers what an upgrade costs and how long it
 * takes. The three text arrays are indexed by building id, the upgrade table by the level that is
 * being left. The cost functions share one path: Leaving picks the row, then the id picks the
 * column and, for coins, a factor. Nothing here changes at run time, so the functions can be
 * called in any order.
 */
#include "buildings/BuildingConfig.h"

// The position in the list is the building's id, so a new name has to go where TypeBuilding puts
// its building. The array's size is fixed by count: one entry too many doesn't compile, but one
// too few leaves a null pointer at the end. The text itself is the key, so a changed letter asks
// the language table for another entry.
const std::array<const char*, BuildingConfig::count> BuildingConfig::BuildingNames{"Stadium",
                                                                                   "Management",
                                                                                   "Energy",
                                                                                   "Youth Academy",
                                                                                   "Training House",
                                                                                   "Club Award",
                                                                                   "Hospital",
                                                                                   "Entertaiment Center",
                                                                                   "Goalkeeper Material Center",
                                                                                   "Defender Material Center",
                                                                                   "Midfielder Material Center",
                                                                                   "Foward Material Center",
                                                                                   "Event Center",
                                                                                   "Upgrade Center",
                                                                                   "Locker Room"};

// Same order as BuildingNames. The colour tags belong to the key, so they have to stay the same
// here and in the language table. Two buildings may share a key, as the Hospital and the Event
// Center do.
const std::array<const char*, BuildingConfig::count> BuildingConfig::BuildingDescribe{
    "Manage the football field and qualify to compete in <color=#FFFFFF>new leagues</color>",
    "Manage your team, increase the <color=#FFFFFF>number of players</color>",
    "Manage the <color=#FFFFFF>amount of energy</color> you can use",
    "Your youth team, where you <color=#FFFFFF>create new talents</color>",
    "Upgrade your Tactical, <color=#FFFFFF>bringing strength</color> to the team",
    "Show off the titles your team has received",
    "Coming soon",
    "<color=#FFFFFF>Get free Cash</color>, help the team develop further",
    "<color=#FFFFFF>Get free Goalkeeper EXP</color>, help you upgrade your Goalkeeper Player",
    "<color=#FFFFFF>Get free Defender EXP</color>, help you upgrade your Defend Player",
    "<color=#FFFFFF>Get free Midfielder EXP</color>, help you upgrade your Midfield Player",
    "<color=#FFFFFF>Get free Foward EXP</color>, help you upgrade your Foward Player",
    "Coming soon",
    "Increases the <color=#FFFFFF>condition of player</color> with each match",
    "Increase the <color=#FFFFFF>condition's stat increase rate</color>"};

// Each caption stands beside the figure that BuildingLogic::GetNumeralBuilding gives for the same
// id. If what a building gives is changed there, its caption has to change here.
const std::array<const char*, BuildingConfig::count> BuildingConfig::BuildingInfo{
    "Capacity:", "Number of Player:", "Energy:", "Bonus",   "Training Slot:", "Bonus", "Bonus", "Cash Per Hour:",
    "GK Exp:",   "DF Exp:",           "MF Exp:", "FW Exp:", "Bonus",          "Bonus", "Bonus"};

namespace {

// The Stadium costs four times the usual coins, Energy twice. The Stadium and the Training House are the slow ones.
struct Upgrade {
    // The field coins is a base that listCost multiplies, while coinsOfTrainingHouse is the full
    // price. The gems pay for the whole wait: they depend on the level alone, not on the minutes
    // that are left.
    int coins, coinsOfTrainingHouse, slowGems, gems, slowMinutes, minutes;
};
// Row 0 is the upgrade from level 0 to 1, row 29 the one from 29 to 30. A row left out would still
// compile and fill the end with zeros, which makes the last upgrade free and immediate, so
// topLevel and the rows must change together.
constexpr std::array<Upgrade, BuildingConfig::topLevel> upgrades{{{750, 6000, 5, 3, 5, 5},
                                                                  {1000, 9000, 10, 5, 20, 10},
                                                                  {1250, 12000, 15, 7, 30, 15},
                                                                  {1500, 15000, 30, 15, 60, 30},
                                                                  {2000, 18000, 45, 20, 90, 45},
                                                                  {2250, 21000, 60, 30, 120, 60},
                                                                  {2500, 24000, 75, 35, 150, 75},
                                                                  {3000, 27000, 90, 45, 180, 90},
                                                                  {3250, 30000, 105, 50, 210, 105},
                                                                  {3500, 33000, 120, 60, 240, 120},
                                                                  {3750, 36000, 150, 75, 300, 150},
                                                                  {4250, 39000, 180, 90, 360, 180},
                                                                  {4500, 42000, 210, 105, 420, 210},
                                                                  {4750, 45000, 240, 120, 480, 240},
                                                                  {5250, 48000, 270, 135, 540, 270},
                                                                  {5500, 51000, 300, 150, 600, 300},
                                                                  {5750, 54000, 330, 165, 660, 330},
                                                                  {6000, 57000, 360, 180, 720, 360},
                                                                  {6500, 60000, 390, 195, 780, 390},
                                                                  {7000, 66000, 420, 210, 840, 420},
                                                                  {7750, 72000, 450, 225, 900, 450},
                                                                  {8500, 78000, 480, 240, 960, 480},
                                                                  {9000, 84000, 510, 255, 1020, 510},
                                                                  {9750, 90000, 540, 270, 1080, 540},
                                                                  {10250, 96000, 570, 285, 1140, 570},
                                                                  {11000, 102000, 630, 315, 1260, 630},
                                                                  {11500, 108000, 690, 345, 1380, 690},
                                                                  {12250, 114000, 750, 375, 1500, 750},
                                                                  {13000, 120000, 810, 405, 1620, 810},
                                                                  {13750, 125000, 870, 435, 1740, 870}}};

// Level 30 has no upgrade of its own and gets row 29 again, so a price can still be asked for at
// the top. Nothing catches a negative level here: at() throws on it. BuildingLogic::Level keeps
// its result between 0 and 30.
const Upgrade& Leaving(int level) { return upgrades.at(std::min(level, BuildingConfig::topLevel - 1)); }
// Decides the wait and the gems together, so that both come from the same pair of columns. Energy
// costs more coins but isn't slow.
bool IsSlow(int id) { return id == TypeBuilding::Stadium || id == TypeBuilding::TrainingHouse; }

}  // namespace

// The Training House has its own column because its prices don't follow the others by a fixed
// factor: 6000 against 750 at level 0 is eight times, 9000 against 1000 at level 1 nine times.
int BuildingConfig::listCost(int id, int level) {
    if (id == TypeBuilding::TrainingHouse) return Leaving(level).coinsOfTrainingHouse;
    // At level 0 the base is 750: the Stadium costs 3000 coins, Energy 1500 and the other
    // buildings that get here 750.
    return Leaving(level).coins * (id == TypeBuilding::Stadium ? 4 : id == TypeBuilding::Energy ? 2 : 1);
}

// Leaving level 5 takes 60 gems for the Stadium and 30 for Management.
int BuildingConfig::listCostSpeed(int id, int level) { return IsSlow(id) ? Leaving(level).slowGems : Leaving(level).gems; }
// Leaving level 5 takes 120 minutes for the Training House and 60 for Energy. At level 0 both
// columns hold 5.
int BuildingConfig::listTime(int id, int level) { return IsSlow(id) ? Leaving(level).slowMinutes : Leaving(level).minutes; }
