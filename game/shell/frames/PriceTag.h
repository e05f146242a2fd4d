// The price on a <PriceButton>. It only shows: what is charged is never read from it.
//
// One that comes under a finger which has just tapped was never read, so a second tap doesn't pay it; and where it is to be paid in
// something else, the player gets a moment to see that.
#pragma once
#include "ui/Image.h"
#include "ui/Text.h"

class PriceTag : public Component {
public:
    // One that the player can't pay stands on red.
    void SetPrice(long long amount, bool affordable = true);
    void SetIcon(std::string_view picture);  // "icons/gem"; an empty path for none
    void SetWords(const std::string& text);  // in place of icon and amount: "Free", "$4.99"

private:
    void OnEnable() override;
    bool WasJustTapped() const;
    void Mark(bool affordable);
    Ref<Image> pricePlate, priceIcon;
    Ref<Text> priceAmount;
    std::optional<Color> usual;  // while it is marked
    REFLECTED
};
