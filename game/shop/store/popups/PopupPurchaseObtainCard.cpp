/*
 * Shows what a pack can give and at what odds, and buys one of it or the bundle of five.
 * SetDataCard must run first, because the buy handlers and SetTextRate read the pack it keeps.
 * Only the first draw is used for the candidates and the chances.
 */
#include "shop/store/popups/PopupPurchaseObtainCard.h"

#include "base/Figures.h"
#include "shop/offers/CatalogueCard.h"
#include "shop/packs/OpenPackAfterPurchase.h"
#include "shop/packs/PackConfig.h"

COMPONENT(PopupPurchaseObtainCard, Component,
          FIELDS(txtTitle, txtLimitPack, imgPack, cards, lines, chances, listTextRate, btnOne, btnFive) HANDLERS(BuyOne, BuyFive))

void PopupPurchaseObtainCard::SetDataCard(const Pack& shown) {
    // Only the address is kept, so the pack has to outlive the popup.
    pack = &shown;
    txtTitle->SetKey(pack->name);
    txtLimitPack->SetText(std::to_string(pack->Left()) + "/" + std::to_string(pack->Limit()));
    imgPack->SetPicture(pack->picture);
    lines->Show(pack->reward, OfferLines::PlayersOf(*pack));
    SetTextRate();

    const auto showPrice = [](PriceTag& tag, Price price) { tag.SetPrice(price.amount, price.CanBePaid()); };
    showPrice(*btnOne, pack->price);
    const Pack* const five = PackConfig::FiveOf(*pack);
    // The bundle needs enough left to fill its draw: if that draws five cards, the button goes
    // when four are left. A pack without a bundle has no such button.
    btnFive->object().SetActive(five && five->Left() >= five->draws.front().count);
    if (five) showPrice(*btnFive, five->price);

    const std::vector<int> ids = pack->draws.front().Candidates();
    // The callback carries its own copy of ids, so it doesn't lean on a local of this method.
    cards->Show<PlayerCardSquadlistScript>(std::ssize(ids),
                                           [ids](PlayerCardSquadlistScript& card, int i) { ShowCatalogueCard(card, ids.at(i)); });
}

void PopupPurchaseObtainCard::SetTextRate() {
    const PackDraw& draw = pack->draws.front();
    chances->SetActive(draw.IsRolled());
    // The first text is a fixed zero, and the others are shifted by one: text 1 takes odds 0, text
    // 2 takes odds 1. The texts are set even when the chances are hidden, so odds must still be
    // long enough.
    for (std::size_t i = 0; i < listTextRate.size(); i++) listTextRate[i]->SetText(Percent(i == 0 ? 0 : draw.odds.at(i - 1)));
}

void PopupPurchaseObtainCard::BuyOne() {
    pack->id == PackConfig::elite ? StorePackController::OpenElitPack() : OpenPackAfterPurchase::OpenPack(pack->id);
}

// FiveOf can give null, and this relies on the button being hidden in that case.
void PopupPurchaseObtainCard::BuyFive() { OpenPackAfterPurchase::OpenPack(PackConfig::FiveOf(*pack)->id); }
