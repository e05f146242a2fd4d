/*
 * Lists the packs that are still to be had, one card each, and sends a tap to the screen or popup
 * that sells that kind. Refresh gathers the free pack and the configured ids, drops those with
 * nothing left, and may fill up with coin offers. What is shown in place of an empty shelf depends
 * on whether a starter pack is still open to the player.
 */
#include "shop/store/panels/PackPanel.h"

#include "base/Texts.h"
#include "shop/offers/ItemExchange.h"
#include "shop/offers/OfferCard.h"
#include "shop/packs/OpenPackAfterPurchase.h"
#include "shop/packs/PackLogic.h"
#include "shop/starter/StarterPackScreen.h"
#include "shop/store/PopupStore.h"
#include "shop/store/StoreScreen.h"
#include "shop/store/panels/ExchangeShelf.h"

COMPONENT(PackPanel, OfferShelf, FIELDS(packs) OPTIONAL(hasFreePack, places, starters, soldOut, unopened) HANDLERS(ShowStarters))

static std::string LimitOf(const Pack& pack) {
    if (pack.stock == Pack::Stock::Cards) return Texts::Find("Purchase Limit:") + " " + std::to_string(pack.Left());
    return Texts::Find(pack.id == PackConfig::elite ? "Once a day" : "Only once");
}

static void Open(const Pack& pack) {
    // The free pack is recognised by its address, so Free() has to give the same object each time.
    // It is claimed at once, with no popup between.
    if (&pack == &PackConfig::Free()) return StorePackController::PurchaseFreePack();
    if (pack.stock != Pack::Stock::Starter) return PopupStore::Instance->ActivePopupBuyMoneyObtainCard(pack);
    // The starter screen wants a page and not an id: the third id in the list opens page 2.
    StarterPackScreen::Open(static_cast<int>(std::ranges::find(StarterPacks::ids, pack.id) - StarterPacks::ids.begin()));
}

void PackPanel::Refresh() {
    std::vector<const Pack*> offered;
    if (hasFreePack) offered.push_back(&PackConfig::Free());
    for (const int id : packs) offered.push_back(&PackConfig::Get(id));
    int shown = 0;
    for (const Pack* pack : offered)
        if (pack->Left() > 0 && (places == 0 || shown < places)) Show(Card(shown++), *pack);
    // Only a shelf with places is filled up. With places at 3 and one pack left, two coin offers
    // follow; with places at 0 the test fails at once and none are added.
    for (std::size_t item = 0; item < exchangeItems.size() && shown < places; item++) ExchangeShelf::Show(Card(shown++), item);
    // Cards are used again from one refresh to the next, so those of packs that have since sold
    // out must be hidden.
    KeepCards(shown);
    if (starters) starters->SetActive(StarterPacks::Next().has_value());
    // An empty shelf shows one of two notes: unopened if there is one and a starter pack remains,
    // otherwise soldOut.
    const bool leadsOn = shown == 0 && unopened && StarterPacks::Next();
    if (unopened) unopened->SetActive(leadsOn);
    if (soldOut) soldOut->SetActive(shown == 0 && !leadsOn);
}

// With no starter pack remaining, the screen opens at the first page.
void PackPanel::ShowStarters() { StoreScreen::Instance->CLickStarter(StarterPacks::Next().value_or(0)); }

void PackPanel::Show(OfferCard& offer, const Pack& pack) {
    const bool isFree = pack.price.amount == 0;
    offer.Show({.name = pack.name,
                .pictures = std::vector(pack.stock == Pack::Stock::Cards ? 3 : 1, pack.picture),
                .player = pack.reward.players.empty() ? 0 : pack.reward.players.front(),
                .note = OfferLines::PlayersOf(pack),
                .contents = pack.reward,
                .limit = LimitOf(pack),
                .hasDot = isFree});
    // The pack is captured by reference, so it must outlive the card. Refresh passes objects that
    // PackConfig hands out by reference, not copies.
    offer.Opens(pack.price, [&pack] { Open(pack); });
    if (isFree) offer.NameButton("PurchaseFreePack");
}
