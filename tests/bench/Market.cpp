// The work behind the transfer market's pages.
#include "tests/transfer/Market.h"

#include "tests/bench/Bench.h"
#include "transfer/live/LiveTransferLogic.h"

static const Subject market("Market", [] {
    StartWith(0);
    Mean("  drawing a new live list", LiveTransferLogic::Reset);
    // Start, offer and Reset form one full round, so each run of the mean begins without a search
    // left over from the last.
    Mean("  a scout's search", [] {
        ScoutRunLogic::Start(anyDefender);
        Buy(ScoutRunLogic::FinishOffer({}));
        ScoutRunLogic::Reset();
    });
});
