#pragma once
#include "scene/Component.h"

// "Level 25" in the player's language: when a feature opens.
class LevelText : public Component {
    void OnCreate() override;
    void Show();
    int level = 0;
    REFLECTED
};
