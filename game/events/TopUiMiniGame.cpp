/*
 * Writes two wallet balances and the advertisements left into their texts. It watches nothing, so
 * SetUi has to be called again after a change.
 */
#include "events/TopUiMiniGame.h"

#include "base/Numbers.h"
#include "state/wallet/AdQuotas.h"
#include "state/wallet/Wallet.h"

COMPONENT(TopUiMiniGame, Component, FIELDS(winterPointText, winterExchangeText, quantityAdsRemainText))

void TopUiMiniGame::SetUi() {
    winterPointText->SetText(N0(Wallet::Held(RewardKind::WinterPoints)));
    winterExchangeText->SetText(N0(Wallet::Held(RewardKind::WinterExchange)));
    quantityAdsRemainText->SetText(AdQuotas::LeftToday());
}
