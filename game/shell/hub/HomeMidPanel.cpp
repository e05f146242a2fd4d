/*
 * Fills the hub's middle and keeps the live transfer list up to date. LoadData sets the lock and
 * pictures, resets the session's choices and then makes the draws that are due; afterwards
 * OnUpdate watches nextDraw. Each draw ends in RandomPlayerForLiveTransfer, which also refreshes
 * the hub's transfer card if the hub exists.
 */
#include "shell/hub/HomeMidPanel.h"

#include "base/Random.h"
#include "campaign/cups/CheckNewDayExhibition.h"
#include "campaign/cups/ExhibitionLogic.h"
#include "campaign/ladder/CampaignLogic.h"
#include "media/Window.h"
#include "shell/hub/HubLock.h"
#include "shell/hub/NewHomeScreen.h"
#include "shell/screens/ScreenManager.h"
#include "state/clock/CustomTimeManager.h"
#include "state/preferences/MarketPreferences.h"
#include "state/session/HubGates.h"
#include "state/session/LocalCachingHome.h"
#include "transfer/live/LiveTransferLogic.h"

COMPONENT(HomeMidPanel, Component, FIELDS(bgHome, bgCampaign, imgBgHome, imgBgCampaign, panelLockEvent) OPTIONAL(bgCampaignTablet))

void HomeMidPanel::LoadData() {
    ShowLock(panelLockEvent, !HubGates::IsOpen(HubGates::Events));
    imgBgHome->SetPicture(Random("hub").Pick(bgHome));
    Pictures::Spare(imgBgHome->GetPicture());
    // A tablet without pictures of its own falls back to the ordinary ones, so Pick isn't given
    // the empty tablet list.
    const bool isTall = Window::IsTablet() && !bgCampaignTablet.empty();
    imgBgCampaign->SetPicture(Random("hub").Pick(isTall ? bgCampaignTablet : bgCampaign));
    ReLoadDataLocal();
    if (NewHomeScreen::Instance) NewHomeScreen::Instance->ShowMissionNotices();
    PreLoadTransfer();
    CheckTimeLoadTransfer();
    if (!ExhibitionLogic::IsDrawn()) Guard("exhibition cups", CheckNewDayExhibition::CheckNewDay);
}

void HomeMidPanel::ReLoadDataLocal() {
    CampaignLogic::PassBeatenOpponents();
    LocalCachingHome::MissionType = 0;
    LocalCachingHome::CardDaily = -1;
}

void HomeMidPanel::PreLoadTransfer() {
    if (MarketPreferences::GetResetTransferLive() == 0) RandomPlayerForLiveTransfer();
}

void HomeMidPanel::CheckTimeLoadTransfer() {
    // Without a synchronised clock nothing is drawn and nextDraw keeps its old value, so OnUpdate
    // can try again.
    if (!CustomTimeManager::IsSynchronised()) return;
    nextDraw = LiveTransferLogic::GetNextTimeToReset(CustomTimeManager::GetCurrentTime());
    // The saved reset differs from the one computed for now when the list belongs to another
    // period.
    if (LiveTransferLogic::NextReset() != nextDraw) RandomPlayerForLiveTransfer();
}

void HomeMidPanel::OnUpdate() {
    if (CustomTimeManager::GetCurrentTime() < nextDraw) return;
    // While another screen is current the draw stays due, and it is made on the first update after
    // the hub is back.
    if (ScreenManager::Instance->Current() == NewHomeScreen::Instance) CheckTimeLoadTransfer();
}

void HomeMidPanel::RandomPlayerForLiveTransfer() {
    LiveTransferLogic::Redraw();
    if (NewHomeScreen::Instance) NewHomeScreen::Instance->LoadCardTransferHome();
}
