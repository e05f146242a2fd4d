/*
 * Runs the Training House page: choosing a place, picking a player, starting, cancelling and
 * ending a training. TrainingHouseLogic holds the trainings, while the places and the card on the
 * right only mirror them. Select sets currentItemTraining, on which the pick, the start and the
 * cancel then work, so a place must be selected before any of them.
 */
#include "buildings/house/PopupBuilldingTrainingHouse.h"

#include "buildings/house/ItemSlotTraining.h"
#include "buildings/house/PopupTrainingHouseCtrl.h"
#include "data/players/AbilityRepository.h"
#include "data/players/FootballerRepository.h"
#include "players/cards/PlayerCardSquadlistScript.h"
#include "shell/sound/SoundMaster.h"
#include "shell/widgets/Countdown.h"
#include "training/SkillWords.h"

COMPONENT(CardInforTrain, Component,
          FIELDS(objInformation, objHint, btnTraining, btnCancelTraining, playerCrad, tmpAbility, tmpCurrent, tmpAfter, txtLevelCurrent,
                 txtlevelNext, txtTimeRemain))
COMPONENT(PopupBuilldingTrainingHouse, Component,
          FIELDS(listSlot, cardInfofRight, popups) HANDLERS(ClickTraining, CLickCancel, CancelTraining, OnTimerEnd, Close))

using Logic = TrainingHouseLogic;

void CardInforTrain::ShowInformation(bool isShown) {
    objInformation->SetActive(isShown);
    objHint->SetActive(!isShown);
}

void CardInforTrain::SetCardInfor(int id, bool isRunning) {
    id_Player = id;
    const Footballer footballer = FootballerRepository::GetFootballerInDbByID(id).value();
    const int column = Logic::TrainedColumn(footballer);
    // Read afresh from the player's abilities, so the card shows today's value and the same value
    // plus one.
    const int value = Fields::Integer(AbilityRepository::GetAbilityInDbByIndex(id).value(), column);
    ShowInformation(true);
    playerCrad->SetCardInfoforBuilding(footballer, false);
    tmpAbility->SetKey(SkillWords::OfColumn(column));
    tmpCurrent->SetText(value);
    tmpAfter->SetText(value + 1);
    txtLevelCurrent->SetText(footballer.LEVEL);
    txtlevelNext->SetText(footballer.LEVEL + 1);
    btnTraining->SetActive(!isRunning);
    btnCancelTraining->SetActive(isRunning);
}

void CardInforTrain::SetTraining(int id) {
    SetCardInfor(id, false);
    // The countdown of a training shown before must stop, or it would write over the fixed length
    // set next.
    txtTimeRemain->Stop();
    txtTimeRemain->Find<Text>()->SetText(Countdown::TextOf(Logic::length));
}

void CardInforTrain::SetCancelTraining(const ItemSlotTraining& slot) {
    SetCardInfor(slot.itemTraining.idPlayer, true);
    txtTimeRemain->StartOnDevice(slot.itemTraining.end);
}

void PopupBuilldingTrainingHouse::OnEnable() {
    currentItemTraining = {};
    cardInfofRight->DeActiveCardRight();
    // Trainings that ended while the page was closed are settled before the places are filled from
    // the running ones.
    Logic::Settle();
    SetDataSlot();
}

// Running trainings fill the places from the left. With 3 open and 2 running, places 0 and 1
// train, 2 is free, and the next is locked with "Level 3".
void PopupBuilldingTrainingHouse::SetDataSlot() {
    const std::vector<Logic::Training> running = Logic::Running();
    for (int i = 0; const auto& slot : listSlot) {
        slot->SetClick(false);
        if (i >= Logic::OpenSlots())
            slot->SetLock(i);
        else if (i < std::ssize(running))
            slot->SetDataTraining(running[i]);
        else
            slot->SeDataUnLock();
        i++;
    }
}

