/*
 * Shows one bid and passes the user's answer on to BidLogic. A click only opens a popup; its
 * confirmation changes the stored offers and then empties the item. NegotiateMgr uses Offer to
 * find free items and to avoid showing a bid twice.
 */
#include "transfer/offers/NegotiateItem.h"

#include "base/Numbers.h"
#include "data/players/PlayerRepository.h"
#include "shell/sound/SoundMaster.h"
#include "shell/widgets/ClubLabel.h"
#include "transfer/cards/CardTransferItem.h"
#include "transfer/popups/PopupAcceptOffer.h"
#include "transfer/popups/PopupTransferMarketCtrler.h"

COMPONENT(NegotiateItem, Component,
          FIELDS(txtNumberCoin, txtNameClub, imgClub, cardItem, objOffer, objEmpty) HANDLERS(ClickAccept, CLickReject))

void NegotiateItem::ShowOffer(bool isShown) {
    objOffer->SetActive(isShown);
    objEmpty->SetActive(!isShown);
}

void NegotiateItem::SetDataOffer(const Bid& offered) {
    bid = offered;
    ShowOffer(true);
    txtNumberCoin->SetText(N0(bid.price));
    ClubLabel::Show(bid.club, imgClub, txtNameClub);
    // value() throws for an unknown player, so offers for those who left must be dropped first, as
    // NegotiateMgr does through CheckTimeOffer.
    cardItem->SetData2(PlayerRepository::GetPlayerUseWithID(bid.player).value());
}

void NegotiateItem::SetEmpty() {
    bid = {};
    ShowOffer(false);
}

void NegotiateItem::ClickAccept() {
    // A bid that is Gone still goes on to the popup; Accept settles it after the confirmation.
    if (BidLogic::AnswerTo(bid) == BidLogic::Answer::InGamePlan) return PopupTransferMarketCtrler::Instance->TweeningNegotiate(bid.player);
    // The popup gets a copy of the bid, because the item may hold another one by the time of the
    // confirmation.
    PopupTransferMarketCtrler::Instance->TweeningOfferPopup().SetDataBuyedPopupForNegotiate(cardItem->GetData(), bid.price,
                                                                                            [this, asked = bid] { AcceptOffer(asked); });
}

void NegotiateItem::CLickReject() {
    PopupTransferMarketCtrler::Instance->TweeningRejectPopup().SetDataBuyedPopupForNegotiate(cardItem->GetData(), bid.price,
                                                                                             [this, asked = bid] { RejectOffer(asked); });
}

void NegotiateItem::AcceptOffer(const Bid& confirmed) {
    SoundMaster::SoundClick(UiSound::Reward);
    const BidLogic::Answer answer = BidLogic::Accept(confirmed);
    SetEmpty();
    // Accept has already paid the coins; this only shows them.
    if (answer == BidLogic::Answer::Sold) Reward{.coins = confirmed.price}.Show();
}

void NegotiateItem::RejectOffer(const Bid& confirmed) {
    SoundMaster::SoundClick();
    BidLogic::Reject(confirmed);
    SetEmpty();
}
