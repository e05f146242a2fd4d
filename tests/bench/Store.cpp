// Opening the store, each of its tabs for the first time, and the largest list of cards.
#include "shop/packs/PackConfig.h"
#include "shop/store/PopupStore.h"
#include "shop/store/StoreScreen.h"
#include "tests/bench/Bench.h"
#include "tests/fixtures/StartedGame.h"

static const Subject store("Store", [] {
    OpenWindow();
    StartWith(0, Play);
    LongestFrame("Opening the store", [] { StoreScreen::Open(StoreScreen::Featured); });
    static int tab;
    for (tab = StoreScreen::Limited; tab <= StoreScreen::MonthlyPasses; tab++)
        LongestFrame(("  tab " + std::to_string(tab)).c_str(), [] { StoreScreen::Instance->ButtonFuntionCall(tab); });
    LongestFrame("  the players of a bundle", [] { PopupStore::Instance->ActivePopupBuyMoneyObtainCard(PackConfig::Get(16)); });
});
