/*
 * Closes with a click sound on a tap. The way to the store closes the popup first and then shows
 * the other screen.
 */
#include "transfer/popups/PopupAnnoucementBuyTransfer.h"

#include "shell/screens/ScreenManager.h"
#include "shell/sound/SoundMaster.h"

COMPONENT(PopupAnnoucementBuyTransfer, Component, HANDLERS(GoToStore, ClickToClosePopup))

void PopupAnnoucementBuyTransfer::GoToStore() {
    ClickToClosePopup();
    ScreenManager::Instance->Show("StoreScreen");
}

void PopupAnnoucementBuyTransfer::ClickToClosePopup() {
    SoundMaster::SoundClick(UiSound::Select);
    object().SetActive(false);
}
