// The transfer market: opening it, and the work behind its pages.
#include "tests/transfer/Market.h"

#include "tests/bench/Bench.h"
#include "transfer/live/LiveTransferLogic.h"

static const Subject market("Market", [] {
    OpenWindow();
    StartWith(0, Play);
    ProfilePreferences::SetCountTransferTut(1);
    LongestFrame("Opening the market", [] { ScreenManager::Instance->Show("TransferMarketScreen"); });
    Mean("  drawing a new live list", LiveTransferLogic::Reset);
    Mean("  a scout's search", [] {
        ScoutRunLogic::Start(anyDefender);
        Buy(ScoutRunLogic::FinishOffer({}));
        ScoutRunLogic::Reset();
    });
});
