/*
 * Draws each pass in one of three states, for sale, claimable or claimed, and pays the day's
 * reward on a click. Cells and buttons are matched to MonthlyPass::All() by index. A sale runs
 * through the price button, a claim through Claim, and both end in StoreScreen::ShowGrant when
 * they succeed.
 */
#include "shop/monthly/PanelMonthlyPassStore.h"

#include "shell/sound/SoundMaster.h"
#include "shop/monthly/MonthlyPass.h"
#include "shop/store/PopupStore.h"
#include "shop/store/StoreScreen.h"

COMPONENT(PanelMonthlyPassStore, StorePanel,
          FIELDS(bonusCells, dailyCells, listBtnTake, listBtnClaim) HANDLERS(ClickClaimSilver, CLickClaimGolden))

void PanelMonthlyPassStore::Refresh() {
    for (std::size_t i = 0; i < MonthlyPass::All().size(); i++) {
        const MonthlyPass& pass = MonthlyPass::All()[i];
        const bool isTaken = pass.IsTaken(), canClaim = pass.CanClaim();
        bonusCells.at(i)->Show(pass.bonus, isTaken);
        // On the day of purchase a pass is taken but can't be claimed, so this flag is set and the
        // button reads "Claimed".
        dailyCells.at(i)->Show(pass.daily, isTaken && !canClaim);
        listBtnTake.at(i)->object().SetActive(!isTaken);
        listBtnTake.at(i)->SetOffer(pass.GetOffer(), [](const Purchase& purchase) { StoreScreen::ShowGrant(purchase.reward); });
        ButtonSwitch& claim = *listBtnClaim.at(i);
        claim.object().SetActive(isTaken);
        canClaim ? claim.SwitchToGreen() : claim.SwitchToGray();
        claim.Label()->SetKey(canClaim ? "Claim" : "Claimed");
    }
}

void PanelMonthlyPassStore::Claim(int type) {
    SoundMaster::SoundClick();
    const Purchase claim = MonthlyPass::Get(type).Claim();
    if (claim) return StoreScreen::ShowGrant(claim.reward);
    // SoldOut here means that CanClaim was false, hence the wording of its own.
    PopupStore::ShowNotice(claim.refusal == Purchase::Refusal::SoldOut ? "You have claimed today" : claim.Notice());
}
