/*
 * Offers a slider for an amount and keeps the price, the held money and the buttons in step with
 * it. Open stores the terms and sets up the slider; after that OnValueSliderChange derives
 * everything from the slider's value, which is the only place the amount is kept. A change of the
 * player's finances runs the same refresh while the panel is active.
 */
#include "shell/frames/ExchangePanel.h"

#include "base/Numbers.h"
#include "base/Texts.h"
#include "shell/frames/PriceTag.h"
#include "shell/sound/SoundMaster.h"
#include "state/common/HomeAsset.h"
#include "state/session/EventHubs.h"
#include "state/wallet/Wallet.h"

COMPONENT(ExchangePanel, Component,
          FIELDS(exchangeSlider, minus, plus, confirm, goods, goodsPicture, heldIcon, priceIcon, goodsCount, amountText, heldText,
                 leastText, mostText) OPTIONAL(change) HANDLERS(OnIncreaseValueSlider, OnDecreaseValueSlider, OnValueSliderChange))

static Picture PictureOf(RewardKind kind) { return HomeAsset::spReward.at(RewardKinds::PictureSlot(kind)); }

void ExchangePanel::OnCreate() {
    if (!FinanceEventManager::Instance) return;
    FinanceEventManager::Instance->OnChangeFinance.Add(*this, [this] {
        if (IsActive()) OnValueSliderChange();
    });
}

void ExchangePanel::Open(const Terms& offered) {
    terms = offered;
    // A negative limit becomes 0, and Least() then gives 0 as well unless the terms name their own
    // least.
    terms.most = std::max(0, terms.most);
    goods->SetActive(terms.kind.has_value());
    if (terms.kind) goodsPicture->SetPicture(PictureOf(*terms.kind));
    for (const auto& icon : {heldIcon, priceIcon}) icon->SetPicture(PictureOf(terms.each.kind));
    leastText->SetText(N0(Least()));
    mostText->SetText(N0(terms.most));
    object().SetActive(true);
    // The range belongs to the new terms and is set before the value, so that the start isn't
    // measured against the previous offer's limits.
    exchangeSlider->SetRange(static_cast<float>(Least()), static_cast<float>(terms.most));
    exchangeSlider->SetValue(static_cast<float>(terms.start));
    OnValueSliderChange();
}

Price ExchangePanel::Total() const {
    // Multiplied in 64 bits and capped: 50,000 pieces at 50,000 each are 2,500,000,000, which an
    // int can't hold, so the total becomes 2,147,483,647.
    return {terms.each.kind, static_cast<int>(std::min<std::int64_t>(std::int64_t{terms.each.amount} * Amount(), INT32_MAX))};
}

void ExchangePanel::Step(int by) {
    SoundMaster::SoundClick();
    exchangeSlider->SetValue(static_cast<float>(Amount() + by));
}

void ExchangePanel::OnValueSliderChange() {
    const int amount = Amount();
    goodsCount->SetText("x" + N0(std::int64_t{terms.perPiece} * amount));
    amountText->SetText(Texts::Format("Quantity: {0}", N0(amount)));
    heldText->SetText(N0(Wallet::Held(terms.each.kind)));
    confirm->Find<PriceTag>()->SetPrice(Total().amount, Total().CanBePaid());
    confirm->SetResponsive(amount > 0);
    // These two limits keep Step, which checks nothing itself, from being pressed at either end of
    // the range.
    minus->SetResponsive(amount > Least());
    plus->SetResponsive(amount < terms.most);
    change.Raise(amount);
}
