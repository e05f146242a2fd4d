/*
 * Shows the match points as a bar, marks the tiers they reach and stamps the letter of the highest
 * one. The points alone choose the letter, while a win decides whether tiers and letter appear
 * unlocked.
 */
#include "matchday/result/RankedRewards.h"

#include "base/Numbers.h"

COMPONENT(RankedRewards, Component, FIELDS(imgPoint, imgRank, tmpRanked, tmpPoint, imgRankBar, barPoints, unlocked))

namespace {
struct Tier {
    int points;
    const char *letter, *color, *look;
};
// Must ascend: the loop keeps the last tier reached, and the last threshold is the full bar. The
// thresholds match those in MatchPoints::RankOf.
constexpr std::array<Tier, 3> Tiers{{{800, "B", "#96c98d", "rankB"}, {3000, "A", "#74bbdc", "rankA"}, {6000, "S", "#ffed56", "rankS"}}};
}  // namespace

void RankedRewards::StarAnim(int points, bool win) {
    // Below 800 this stays at B. A win with 3500 points unlocks B and A, shows A and fills 3500 /
    // 6000, about 0.58.
    const Tier* reached = &Tiers.front();
    for (std::size_t i = 0; i < Tiers.size(); i++) {
        const bool isReached = points >= Tiers[i].points;
        if (isReached) reached = &Tiers[i];
        barPoints.at(i)->SetText(N0(Tiers[i].points));
        imgRankBar.at(i)->SetLook(isReached && win ? Tiers[i].look : "rankLocked");
        unlocked.at(i)->SetActive(isReached && win);
    }
    tmpPoint->SetText(N0(points));
    imgPoint->SetFill(static_cast<float>(points) / static_cast<float>(Tiers.back().points));
    // A defeat may well reach a high one. Nobody celebrates it.
    imgRank->SetLook(win ? reached->look : "rankLocked");
    tmpRanked->SetText(std::string("<color=") + (win ? reached->color : "#7C8F86") + ">" + reached->letter + "</color>");
    if (win)
        stamp = Tween::Scale(imgRank, 1, 0.5).From(0).Delay(0.25).Ease(Ease::OutBack);
    else
        imgRank->rect().SetScale(0.6f);
}
