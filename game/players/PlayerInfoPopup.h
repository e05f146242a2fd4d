#pragma once
#include "scene/Component.h"

// Everything about one player.
class PlayerInfoPopup : public Component {
public:
    // By his place in the squad list.
    void SetDataFootballer(int ind, bool activeDot);
    REFLECTED
};
