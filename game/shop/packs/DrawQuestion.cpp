/*
 * Holds an offer between the question and the answer. Ask stores it and opens one of two panels,
 * and Take then buys that stored offer, so Ask has to come first.
 */
#include "shop/packs/DrawQuestion.h"

#include "shell/widgets/Overlay.h"
#include "shop/store/StoreScreen.h"

COMPONENT(DrawQuestion, Component, FIELDS(panelObjConfirm, panelNotEnough, txtQuestion, btnBuy) HANDLERS(GotoStore))

void DrawQuestion::Ask(Offer wanted, int players) {
    if (!wanted.inStock()) return;
    offer = std::move(wanted);
    // An offer that is too dear goes straight to the other panel, without a question.
    if (!offer.price.CanBePaid()) return panelNotEnough->SetActive(true);
    txtQuestion->SetKey(players == 1 ? "Draw one of the remaining players?" : "Draw five of the remaining players?");
    btnBuy->SetPrice(offer.price.amount);
    panelObjConfirm->SetActive(true);
}

Purchase DrawQuestion::Take() {
    const Purchase purchase = Buy(offer);
    panelObjConfirm->SetActive(false);
    if (purchase.refusal == Purchase::Refusal::TooDear)
        panelNotEnough->SetActive(true);
    else if (!purchase)
        Overlay::Notice(purchase.Notice());
    // The caller gets refusals too, and must test the result before showing players.
    return purchase;
}

void DrawQuestion::GotoStore() {
    panelNotEnough->SetActive(false);
    StoreScreen::Open(StoreScreen::Ads);
}
