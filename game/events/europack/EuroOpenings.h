#pragma once
#include "shell/frames/PriceTag.h"

// What is left of the European pack, and its three openings. One that can't be had any more is sold out.
class EuroOpenings : public Component {
public:
    void LoadData();

private:
    Ref<Text> txtnumberRemain, txtNumberRemainGold;
    std::vector<Ref<PriceTag>> buttons;  // for less, one, five
    std::vector<Ref<Object>> soldOut;
    REFLECTED
};
