// Lets the cards on an event's screen open their players' details. It stands on the screen's root.
//
//     <Include src="players/cards/ListCard" click="CatalogueDetails.ShowCard(this)"/>
#pragma once
#include "scene/Component.h"

class PlayerCardSquadlistScript;
class PlayerInfoPopup;

class CatalogueDetails : public Component {
public:
    void Show(int playerId);
    void ShowCard(Ref<PlayerCardSquadlistScript> card);

private:
    Ref<PlayerInfoPopup> popup;  // made when it is first needed
    REFLECTED
};
