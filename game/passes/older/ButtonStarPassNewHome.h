// The second star pass's button for the hub. It opens nothing.
#pragma once
#include "ui/Layout.h"

class ButtonStarPassNewHome : public Component {
public:
    void CheckDot();  // after a visit to the pass: the hub shows what was claimed, and the dot goes off

private:
    Ref<Object> dot;
    REFLECTED
};
