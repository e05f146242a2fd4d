// A player of the catalogue on a list card, as offers show him.
//
//     <Include src="players/cards/ListCard" component="CatalogueCard" field="card"/>
#pragma once
#include "scene/Component.h"

class CatalogueCard : public Component {
public:
    void Show(int playerId);
    void ActiveOwned(bool isOwned);  // the mark on one that was drawn or is in the squad
    int PlayerId() const { return id; }

private:
    int id = 0;
    REFLECTED
};
