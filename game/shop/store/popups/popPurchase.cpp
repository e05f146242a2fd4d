/*
 * Fills the purchase popup from one pack: title, contents, a coin price and, where the pack has
 * one, a gem price. Both buttons hand over the same ClaimPack.
 */
#include "shop/store/popups/popPurchase.h"

#include "shop/packs/OpenPackAfterPurchase.h"

COMPONENT(popPurchase, Component, FIELDS(txtTitle, contents, btnCoin, btnGem))

void popPurchase::Show(const ExpPack& pack) {
    txtTitle->SetKey(pack.name);
    contents->Show(pack.Contents());
    btnCoin->SetOffer(pack.ForCoins(), OpenPackAfterPurchase::ClaimPack);
    const std::optional<Offer> forGems = pack.ForGems();
    // Set on each call, so a button hidden for one pack comes back for the next.
    btnGem->object().SetActive(forGems.has_value());
    if (forGems) btnGem->SetOffer(*forGems, OpenPackAfterPurchase::ClaimPack);
}
