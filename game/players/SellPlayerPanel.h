#pragma once
#include "base/Pending.h"
#include "data/PlayerRows.h"
#include "scene/Component.h"

// The list of players to sell. Its cards ask whether they may be chosen, and report it.
class SellPlayerPanel : public Component {
public:
    static inline Ref<SellPlayerPanel> Instance;
    bool CanSelect() const { return PENDING(false, "selling: room for one more player"); }
    void PopupNotice(bool /*inLineUp*/) { PENDING(void(), "selling: why a player can't be chosen"); }
    void AddFootballerRelease(const Footballer& /*fb*/) { PENDING(void(), "selling: a player is chosen"); }
    void RemoveFootballerRelease(const Footballer& /*fb*/) { PENDING(void(), "selling: a player is no longer chosen"); }
};
