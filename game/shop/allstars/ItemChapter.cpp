/*
 * Shows one chapter's remaining players and openings, with a price or a sold-out sign for each way
 * to draw.
 */
#include "shop/allstars/ItemChapter.h"

#include "shop/allstars/LogicOpenTeamOfTheSeason.h"

COMPONENT(ItemChapter, Component, FIELDS(txtnumberRemain, txtNumberRemainGold, buttons, soldOut))

void ItemChapter::LoadData(int chapter) {
    const LogicOpenTeamOfTheSeason team(chapter);
    txtnumberRemain->SetText(team.PlayersLeftText());
    txtNumberRemainGold->SetText(team.GoldOpeningsText());
    // The order of this list must match both arrays: index 0 is the gold opening, then one, then
    // five. A missing entry throws.
    for (std::size_t i = 0; const Offer& offer : {team.OpenCardByGold(), team.OpenPackX1(), team.OpenPackX5()}) {
        buttons.at(i)->SetPrice(offer.price.amount, offer.price.CanBePaid());
        buttons.at(i)->object().SetActive(offer.inStock());
        soldOut.at(i++)->SetActive(!offer.inStock());
    }
}
