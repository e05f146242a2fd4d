/*
 * Shows one exchange of gems for coins and carries it out on AddCash, keeping the offer from Show
 * so that what is bought is what was shown.
 */
#include "shop/store/popups/PopupExchange.h"

#include "base/Numbers.h"
#include "shop/store/PopupStore.h"

COMPONENT(PopupExchange, Component, FIELDS(txtPrice, txtCash, imgButton, notEnough) HANDLERS(AddCash))

void PopupExchange::Show(const ItemExchange& item) {
    offer = item.GetOffer();
    txtPrice->SetText(N0(item.gems));
    txtCash->SetText(N0(item.Coins()));
    imgButton->SetResponsive(offer.price.CanBePaid());
    notEnough->SetActive(!offer.price.CanBePaid());
}

void PopupExchange::AddCash() {
    const Purchase purchase = Buy(offer);
    if (!purchase) return PopupStore::ShowNotice(purchase.Notice());
    // This replaces the popup the method belongs to, so it comes last and no member is used after
    // it.
    PopupStore::Instance->SetActiveComplete(purchase.reward);
}
