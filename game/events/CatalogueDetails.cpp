/*
 * Opens the details of a clicked card's player in a popup that belongs to this object.
 */
#include "events/CatalogueDetails.h"

#include "players/details/PlayerInfoPopup.h"
#include "shell/sound/SoundMaster.h"
#include "ui/Layout.h"

COMPONENT(CatalogueDetails, Component, HANDLERS(ShowCard))

void CatalogueDetails::Show(int playerId) {
    // Loaded at the first call and then reused, so later calls only fill it anew.
    if (!popup) popup = Template::Load("players/details/PlayerInfoPopup").Make<PlayerInfoPopup>(&object());
    popup->object().SetActive(true);
    popup->SetDataFootballer5(playerId);
}

void CatalogueDetails::ShowCard(Ref<PlayerCardSquadlistScript> card) {
    SoundMaster::SoundClick();
    Show(card->_Footballer().ID);
}
