/*
 * Opens and closes the popups of the training screen. Those that go through Show replace each
 * other: it hides the one before and remembers the new one in _currentPopup, which HideCurrent
 * closes. The upgrade result, the experience popup and the notices bypass it. ClosePopup,
 * SortPlayers and ClickCard are static and need Instance to be set.
 */
#include "training/PopupTraining.h"

#include "players/cards/PlayerCardSquadlistScript.h"
#include "players/notices/PopupUpgradeComplete.h"
#include "rewards/shown/PopupInfoXp.h"
#include "shell/sound/SoundMaster.h"
#include "shell/widgets/Overlay.h"
#include "state/preferences/ProfilePreferences.h"
#include "training/PopupChangePlayerMain.h"
#include "training/personality/PopupConfirmUpgrade.h"
#include "training/rankup/PopupChoosePlayerRankUp.h"
#include "training/rankup/PopupConfirmRankUp.h"
#include "transfer/popups/PopupScoutingBuyed.h"

COMPONENT(PopupTraining, Component,
          FIELDS(popupChangePlayer, popupChoosePlayerRankUp, popupConfirmRankUp, popupPlayerInGamePlan, popupConfirmUpgrade,
                 popupUpgradeComplete) HANDLERS(ClosePopup, OpenPopupChangePlayer))

void PopupTraining::Show(Object& popup) {
    // A popup that is already open isn't switched off and on again.
    if (_currentPopup.Get() != &popup) HideCurrent();
    popup.SetActive(true);
    _currentPopup = popup;
}

void PopupTraining::HideCurrent() {
    // With nothing open this has no effect, so it can be called at any time.
    if (_currentPopup) _currentPopup->SetActive(false);
    _currentPopup = {};
}

// For popups that answer a click. The methods that call Show directly play no click themselves.
void PopupTraining::OpenPopup(Ref<Object> popup) {
    SoundMaster::SoundClick();
    Show(*popup);
}

void PopupTraining::ClosePopup() {
    SoundMaster::SoundClick();
    Instance->HideCurrent();
}

void PopupTraining::OpenPopupChangePlayer() {
    OpenPopup(popupChangePlayer->object());
    popupChangePlayer->LoadFirst();
}

void PopupTraining::SortPlayers(int order) { Instance->popupChangePlayer->LoadData(order); }

void PopupTraining::OpenPopupXp(int kind, const Object& place) {
    SoundMaster::SoundClick();
    // The same number names the reward kind and the experience pool, so the two numberings must
    // agree.
    PopupInfoXp::ShowCountingAt(static_cast<RewardKind>(kind), ProfilePreferences::GetTrainingXpById(kind), place);
}

void PopupTraining::ShowPopupChooseRankUp(const Ref<CardMaterial>& slot) {
    OpenPopup(popupChoosePlayerRankUp->object());
    popupChoosePlayerRankUp->LoadData(slot);
}

void PopupTraining::ClickCard(const Ref<PlayerCardSquadlistScript>& card) { Instance->popupChoosePlayerRankUp->ChooseCard(*card); }

void PopupTraining::ShowPopupCardInGamePlan(const PlayersUse& row) {
    Show(popupPlayerInGamePlan->object());
    popupPlayerInGamePlan->SetDataInGamePlanTraining(row);
}

void PopupTraining::ShowPopupConfirmUpgrade() {
    Show(popupConfirmUpgrade->object());
    popupConfirmUpgrade->PlayAnim();
}

void PopupTraining::ShowPopupConfirmRankUp(const std::vector<Footballer>& material) {
    Show(popupConfirmRankUp->object());
    popupConfirmRankUp->LoadData(material);
}

void PopupTraining::OpenPopupUpgradeComplete(const Footballer& footballer, const std::vector<Ref<TrainingAbility>>& rows) {
    SoundMaster::SoundClick();
    // Left out of Show, so the current popup stays open and HideCurrent won't close this one.
    popupUpgradeComplete->object().SetActive(true);
    popupUpgradeComplete->SetInfor(footballer, rows);
}

void PopupTraining::OpenNotEnough(TrainingNotice idx, int type) { Overlay::Notice(NoticeText(idx, type)); }
