/*
 * Fills the shelf with one card for each store advertisement, in the order of the list. Refresh
 * reads the quotas anew, and pressing a card opens the popup for its type.
 */
#include "shop/ads/AdsRewardManager.h"

#include "base/Texts.h"
#include "shop/ads/AdsReward.h"
#include "shop/offers/OfferCard.h"
#include "shop/store/PopupStore.h"

COMPONENT(AdsRewardManager, OfferShelf)

void AdsRewardManager::Refresh() {
    for (int index = 0; const AdsReward& ad : AdsReward::All()) {
        // The card is sold out by its own count alone, while the dot also needs the day's count to
        // allow it.
        OfferLook look{.name = ad.name,
                       .pictures = {ad.picture},
                       .limit = Texts::Find("Limit:") + " " + std::to_string(ad.Left()),
                       .isSoldOut = ad.Left() == 0,
                       .hasDot = ad.IsAllowed()};
        if (ad.outcomes.size() == 1) {
            look.contents = ad.outcomes.front();
        } else {
            look.note = {"icons/gift", Texts::Find("One of six rewards")};
            look.pictures = {ad.picture, "icons/coin", "icons/gem"};
        }
        OfferCard& offer = Card(index++);
        offer.Show(look);
        // The reference outlives the loop because the rows are in a static list.
        offer.Opens("Watch", [&ad] { PopupStore::Instance->ActivePopupAds(ad.type); });
    }
}
