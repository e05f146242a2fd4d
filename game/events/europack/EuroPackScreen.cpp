#include "events/europack/EuroPackScreen.h"

#include "events/europack/EuroOpenings.h"
#include "events/europack/LogicPackEuroEvent.h"
#include "events/europack/PopupCtrlEuroPack.h"
#include "shell/widgets/Overlay.h"
#include "shop/offers/CatalogueCard.h"
#include "shop/reveal/OpenCardBattlePassScreen.h"
#include "state/session/EventHubs.h"

COMPONENT(EuroPackScreen, BaseScreen, FIELDS(list3Card, openings) HANDLERS(ClickBuyGold, OpenCardByGold, OpenCardX1, OpenCardX5))

void EuroPackScreen::OnStart() {
    constexpr std::array onShowcase{7937, 7940, LogicPackEuroEvent::featured};
    for (std::size_t i = 0; i < onShowcase.size(); i++) ShowCatalogueCard(*list3Card.at(i), onShowcase[i]);
    CheckBuy();
    if (FinanceEventManager::Instance) FinanceEventManager::Instance->OnChangeFinance.Add(*this, [this] { CheckBuy(); });
}

void EuroPackScreen::CheckBuy() {
    for (const auto& each : openings) each->LoadData();
}

void EuroPackScreen::ClickBuyGold() {
    const Offer offer = LogicPackEuroEvent::OpenCardByGold();
    const auto popups = Find<PopupCtrlEuroPack>();
    if (offer.inStock()) offer.price.CanBePaid() ? popups->ShowPanelConfirm(offer.price.amount) : popups->ShowPanelNotEnough();
}

void EuroPackScreen::OpenCardByGold() { OpenPackEuro(LogicPackEuroEvent::OpenCardByGold()); }
void EuroPackScreen::OpenCardX1() { OpenPackEuro(LogicPackEuroEvent::OpenCardX1()); }
void EuroPackScreen::OpenCardX5() { OpenPackEuro(LogicPackEuroEvent::OpenCardX5()); }

void EuroPackScreen::OpenPackEuro(const Offer& offer) {
    const Purchase opening = Buy(offer);
    const auto popups = Find<PopupCtrlEuroPack>();
    popups->AfterOpening();
    CheckBuy();
    if (opening.refusal == Purchase::Refusal::TooDear) return popups->ShowPanelNotEnough();
    if (!opening) return Overlay::Notice(opening.Notice());
    OpenCardBattlePassScreen::Open(opening.reward);
}
