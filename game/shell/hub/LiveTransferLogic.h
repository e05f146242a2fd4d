// The live list of the transfer market: 38 players, drawn anew at 10 and at 22 o'clock.
#pragma once
#include "base/DateTime.h"
#include "data/pools/PoolRows.h"

struct LiveTransferLogic {
    // A moment less than ten seconds before a reset counts as after it.
    static DateTime GetNextTimeToReset(DateTime now);
    // The drawn players' ids: defenders, forwards, midfielders, goalkeepers. A smaller pool gives what it has.
    static std::vector<int> Draw(const std::vector<TransferPool8Use>& pool);
};
