#pragma once
#include "base/Pending.h"
#include "data/PlayerRows.h"
#include "scene/Component.h"

// Offers players of the squad to compare the shown one with.
class ComparePlayerPanel : public Component {
public:
    static inline Ref<ComparePlayerPanel> Instance;
    void FillPlayerCompare(int /*idx*/) { PENDING(void(), "players to compare with"); }
    // Compares with him, and closes.
    void Choose(const Footballer& /*footballer*/, bool /*isGk*/) { PENDING(void(), "comparing players"); }
};
