#include "players/cards/CardList.h"

#include "motion/Tween.h"
#include "scene/Frame.h"
#include "ui/Group.h"

COMPONENT(CardList, Component, FIELDS(container, card) OPTIONAL(batch, near))

void CardList::Show(int newCount, bool makesFirst) {
    count = newCount;
    while (std::ssize(cards) > count) {
        ItemOf(*cards.back()).Destroy();
        cards.pop_back();
    }
    for (int i = 0; i < std::ssize(cards); i++) Fill(i);
    if (makesFirst && cards.empty()) AddBatch();
}

void CardList::AddBatch() {
    constexpr double step = 0.025, fade = 0.16;
    const int from = static_cast<int>(cards.size()), to = std::min(from + batch, count);
    for (int i = from; i < to; i++) {
        const auto made = card.Instantiate(container.Get());
        cards.push_back(made->FindBelow<PlayerCardSquadlistScript>());
        Fill(i);
        if (const auto group = made->FindBelow<Group>()) Tween::Fade(group, 1, fade).From(0).Delay(step * std::min(i - from, 10));
    }
    lastBatch = Frame::Number();
}

// Asks for itself: a batch of hidden cards moves nothing that would tell of it.
void CardList::OnUpdate() {
    if (std::ssize(cards) < count && Frame::Number() > lastBatch && Find<ScrollView>()->Position() <= near) AddBatch();
}

void CardList::Fill(int index) {
    PlayerCardSquadlistScript& card = *cards[static_cast<std::size_t>(index)];
    fill(card, index);
    if (isShown) ItemOf(card).SetActive(isShown(card));
}

// The child of the container that the card is on, or in.
Object& CardList::ItemOf(const PlayerCardSquadlistScript& card) const {
    Object* item = &card.object();
    while (item->Parent() != container.Get()) item = item->Parent();
    return *item;
}

void CardList::Clear() {
    count = 0;
    cards.clear();
    container->DestroyChildren();
}

void CardList::ScrollToTop() { Find<ScrollView>()->SetPosition(1); }

void CardList::SetFilter(Filter filter) {
    isShown = std::move(filter);
    for (const auto& card : cards) ItemOf(*card).SetActive(!isShown || isShown(*card));
}

Ref<PlayerCardSquadlistScript> CardList::CardOf(int footballerId) const {
    const auto found = std::ranges::find(cards, footballerId, [](const auto& card) { return card->_Footballer().ID; });
    return found == cards.end() ? nullptr : *found;
}
