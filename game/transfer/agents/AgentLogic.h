// Three agents, tiers 0 to 2, who each bring five unseen players for gems. Nobody is brought twice.
#pragma once
#include "data/pools/PoolRows.h"
#include "state/wallet/Purchase.h"

struct AgentLogic {
    static constexpr int tiers = 3;
    static constexpr std::array<int, 5> chances{40, 30, 15, 10, 5};  // in percent, from the tier's lowest rating up

    static int LowestRating(int tier) { return 75 + 5 * tier; }
    static int RatioPlayer(int tier, float draw);  // the rating for a draw from 0 to 1
    // Those of that rating. If there are none, those of another of the tier's ratings, by lot.
    static std::vector<AgentPoolStandard> ListPlayerOvrRatio(int tier, int ovr, const std::vector<AgentPoolStandard>& pool);

    static int PurchasesLeft(int tier);
    static Offer OfferOf(int tier);
};
