// Levels and upgrades of the buildings. One upgrade runs at a time, by the game's clock; everything is read from the save at each call.
#pragma once
#include <string>

#include "base/time/DateTime.h"
#include "buildings/BuildingConfig.h"
#include "state/wallet/Purchase.h"

struct BuildingLogic {
    static int Level(int id);
    static bool IsAtTop(int id) { return Level(id) == BuildingConfig::topLevel; }
    static std::string GetNumeralBuilding(int id, int level);  // what it gives at that level; "None" if nothing
    // "56/125": players, and the capacity at this level of Management. No rule refuses a further one.
    static std::string SquadCount(std::ptrdiff_t players, int level = Level(TypeBuilding::Management));
    static std::string ConvertFromTime(TimeSpan time);  // "1h 1m 1s", without the parts that are 0

    enum class Status { Blocked = -1, Running, Free };  // blocked by another upgrade, or by the top level
    static Status StatusOf(int id);
    static Price PriceOf(int id) { return Price::Coins(BuildingConfig::listCost(id, Level(id))); }
    static Price SpeedUpPrice(int id) { return Price::Gems(BuildingConfig::listCostSpeed(id, Level(id))); }
    static TimeSpan Length(int id) { return TimeSpan::FromMinutes(BuildingConfig::listTime(id, Level(id))); }

    enum class Refusal { None, Busy, AboveStadium, NoDate, TooDear, Failed };
    static Refusal Start(int id);
    // Without the Stadium's rule and without missions; `mark` is stored with it.
    static Refusal StartPlainly(int id, const std::function<void()>& mark);
    static Refusal SpeedUp(int id);  // costs nothing if it is due

    // Of a running upgrade with this length. No time passes before the clock is synchronised, nor while it stands before the start.
    static TimeSpan Left(TimeSpan length);
    static std::string ShownLeft(TimeSpan length);  // dashes while nobody knows
    static bool FinishIfDue(int id);
};
