#pragma once
#include "scene/Component.h"

class ItemRank;

// What winning a cup gives, as a row of cells.
class CupRewardCells : public Component {
public:
    void SetReward(int indexMode);

private:
    std::vector<Ref<ItemRank>> listobjFirstRanked;
    REFLECTED
};
