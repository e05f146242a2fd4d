/*
 * Fills a card with a reward's icon, grouped count and title, and plays its entrance. The overload
 * with an index only looks the kind up in a fixed list and passes it to the one that takes a kind.
 * A title comes from a short table here or, failing that, from ResourceTexts.
 */
#include "rewards/shown/CardRewardItem.h"

#include "base/Numbers.h"
#include "base/Texts.h"
#include "motion/Tween.h"
#include "rewards/shown/ResourceTexts.h"
#include "rewards/shown/RewardIcon.h"

COMPONENT(CardRewardItem, Component, FIELDS(tmpCountCoinOrGem, tmpCountCoinOrGemTitle, imgRewardCoinOrGem, AnimObj))
COMPONENT(CardItemRewardPlayer, Component, FIELDS(pbPlayer, AnimObj))

using enum RewardKind;
// The position is the index that callers pass: 0 is cash and 6 manager experience. Reordering the
// list changes what their numbers show.
static constexpr std::array kinds{Coins, Gems, GK, DF, MF, FW, ManagerExp};

static std::string TitleOf(RewardKind kind) {
    static const std::map<RewardKind, const char*> shortTitles{{GK, "GK"},
                                                               {DF, "DF"},
                                                               {MF, "MF"},
                                                               {FW, "FW"},
                                                               {ManagerExp, "EXP"},
                                                               {PassExp, "Star Pass"},
                                                               {Standard, "Standard contract"},
                                                               {Silver, "Silver contract"},
                                                               {Gold, "Gold contract"},
                                                               {Platinum, "Platinum contract"}};
    const auto found = shortTitles.find(kind);
    // Coins, for example, has no short title and takes the one from ResourceTexts, which has
    // already been looked up. A kind found in neither gets an empty title.
    return found == shortTitles.end() ? ResourceTexts::Of(kind).value_or(ResourceTexts{}).title : Texts::Find(found->second);
}

void CardRewardItem::SetData(int idx, int count) {
    if (idx >= 0 && idx < std::ssize(kinds)) SetData(kinds[idx], count);
}

void CardRewardItem::SetData(RewardKind kind, int count) {
    imgRewardCoinOrGem->SetPicture(RewardIcon(kind));
    tmpCountCoinOrGem->SetText("x" + FormatNumber(count));
    tmpCountCoinOrGemTitle->SetText(TitleOf(kind));
}

std::string CardRewardItem::FormatNumber(int number) { return N0(number); }

void CardRewardItem::TweeningIn() {
    // The card slides from this offset and ends at local position 0, 0, wherever it stood before.
    rect().SetLocalPosition({50, 30});
    Tween::Move(*this, {0, 0}, 0.5).Ease(Ease::OutCubic);
    Tween::Scale(*this, 1, 0.5).From(0).Ease(Ease::OutBack);
}
