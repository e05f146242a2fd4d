/*
 * Turns a pack id or one of two fixed packs into an offer, buys it and leads to the fitting
 * screen. Purchases with cards go through Tell to the reveal, and refusals end in a notice.
 */
#include "shop/packs/OpenPackAfterPurchase.h"

#include "shell/widgets/Overlay.h"
#include "shop/packs/PackLogic.h"
#include "shop/reveal/OpenCardBattlePassScreen.h"
#include "shop/store/PopupStore.h"
#include "shop/store/StoreScreen.h"

static void Tell(const Purchase& purchase) {
    if (purchase)
        OpenPackAfterPurchase::ClaimPack(purchase);
    else
        Overlay::Notice(purchase.Notice());
}

void OpenPackAfterPurchase::OpenPack(int k) {
    const std::optional<Offer> offer = PackLogic::OfferOf(k);
    if (!offer) return;
    const Purchase purchase = Buy(*offer);
    // A refusal of any kind of pack goes to Tell, but among the successes only player packs do.
    if (!purchase || PackConfig::Find(k)) return Tell(purchase);
    StoreScreen::ShowGrant(purchase.reward);  // passes have no cards to turn
}

void OpenPackAfterPurchase::ClaimPack(const Purchase& purchase) {
    if (PopupStore::Instance) PopupStore::Instance->Disible();
    OpenCardBattlePassScreen::Open(purchase.reward);
}

void StorePackController::PurchaseFreePack() { Tell(Buy(PackLogic::OfferOf(PackConfig::Free()))); }

void StorePackController::OpenElitPack() {
    const Purchase purchase = Buy(PackLogic::OfferOf(PackConfig::Get(PackConfig::elite)));
    // Lack of gems has a popup of its own here, so it is caught before Tell would give a notice.
    if (purchase.refusal == Purchase::Refusal::TooDear) return PopupStore::OpenNotEnough();
    Tell(purchase);
}
