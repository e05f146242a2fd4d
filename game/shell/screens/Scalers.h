// What adapts to the screen's size and shape.
#pragma once
#include "scene/Component.h"

class ScaleUi : public Component {
public:
    static inline Ref<ScaleUi> Instance;
    bool ipad = false;  // the canvas is as high as on a tablet
    void SetCanvasSize();

private:
    void OnStart() override { SetCanvasSize(); }
    REFLECTED
};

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
