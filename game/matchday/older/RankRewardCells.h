// What an opponent pays for the ranks B, A and S, as the earlier screens tell it.
#pragma once
#include "scene/Component.h"

class ItemRank;
struct RankBonus;

class RankRewardCells : public Component {
public:
    void Show(const RankBonus& bonus, int ranksReceived);

private:
    std::vector<Ref<ItemRank>> itemRw;
    REFLECTED
};
