/*
 * Adds filling by a callback and a filter to LongList. The filter hides items instead of removing
 * them, so card and entry keep the same index.
 */
#include "players/cards/CardList.h"

COMPONENT(CardList, LongList)

void CardList::Show(int count, bool makesFirst) {
    SetSource<PlayerCardSquadlistScript>(count, [this](PlayerCardSquadlistScript& card, int index) {
        fill(card, index);
        // Cards made in later batches pass the filter here.
        ApplyFilter(card, index);
    });
    if (makesFirst && Made() == 0) AddBatch();
}

void CardList::ApplyFilter(const PlayerCardSquadlistScript& card, int index) { ItemAt(index).SetActive(!isShown || isShown(card)); }

void CardList::SetFilter(Filter filter) {
    isShown = std::move(filter);
    int index = 0;
    for (const auto& card : Cards()) ApplyFilter(*card, index++);
}

// Searches the cards made so far; an entry whose batch is still to come gives an empty Ref.
Ref<PlayerCardSquadlistScript> CardList::CardOf(int footballerId) const {
    for (const auto& card : Cards())
        if (card->_Footballer().ID == footballerId) return card;
    return {};
}
