/*
 * Lists the squad in a chosen order and marks the player who is in training now.
 */
#include "training/PopupChangePlayerMain.h"

#include "players/cards/CardList.h"
#include "players/squad/SquadSort.h"
#include "shell/frames/DropDownMenu.h"
#include "training/TrainingScreen.h"

COMPONENT(PopupChangePlayerMain, Component, FIELDS(list, orders))

void PopupChangePlayerMain::LoadFirst() {
    orders->Select(SquadSort::ByRating);
    LoadData(SquadSort::ByRating);
}

void PopupChangePlayerMain::LoadData(int filter) {
    const std::vector<int> lineUp = SquadSort::SavedLineUpIds();
    listFootballer = SquadSort::Sorted(squadListImpl->LoadMyFootballerTeam(), filter, lineUp);
    // The list keeps this function after LoadData returns, so it holds its own copy of lineUp,
    // while the players are read from the member. Each LoadData replaces both.
    list->fill = [this, lineUp](PlayerCardSquadlistScript& card, int i) {
        const Footballer& player = listFootballer.at(i);
        card.SetCardInfo(player, i, SquadSort::IsIn(lineUp, player.ID));
        player.ID == TrainingScreen::Instance->_footballer.ID ? card.SetClick() : card.SetNotClick();
    };
    list->Show(static_cast<int>(listFootballer.size()));
    list->ScrollToTop();
}
