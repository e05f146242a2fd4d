// Personalities: one of two for each of the first five stars, in order and for good. The last two make the team role.
#pragma once
#include "data/players/PlayerRows.h"

struct PersonalityLogic {
    static constexpr int picks = 5;
    enum class Side { None, Left, Right };
    struct Pick {
        int star = 0;
        Side side = Side::None;
        int Option() const { return 2 * star - (side == Side::Left ? 2 : 1); }  // its place among the ten
    };

    static Side Picked(const FootballerTeamRole& row, int star);
    static int PickCount(const FootballerTeamRole& row);
    static int OpenStar(const FootballerTeamRole& row);  // whose pick is next; 0 if none is
    // The row as it would be after that pick. Without a matching team role he has none.
    static FootballerTeamRole With(FootballerTeamRole row, Pick pick);
    // What a team role gives: percent of cash, players in better condition, points of team spirit.
    static std::array<int, 3> Effects(const TeamRole& role);

    // False, and nothing changes, unless it is the pick that is open.
    static bool Write(int footballerId, Pick pick);
};
