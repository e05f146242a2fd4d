#include "rewards/shown/CardRewardItem.h"

#include "base/Numbers.h"
#include "motion/Tween.h"

COMPONENT(CardRewardItem, Component, FIELDS(tmpCountCoinOrGem, tmpCountCoinOrGemTitle, imgRewardCoinOrGem, ltImgCoinGem, AnimObj))
COMPONENT(CardItemRewardPlayer, Component, FIELDS(pbPlayer, AnimObj))

void CardRewardItem::SetData(int idx, int count) {
    static constexpr const char* titles[] = {"Cash", "Gold", "GK", "DF", "MF", "FW", "EXP"};
    if (idx < 0 || idx >= std::ssize(titles)) return;
    imgRewardCoinOrGem->SetPicture(ltImgCoinGem.at(static_cast<std::size_t>(idx)));
    tmpCountCoinOrGem->SetText("x" + FormatNumber(count));
    tmpCountCoinOrGemTitle->SetText(titles[idx]);
}

std::string CardRewardItem::FormatNumber(int number) { return N0(number); }

void CardRewardItem::TweeningIn() {
    rect().SetLocalPosition({50, 30});
    Tween::Move(*this, {0, 0}, 0.5).Ease(Ease::OutCubic);
    Tween::Scale(*this, 1, 0.5).From(0).Ease(Ease::OutBack);
}
