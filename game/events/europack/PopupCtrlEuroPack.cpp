/*
 * Fills the pack's popups as they are opened, and fills the card list again after an opening if it
 * is on show, since the marks of owned cards may have changed.
 */
#include "events/europack/PopupCtrlEuroPack.h"

#include "base/Numbers.h"
#include "base/Texts.h"
#include "events/CatalogueDetails.h"
#include "events/europack/LogicPackEuroEvent.h"
#include "shop/offers/CatalogueCard.h"
#include "ui/lists/LongList.h"

COMPONENT(PopupCtrlEuroPack, Component,
          FIELDS(panelBonus, panelContain, listCard, cardBonus, txtChance) HANDLERS(ShowPanelBonus, ShowPanelContain))

void PopupCtrlEuroPack::ShowPanelInforPlayer(int id) {
    // Does nothing while there is no instance.
    if (Instance) Instance->Find<CatalogueDetails>()->Show(id);
}

void PopupCtrlEuroPack::ShowPanelBonus() {
    const int rate = LogicPackEuroEvent::FeaturedRate();
    panelBonus->SetActive(true);
    ShowCatalogueCard(*cardBonus, LogicPackEuroEvent::featured);
    // The rate is 0 once a single card or none is left.
    txtChance->SetText(rate > 0 ? Texts::Format("Chance now: 1 in {0}", N0(rate)) : Texts::Find("Sold Out"));
}

void PopupCtrlEuroPack::ShowPanelContain() {
    std::vector<int> cards = LogicPackEuroEvent::All();
    cards.push_back(LogicPackEuroEvent::featured);
    panelContain->SetActive(true);
    // The callback holds its own copy of the ids, so it doesn't depend on the local vector.
    listCard->Show<PlayerCardSquadlistScript>(std::ssize(cards),
                                              [cards](PlayerCardSquadlistScript& card, int i) { ShowOwnedOrNot(card, cards.at(i)); });
}

void PopupCtrlEuroPack::AfterOpening() {
    if (panelContain->IsActive()) ShowPanelContain();
}
