#pragma once
#include "ui/Text.h"

// What leaving the game plan before the kick-off costs.
class QuitWarning : public Component {
    void OnEnable() override { SetTextWarning(); }
    void SetTextWarning();
    Ref<Text> tmpWarning, tmpSubE;
    REFLECTED
};
