#pragma once
#include "shop/offers/CatalogueCard.h"
#include "shop/store/panels/StorePanel.h"
#include "ui/Text.h"

// The way to the all-star teams: the first player of each league, and how many it has left.
class AllStarsPanel : public StorePanel {
public:
    void Refresh() override;

private:
    std::vector<Ref<PlayerCardSquadlistScript>> stars;
    std::vector<Ref<Text>> left;
    REFLECTED
};
