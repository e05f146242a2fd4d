#pragma once
#include "ui/Text.h"

// Folds out the line-up's attack, defence, creativity, stamina, team spirit and chemistry.
class TacticalHolder : public Component {
public:
    void OnOpenTacticalHolder();
    void OnCloseTacticalHolder();

private:
    std::vector<Ref<Text>> listTacticalText;
    Ref<Text> txtChemistry;
    REFLECTED
};
