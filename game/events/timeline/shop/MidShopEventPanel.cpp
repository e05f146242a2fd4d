/*
 * Runs the event shop's pages: OnCreate makes a card for each shop item and puts it on its page,
 * and the tab handlers choose the page to show. Both handlers end in ShowPage, which alone sets
 * popUpCurrent and the looks of the tabs. Each time the panel is enabled it goes back to page 0
 * and brings cards, dot and balances up to date.
 */
#include "events/timeline/shop/MidShopEventPanel.h"

#include "base/Numbers.h"
#include "events/timeline/shop/EventOfferCard.h"
#include "motion/Tween.h"
#include "shell/sound/SoundMaster.h"
#include "state/wallet/Wallet.h"

COMPONENT(MidShopEventPanel, Component,
          FIELDS(listButtonMain, listButtonChildLimited, ltPopUpMidPanel, recChildLimitedPack, dotFree, imgArrow, txtWinterPoints,
                 txtWinterExchange, txtGems, pbOffer) HANDLERS(ButtonFuntionCall, ButtonFuntionCallLimit))

void MidShopEventPanel::OnCreate() {
    for (const EventShop::Item& item : EventShop::All()) {
        // Shelves up to Currencies are clamped to page 0, and those above count on from there:
        // Currencies + 2 lands on page 2.
        const int page = std::max(item.shelf - EventShop::Currencies, 0);  // packs and currencies share the first
        offers.push_back(pbOffer.Make<EventOfferCard>(ltPopUpMidPanel.at(page).Get()));
        offers.back()->Show(item);
    }
}

void MidShopEventPanel::OnEnable() {
    ButtonFuntionCall(0);
    SetLimitAndSoldOut();
}

void MidShopEventPanel::ButtonFuntionCall(int i) {
    SoundMaster::SoundClick(UiSound::Tab);
    if (i == 0) return ShowPage(0);
    isOpenLimit = !isOpenLimit;
    recChildLimitedPack->SetActive(isOpenLimit);
    if (isOpenLimit) Tween::Height(recChildLimitedPack, 305, 0.3).From(0);
    imgArrow->SetPicture(isOpenLimit ? "glyph/up" : "glyph/down");
    // Coming from page 0 this opens page 1. Folding the list while page 2 is shown leaves page 2
    // in place.
    ShowPage(std::max(popUpCurrent, 1));
}

void MidShopEventPanel::ButtonFuntionCallLimit(int i) {
    SoundMaster::SoundClick(UiSound::Tab);
    ShowPage(i + 1);
}

void MidShopEventPanel::ShowPage(int page) {
    popUpCurrent = page;
    for (int i = 0; i < std::ssize(ltPopUpMidPanel); i++) ltPopUpMidPanel[i]->SetActive(i == page);
    // Pages above 0 all belong to the second main tab, hence the min.
    for (int i = 0; i < std::ssize(listButtonMain); i++) listButtonMain[i]->SetLook(i == std::min(page, 1) ? "choiceChosen" : "choice");
    for (int i = 0; i < std::ssize(listButtonChildLimited); i++)
        listButtonChildLimited[i]->SetLook(i + 1 == page ? "shelfChosen" : "shelf");
}

void MidShopEventPanel::SetLimitAndSoldOut() {
    using namespace EventShop;
    // Sending each card to the end in turn rebuilds the order of offers. This needs a pass of its
    // own, or later cards would end up behind one that the second pass has already placed.
    for (const auto& offer : offers) offer->object().MoveToLast();  // the sold out ones of yesterday are back in their places
    for (const auto& offer : offers) offer->SetLimitAndSoldOut();
    dotFree->SetActive(HasPack(OncePack) || HasPack(AdPack) || HasPack(DailyPack));
    txtWinterPoints->SetText(N0(Wallet::Held(RewardKind::WinterPoints)));
    txtWinterExchange->SetText(N0(Wallet::Held(RewardKind::WinterExchange)));
    txtGems->SetText(N0(Wallet::Held(RewardKind::Gems)));
}
