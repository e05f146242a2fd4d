#pragma once
#include "ui/Text.h"

// Tells that a player has a new skill.
class PopupCompleted : public Component {
public:
    void SetData(const std::string& skillName);

private:
    Ref<Text> tmpInfo;
    REFLECTED
};
