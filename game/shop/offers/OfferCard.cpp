/*
 * Fills a ticket and routes its taps. Show comes first, as it sets isSoldOut, from which Opens
 * picks the button; Opens also stores the action for a tap. Sells, called after them, makes the
 * price buttons buy, while the rest of the card keeps that action.
 */
#include "shop/offers/OfferCard.h"

#include "base/Texts.h"
#include "data/players/PlayerRepository.h"
#include "rewards/shown/RewardIcon.h"
#include "shell/frames/PriceTag.h"
#include "shop/offers/CatalogueCard.h"
#include "shop/price/IButtonToFinanceImpl.h"
#include "state/common/ResourceLoadUtils.h"
#include "ui/Group.h"

COMPONENT(OfferCard, Component,
          FIELDS(namePackText, bonusText, limitText, goods, dot, btnFree, btnSoldOut, heap, lines, btnPrice)
              OPTIONAL(face, playerCard, btnOtherPrice) HANDLERS(Tap, TapPrice))

void OfferCard::Show(const OfferLook& look) {
    object().name = look.name;
    namePackText->SetKey(look.name);
    bonusText->SetText(look.bonus);
    limitText->SetText(look.limit);
    dot->SetActive(look.hasDot);
    isSoldOut = look.isSoldOut;
    goods->Find<Group>()->SetOpacity(isSoldOut ? 0.45f : 1);
    lines->Show(look.contents, look.note);
    // Places are stored from the back, pictures from the front: of five places heap[4] gets
    // pictures[0] and heap[3] gets pictures[1]. Places left over are hidden, pictures left over
    // are dropped.
    for (std::size_t i = 0; i < heap.size(); i++) {
        const auto& place = heap[heap.size() - 1 - i];
        place->object().SetActive(look.player == 0 && i < look.pictures.size());
        if (place->object().IsActive()) place->SetPicture(look.pictures[i]);
    }
    if (face) face->object().SetActive(look.player != 0);
    if (player) player->object().SetActive(look.player != 0);
    if (look.player != 0) ShowPlayer(look.player);
}

void OfferCard::ShowPlayer(int id) {
    // A layout with a face needs no card. Otherwise the card is made for the first player and
    // reused.
    if (face) return face->SetPicture(ResourceLoadUtils::LoadPlayersImageID(PlayerRepository::GetPlayerWithID(id).value().IMAGEID));
    if (!player) player = playerCard.Make<PlayerCardSquadlistScript>(&*goods);
    ShowCatalogueCard(*player, id);
}

// Of the three buttons one is shown; sold out goes before free.
void OfferCard::ShowButton(bool isFree) {
    btnSoldOut->SetActive(isSoldOut);
    btnFree->SetActive(!isSoldOut && isFree);
    btnPrice->object().SetActive(!isSoldOut && !isFree);
}

void OfferCard::Opens(Price price, std::function<void()> action) {
    open = std::move(action);
    ShowButton(price.amount == 0);
    const auto tag = btnPrice->Find<PriceTag>();
    tag->SetIcon(RewardIcon(price.kind).Name());
    tag->SetPrice(price.amount, price.CanBePaid());
}

void OfferCard::Opens(const std::string& key, std::function<void()> action) {
    open = std::move(action);
    ShowButton(false);
    btnPrice->Find<PriceTag>()->SetWords(Texts::Find(key));
}

void OfferCard::Sells(const Offer& offer, const std::optional<Offer>& otherWay, const std::function<void(const Purchase&)>& bought) {
    sells = true;
    btnPrice->SetOffer(offer, bought);
    if (!otherWay) return;
    // A second offer needs a layout that has btnOtherPrice, which is optional.
    btnOtherPrice->object().SetActive(true);
    btnOtherPrice->SetOffer(*otherWay, bought);
}

void OfferCard::Tap() {
    // Assigning open while it runs would destroy the function being called, hence the copy. Before
    // Opens it is empty, and calling it would throw.
    const auto action = open;  // it may fill the card anew
    action();
}

void OfferCard::TapPrice() { sells ? btnPrice->SubtractGemOrCoinWhenClick() : Tap(); }
