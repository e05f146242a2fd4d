/*
 * Opens and closes the popups over the squad list, with a click sound for both, and keeps the list
 * behind them current. Popups with content of their own are made active first and filled
 * afterwards. Closing the sale or the merge reads the squad again, because players may have gone.
 * The info popup differs: the caller passes it in, and it is remembered until it is closed.
 */
#include "players/squad/PopupSquadListController.h"

#include "players/details/ComparePlayerPanel.h"
#include "players/merge/PanelMerge.h"
#include "players/notices/PopupEffectPanel.h"
#include "players/sale/SellPlayerPanel.h"
#include "players/squad/PlayerCardSquadListPanel.h"
#include "players/squad/SquadListScreen.h"
#include "shell/sound/SoundMaster.h"

COMPONENT(PopupSquadListController, Component,
          FIELDS(objSellPlayer, objMergePlayer, objPopupEffect, objPopupCompare)
              HANDLERS(OpenPopup, ClosePopup, OpenMergePopup, CloseMergePopup, ClosePopupEffect, OpenPopupInfo, ClosePopupInfo,
                       OpenPopupCompare, ClosePopupCompare))

void PopupSquadListController::Open(const Ref<Object>& popup) {
    SoundMaster::SoundClick();
    popup->SetActive(true);
}

void PopupSquadListController::Close(const Ref<Object>& popup) {
    SoundMaster::SoundClick();
    popup->SetActive(false);
}

void PopupSquadListController::OpenPopup() {
    Open(objSellPlayer);
    SellPlayerPanel::Instance->SetListSellPlayers();
}

void PopupSquadListController::ClosePopup() {
    // Reads the squad again in the present order and view, also when nothing was sold.
    SquadListScreen::Instance->LoadAgain();
    Close(objSellPlayer);
    SellPlayerPanel::Instance->DestroyAll();
}

void PopupSquadListController::OpenMergePopup() {
    // The chosen player may be used up by the merge, so the choice is dropped before; on the way
    // back the list falls to its first card.
    PlayerCardSquadListPanel::Instance->CloseCard();
    Open(objMergePlayer);
}

void PopupSquadListController::CloseMergePopup() {
    SquadListScreen::Instance->LoadAfterBackAllScreen();
    PanelMerge::instance->CLearAfterBack();
    Close(objMergePlayer);
    MergeScreen::Instance->ResetAfterCloseMerge();
}

void PopupSquadListController::OpenPopupEffect(int idx, int value, float x, float y, float z) {
    Open(objPopupEffect);
    objPopupEffect->FindBelow<PopupEffectPanel>()->SetInfo(idx, value, x, y, z);
}
void PopupSquadListController::ClosePopupEffect() { Close(objPopupEffect); }

void PopupSquadListController::OpenPopupInfo(Ref<Object> popup) {
    Open(popup);
    _currentPopup = popup;
}
void PopupSquadListController::ClosePopupInfo() {
    SoundMaster::SoundClick();
    // Closing with nothing open just makes the sound. Only the popup opened last is remembered.
    if (_currentPopup) _currentPopup->SetActive(false);
    _currentPopup = nullptr;
}

void PopupSquadListController::OpenPopupCompare() {
    Open(objPopupCompare);
    ComparePlayerPanel::Instance->FillAgain();
}
void PopupSquadListController::ClosePopupCompare() { Close(objPopupCompare); }
