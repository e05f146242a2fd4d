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
