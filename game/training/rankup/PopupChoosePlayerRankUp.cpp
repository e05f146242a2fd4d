/*
 * Lists the copies that are not yet in a slot and puts the chosen one into the slot that opened
 * the list. LoadData remembers the slot and forgets the last choice, ChooseCard keeps the marked
 * card, and CLickSelect hands its player over. The rank-up tab supplies the copies and afterwards
 * works out the rate anew.
 */
#include "training/rankup/PopupChoosePlayerRankUp.h"

#include "data/players/PlayerRepository.h"
#include "players/cards/CardList.h"
#include "players/squad/SquadSort.h"
#include "shell/widgets/ButtonSwitch.h"
#include "training/PopupTraining.h"
#include "training/rankup/CardMaterial.h"
#include "training/rankup/RankUpPanelTraining.h"

COMPONENT(PopupChoosePlayerRankUp, Component, FIELDS(listCard, btnSelect, objNoCard) HANDLERS(CLickSelect))

void PopupChoosePlayerRankUp::LoadData(const Ref<CardMaterial>& slot) {
    cardMaterial = slot;
    // The choice must be dropped before the list is filled again, since it refers to a card of the
    // earlier list.
    cardChoose = {};
    const std::vector<int> lineUp = SquadSort::SavedLineUpIds();
    const std::vector<Footballer> copies = SquadSort::Sorted(RankUpPanelTraining::Instance->UnplacedCopies(), SquadSort::ByRating, lineUp);
    // Both lists are captured by value, so the callback doesn't depend on the locals of LoadData.
    listCard->fill = [copies, lineUp](PlayerCardSquadlistScript& card, int i) {
        const Footballer& copy = copies.at(i);
        // Copies from the line-up are listed too, but marked; CLickSelect turns them down.
        card.SetCardInfoforBuilding(copy, SquadSort::IsIn(lineUp, copy.ID));
        card.ShowSelection(false);
    };
    listCard->Show(static_cast<int>(copies.size()));
    listCard->ScrollToTop();
    objNoCard->SetActive(copies.empty());
    CheckBtnSelect();
}

void PopupChoosePlayerRankUp::ChooseCard(PlayerCardSquadlistScript& card) {
    for (const auto& other : listCard->Cards()) other->ShowSelection(false);
    cardChoose = &card;
    CheckBtnSelect();
}

void PopupChoosePlayerRankUp::CheckBtnSelect() { cardChoose ? btnSelect->SwitchToBlue() : btnSelect->SwitchToGray(); }

void PopupChoosePlayerRankUp::CLickSelect() {
    PopupTraining& popups = *PopupTraining::Instance;
    if (!cardChoose) return popups.OpenNotEnough(TrainingNotice::NobodyChosen);
    const Footballer& chosen = cardChoose->_Footballer();
    // This leaves before the slot is touched, so it stays as it was.
    if (cardChoose->IsInLineUp()) return popups.ShowPopupCardInGamePlan(PlayerRepository::GetPlayerByIdx(chosen.ID).value());
    if (cardMaterial) cardMaterial->SetDatAddPlayer(chosen);  // the tab may have been filled anew meanwhile
    // The slot has to be filled first, because the rate is counted from the slots.
    RankUpPanelTraining::Instance->CheckButtonUpgradeAndNumberRate();
    PopupTraining::ClosePopup();
}
