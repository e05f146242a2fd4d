#include "shell/widgets/StrengthStars.h"

#include "state/common/HomeAsset.h"

std::array<int, 5> StrengthStars::Of(int strength) {
    static constexpr int thresholds[] = {1501, 1701, 1801, 1901, 2001, 2201, 2501, 2801};  // each one half more
    // The first one lights half of the second star, the second the other half, and so on.
    int halves = 2;
    for (const int threshold : thresholds) halves += strength >= threshold;
    std::array<int, 5> stars{};
    for (int& star : stars) {
        star = std::min(halves, 2);
        halves -= star;
    }
    return stars;
}

void StrengthStars::Show(const std::vector<Ref<Image>>& stars, int strength) {
    const auto code = Of(strength);
    for (std::size_t i = 0; i < std::min(stars.size(), code.size()); i++) stars[i]->SetPicture(HomeAsset::stars.at(code[i]));
}
