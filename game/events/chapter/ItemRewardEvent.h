#pragma once
#include "ui/Text.h"

class ClaimBox;
class RewardCells;

// One of the chapter event's nine packs.
class ItemRewardEvent : public Component {
public:
    void SetData(int slot);
    void ClaimPack();

private:
    Ref<Text> txtCaption;
    Ref<RewardCells> cells;
    Ref<ClaimBox> claimBox;
    int numberList = 0;
    REFLECTED
};
