// Lets the player choose how many he buys. It only shows: whoever opens it buys, and closes it.
//
//     exchange->Open({.each = Price::Gems(80), .most = missing, .start = missing, .kind = RewardKind::Standard});
//     ...
//     if (Buy({.price = exchange->Total(), .reward = Reward::Of(RewardKind::Standard, exchange->Amount())})) exchange->Close();
#pragma once
#include "state/wallet/Purchase.h"
#include "ui/Button.h"
#include "ui/Slider.h"

class ExchangePanel : public Component {
public:
    struct Terms {
        Price each;
        int most = 0;
        int start = 1;
        std::optional<RewardKind> kind{};  // what is bought; without one the layout shows it
        int perPiece = 1;
        std::optional<int> least{};  // without one it is 1, or 0 where there are fewer than two
    };
    void Open(const Terms& offered);
    void Close() { object().SetActive(false); }
    int Amount() const { return static_cast<int>(exchangeSlider->Value()); }  // at 0 its button doesn't respond
    Price Total() const;

private:
    void OnCreate() override;
    void OnIncreaseValueSlider() { Step(1); }
    void OnDecreaseValueSlider() { Step(-1); }
    void OnValueSliderChange();
    void Step(int by);
    int Least() const { return terms.least.value_or(terms.most < 2 ? 0 : 1); }

    Terms terms;
    Event<int> change;
    Ref<Slider> exchangeSlider;
    Ref<Button> minus, plus, confirm;
    Ref<Object> goods;
    Ref<Image> goodsPicture, heldIcon, priceIcon;
    Ref<Text> goodsCount, amountText, heldText, leastText, mostText;
    REFLECTED
};
