/*
 * Joins the two halves of the picker and hands the result to whoever opened it. The left side's
 * narrowed list refills the right side, and the right side's chosen card is read on confirmation.
 */
#include "scouting/favorite/SelectPlayerGachaManager.h"

#include "base/Texts.h"
#include "scouting/favorite/LeftUiController.h"
#include "scouting/favorite/RightUiController.h"
#include "scouting/screen/GachaPlayerScreen.h"
#include "shell/sound/SoundMaster.h"

COMPONENT(SelectPlayerGachaManager, Component,
          FIELDS(leftUiController, rightUiController) HANDLERS(OnConfirmSelect, OnResetSelection, OnClosePopup))

void SelectPlayerGachaManager::Open(PlayerPool candidates) {
    // Must come before the list is set, which raises onNarrowed at once; otherwise the right side
    // would miss its first cards.
    leftUiController->onNarrowed.Add(*this, [this](const PlayerPool& players) { rightUiController->InitUi(players); });
    leftUiController->SetDataListPlayer(std::move(candidates));
}

void SelectPlayerGachaManager::OnConfirmSelect() {
    const int idPlayer = rightUiController->GetIdPlayerSelect();
    if (idPlayer < 1) {
        SoundMaster::SoundClick();
        return GachaPlayerScreen::ShowNotice(Texts::Find("Please Select One Player"));
    }
    // Raised before the popup is closed, since closing destroys it.
    closeEvent.Raise(idPlayer);
    OnClosePopup();
}

void SelectPlayerGachaManager::OnResetSelection() {
    clearEvent.Raise();
    OnClosePopup();
}

void SelectPlayerGachaManager::OnClosePopup() {
    SoundMaster::SoundClick();
    object().SetActive(false);  // leaves its image behind to fade
    object().Destroy();
}
