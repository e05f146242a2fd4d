/*
 * Shows what is left of the pack and which of its openings can still be had, read anew at each
 * call, so LoadData has to run again after a purchase.
 */
#include "events/europack/EuroOpenings.h"

#include "events/europack/LogicPackEuroEvent.h"

COMPONENT(EuroOpenings, Component, FIELDS(txtnumberRemain, txtNumberRemainGold, buttons, soldOut))

void EuroOpenings::LoadData() {
    using Pack = LogicPackEuroEvent;
    txtnumberRemain->SetText(std::to_string(Pack::CardsLeft()) + "/" + std::to_string(Pack::All().size()));
    txtNumberRemainGold->SetText(std::to_string(Pack::GoldOpeningsLeft()) + "/" + std::to_string(Pack::goldOpenings));
    // One index serves both lists, so the offers must stand in their order.
    for (std::size_t i = 0; const Offer& offer : {Pack::OpenCardByGold(), Pack::OpenCardX1(), Pack::OpenCardX5()}) {
        buttons.at(i)->SetPrice(offer.price.amount, offer.price.CanBePaid());
        buttons[i]->object().SetActive(offer.inStock());
        soldOut.at(i++)->SetActive(!offer.inStock());
    }
}
