#pragma once
#include "shell/frames/PriceTag.h"

// What is left of a league's all-stars, and the three ways to draw them. It stands on the page, and again beside the whole team.
class ItemChapter : public Component {
public:
    void LoadData(int chapter);

private:
    Ref<Text> txtnumberRemain, txtNumberRemainGold;
    std::vector<Ref<PriceTag>> buttons;  // for less, one, five
    std::vector<Ref<Object>> soldOut;
    REFLECTED
};
