/*
 * Shows cards and swaps two of them through a small state machine. While idle, a tap stores
 * curCard and opens the popup; ClickSwap closes it and changes the state; the next tap stores
 * nextCard, swaps and returns to idle. Ids are places in the list and stay with the widgets, so
 * only the data shown moves. Background is separate and loops a position at constant speed.
 */
#include "gameplan/older/ListCardPlayer.h"

#include "scene/Frame.h"
#include "state/common/ResourceLoadUtils.h"

COMPONENT(PlayerCard, Component, FIELDS(lblName, lblRole, lblNumber, imgPlayer) HANDLERS(Click))
COMPONENT(ListCardPlayer, Component, FIELDS(parentPlayerCard, popup, pbPlayerCard) HANDLERS(ClickSwap))
COMPONENT(Background, Component, FIELDS(begin, end, speed))

void PlayerCard::SetData(const Card& card) {
    Id = card.Id;
    SetDataSwapOrChange(card);
}

void PlayerCard::SetDataSwapOrChange(const Card& card) {
    lblName->SetText(card.Name);
    lblRole->SetText(card.Role);
    lblNumber->SetText(card.Number);
    imgPlayer->SetPicture(ResourceLoadUtils::LoadFootballerImageByNumber(card.Number));
}

void PlayerCard::Click() { object().FindAbove<ListCardPlayer>()->Click(Id); }

void ListCardPlayer::Show(std::vector<Card> newCards) {
    cards = std::move(newCards);
    parentPlayerCard->DestroyChildren();
    ListPlayerCard.clear();
    for (Card& card : cards) {
        // The size before the new widget is added is that widget's index, so ids run from 0 and
        // match both lists.
        card.Id = static_cast<int>(ListPlayerCard.size());
        ListPlayerCard.push_back(pbPlayerCard.Make<PlayerCard>(parentPlayerCard.Get()));
        ListPlayerCard.back()->SetData(card);
    }
}

void ListCardPlayer::Click(int id) {
    (_stateClick == idle ? curCard : nextCard) = id;
    // This test comes before the swap, which sets the state back to idle; the other way round the
    // last tap would open the popup again.
    if (_stateClick == idle) popup->SetActive(true);
    if (_stateClick == swap) SwapDataPlayerCard(curCard, nextCard);
}

void ListCardPlayer::ClickSwap() {
    popup->SetActive(false);
    _stateClick = swap;
}

void ListCardPlayer::SwapDataPlayerCard(int id1, int id2) {
    const auto one = static_cast<std::size_t>(id1), other = static_cast<std::size_t>(id2);
    std::swap(cards.at(one), cards.at(other));
    for (const std::size_t place : {one, other}) ListPlayerCard[place]->SetDataSwapOrChange(cards[place]);
    _stateClick = idle;
    curCard = nextCard = -1;
}

void Background::OnUpdate() {
    const Vec2 at = rect().LocalPosition(), way = end - at;
    const float left = std::hypot(way.x, way.y), step = speed * static_cast<float>(Frame::Delta());
    // When the step covers what is left, the position jumps to `begin`, which also avoids dividing
    // by zero at `end`. With 50 left and a step of 10 it moves a fifth of the way.
    rect().SetLocalPosition(step >= left ? begin : at + way * (step / left));
}
