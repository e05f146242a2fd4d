/*
 * Fills each card from the chapter whose number is the card's place in stars; left needs a text
 * for every card, or at() throws.
 */
#include "shop/store/panels/AllStarsPanel.h"

#include "shop/allstars/LogicOpenTeamOfTheSeason.h"

COMPONENT(AllStarsPanel, StorePanel, FIELDS(stars, left))

void AllStarsPanel::Refresh() {
    for (std::size_t i = 0; i < stars.size(); i++) {
        const LogicOpenTeamOfTheSeason chapter(static_cast<int>(i));
        ShowCatalogueCard(*stars[i], chapter.Team().front());
        left.at(i)->SetText(chapter.PlayersLeftText());
    }
}
