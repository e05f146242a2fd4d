/*
 * Writes what the wallet holds into seven texts, when it is enabled and again on each update, so a
 * changed balance needs no event to appear.
 */
#include "rewards/shown/UpUiReward7Days.h"

#include "base/Numbers.h"
#include "state/wallet/EnergyRecovery.h"
#include "state/wallet/Wallet.h"

COMPONENT(UpUiReward7Days, Component, FIELDS(gemText, coinText, energyText, gkText, mfText, dfText, fwText))

void UpUiReward7Days::SetTextOnLoad() {
    using enum RewardKind;
    coinText->SetText(" " + N0(Wallet::Held(Coins)));
    gemText->SetText(" " + N0(Wallet::Held(Gems)));
    energyText->SetText(N0(Wallet::Held(Energy)) + "/" + N0(EnergyRecovery::Cap()));
    gkText->SetText(N0(Wallet::Held(GK)));
    dfText->SetText(N0(Wallet::Held(DF)));
    mfText->SetText(N0(Wallet::Held(MF)));
    fwText->SetText(N0(Wallet::Held(FW)));
}

void UpUiReward7Days::OnUpdate() {
    // This comes before the texts are written, so that they include energy that has come back by
    // now.
    EnergyRecovery::Settle();
    SetTextOnLoad();
}
