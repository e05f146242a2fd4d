#include "players/merge/PopupMergeController.h"

#include "data/players/FootballerRepository.h"
#include "motion/Tween.h"
#include "players/merge/PanelMerge.h"
#include "shell/sound/SoundMaster.h"

COMPONENT(PopupMergeController, Component,
          FIELDS(objInline, objTooStrong, objNotEnough24, objNoPlayer, objConfirm, listCard, objReceive, ItemInfo)
              HANDLERS(OffInline, HideobjConfirm, CancelobjConfirm, CloseReceive))

void PopupMergeController::OnDisable() {
    for (const auto& group : {objInline, objTooStrong, objNotEnough24, objNoPlayer, objConfirm}) group->object().SetActive(false);
    objReceive->SetActive(false);
}

void PopupMergeController::Notice(const Ref<Group>& notice) {
    leaving.Stop();
    for (const auto& other : {objInline, objTooStrong, objNotEnough24, objNoPlayer}) other->object().SetActive(other == notice);
    Tween::Fade(notice, 1, 0.5).From(0);
    leaving = DeActiveNotPopup(notice);
}

Routine PopupMergeController::DeActiveNotPopup(Ref<Group> notice) {
    co_await Seconds{2};
    notice->object().SetActive(false);
}

void PopupMergeController::Refuse(MergeLogic::Refusal refusal) {
    objConfirm->object().SetActive(false);
    Notice(refusal == MergeLogic::Refusal::NotFree ? objInline : refusal == MergeLogic::Refusal::TooFew ? objNotEnough24 : objNoPlayer);
}

void PopupMergeController::HideobjConfirm() {
    SoundMaster::SoundClick();
    objConfirm->object().SetActive(true);
    const std::vector<Footballer> chosen = PanelMerge::instance->GetChosen();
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
    ItemInfo->SetCardInfo(FootballerRepository::GetFootballerInDbByID(cardId).value(), false);
}

void PopupMergeController::CloseReceive() {
    objReceive->SetActive(false);
    PanelMerge::instance->ReloadType();
}
