/*
 * Sells ranking tickets for gems through the ExchangePanel on the same component. Opening gives
 * that panel its price and limits, moving the slider only rewrites the ticket icon and caption,
 * and confirming reads the amount back and leaves the purchase to RankingTicketLogic.
 */
#include "ranking/popups/BuyTicketPanel.h"

#include "ranking/RankingTexts.h"
#include "ranking/rules/RankingTicketLogic.h"
#include "rewards/shown/ItemRank.h"
#include "shell/frames/ExchangePanel.h"
#include "shell/sound/SoundMaster.h"
#include "shell/widgets/Markup.h"
#include "state/wallet/Wallet.h"

COMPONENT(BuyTicketPanel, Component,
          FIELDS(ticketBuy, currentTicketExchangeText, dailyPurchaseLimitText) HANDLERS(OnValueSliderChange, OnClickConfirmButton))

void BuyTicketPanel::OnOpenPanel() {
    const int left = RankingTicketLogic::PurchasesLeft();
    dailyPurchaseLimitText->SetText(
        Texts::Format("Daily Purchase Limit: {0}", GetStringInColor(left < 1 ? "#ff6565" : "#ffffff", N0(left))));
    // The purchases left today cap the slider. A least amount of 0 lets the panel open even when
    // nothing is left, with the notice below to explain it.
    Find<ExchangePanel>()->Open(
        {.each = Price::Gems(RankingTicketLogic::priceInGems), .most = left, .start = Wallet::Held(RewardKind::Gems) / 5, .least = 0});
    if (left < 1) RankingTexts::ShowNotice("Exceeds daily limit purchase");
}

void BuyTicketPanel::OnValueSliderChange(int amount) {
    ticketBuy->SetReward(RewardKind::RankingTickets, amount);
    currentTicketExchangeText->SetText(amount > 0 ? Texts::Format("Purchase {0} ticket(s)", amount) : Texts::Find("Buy tickets"));
}

void BuyTicketPanel::OnClickConfirmButton() {
    SoundMaster::SoundClick();
    const int amount = Find<ExchangePanel>()->Amount();
    const Purchase purchase = RankingTicketLogic::BuyTickets(amount);
    // This refusal has its own words, so it is tested before the general one; both leave the panel
    // open.
    if (purchase.refusal == Purchase::Refusal::TooDear) return RankingTexts::ShowNotice("Not Enough Gold!");
    if (!purchase) return Overlay::Notice(purchase.Notice());
    Find<ExchangePanel>()->Close();
    Reward{.rankingTickets = amount}.Show();
}
