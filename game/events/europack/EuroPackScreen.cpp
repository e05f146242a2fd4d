/*
 * Buys an opening in two steps: a click hands an offer to the question, and OpenPackEuro takes the
 * purchase from it, refreshes the card list and the counts, and then shows the reward.
 */
#include "events/europack/EuroPackScreen.h"

#include "events/europack/EuroOpenings.h"
#include "events/europack/LogicPackEuroEvent.h"
#include "events/europack/PopupCtrlEuroPack.h"
#include "shop/offers/CatalogueCard.h"
#include "shop/packs/DrawQuestion.h"
#include "shop/reveal/OpenCardBattlePassScreen.h"
#include "state/session/EventHubs.h"

COMPONENT(EuroPackScreen, BaseScreen, FIELDS(list3Card, openings, question) HANDLERS(ClickBuyGold, OpenCardX1, OpenCardX5, OpenPackEuro))

void EuroPackScreen::OnStart() {
    constexpr std::array onShowcase{7937, 7940, LogicPackEuroEvent::featured};
    for (std::size_t i = 0; i < onShowcase.size(); i++) ShowCatalogueCard(*list3Card.at(i), onShowcase[i]);
    CheckBuy();
    // Whether a price can be paid changes with the player's funds, so the buttons follow them.
    if (FinanceEventManager::Instance) FinanceEventManager::Instance->OnChangeFinance.Add(*this, [this] { CheckBuy(); });
}

void EuroPackScreen::CheckBuy() {
    for (const auto& each : openings) each->LoadData();
}

void EuroPackScreen::ClickBuyGold() { question->Ask(LogicPackEuroEvent::OpenCardByGold(), 1); }
void EuroPackScreen::OpenCardX1() { question->Ask(LogicPackEuroEvent::OpenCardX1(), 1); }
void EuroPackScreen::OpenCardX5() { question->Ask(LogicPackEuroEvent::OpenCardX5(), 5); }

void EuroPackScreen::OpenPackEuro() {
    // The refreshes below run whether or not the purchase went through; only the reveal depends on
    // it.
    const Purchase opening = question->Take();
    Find<PopupCtrlEuroPack>()->AfterOpening();
    CheckBuy();
    if (opening) OpenCardBattlePassScreen::Open(opening.reward);
}
