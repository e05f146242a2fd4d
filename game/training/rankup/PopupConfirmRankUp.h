// Asks before a rank-up uses up cards that have been trained.
#pragma once
#include "data/players/PlayerRows.h"
#include "ui/Layout.h"

class PopupConfirmRankUp : public Component {
public:
    void LoadData(const std::vector<Footballer>& cards);

private:
    Ref<Object> container;
    Template item;
    REFLECTED
};
