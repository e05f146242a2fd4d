// A club's strength as five stars, as the cards of the next matches show it.
#pragma once
#include <array>
#include <vector>

#include "ui/Image.h"

struct StrengthStars {
    // By star: 0 empty, 1 half, 2 full.
    static std::array<int, 5> Of(int strength);
    static void Show(const std::vector<Ref<Image>>& stars, int strength);
};
