// The bar of the match points, with its three tiers, and the letter that it reached.
#pragma once
#include "motion/Tween.h"
#include "ui/Image.h"
#include "ui/Text.h"

class RankedRewards : public Component {
public:
    void StarAnim(int points, bool win);  // only a win unlocks tiers
    void SkipAnim() { stamp.Complete(); }

private:
    Ref<Image> imgPoint, imgRank;
    Ref<Text> tmpRanked, tmpPoint;
    std::vector<Ref<Image>> imgRankBar;  // B, A, S
    std::vector<Ref<Text>> barPoints;
    std::vector<Ref<Object>> unlocked;
    Tween stamp;
    REFLECTED
};
