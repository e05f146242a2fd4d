/*
 * Gives panels a shelf of cards that grows when asked and never shrinks: with two cards there,
 * Card(4) makes three more and returns the fifth.
 */
#include "shop/store/panels/StorePanel.h"

#include "shop/offers/OfferCard.h"

COMPONENT(StorePanel, Component)
COMPONENT(OfferShelf, StorePanel, FIELDS(shelf, card))

OfferCard& OfferShelf::Card(int index) {
    while (shelf->ChildCount() <= index) card.Instantiate(&*shelf);
    return *FindOn<OfferCard>(*shelf->Child(index));
}

void OfferShelf::KeepCards(int count) {
    for (int index = 0; index < shelf->ChildCount(); index++) shelf->Child(index)->SetActive(index < count);
}
