#pragma once
#include <string_view>

#include "gameplan/SlotPick.h"

// The formations' layouts, and the line-up of a club that the user doesn't manage.
struct FormationLogic {
    // The slots of a formation in the order of its layout. An index without a formation throws.
    static const Slots& GetFormation(int formationIndex);
    static const Slots& GetDefaultFormation() { return GetFormation(0); }
    // The formation of that name; 0 when there is none.
    static int IndexOf(std::string_view name);

    // Whoever changes the formation gets his eleven where it suits best. Without a change nobody moves.
    template <class Players>
    static void Change(Players& eleven, int before, int after) {
        if (before != after && eleven.size() == GetFormation(after).size())
            eleven = SlotPick::Reseated(eleven, SlotPick::InOrder(GetFormation(before)), SlotPick::InOrder(GetFormation(after)));
    }

    // The eleven of a club for these slots, in slot order.
    static DeckPlayers PickUpListTeamAway(int clubId, const Slots& slots);
};
