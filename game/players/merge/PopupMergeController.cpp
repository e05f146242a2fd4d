/*
 * Shows the merge's notices, its confirmation and the card that came out of it. The confirmation
 * copies the selection from PanelMerge; after the merge either Refuse or ReceiveCard closes it.
 * Closing the new card sends control back to the panel.
 */
#include "players/merge/PopupMergeController.h"

#include "base/Texts.h"
#include "data/players/FootballerRepository.h"
#include "players/merge/PanelMerge.h"
#include "shell/sound/SoundMaster.h"
#include "shell/widgets/Overlay.h"

COMPONENT(PopupMergeController, Component,
          FIELDS(objConfirm, listCard, objReceive, ItemInfo) HANDLERS(HideobjConfirm, CancelobjConfirm, CloseReceive))

void PopupMergeController::OnDisable() {
    // Both popups are closed here, so neither is still open when the component is enabled again.
    objConfirm->object().SetActive(false);
    objReceive->SetActive(false);
}

void PopupMergeController::ActiveInLine() { Overlay::Notice(Texts::Find("Players in the line-up can't be merged")); }
void PopupMergeController::ActiveTooStrong() { Overlay::Notice(Texts::Find("Players rated 100 or more can't be merged")); }
void PopupMergeController::ActiveNotEnough24() { Overlay::Notice(Texts::Find("You need at least 24 players to merge cards")); }

void PopupMergeController::Refuse(MergeLogic::Refusal refusal) {
    objConfirm->object().SetActive(false);
    if (refusal == MergeLogic::Refusal::NotFree) return ActiveInLine();
    if (refusal == MergeLogic::Refusal::TooFew) return ActiveNotEnough24();
    // What is left is NoPlayer. The merge refuses before it removes anything, which is why the
    // text can promise that.
    Overlay::Notice(Texts::Find("No player was found. Your cards stay with you."));
}

void PopupMergeController::HideobjConfirm() {
    SoundMaster::SoundClick();
    objConfirm->object().SetActive(true);
    const std::vector<Footballer> chosen = PanelMerge::instance->GetChosen();
    // listCard needs a card for each chosen footballer, since at throws past its end.
    for (std::size_t i = 0; i < chosen.size(); i++) listCard.at(i)->SetCardInfo(chosen[i], false);
}

void PopupMergeController::CancelobjConfirm() {
    SoundMaster::SoundClick();
    objConfirm->object().SetActive(false);
}

void PopupMergeController::ReceiveCard(int cardId) {
    SoundMaster::SoundClick(UiSound::Reward);
    objConfirm->object().SetActive(false);
    objReceive->SetActive(true);
    // The card is read by its squad id, so the merge must be stored before this call; value()
    // throws if there is no such card.
    ItemInfo->SetCardInfo(FootballerRepository::GetFootballerInDbByID(cardId).value(), false);
}

void PopupMergeController::CloseReceive() {
    objReceive->SetActive(false);
    // Reloads the same tier, which takes the merged cards off the list.
    PanelMerge::instance->ReloadType();
}