void PopupBuilldingTrainingHouse::Select(ItemSlotTraining& slot) {
    if (slot.typeSlot == ItemSlotTraining::lockCard) return;
    SoundMaster::SoundClick();
    // Set before the loop, which compares each place with it to move the frame.
    currentItemTraining = slot;
    for (const auto& other : listSlot) {
        other->SetClick(other == currentItemTraining);
        if (other->typeSlot == ItemSlotTraining::notTrain) other->SeDataUnLock();  // a pick that wasn't begun
    }
    // A training place shows its card with the way to cancel; a free one asks for a player.
    if (slot.typeSlot == ItemSlotTraining::training) return cardInfofRight->SetCancelTraining(slot);
    cardInfofRight->DeActiveCardRight();
    popups->ShowChoosePlayerTraining();
}

void PopupBuilldingTrainingHouse::ClickCardforTraining(int id) {
    currentItemTraining->SetDataUnLockAndChoosePlayer(id);
    cardInfofRight->SetTraining(id);
}

void PopupBuilldingTrainingHouse::ClickTraining() {
    const int id = cardInfofRight->id_Player;
    const auto isRunning = [](const auto& slot) { return slot->typeSlot == ItemSlotTraining::training; };
    // Counts the running places to the left of the selected one. If places 0, 1 and 3 train and 2
    // is selected, that gives 2, its rank among the running, which keeps the trainings in the
    // order of the places.
    Logic::Start(id, static_cast<int>(std::count_if(listSlot.begin(), std::ranges::find(listSlot, currentItemTraining), isRunning)));
    // The place changes only if the player is really among the running ones. Otherwise it is still
    // free, and Select drops the pick and asks for a player again.
    for (const Logic::Training& training : Logic::Running())
        if (training.idPlayer == id) currentItemTraining->SetDataTraining(training);
    Select(*currentItemTraining);
    Touches::Swallow();  // the button that cancels has taken this one's place
}

void PopupBuilldingTrainingHouse::CLickCancel() {
    SoundMaster::SoundClick();
    popups->ShowPopupCancelTraining(FootballerRepository::GetFootballerInDbByID(cardInfofRight->id_Player).value());
}

void PopupBuilldingTrainingHouse::CancelTraining() {
    SoundMaster::SoundClick();
    // The player's id is read from the place, so the training is cancelled before the place is
    // freed.
    Logic::Cancel(currentItemTraining->itemTraining.idPlayer);
    Free(*currentItemTraining);
}

// Frees just the places whose player no longer trains. Filling all places anew with SetDataSlot
// would also lose a pick that wasn't begun and move the other trainings.
void PopupBuilldingTrainingHouse::OnTimerEnd() {
    Logic::Settle();
    const std::vector<Logic::Training> running = Logic::Running();
    for (const auto& slot : listSlot) {
        const bool goesOn = std::ranges::count(running, slot->itemTraining.idPlayer, &Logic::Training::idPlayer) > 0;
        // The type is tested too, because a freed place still holds its last training.
        if (slot->typeSlot == ItemSlotTraining::training && !goesOn) Free(*slot);
    }
}

// Touches locked places alone, so trainings, picks and the selection stay while the page is open.
void PopupBuilldingTrainingHouse::OpenPlaces() {
    for (int i = 0; i < Logic::OpenSlots(); i++)
        if (listSlot.at(i)->typeSlot == ItemSlotTraining::lockCard) listSlot[i]->SeDataUnLock();
}

void PopupBuilldingTrainingHouse::FollowSquad() {
    // An open choice or question may concern a player who has changed, so it goes before the page
    // is built anew.
    popups->HideAll();
    OnEnable();
}

void PopupBuilldingTrainingHouse::Free(ItemSlotTraining& slot) {
    slot.SeDataUnLock();
    // The card and the question about cancelling belong to the selected place; another place that
    // ends leaves them open.
    if (&slot != currentItemTraining.Get()) return;
    cardInfofRight->DeActiveCardRight();
    popups->HidePopupCancelTraining();
}

void PopupBuilldingTrainingHouse::Close() {
    SoundMaster::SoundClick(UiSound::Back);
    object().SetActive(false);
}
