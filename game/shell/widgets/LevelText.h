#pragma once
#include "scene/Component.h"

// When the ScreenButton around it opens: "Level 25" in the player's language.
class LevelText : public Component {
    void OnCreate() override;
    void Show();
    REFLECTED
};
