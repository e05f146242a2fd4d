/*
 * Fills the popup of one league from its chapter number: the title, the offers, and a card for
 * each player of the team, marked by ShowOwnedOrNot.
 */
#include "shop/allstars/PopupPlayerSeasonContain.h"

#include "shop/allstars/LogicOpenTeamOfTheSeason.h"
#include "shop/offers/CatalogueCard.h"

COMPONENT(PopupPlayerSeasonContain, Component, FIELDS(txtTitle, listCard, offers))

const char* PopupPlayerSeasonContain::TitleOf(int chapter) {
    static constexpr std::array titles{"The All-Star Team of the league - English", "The All-Star Team of the league - Spain",
                                       "The All-Star Team of the league - France", "The All-Star Team of the league - Italy",
                                       "The All-Star Team of the league - Germany"};
    // at() throws for a chapter outside 0 to 4, a negative one included.
    return titles.at(chapter);
}

void PopupPlayerSeasonContain::LoadFillCard(int chapter) {
    txtTitle->SetKey(TitleOf(chapter));
    offers->LoadData(chapter);
    const Ints team = LogicOpenTeamOfTheSeason(chapter).Team();
    // The callback holds its own copy of the team, so it doesn't depend on this call's locals.
    listCard->Show<PlayerCardSquadlistScript>(std::ssize(team),
                                              [team](PlayerCardSquadlistScript& card, int i) { ShowOwnedOrNot(card, team.at(i)); });
}
