/*
 * A button that shows the price of its current offer and settles that offer when tapped. SetOffer
 * supplies the offer and what to do after a purchase, and each click handler first passes
 * TakesTap. The handlers then differ in what they change in the offer and whether a refusal is
 * told. While enabled, the button redraws its price whenever the finances change.
 */
#include "shop/price/IButtonToFinanceImpl.h"

#include "base/Texts.h"
#include "rewards/shown/RewardIcon.h"
#include "scene/Frame.h"
#include "shell/frames/PriceTag.h"
#include "shell/sound/SoundMaster.h"
#include "shell/widgets/Overlay.h"
#include "shop/reveal/OpenCardScreen.h"
#include "state/preferences/MarketPreferences.h"
#include "state/session/EventHubs.h"
#include "state/wallet/PlayerPrefTrackingCurrency.h"

COMPONENT(IButtonToFinanceImpl, Component,
          OPTIONAL(onTooDear)
              HANDLERS(SubtractGemOrCoinWhenClick, SubtractGemOrCoinWhenClick2, SubtactGemWhenClickTut, AddGemOrCoinWhenClick))

static constexpr double doubleTap = 0.4;  // seconds

// The first function may be empty, the second must not be. Both are copied, so the result can
// outlive the offer they came from.
static std::function<void()> Both(std::function<void()> first, std::function<void()> second) {
    return [=] {
        if (first) first();
        second();
    };
}

void IButtonToFinanceImpl::SetOffer(Offer value, std::function<void(const Purchase&)> then) {
    offer = std::move(value);
    bought = std::move(then);
    ShowPrice();
}

void IButtonToFinanceImpl::OpenPackCard(const Purchase& purchase) {
    SoundMaster::SoundClick();
    // The purchase must hold at least one player, or at raises std::out_of_range.
    OpenCardScreen::Open(purchase.reward.players.at(0));
}

void IButtonToFinanceImpl::OnEnable() {
    if (const auto& finance = FinanceEventManager::Instance) finance->OnChangeFinance.Add(*this, [this] { ShowPrice(); });
    // Changes made while the button was disabled were not heard, so the price is drawn afresh.
    ShowPrice();
}

void IButtonToFinanceImpl::OnDisable() {
    if (const auto& finance = FinanceEventManager::Instance) finance->OnChangeFinance.Remove(*this);
}

void IButtonToFinanceImpl::ShowPrice() {
    if (!offer) return;
    const auto [kind, amount] = offer->price;
    const auto tag = FindOn<PriceTag>(object());
    if (amount == 0) return tag->SetWords(Texts::Find("Free"));
    tag->SetIcon(RewardIcon(kind).Name());
    tag->SetPrice(amount, CanSubtract());
}

bool IButtonToFinanceImpl::TakesTap() {
    // The time runs from the last accepted tap. After one at 0 seconds, a tap at 0.3 is refused
    // and one at 0.5 is taken. Without an offer the answer is false, so handlers may use the offer
    // once this returns true.
    if (!offer || Frame::RealNow() - lastTap < doubleTap) return false;
    lastTap = Frame::RealNow();
    return true;
}

Purchase IButtonToFinanceImpl::Settle(const Offer& wanted) {
    // The callback is copied because it may call SetOffer, which would replace the function while
    // it runs. Callers pass a copy of the offer for the same reason.
    const auto show = bought;  // it may set the next offer
    const Purchase purchase = Buy(wanted);
    if (purchase && show) show(purchase);
    return purchase;
}

void IButtonToFinanceImpl::BuyCounted(Offer wanted) {
    if (const Price price = wanted.price; price.kind == RewardKind::Coins)
        wanted.mark = Both(wanted.mark, [price] { PlayerPrefTrackingCurrency::Add(&CashSpendModelTracking::Transfer, price.amount); });
    const Purchase purchase = Settle(wanted);
    if (purchase) return;
    if (purchase.refusal == Purchase::Refusal::TooDear && !onTooDear.IsEmpty()) return onTooDear.Raise();
    SoundMaster::SoundClick(UiSound::Reward);
    Overlay::Notice(purchase.Notice());
}

void IButtonToFinanceImpl::SubtractGemOrCoinWhenClick() {
    if (TakesTap()) BuyCounted(*offer);
}

void IButtonToFinanceImpl::SubtractGemOrCoinWhenClick2() {
    if (!TakesTap()) return;
    SoundMaster::SoundClick(UiSound::Reward);
    // A refusal stays silent here, and spent coins are not counted.
    Settle(Offer(*offer));
}

void IButtonToFinanceImpl::SubtactGemWhenClickTut() {
    if (!TakesTap()) return;
    Offer pack = *offer;
    // The old test is copied into the new one before it is overwritten. With a limit of 1, one
    // purchase brings it to 0 and the next finds nothing in stock.
    pack.inStock = [inStock = pack.inStock] { return MarketPreferences::GetLimitPackTransfer() > 0 && (!inStock || inStock()); };
    pack.mark = Both(pack.mark, [] {
        MarketPreferences::SetLimitPackTransfer(MarketPreferences::GetLimitPackTransfer() - 1);
        MarketPreferences::SetCountPackTransfer(MarketPreferences::GetCountPackTransfer() - 1);
    });
    BuyCounted(std::move(pack));
}

void IButtonToFinanceImpl::AddGemOrCoinWhenClick() {
    // The price becomes the reward: an offer of 500 gems pays out 500 gems. The stock test and
    // mark are kept, so its limit still holds.
    if (TakesTap()) Settle({.reward = Reward::Of(offer->price.kind, offer->price.amount), .inStock = offer->inStock, .mark = offer->mark});
}
