/*
 * Draws one offer of the event shop and passes presses on to PopupShopEventNew. Show must come
 * first, because it stores the pointer that SetLimitAndSoldOut and ClickOffer dereference;
 * SetLimitAndSoldOut then fills in what changes with the stock and the wallet.
 */
#include "events/timeline/shop/EventOfferCard.h"

#include "base/Numbers.h"
#include "base/Texts.h"
#include "events/timeline/shop/PopupShopEventNew.h"
#include "shell/frames/PriceTag.h"
#include "shop/offers/CatalogueCard.h"
#include "state/common/HomeAsset.h"

COMPONENT(EventOfferCard, Component, FIELDS(txtTitle, txtCount, txtLimit, imgReward, card, price, objSold, objDot) HANDLERS(ClickOffer))

void EventOfferCard::Show(const EventShop::Item& offered) {
    using namespace EventShop;
    // Points at the caller's Item, which has to outlive the card; the entries of EventShop::All
    // do.
    item = &offered;
    object().name = item->event;
    txtTitle->SetKey(item->title);
    card->object().SetActive(item->shelf == Players);
    if (item->shelf == Packs) {
        // A pack's slot is its Pack value, so the pictures stand in that enum's order.
        imgReward->SetPicture(std::array{"events/gift", "icons/video", "icons/daily"}.at(item->slot));
        return price->SetWords(Texts::Find(item->slot == AdPack ? "Watch" : "Free"));
    }
    price->SetIcon(item->shelf == Currencies ? "icons/gem" : "icons/winter-exchange");
    if (item->shelf == Players) {
        rect().SetWidth(340);
        return ShowCatalogueCard(*card, item->reward.players.front());
    }
    // Shows the first amount alone, so the reward must hold at least one.
    const auto [kind, amount] = item->reward.Amounts().front();
    imgReward->SetPicture(HomeAsset::spReward.at(RewardKinds::PictureSlot(kind)));
    txtCount->SetText("x" + N0(amount));
}

void EventOfferCard::SetLimitAndSoldOut() {
    const int left = EventShop::Left(*item);
    txtLimit->SetText(Texts::Format("{0} left", left));
    objSold->SetActive(left < 1);
    // A sold-out offer passes true whatever the wallet holds; packs keep the words set in Show.
    if (item->shelf != EventShop::Packs) price->SetPrice(item->price.amount, left < 1 || item->price.CanBePaid());
    // The video pack can have some left and still get no dot, since HasPack also asks for a view.
    objDot->SetActive(item->shelf == EventShop::Packs && EventShop::HasPack(static_cast<EventShop::Pack>(item->slot)));
    if (left < 1) object().MoveToLast();
}

void EventOfferCard::ClickOffer() { object().FindAbove<PopupShopEventNew>()->Open(*item); }
