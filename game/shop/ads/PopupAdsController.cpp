/*
 * Shows a paid gift in timed steps. Show fills in the picture and amount and hides the parts, then
 * the routine brings them back: the title after 0.3 s, the gift after 0.65 s and the way out after
 * 2.15 s.
 */
#include "shop/ads/PopupAdsController.h"

#include "base/Numbers.h"
#include "motion/Tween.h"
#include "rewards/shown/RewardIcon.h"
#include "shell/sound/SoundMaster.h"

COMPONENT(PopupAdsController, Component, FIELDS(tmpLevelUp, botPanel, line1, line2, btnClose, giftGroup, imgReward, txtNumberRewards))

void PopupAdsController::Show(const Reward& gift) {
    // Only the first kind is shown, which is enough for gifts of a single kind. A gift without an
    // amount would throw here.
    const auto [kind, amount] = gift.Amounts().at(0);
    imgReward->SetPicture(RewardIcon(kind));
    txtNumberRewards->SetText("x" + N0(amount));
    // Hidden again at each showing, as an earlier one leaves them active.
    for (const auto& part : {tmpLevelUp, botPanel, btnClose}) part->SetActive(false);
    PlayerAnimation();
}

Routine PopupAdsController::PlayerAnimation() {
    co_await Seconds{0.3};
    tmpLevelUp->SetActive(true);
    Tween::Scale(tmpLevelUp, 1, 0.26).From(0.6f).Ease(Ease::OutBack);
    co_await Seconds{0.35};
    ActiveAnimaBot();
    co_await Seconds{1.5};
    btnClose->SetActive(true);
}

void PopupAdsController::ActiveAnimaBot() {
    SoundMaster::SoundClick(UiSound::Reward);
    botPanel->SetActive(true);
    // The lines slide outside in, from 444 to 333 on either side, within one second.
    Tween::MoveX(line1, -333, 1).From(Vec2{-444, 0}).Ease(Ease::OutCubic);
    Tween::MoveX(line2, 333, 1).From(Vec2{444, 0}).Ease(Ease::OutCubic);
    Tween::Fade(giftGroup, 1, 0.5).From(0.0f);
}
