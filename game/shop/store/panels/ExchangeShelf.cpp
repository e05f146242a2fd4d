/*
 * Fills a card for each entry of exchangeItems; Show is static so that another shelf can put the
 * same offers on its own cards.
 */
#include "shop/store/panels/ExchangeShelf.h"

#include "base/Texts.h"
#include "shop/offers/ItemExchange.h"
#include "shop/offers/OfferCard.h"
#include "shop/store/PopupStore.h"

COMPONENT(ExchangeShelf, OfferShelf)

void ExchangeShelf::Refresh() {
    for (std::size_t place = 0; place < exchangeItems.size(); place++) Show(Card(static_cast<int>(place)), place);
}

void ExchangeShelf::Show(OfferCard& offer, std::size_t place) {
    const ItemExchange& item = exchangeItems.at(place);
    // The heap grows with the place: one coin at 0, three at 1, and five from 2 on.
    std::vector<std::string> heap(std::min<std::size_t>(2 * place + 1, 5), "icons/coin");
    // The last item is known by its address, so item must stay a reference into the list and not a
    // copy.
    if (&item == &exchangeItems.back()) heap.front() = "icons/chest-open";
    offer.Show({.name = item.name, .pictures = heap, .contents = {.coins = item.Coins()}, .limit = Texts::Find("No limit")});
    offer.Opens(Price::Gems(item.gems), [&item] { PopupStore::Instance->ActivePopupExchange(item); });
}
