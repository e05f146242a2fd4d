// A <Bar> and its count. It starts at its value; a change that the player can see glides.
#pragma once
#include "motion/Tween.h"
#include "ui/Image.h"
#include "ui/Text.h"

class CountBar : public Component {
public:
    void Set(long long value, long long of);  // "2/5"; full when `of` is 0
    void SetShare(float share);               // 0 to 1, and the count stays
    void SetLook(std::string_view themeClass) { barFill->SetLook(themeClass); }

private:
    void OnDisable() override { firstSet.reset(); }
    Ref<Image> barFill;
    Ref<Text> barCount;
    std::optional<long> firstSet;  // the frame, since it was last shown
    Tween glide;
    REFLECTED
};
