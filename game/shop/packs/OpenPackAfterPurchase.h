// Opens packs and shows what they gave, from whichever screen.
#pragma once
#include "state/wallet/Purchase.h"

namespace OpenPackAfterPurchase {
// Buys the pack of this id and shows it, or tells why not. An unknown id does nothing.
void OpenPack(int k);
// After a purchase: brings the store up to date, if it is there, and starts the reveal.
void ClaimPack(const Purchase& purchase);
}  // namespace OpenPackAfterPurchase

// The two packs of the store's daily tab.
namespace StorePackController {
void PurchaseFreePack();
void OpenElitPack();
}  // namespace StorePackController
