/*
 * Shows the player's gems, coins and ranking tickets, and tells the screen whether tickets can be
 * used yet. LoadTickets starts a routine that first makes sure of the server's time, then reads
 * the ticket file and sets isLoaded. Changes of balance and new days both end in SetUi.
 */
#include "ranking/screen/TopUiRankingMode.h"

#include "ranking/RankingTexts.h"
#include "ranking/rules/RankingTicketLogic.h"
#include "rewards/shown/PopupInfoXp.h"
#include "shell/sound/SoundMaster.h"
#include "state/clock/ClockEvents.h"
#include "state/clock/CustomTimeManager.h"
#include "state/session/EventHubs.h"
#include "state/wallet/Wallet.h"

COMPONENT(TopUiRankingMode, Component, FIELDS(gemText, coinText, ticketRankingText) HANDLERS(OnClickTicket))

void TopUiRankingMode::OnCreate() {
    if (FinanceEventManager::Instance) FinanceEventManager::Instance->OnChangeFinance.Add(*this, [this] { SetUi(); });
    ClockEvents::OnNewDay.Add(*this, [this] { SetUi(); });
    SetUi();
}

Routine TopUiRankingMode::DownloadDataTicket() {
    if (!CustomTimeManager::HasServerTime() && CustomTimeManager::Instance) {
        auto time = CustomTimeManager::Instance->UpdateServerTime();
        co_await time;
    }
    // Without the server's time isLoaded stays false, and the next CheckLoaded starts the whole
    // routine again.
    if (!CustomTimeManager::HasServerTime()) co_return;
    auto file = RankingTicketLogic::Read();
    co_await file;
    if (file.Failed()) {
        RankingTexts::ShowNoConnection();
        co_return;
    }
    if (!RankingTicketLogic::Load(file))
        RankingTexts::ShowNotice("Your tickets in the cloud were damaged. The ones on this device count instead.");
    // Set after a damaged file too, since the tickets on the device then count; only a failed
    // download leaves the player waiting.
    isLoaded = true;
    SetUi();
}

bool TopUiRankingMode::CheckLoaded() {
    if (isLoaded) return true;
    RankingTexts::ShowNotice("Loading tickets...");
    LoadTickets();
    return false;
}

void TopUiRankingMode::LoadTickets() {
    if (!isLoaded && download.IsDone()) download = DownloadDataTicket();
}

void TopUiRankingMode::SetUi() {
    gemText->SetText(N0(Wallet::Held(RewardKind::Gems)));
    coinText->SetText(N0(Wallet::Held(RewardKind::Coins)));
    // Gems and coins don't wait for the download, but the ticket text does. CheckDay comes before
    // Label so that the text is read after the day was checked.
    if (!isLoaded) return;
    RankingTicketLogic::CheckDay();
    ticketRankingText->SetText(RankingTicketLogic::Label());
}

void TopUiRankingMode::OnClickTicket() {
    SoundMaster::SoundClick();
    PopupInfoXp::ShowAt(RewardKind::RankingTickets, ticketRankingText->object());
}
