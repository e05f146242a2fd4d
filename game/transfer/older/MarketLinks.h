// Buttons that lead to the older market's other screens, each by its name: MYTEAM, OTHERTEAM or SCOUTING.
#pragma once
#include "ui/Layout.h"

class MarketLinks : public Component {
public:
    void ButtonFunctionCall(Ref<Object> button);

private:
    void OnCreate() override;  // a button rests while the game has no such screen

    std::vector<Ref<class Button>> ltBtn;
    REFLECTED
};
