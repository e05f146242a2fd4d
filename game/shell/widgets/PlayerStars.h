// A player's star rank: as many full stars as he has, the others empty.
#pragma once
#include "state/common/HomeAsset.h"
#include "ui/Image.h"

inline void ShowPlayerStars(const std::vector<Ref<Image>>& stars, int rank) {
    for (const auto& star : stars) star->SetPicture(HomeAsset::stars.at(rank-- > 0 ? 2 : 0));
}
