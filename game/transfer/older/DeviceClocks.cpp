/*
 * Runs two countdowns from moments stored by the device's clock, so time goes on counting while
 * the game is closed. At its end the live clock draws a new list and starts again; the scouting
 * clock clears the finds only if they are still open. Each goes through its page if there is one,
 * and otherwise straight to the logic.
 */
#include "transfer/older/DeviceClocks.h"

#include "shell/widgets/Countdown.h"
#include "transfer/MarketLogic.h"
#include "transfer/live/LiveTransferLogic.h"
#include "transfer/live/LiveTransferMgr.h"
#include "transfer/scouting/ScoutRunLogic.h"
#include "transfer/scouting/ScoutingShopMgr.h"

COMPONENT(LifeTransferForTransferLive8, Component, OPTIONAL(countsFromQuit))
COMPONENT(LifeTransferScouting, Component)

static constexpr const char* liveKey = "DateQuitLiveTrans";

static void Count(const Component& clock, const char* key, int hours) {
    const DateTime now = DateTime::Now();
    // Started at 10:00 with 6 hours, it has 3 hours left at 13:00. A stored moment later than now,
    // as after the clock was set back, counts as now, so the wait cannot exceed the given hours.
    clock.FindBelow<Countdown>()->StartIn(std::min(MarketLogic::GetMoment(key), now).AddHours(hours) - now);
}

void LifeTransferForTransferLive8::OnStart() {
    FindBelow<Countdown>()->onEnd.Add(*this, [this] {
        LiveTransferMgr::instance ? LiveTransferMgr::instance->ResetLiveTransfer() : LiveTransferLogic::Reset();
        ResetTimer();
    });
    SetDataTimer();
}

void LifeTransferForTransferLive8::SetDataTimer() { Count(*this, liveKey, 6); }

void LifeTransferForTransferLive8::ResetTimer() {
    // Must be stored first, since SetDataTimer reads it back.
    MarketLogic::SetMoment(liveKey, DateTime::Now());
    SetDataTimer();
}

void LifeTransferForTransferLive8::OnQuit() {
    if (countsFromQuit) ResetTimer();
}

void LifeTransferScouting::OnStart() {
    FindBelow<Countdown>()->onEnd.Add(*this, [] {
        if (ScoutRunLogic::GetState() != ScoutRunLogic::State::OpenCard) return;
        ScoutingShopMgr::Instance ? ScoutingShopMgr::Instance->ClickToReset() : ScoutRunLogic::Reset();
    });
    SetDataTimer();
}

void LifeTransferScouting::SetDataTimer() { Count(*this, ScoutRunLogic::foundKey, ScoutRunLogic::hoursOnOffer); }

void LifeTransferScouting::ResetClick() {
    MarketLogic::SetMoment(ScoutRunLogic::foundKey, DateTime::Now());
    SetDataTimer();
}
