/*
 * Sells the early end of a scout's run as a pack, in gems or coins, and shows the chances of the
 * packs. The offer comes from ScoutRunLogic; this code adds the counting and the reload of the
 * scouting page.
 */
#include "transfer/older/ScoutingPackItem.h"

#include "base/Figures.h"
#include "shop/price/IButtonToFinanceImpl.h"
#include "state/preferences/MarketPreferences.h"
#include "transfer/scouting/ScoutRunLogic.h"
#include "transfer/scouting/ScoutingShopMgr.h"
#include "ui/Text.h"

COMPONENT(ScoutingPackItem, Component, FIELDS(btnHandle) OPTIONAL(ePack, price, inGems))
COMPONENT(PopupScoutingProbability, Component, FIELDS(tmpPerct) HANDLERS(SetDataPopupProbability))

static void ClickInScoutingPackLegend(int pack) {
    static const std::array counters{&MarketPreferences::OpenPackStandardScoutingKey, &MarketPreferences::OpenPackEpicScoutingKey,
                                     &MarketPreferences::OpenPackLegendScoutingKey};
    // Packs 1 to 3 use counters 0 to 2. Pack 0 is not counted, and a number above 3 throws.
    if (pack > 0) counters.at(pack - 1)->Set(counters[pack - 1]->Get() + 1);
}

void ScoutingPackItem::OnCreate() {
    Offer offer = ScoutRunLogic::FinishOffer(inGems ? Price::Gems(price) : Price::Coins(price));
    // Captures the number alone, so the counting does not depend on this item.
    offer.mark = [pack = ePack] { ClickInScoutingPackLegend(pack); };
    btnHandle->SetOffer(offer, [](const Purchase&) {
        if (ScoutingShopMgr::Instance && ScoutingShopMgr::Instance->IsActive()) ScoutingShopMgr::Instance->LoadData();
    });
}

void PopupScoutingProbability::SetDataPopupProbability(int idx) {
    static constexpr int percents[3][3]{{93, 5, 2}, {80, 15, 5}, {55, 30, 15}};
    if (idx < 0 || idx > 2) return;
    for (int row = 0; row < 3; row++) tmpPerct.at(row)->SetText(Percent(percents[idx][row]));
}
