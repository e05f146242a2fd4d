/*
 * Fills the top bar from the wallet and the advertisement quotas in one pass, so it has to be
 * called again after a change.
 */
#include "scouting/screen/UpUiGachaPanel.h"

#include "base/Numbers.h"
#include "state/wallet/Wallet.h"

COMPONENT(UpUiGachaPanel, Component, FIELDS(coinText, gemText, adsRemainText, contactTexts, marks))

void UpUiGachaPanel::SetTextOnLoad(ContactTypeEnum chosen) {
    using enum RewardKind;
    coinText->SetText(N0(Wallet::Held(Coins)));
    gemText->SetText(N0(Wallet::Held(Gems)));
    adsRemainText->SetText(AdQuotas::LeftToday());
    for (std::size_t i = 0; const RewardKind ticket : {Standard, Silver, Gold, Platinum}) {
        contactTexts.at(i)->SetText(N0(Wallet::Held(ticket)));
        // The index moves on only here, so text and mark of one ticket share a place.
        marks.at(i++)->SetActive(ticket == GachaConfig::Of(chosen).ticket);
    }
}
