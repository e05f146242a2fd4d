/*
 * Shows a price, or words in its place, and marks one that can't be paid. Since the tag may change
 * under the player's finger, a tap that ends on it in the same frame is swallowed, so it can't
 * count for a price he hadn't seen.
 */
#include "shell/frames/PriceTag.h"

#include "base/Numbers.h"
#include "ui/Touch.h"

COMPONENT(PriceTag, Component, FIELDS(pricePlate, priceIcon, priceAmount))

static constexpr double tappingOn = 1;

bool PriceTag::WasJustTapped() const {
    return std::ranges::any_of(
        Touches::All(), [this](const Touch& touch) { return touch.phase == Touch::Phase::Ended && object().rect.Covers(touch.position); });
}

void PriceTag::OnEnable() {
    if (WasJustTapped()) Touches::Swallow();
}

void PriceTag::SetPrice(long long amount, bool affordable) {
    priceIcon->object().SetActive(bool(priceIcon->GetPicture()));
    // Has to compare before the text is replaced; an unchanged price lets the tap through.
    if (priceAmount->GetText() != N0(amount) && WasJustTapped()) Touches::Swallow();
    priceAmount->SetText(N0(amount));
    Mark(affordable);
}

void PriceTag::SetIcon(std::string_view picture) {
    if (priceIcon->GetPicture().Name() != picture && WasJustTapped()) Touches::Swallow(tappingOn);
    priceIcon->SetPicture(picture);
    priceIcon->object().SetActive(!picture.empty());
}

void PriceTag::SetWords(const std::string& text) {
    priceIcon->object().SetActive(false);
    priceAmount->SetText(text);
    Mark(true);
}

void PriceTag::Mark(bool affordable) {
    // An empty `usual` means the tag is marked affordable, so this returns when nothing changes. A
    // second "too high" would otherwise save the warning color as the usual one.
    if (affordable == !usual) return;
    pricePlate->SetLook(affordable ? "price" : "priceTooHigh");
    const Color before = priceAmount->Color();
    // Going too high sets a default Color and stores the old one; coming back restores it.
    priceAmount->SetColor(usual.value_or(Color{}));
    usual = affordable ? std::nullopt : std::optional(before);
}
