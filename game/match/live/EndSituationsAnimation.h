#pragma once
#include "scene/Routine.h"
#include "ui/Group.h"

// The logo wipe: the window through which the match is seen slides away, and comes back from the other side.
class EndSituationsAnimation : public Component {
public:
    void StartOnEnable();

private:
    Routine Wipe();
    Ref<Object> unMaskRectTransform, logoRectTransform, objLogo;
    Ref<CutOut> cover;
    REFLECTED
};
