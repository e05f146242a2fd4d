// One of three scouting packs: for its price the scout is back at once, and the pack is counted.
#pragma once
#include "scene/Component.h"

class ScoutingPackItem : public Component {
    void OnCreate() override;

    Ref<class IButtonToFinanceImpl> btnHandle;
    int ePack = 0, price = 0;
    bool inGems = false;
    REFLECTED
};

// The chances that each of them shows.
class PopupScoutingProbability : public Component {
public:
    void SetDataPopupProbability(int idx);  // what is no pack changes nothing

private:
    std::vector<Ref<class Text>> tmpPerct;
    REFLECTED
};
