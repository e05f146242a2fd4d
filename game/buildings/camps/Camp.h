// The five buildings that earn for every whole hour since they were last emptied, up to a cap. Hours go by the game's clock.
#pragma once
#include <span>

#include "base/time/DateTime.h"
#include "state/wallet/Purchase.h"

struct Building;

struct Camp {
    int id;
    RewardKind kind;
    const char* label;  // of what it earns; a key of the language table
    int cap;            // hours
    int Building::*column;
    DateTime (*emptied)();
    void (*setEmptied)(const DateTime&);

    static std::span<const Camp> All();
    static const Camp* Find(int id);  // none for another building

    int Hours() const;  // 0 to the cap
    int PerHour() const;
    int PerHour(int level) const;
    int Amount() const { return Hours() * PerHour(); }
    DateTime NextHour() const { return emptied().AddHours(Hours() + 1); }
    // Pays what is there and begins anew; the begun hour is lost. Gives the amount: with 0 nothing has changed.
    int Claim(bool isTracked) const;
};

// Five hours of the entertainment centre on top of what it has earned: twice a day for energy, once for nothing.
struct QuickEarn {
    enum Way { ForEnergy, Free };
    static constexpr int hours = 5, energy = 15;

    static int Amount();
    static int UsesLeft(Way way);
    static bool CanBeTaken(Way way);
    static int Take(Way way);  // the coins paid; 0 if it was refused
};
