/*
 * Switches one place between locked, free and training, and shows the time left. The setters all
 * go through Become, which shows and hides the parts by type and player; a player id of 0 means an
 * empty place.
 */
#include "buildings/house/ItemSlotTraining.h"

#include "base/Texts.h"
#include "buildings/house/PopupBuilldingTrainingHouse.h"
#include "data/players/FootballerRepository.h"
#include "players/cards/PlayerCardSquadlistScript.h"
#include "shell/frames/LockCover.h"
#include "shell/widgets/Countdown.h"

COMPONENT(ItemSlotTraining, Component,
          FIELDS(cardPlayer, timeRemain, objLock, imgTimeRemain, objNoneTrain, objTime, objSelected) HANDLERS(ClickSLot))

void ItemSlotTraining::Become(TypeSlot type, int idPlayer) {
    typeSlot = type;
    // Clears an earlier lock. SetLock therefore sets its condition after Become, not before.
    objLock->SetCondition({});
    objNoneTrain->SetActive(type != lockCard);
    objTime->SetActive(type == training);
    cardPlayer->object().SetActive(idPlayer != 0);
    if (idPlayer != 0) cardPlayer->SetCardInfoforBuilding(FootballerRepository::GetFootballerInDbByID(idPlayer).value(), false);
}

void ItemSlotTraining::SetLock(int levelToOpen) {
    Become(lockCard, 0);
    objLock->SetCondition(Texts::Format("Level {0}", levelToOpen));
}

void ItemSlotTraining::SeDataUnLock() { Become(notTrain, 0); }
void ItemSlotTraining::SetDataUnLockAndChoosePlayer(int id) { Become(notTrain, id); }

void ItemSlotTraining::SetDataTraining(const TrainingHouseLogic::Training& running) {
    // Stays as it was when the place becomes free again, so itemTraining counts only while
    // typeSlot is training.
    itemTraining = running;
    Become(training, running.idPlayer);
    timeRemain->StartOnDevice(running.end);
}

void ItemSlotTraining::OnUpdate() {
    if (typeSlot != training) return;
    // Rounded up to whole minutes, so the picture changes once a minute: 90 seconds left count as
    // 2.
    const auto minutes = static_cast<float>(std::ceil(timeRemain->Left().TotalMinutes()));
    imgTimeRemain->SetFill(minutes / static_cast<float>(TrainingHouseLogic::length.TotalMinutes()));
}

void ItemSlotTraining::ClickSLot() { PopupBuilldingTrainingHouse::instance->Select(*this); }
