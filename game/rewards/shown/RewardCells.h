// A whole Reward as a row of cells, players first.
//
//     <Include src="rewards/shown/RewardCells" field="cells" left="0" right="0" top="200" height="140"/>
//     cells->Show(reward);
#pragma once
#include "state/wallet/Reward.h"
#include "ui/Layout.h"

class RewardCells : public Component {
public:
    void Show(const Reward& reward, bool isReceived = false);
    void ShowOneOf(const std::vector<Reward>& outcomes);  // side by side, in their order

private:
    void Add(const Reward& reward, bool isReceived);
    Template cell;
    float cellSize = 140;
    REFLECTED
};
