/*
 * Fills a card for each configured experience pack, with one offer in coins and one in gems that
 * buy directly, and a popup behind the card itself. The list of packs stays the same between
 * refreshes, so no card is ever left over to hide.
 */
#include "shop/store/panels/PurchaseCoinOrGemCtrl.h"

#include "base/Texts.h"
#include "rewards/shown/RewardIcon.h"
#include "shop/offers/ExpPacks.h"
#include "shop/offers/OfferCard.h"
#include "shop/packs/OpenPackAfterPurchase.h"
#include "shop/store/PopupStore.h"

COMPONENT(PurchaseCoinOrGemCtrl, OfferShelf, FIELDS(packs))

static std::size_t HeapOf(const ExpPack& pack) { return pack.amount > 10'000 ? 5 : pack.amount > 2000 ? 3 : 1; }

static const char* GroupOf(const ExpPack& pack) {
    // The kind's number picks the label, so the four groups must count from 0 in this order. Any
    // other kind but AllExp makes at() throw.
    return pack.kind == RewardKind::AllExp ? "" : std::array{"GK", "DF", "MF", "FW"}.at(static_cast<std::size_t>(pack.kind));
}

void PurchaseCoinOrGemCtrl::Refresh() {
    for (int index = 0; const int place : packs) {
        const ExpPack& pack = ExpPack::All().at(place);
        OfferCard& offer = Card(index++);
        // The amount sets the number of pictures, and the bounds belong to the lower step: 2000
        // gives one, 10,000 gives three, and 10,001 gives five.
        offer.Show({.name = pack.name,
                    .pictures = std::vector<std::string>(HeapOf(pack), RewardIcon(pack.kind).Name()),
                    .contents = pack.Contents(),
                    .bonus = GroupOf(pack),
                    .limit = Texts::Find("No limit")});
        offer.Opens(Price::Coins(pack.coins), [&pack] { PopupStore::Instance->ActivePopupBuyNotMoney(pack); });
        offer.Sells(pack.ForCoins(), pack.ForGems(), OpenPackAfterPurchase::ClaimPack);
    }
}
