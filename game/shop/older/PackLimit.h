// The packs of three leagues, each with seven featured players: 1 England, 2 France, any other number Italy.
#pragma once
#include "shop/offers/CatalogueCard.h"
#include "ui/Layout.h"
#include "ui/Text.h"

// How many of the seven were drawn.
class PackLimit : public Component {
public:
    void SetLimit();
    int idxLimit = 1;

private:
    void OnStart() override { SetLimit(); }
    Ref<Text> txtLimit;
    Ref<Object> lockObj;
    REFLECTED
};

// The seven, with a mark on those who were drawn.
class PopupPlayerLiimit : public Component {
public:
    static std::vector<int> GetLimitOrigin(int idx);
    void GetTypePackLimit();
    int idxLimit = 1;

private:
    void OnEnable() override { GetTypePackLimit(); }
    Template card;
    Ref<Object> objContainer;
    REFLECTED
};
