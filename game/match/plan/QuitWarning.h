#pragma once
#include "ui/Image.h"
#include "ui/Text.h"

// What leaving this kind of match costs.
class QuitWarning : public Component {
    void OnEnable() override { SetTextWarning(); }
    void SetTextWarning();
    Ref<Text> tmpWarning, tmpSubE;
    Ref<Image> imgCost;
    REFLECTED
};
