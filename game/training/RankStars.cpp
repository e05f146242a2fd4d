/*
 * Gives the first count children star picture 2 and the others picture 0.
 */
#include "training/RankStars.h"

#include "state/common/HomeAsset.h"
#include "ui/Image.h"

COMPONENT(RankStars, Component)

void RankStars::Set(int count) {
    for (const auto& star : object().Children()) star->Find<Image>()->SetPicture(HomeAsset::stars.at(count-- > 0 ? 2 : 0));
}
