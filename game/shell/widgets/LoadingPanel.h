// A marker that turns for as long as it is shown.
//
//     <Include src="shell/widgets/LoadingPanel" field="loadingMarker" active="false"/>
#pragma once
#include "motion/Tween.h"

class LoadingPanel : public Component {
    void OnEnable() override { RotateRect(); }
    void OnDisable() override { turn.Cancel(); }
    void RotateRect();

    Ref<Object> rectRotate;
    float Speed = 1;  // seconds for one turn
    Tween turn;
    REFLECTED
};
