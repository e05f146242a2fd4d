#pragma once
#include "ui/Image.h"
#include "ui/Text.h"

// A reward on the level-up popup.
class RewardLevelUpItem : public Component {
public:
    // `ltReward` is the look: 0 an amount of the kind `ltIndex`, 1 a new formation, 2 a new tactic; these two have a number and a name.
    void SetData(int ltIndex, int ltReward, int quantity, int indexFat, const std::string& nameFormation);

private:
    Ref<Image> imgReward;
    Ref<Text> tmpQuantity, tmpFormation;
    std::vector<Picture> ltImgReward;  // energy, coins, gems
    REFLECTED
};
