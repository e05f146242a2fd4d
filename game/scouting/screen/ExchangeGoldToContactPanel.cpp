/*
 * Offers the missing tickets in an ExchangePanel and buys the amount set there. OnOpenPanel keeps
 * the contract, the gap and the size of the scout, because the confirmation comes later and needs
 * them to decide whether the scout can go on. The ExchangePanel beside it holds the amount and the
 * total.
 */
#include "scouting/screen/ExchangeGoldToContactPanel.h"

#include "base/Numbers.h"
#include "base/Texts.h"
#include "scouting/screen/GachaPlayerScreen.h"
#include "scouting/screen/GachaTexts.h"
#include "shell/frames/ExchangePanel.h"
#include "state/wallet/Wallet.h"

COMPONENT(ExchangeGoldToContactPanel, Component,
          FIELDS(titleText, descriptionText, quantityContactText) HANDLERS(OnClickConfirmButton, Describe))

static std::string NameKey(RewardKind ticket) {
    // These are text keys, used in the title and looked up again for the description.
    return ticket == RewardKind::Standard ? "Standard Contact" : ticket == RewardKind::Silver ? "Silver Contact" : "Gold Contact";
}

void ExchangeGoldToContactPanel::OnOpenPanel(ContactTypeEnum contactTypeEnum, int missingPartContact, int playersToScout) {
    const ScoutContract& contract = GachaConfig::Of(contactTypeEnum);
    kind = contactTypeEnum;
    missing = missingPartContact;
    players = playersToScout;
    titleText->SetKey("Exchange " + NameKey(contract.ticket));
    quantityContactText->SetText(Texts::Format("Contracts you have: {0}", N0(Wallet::Held(contract.ticket))));
    // The gap is both the start and the upper limit, so confirming without a change buys just what
    // the scout needs.
    Find<ExchangePanel>()->Open({.each = Price::Gems(contract.gemsForTicket), .most = missing, .start = missing, .kind = contract.ticket});
}

void ExchangeGoldToContactPanel::Describe(int amount) {
    const std::string price = N0(Find<ExchangePanel>()->Total().amount);
    const std::string goods = Texts::Find(NameKey(GachaConfig::Of(kind).ticket)) + " x" + N0(amount);
    descriptionText->SetText(Texts::Format("Spend Gold x{0} to redeem {1}", GachaTexts::White(price), GachaTexts::White(goods)));
}

void ExchangeGoldToContactPanel::OnClickConfirmButton() {
    ExchangePanel& exchange = *Find<ExchangePanel>();
    const int amount = exchange.Amount();
    const Purchase bought = Buy({.price = exchange.Total(), .reward = Reward::Of(GachaConfig::Of(kind).ticket, amount)});
    // On a refusal the panel stays open, so the player can lower the amount and try again.
    if (!bought)
        return GachaPlayerScreen::ShowNotice(bought.refusal == Purchase::Refusal::TooDear ? Texts::Find("Not Enough Gold!")
                                                                                          : bought.Notice());
    exchange.Close();
    // With 3 missing, buying 3 starts the scout at once; buying 2 just adds them to the wallet, as
    // the scout would still be one short.
    if (amount == missing) GachaPlayerScreen::Instance->Scout(kind, players);
}
