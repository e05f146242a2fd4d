#include "shell/frames/PriceTag.h"

#include "base/Numbers.h"

COMPONENT(PriceTag, Component, FIELDS(pricePlate, priceIcon, priceAmount))

void PriceTag::SetPrice(long long amount, bool affordable) {
    priceIcon->object().SetActive(bool(priceIcon->GetPicture()));
    priceAmount->SetText(N0(amount));
    Mark(affordable);
}

void PriceTag::SetIcon(std::string_view picture) {
    priceIcon->SetPicture(picture);
    priceIcon->object().SetActive(!picture.empty());
}

void PriceTag::SetWords(const std::string& text) {
    priceIcon->object().SetActive(false);
    priceAmount->SetText(text);
    Mark(true);
}

void PriceTag::Mark(bool affordable) {
    if (affordable == !usual) return;
    pricePlate->SetLook(affordable ? "price" : "priceTooHigh");
    const Color before = priceAmount->Color();
    priceAmount->SetColor(usual.value_or(Color{}));
    usual = affordable ? std::nullopt : std::optional(before);
}
