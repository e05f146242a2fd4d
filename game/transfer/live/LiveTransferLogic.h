// The live list of the transfer market: 38 players, drawn anew at 10 and at 22 o'clock.
#pragma once
#include "base/time/DateTime.h"
#include "data/players/PlayerRows.h"
#include "data/pools/PoolRows.h"
#include "state/wallet/Purchase.h"

struct LiveTransferLogic {
    // A moment less than ten seconds before a reset counts as after it.
    static DateTime GetNextTimeToReset(DateTime now);
    // The drawn players' ids: defenders, forwards, midfielders, goalkeepers. A smaller pool gives what it has.
    static std::vector<int> Draw(const std::vector<TransferPool8Use>& pool);

    static DateTime NextReset();  // as it was stored with the list
    // The next reset is at most two seconds ahead, or further than it can be. Never before the clock is synchronised.
    static bool IsDue();
    static void Redraw();
    static void Reset();  // the market's redraw, which counts for the daily missions

    static std::vector<PlayersUse> ForSale();  // the best first
    static Offer OfferOf(const PlayersUse& player);

    // Three redraws a day can be bought: one for an advertisement, and any for gems at a rising price.
    static int RedrawsLeft();
    static bool AllowsAdvertisement();
    static bool ResetForAdvertisement();  // after it was watched; false if none is allowed any more
    static Offer RedrawOffer();
};
