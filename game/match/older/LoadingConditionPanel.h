#pragma once
#include "data/lineup/LineUp.h"
#include "ui/Layout.h"

// A smaller pitch with the eleven of the match cache and their form of the day.
class LoadingConditionPanel : public Component {
public:
    // The first slot of the layout gets the first player; the others get them from the last one backwards.
    void FillFootballerToPitch();

private:
    void OnEnable() override { FillFootballerToPitch(); }
    Template pbPlayer;
    Ref<Object> objContain;
    REFLECTED
};
