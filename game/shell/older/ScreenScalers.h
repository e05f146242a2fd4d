// Objects that take their scale from the screen's size.
#pragma once
#include "scene/Component.h"

// Shrinks on a screen smaller than 1920 x 1080, by the side that lacks more, and grows on one larger in both.
class ScaleByAspectRatio : public Component {
public:
    void AutoScale() { ExecuteScale(); }
    void ExecuteScale();
    static float ScaleFor(Vec2 screen);

private:
    void OnCreate() override { ExecuteScale(); }
    void OnStart() override { ExecuteScale(); }
    REFLECTED
};

// As high as the screen.
class HomePitchObject : public Component {
public:
    void AutoScale();

private:
    void OnCreate() override { AutoScale(); }
    void OnStart() override { AutoScale(); }
    void OnUpdate() override { AutoScale(); }
    REFLECTED
};
