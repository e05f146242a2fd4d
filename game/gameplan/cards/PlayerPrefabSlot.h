// Marks a slot of a pitch with the name of its position, in the colour of its line.
#pragma once
#include "ui/Text.h"

class PlayerPrefabSlot : public Component {
public:
    void SetDataSlot(int role);
    static Color ColorOf(int role);

private:
    Ref<Text> lblName, txtRoleBelow;
    REFLECTED
};
