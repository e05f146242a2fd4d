#pragma once
#include "scene/Component.h"

// The position tabs over the squad list.
class TabPosSquadlist : public Component {
public:
    void CLickTab(int k);  // all, goalkeepers, defenders, midfielders, forwards

private:
    REFLECTED
};
