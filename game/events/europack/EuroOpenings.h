#pragma once
#include "ui/Text.h"

class ButtonSwitch;

// What is left of the European pack, and its three openings. One that can't be had any more turns grey.
class EuroOpenings : public Component {
public:
    void LoadData();

private:
    Ref<Text> txtnumberRemain, txtNumberRemainGold;
    std::vector<Ref<ButtonSwitch>> buttons;
    REFLECTED
};
