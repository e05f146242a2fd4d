// What an opponent pays for the ranks B, A and S.
#pragma once
#include "scene/Component.h"

class ItemRank;
struct MatchPreview;
struct RankBonus;

class RankRewardCells : public Component {
public:
    void Show(const MatchPreview& preview);
    void Show(const RankBonus& bonus, int ranksReceived);

private:
    std::vector<Ref<ItemRank>> itemRw;
    REFLECTED
};
