#include "shop/store/panels/ExchangeShelf.h"

#include "base/Texts.h"
#include "shop/offers/ItemExchange.h"
#include "shop/offers/OfferCard.h"
#include "shop/store/PopupStore.h"

COMPONENT(ExchangeShelf, OfferShelf)

void ExchangeShelf::Refresh() {
    for (int index = 0; const ItemExchange& item : exchangeItems) {
        OfferCard& offer = Card(index++);
        std::vector<std::string> heap(static_cast<std::size_t>(std::min(2 * index - 1, 5)), "icons/coin");
        if (&item == &exchangeItems.back()) heap.front() = "icons/chest-open";
        offer.Show({.name = item.name, .pictures = heap, .contents = {.coins = item.coins}, .limit = Texts::Find("No limit")});
        offer.Opens(Price::Gems(item.gems), [&item] { PopupStore::Instance->ActivePopupExchange(item); });
    }
}
