/*
 * Fills the chooser with the players who can train, keeps one card marked, and passes the chosen
 * player's ID to PopupBuilldingTrainingHouse. A click on a card comes in through the static
 * ClickCard, which finds the open chooser by way of the shared instance.
 */
#include "buildings/house/PopupTrainingHouseCtrl.h"

#include "buildings/house/PopupBuilldingTrainingHouse.h"
#include "buildings/house/TrainingHouseLogic.h"
#include "players/cards/CardList.h"
#include "players/squad/SquadSort.h"
#include "shell/sound/SoundMaster.h"

COMPONENT(PopupChoosePlayer, Component, FIELDS(listCard, btnSelect) HANDLERS(CLickSelect))
COMPONENT(PopupTrainingHouseCtrl, Component, FIELDS(popupChoosePlayer, popupCancelTraining, cardTransferItem))

void PopupChoosePlayer::LoadListPlayer() {
    const std::vector<int> lineUp = SquadSort::SavedLineUpIds();
    const std::vector<Footballer> players = TrainingHouseLogic::Candidates();
    // Both lists are captured by value, as the stored filler can be called after this method's own
    // copies are gone.
    listCard->fill = [players, lineUp](PlayerCardSquadlistScript& card, int i) {
        const Footballer& player = players.at(i);
        card.SetCardInfoforBuilding(player, std::ranges::count(lineUp, player.ID) > 0);
    };
    listCard->Clear();
    listCard->Show(static_cast<int>(players.size()));
    listCard->ScrollToTop();
    // An empty choice takes the mark off the last card and disables btnSelect, because CLickSelect
    // reads cardChoose without a check.
    ChooseCard({});
}

void PopupChoosePlayer::ChooseCard(const Ref<PlayerCardSquadlistScript>& card) {
    if (cardChoose) cardChoose->ShowSelection(false);
    cardChoose = card;
    btnSelect->SetResponsive(bool(card));
}

void PopupChoosePlayer::CLickSelect() {
    SoundMaster::SoundClick();
    PopupBuilldingTrainingHouse::instance->ClickCardforTraining(cardChoose->_Footballer().ID);
    object().SetActive(false);
}

void PopupTrainingHouseCtrl::ClickCard(const Ref<PlayerCardSquadlistScript>& card) { instance->popupChoosePlayer->ChooseCard(card); }

void PopupTrainingHouseCtrl::ShowChoosePlayerTraining() {
    popupChoosePlayer->object().SetActive(true);
    popupChoosePlayer->LoadListPlayer();
}

void PopupTrainingHouseCtrl::ShowPopupCancelTraining(const Footballer& player) {
    popupCancelTraining->SetActive(true);
    cardTransferItem->SetCardInfoforBuilding(player, false);
}
