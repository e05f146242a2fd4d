// What an opponent pays for the ranks B, A and S.
#pragma once
#include "scene/Component.h"

class ItemRank;
struct MatchPreview;

class RankRewardCells : public Component {
public:
    void Show(const MatchPreview& preview);

private:
    std::vector<Ref<ItemRank>> itemRw;
    REFLECTED
};
