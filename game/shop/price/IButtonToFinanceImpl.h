// A button that shows a price and buys.
//
//     <PriceButton component="IButtonToFinanceImpl" field="btnBuy" width="280" click="SubtractGemOrCoinWhenClick"/>
//     btnBuy->SetOffer({.price = Price::Gems(200), .reward = pack}, [this](const Purchase& purchase) { purchase.reward.Show(); });
#pragma once
#include "scene/Component.h"
#include "state/wallet/Purchase.h"

class IButtonToFinanceImpl : public Component {
public:
    // `bought` runs after a purchase, and only shows.
    void SetOffer(Offer offer, std::function<void(const Purchase&)> bought = {});
    bool CanSubtract() const { return offer && offer->price.CanBePaid(); }

    // For `bought`: reveals the player of a pack.
    static void OpenPackCard(const Purchase& purchase);

    // What a tap can do. The second half of a double tap buys nothing.
    void SubtractGemOrCoinWhenClick();   // a refusal shows its notice; coins count as the day's transfer spending
    void SubtractGemOrCoinWhenClick2();  // with a sound, and without either
    void SubtactGemWhenClickTut();       // as the first, for one of the transfer packs that are left
    void AddGemOrCoinWhenClick();        // gives the price instead of taking it

private:
    void OnEnable() override;
    void OnDisable() override;
    void ShowPrice();
    bool TakesTap();
    void BuyCounted(Offer wanted);
    Purchase Settle(const Offer& wanted);

    std::optional<Offer> offer;
    std::function<void(const Purchase&)> bought;
    Event<> onTooDear;  // the layout's answer to an empty purse, in place of the notice
    double lastTap = -1;
    REFLECTED
};
