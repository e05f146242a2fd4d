/*
 * Shows one pass's reward for the day, claims it on a click and hands control back to
 * PopupNewHomeController for the next.
 */
#include "shop/monthly/PopupRewardMonthlyPass.h"

#include "shop/monthly/MonthlyPass.h"
#include "shop/monthly/PopupNewHomeController.h"

COMPONENT(PopupRewardMonthlyPass, Component, FIELDS(txtNameTypeMonthlyPass, imgPass, itemReward) HANDLERS(ClickClaimReward))

void PopupRewardMonthlyPass::InitDataPanel(int typeMonthlyPass) {
    _typeMonthlyPass = typeMonthlyPass;
    const bool isSilver = typeMonthlyPass == 1;
    txtNameTypeMonthlyPass->SetKey(isSilver ? "Silver Pass Daily Reward" : "Golden Pass Daily Reward");
    imgPass->SetPicture(isSilver ? "shop/pass-silver" : "shop/pass-golden");
    // The first kind alone is shown, which is enough while a daily reward has one kind: 60 gems or
    // 2 gold.
    const auto [kind, amount] = MonthlyPass::Get(typeMonthlyPass).daily.Amounts().front();
    itemReward->SetReward(kind, amount, ItemRank::noRoute);
}

void PopupRewardMonthlyPass::ClickClaimReward() {
    const Purchase claim = MonthlyPass::Get(_typeMonthlyPass).Claim();
    object().SetActive(false);
    if (claim) claim.reward.Show();
    // One that couldn't be paid doesn't come straight back: it has no other way out.
    if (claim.refusal == Purchase::Refusal::Failed) return;
    // With both passes waiting, the claim of pass 1 marks its day, so this opens the popup again
    // for pass 2.
    PopupNewHomeController::Instance->ShowNextReward();
}
