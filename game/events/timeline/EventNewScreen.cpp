/*
 * Keeps the winter event's screen up to date. LoadData refreshes the currencies and an open shop;
 * Reload goes further, after a booked match, and also renews the roads and open quests. Reload
 * starts with the timeline, which calls back into LoadData, so LoadData must never call the
 * timeline or the two would loop.
 */
#include "events/timeline/EventNewScreen.h"

#include "events/TopUiMiniGame.h"
#include "events/timeline/TimeLineEventController.h"
#include "events/timeline/quests/DailyEventQuestMidPanel.h"
#include "events/timeline/shop/MidShopEventPanel.h"
#include "matchday/rules/MatchLogicManager.h"
#include "shell/screens/ScreenManager.h"
#include "shell/sound/SoundMaster.h"

COMPONENT(EventNewScreen, BaseScreen, FIELDS(topBar, timeline, shop, quests) HANDLERS(AOnOpenMiniGame))

void EventNewScreen::OnCreate() {
    // A match may be left by a shortcut, which reloads nothing below it.
    MatchLogicManager::OnBooked.Add(*this, [this](const BookedResult&) { Reload(); });
}

void EventNewScreen::LoadData() {
    topBar->SetUi();
    if (shop->IsActive()) shop->SetLimitAndSoldOut();
}

bool EventNewScreen::Reload() {
    // True keeps the road where the player had scrolled it. The call also refreshes the top bar
    // and the shop.
    timeline->LoadData(true);
    if (quests->IsActive()) quests->LoadData();
    return true;
}

void EventNewScreen::AOnOpenMiniGame() {
    SoundMaster::SoundClick();
    ScreenManager::Instance->Show("MiniGameScreen");
}
