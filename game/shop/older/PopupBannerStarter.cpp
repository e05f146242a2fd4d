/*
 * Shows the leading star of one starter pack on each card, and hands a click over to the starter
 * pack screen.
 */
#include "shop/older/PopupBannerStarter.h"

#include "shop/offers/CatalogueCard.h"
#include "shop/packs/PackLogic.h"
#include "shop/starter/StarterPackScreen.h"

COMPONENT(PopupBannerStarter, Component, FIELDS(stars) HANDLERS(CLickOpenPackStater))

void PopupBannerStarter::OnStart() {
    // The first card takes pack 8 and its player 7642. Cards beyond the five starter packs would
    // raise std::out_of_range.
    for (int index = 0; const auto& card : stars) ShowCatalogueCard(*card, StarterPacks::At(index++).reward.players.front());
}

void PopupBannerStarter::CLickOpenPackStater(int idxPack) {
    object().SetActive(false);
    StarterPackScreen::Open(idxPack);
}
