/*
 * Opens the market's popups, fills those that need data, and closes them. A deal goes from the
 * details, which keep it in a field, through ClickBuy to the confirmation, whose button receives
 * the offer. Once bought, the popups of the deal are hidden and its callback runs last.
 */
#include "transfer/popups/PopupTransferMarketCtrler.h"

#include "base/Numbers.h"
#include "data/players/PlayerRepository.h"
#include "players/details/PlayerInfoPopup.h"
#include "shell/sound/SoundMaster.h"
#include "shop/price/IButtonToFinanceImpl.h"
#include "transfer/agents/PopupAgentProbability.h"
#include "transfer/popups/PopupAcceptOffer.h"
#include "transfer/popups/PopupScoutingBuyed.h"

COMPONENT(PopupTransferMarketCtrler, Component,
          FIELDS(PopupActive, BG, PlayerPopup, popConfirmPlayer, popupOffer, popupReject, popupBuyedScouting, popupNegotiateInGamePlan,
                 popupDiscard, popupAgentProbability, popupBuyAnnoucement, popupPack, popupOffers, objPopupCompare)
              HANDLERS(ClickBuy, TweeningIn, ShowAgentProbabilityPopup, ActiveTransferPackage, ShowOffers, ShowDiscard, ShowPopup,
                       ClickToBgToClose))

template <class Popup>
static Popup& Open(const Ref<Popup>& popup, UiSound sound = UiSound::Click) {
    // The popup is active before the caller gets it back, so filling it comes after its enabling.
    SoundMaster::SoundClick(sound);
    popup->object().SetActive(true);
    return *popup;
}

void PopupTransferMarketCtrler::OnCreate() {
    // Each popup in the list gets its own copy of BG. One left out of PopupActive gets none, and
    // ClickToBgToClose doesn't find it either.
    for (const auto& popup : PopupActive) BG.Instantiate(popup.Get())->SetIndex(1);  // just above its dark cover
}

void PopupTransferMarketCtrler::ShowPopup(Ref<Object> popup) {
    SoundMaster::SoundClick();
    popup->SetActive(true);
}

void PopupTransferMarketCtrler::ClickToBgToClose() {
    SoundMaster::SoundClick();
    // The search runs from the back because the last active entry lies on top. If the details and
    // a later confirmation are both open, one tap closes the confirmation and the next one the
    // details.
    const auto topmost = std::find_if(PopupActive.rbegin(), PopupActive.rend(), [](const auto& popup) { return popup->IsActive(); });
    if (topmost != PopupActive.rend()) (*topmost)->SetActive(false);
}

void PopupTransferMarketCtrler::ShowPlayerFormation(Deal wanted) {
    // The deal is stored before the popup is filled: the next line reads the field, for wanted has
    // been moved from, and ClickBuy needs it later.
    deal = std::move(wanted);
    Open(PlayerPopup).SetDataFootballer3(deal.player.ID, N0(deal.offer.price.amount));
}

void PopupTransferMarketCtrler::ShowPlayerFormation2(const PlayersUse& playerUse) { Open(PlayerPopup).SetDataFootballer6(playerUse.ID); }

void PopupTransferMarketCtrler::SHowPopupConfirm(Deal wanted) {
    Open(popConfirmPlayer).SetDataBuyedPopup(wanted.player);
    // The purchase comes after this call has ended, so bought is copied into the callback. It must
    // not be empty, as calling an empty std::function throws. CloseDeal runs before it, so that a
    // popup opened by bought isn't hidden again.
    popConfirmPlayer->FindBelow<IButtonToFinanceImpl>()->SetOffer(wanted.offer, [this, bought = wanted.bought](const Purchase&) {
        CloseDeal();
        bought();
    });
}

// Hides the three whether they are open or not, so it also fits a confirmation that was opened
// without the details.
void PopupTransferMarketCtrler::CloseDeal() {
    popConfirmPlayer->object().SetActive(false);
    objPopupCompare->SetActive(false);
    PlayerPopup->object().SetActive(false);
}

void PopupTransferMarketCtrler::TweeningInBuyedPopup(const PlayersUse& player) {
    Open(popupBuyedScouting, UiSound::Reward).SetDataBuyedPopup(player);
}

void PopupTransferMarketCtrler::TweeningIn() {
    // Open needs a component and popupBuyAnnoucement is a plain object; ShowPopup would play the
    // ordinary click instead of this sound.
    SoundMaster::SoundClick(UiSound::Reward);
    popupBuyAnnoucement->SetActive(true);
}

void PopupTransferMarketCtrler::ShowAgentProbabilityPopup(int idx) { Open(popupAgentProbability).SetDataPopupProbability(idx); }
void PopupTransferMarketCtrler::ActiveTransferPackage() { ShowPopup(popupPack); }
void PopupTransferMarketCtrler::ShowOffers() { ShowPopup(popupOffers); }
void PopupTransferMarketCtrler::ShowDiscard() { ShowPopup(popupDiscard); }

// The caller has to fill the returned popup at once, since until then it may still hold the card
// and answer of an earlier question.
PopupAcceptOffer& PopupTransferMarketCtrler::TweeningOfferPopup() { return Open(popupOffer); }
PopupAcceptOffer& PopupTransferMarketCtrler::TweeningRejectPopup() { return Open(popupReject); }

void PopupTransferMarketCtrler::TweeningNegotiate(int id) {
    // The id has to belong to a known player, because value() throws on an empty result.
    Open(popupNegotiateInGamePlan).SetDataInGamePlanTraining(PlayerRepository::GetPlayerUseWithID(id).value());
}
