#include "events/europack/EuroOpenings.h"

#include "events/europack/LogicPackEuroEvent.h"
#include "shell/frames/PriceTag.h"
#include "shell/widgets/ButtonSwitch.h"

COMPONENT(EuroOpenings, Component, FIELDS(txtnumberRemain, txtNumberRemainGold, buttons))

void EuroOpenings::LoadData() {
    using Pack = LogicPackEuroEvent;
    txtnumberRemain->SetText(std::to_string(Pack::CardsLeft()) + "/" + std::to_string(Pack::All().size()));
    txtNumberRemainGold->SetText(std::to_string(Pack::GoldOpeningsLeft()) + "/" + std::to_string(Pack::goldOpenings));
    const std::array offers{Pack::OpenCardByGold(), Pack::OpenCardX1(), Pack::OpenCardX5()};
    for (std::size_t i = 0; i < offers.size(); i++) {
        const bool isLeft = offers[i].inStock();
        buttons.at(i)->Find<PriceTag>()->SetPrice(offers[i].price.amount, !isLeft || offers[i].price.CanBePaid());
        buttons[i]->GetButton()->SetResponsive(isLeft);
        if (!isLeft) buttons[i]->SwitchToGray();
    }
}
