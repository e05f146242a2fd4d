/*
 * Lets the user choose a number of levels and hands it to the buyer given on opening, which
 * decides and pays. A refusal leaves the panel open with a notice.
 */
#include "passes/shown/ExchangeGoldToExpStarPassPanel.h"

#include "base/Texts.h"
#include "passes/StarPassLevel.h"
#include "shell/frames/ExchangePanel.h"
#include "shell/widgets/Overlay.h"
#include "state/wallet/Wallet.h"

COMPONENT(ExchangeGoldToExpStarPassPanel, Component,
          FIELDS(exchange, currentLevelText, targetLevelText, currentLevelExchangeText) HANDLERS(OnValueSliderChange, OnClickConfirmButton))

void ExchangeGoldToExpStarPassPanel::OnOpenPanel(int currentLevel, std::function<Purchase(int)> buyLevels) {
    // Must be set before the slider reports a value, since the target is counted from it: level 7
    // and 3 levels show "Lv 10".
    level = currentLevel;
    buy = std::move(buyLevels);
    currentLevelText->SetText(Texts::Format("Lv {0}", level));
    exchange->Open({.each = Price::Gems(StarPassLevel::gems),
                    .most = StarPassLevel::highest - level,
                    .start = Wallet::Held(RewardKind::Gems) / StarPassLevel::gems,
                    .least = 1});
}

void ExchangeGoldToExpStarPassPanel::CloseUnlessAt(int currentLevel) {
    if (level != currentLevel) exchange->Close();
}

void ExchangeGoldToExpStarPassPanel::OnValueSliderChange(int levels) {
    targetLevelText->SetText(Texts::Format("Lv {0}", level + levels));
    currentLevelExchangeText->SetText(Texts::Format("Purchase {0} Level(s)", levels));
}

void ExchangeGoldToExpStarPassPanel::OnClickConfirmButton() {
    const Purchase purchase = buy(exchange->Amount());
    if (purchase) return exchange->Close();
    Overlay::Notice(purchase.refusal == Purchase::Refusal::TooDear ? Texts::Find("You don't have Enough Gold!") : purchase.Notice());
}
