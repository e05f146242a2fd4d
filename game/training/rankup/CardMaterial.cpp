/*
 * Switches a slot between a faded-in face with a red 0/1 and a real card with a green 1/1.
 * `isDone` decides which of the two is shown and whether the rank-up tab counts the card, so it
 * changes only through ShowDone.
 */
#include "training/rankup/CardMaterial.h"

#include "state/common/ResourceLoadUtils.h"
#include "training/PopupTraining.h"
#include "training/rankup/RankUpPanelTraining.h"

COMPONENT(CardMaterial, Component, FIELDS(imageFacePlayer, card, txtDoEnough, objCard) HANDLERS(CLickChoosePlayer))

void CardMaterial::ShowDone(bool value) {
    isDone = value;
    objCard->SetActive(!isDone);
    card->object().SetActive(isDone);
    txtDoEnough->SetText(isDone ? "<color=#97ff52>1</color>/1" : "<color=#ff5d5d>0</color>/1");
}

void CardMaterial::SetDataNone(const Footballer& footballer) {
    ShowDone(false);
    imageFacePlayer->SetPicture(ResourceLoadUtils::LoadPlayersImageID(footballer.IMAGEID));
}

void CardMaterial::SetDatAddPlayer(const Footballer& footballer) {
    ShowDone(true);
    card->SetDataCard(footballer);
}

void CardMaterial::CLickChoosePlayer() {
    // During a rise the slots are closed to new choices.
    if (!RankUpPanelTraining::Instance->IsRising()) PopupTraining::Instance->ShowPopupChooseRankUp(this);
}
