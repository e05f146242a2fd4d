#pragma once
#include <algorithm>

// A button that is held: nothing for a fifth of a second, then about ten points a second at any frame rate.
class HoldRepeat {
public:
    // The points of this frame. Single precision is part of the rule: with doubles a second has one point less at some rates.
    int Advance(float seconds) {
        constexpr float threshold = 0.2f;
        holdDuration += seconds;
        if (holdDuration < threshold) return 0;
        const int step = std::max(static_cast<int>((holdDuration - threshold) * 50), 1);
        holdDuration -= 0.1f * static_cast<float>(step);
        if (holdDuration > threshold) holdDuration -= static_cast<float>(step) / 10 * seconds;
        return step;
    }

private:
    float holdDuration = 0;
};
