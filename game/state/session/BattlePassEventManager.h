#pragma once
#include "scene/Component.h"

// Tells the older pass's screen about its level.
class BattlePassEventManager : public Component {
public:
    static inline Ref<BattlePassEventManager> Instance;
    Event<> OnChangeExp;
    REFLECTED
};
