// An agent's five ratings, each with its chance.
#pragma once
#include "scene/Component.h"

class PopupAgentProbability : public Component {
public:
    void SetDataPopupProbability(int idx);  // what is no tier changes nothing

private:
    std::vector<Ref<class Text>> tmpOVR, tmpChance;
    std::vector<Ref<class CountBar>> bars;
    REFLECTED
};
