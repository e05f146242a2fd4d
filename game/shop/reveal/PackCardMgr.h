// Opens a pack of one.
#pragma once
#include "shop/reveal/CardItem.h"
#include "shop/reveal/PackOpening.h"

// Joins PackOpening's closed pack to the card inside: SetDataCard has to come before
// ActiveOpenCard can tear it.
class PackCardMgr : public PackOpening {
public:
    void SetDataCard(const PlayersUse& player);
    void ActiveOpenCard();

private:
    Routine ActiveCard();

    std::vector<Ref<CardItem>> listCardItem;
    Ref<Group> openCard;
    REFLECTED
};
