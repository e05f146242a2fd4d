#pragma once
#include "ui/Image.h"
#include "ui/Text.h"

// How high the side presses. It only moves a line across the pitch.
class ControlBoardSlider : public Component {
public:
    int haft = 1;  // 1 while the user defends the left goal, else -1
    void OnUpdateSlider(float value);

private:
    Ref<Text> detailText;
    Ref<Image> backgroundFill;
    REFLECTED
};
