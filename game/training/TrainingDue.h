// Whom the gathered experience and the coins take to his next training level. A mark on his card says so, and the squad's dot.
#pragma once
#include "data/players/PlayerRows.h"
#include "state/preferences/ProfilePreferences.h"

class TrainingDue {
public:
    TrainingDue();  // as the wallet is now
    bool Is(const Footballer& player, const FootballerTeamRole& role) const;
    static bool HasAny();

private:
    Ints pools;
    std::int64_t coins;
};
