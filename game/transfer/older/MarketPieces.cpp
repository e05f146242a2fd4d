/*
 * Fills and switches small displays of the market. LiveTransferCard joins several of them: it
 * takes one player of the live list, shows him on two cards, and ties his offer to the buy button.
 * PopupSwap stands apart and exchanges one sheet for another.
 */
#include "transfer/older/MarketPieces.h"

#include "motion/Tween.h"
#include "shop/price/IButtonToFinanceImpl.h"
#include "state/common/ResourceLoadUtils.h"
#include "transfer/cards/CardTransferItem.h"
#include "transfer/live/LiveTransferLogic.h"
#include "ui/Button.h"
#include "ui/Image.h"

COMPONENT(TransferTopPanel, TopPanel)
COMPONENT(ButtonBuyTransferMgr, Component, FIELDS(imgGem, tmpText1, tmpText2) HANDLERS(SetBtn))
COMPONENT(CardTransferPackItem, Component, FIELDS(Attribute, Name, Role, ava, Light) HANDLERS(ClickButtonOn, ClickButtonOff))
COMPONENT(LiveTransferCard, Component, FIELDS(card, smallCard, btnHandle, faces) OPTIONAL(idx))
COMPONENT(PopupSwap, Component, FIELDS(current) HANDLERS(DisablePopUp))

void ButtonBuyTransferMgr::SetBtn(bool isOther) {
    imgGem->SetActive(!isOther);
    tmpText1->SetActive(!isOther);
    tmpText2->SetActive(isOther);
}

void CardTransferPackItem::SetData(const PlayersUse& player) {
    Attribute->SetText(player.OVR);
    ava->SetPicture(ResourceLoadUtils::LoadPlayersImageID(player.IMAGEID));
    Name->SetText(player.NAME);
    Role->SetText(player.POSITION);
}

void LiveTransferCard::OnStart() {
    const std::vector<PlayersUse> players = LiveTransferLogic::ForSale();
    // With five players, the card with idx 5 has nobody to show and hides itself.
    if (idx >= std::ssize(players)) return object().SetActive(false);
    card->SetData(players.at(idx));
    smallCard->SetData(players[idx]);
    btnHandle->SetOffer(LiveTransferLogic::OfferOf(players[idx]), [this](const Purchase&) {
        card->SetDisible();
        btnHandle->Find<Button>()->SetResponsive(false);
        faces->SetBtn(true);
    });
}

void PopupSwap::DisablePopUp(Ref<Object> second) {
    // Asking for the current sheet does nothing. Otherwise current changes at once, before the
    // motion, so a further call already compares with the new sheet.
    if (second.Get() != current.Get()) Disible(std::exchange(current, second), second);
}

// Takes its references by value, because the routine goes on after the caller's have gone.
Routine PopupSwap::Disible(Ref<Object> first, Ref<Object> second) {
    constexpr double seconds = 0.5;
    Tween::Scale(first, 0, seconds).Ease(Ease::OutSine);
    co_await Seconds{seconds};
    // Only now, when the shrinking is over; switched off earlier, the sheet would vanish at once.
    first->SetActive(false);
    second->SetActive(true);
    Tween::Scale(second, 1, seconds).From(0).Ease(Ease::InSine);
}
