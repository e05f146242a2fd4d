/*
 * Sells a random player per tier. OfferOf ties together the price, the stored limit and DrawInto,
 * which draws a rating, picks one of the pool's players with it and takes him out of the pool.
 */
#include "transfer/agents/AgentLogic.h"

#include "base/Random.h"
#include "data/pools/AgentPoolStandRepository.h"
#include "state/preferences/MarketPreferences.h"

static constexpr std::array<int, AgentLogic::tiers> prices{50, 100, 250};

int AgentLogic::RatioPlayer(int tier, float draw) {
    // Running sums of chances, without the last: 40, 70, 85 and 95 percent. A draw of 0.8 in tier
    // 1 passes two cuts and gives 80 + 2 = 82. Change both tables together.
    static constexpr double cuts[]{0.4, 0.7, 0.85, 0.95};
    return LowestRating(tier) + static_cast<int>(std::ranges::count_if(cuts, [&](double cut) { return draw > cut; }));
}

std::vector<AgentPoolStandard> AgentLogic::ListPlayerOvrRatio(int tier, int ovr, const std::vector<AgentPoolStandard>& pool) {
    std::vector<int> untried(chances.size());
    std::iota(untried.begin(), untried.end(), LowestRating(tier));
    for (;; ovr = Random("agents").Pick(untried)) {
        std::vector<AgentPoolStandard> candidates = pool;
        std::erase_if(candidates, [&](const AgentPoolStandard& player) { return player.OVR != ovr; });
        std::erase(untried, ovr);
        // Each round strikes off the rating it tried, so the loop ends, and Pick is reached only
        // while a rating is left. The result is empty when none of the ratings has a player.
        if (!candidates.empty() || untried.empty()) return candidates;
    }
}

int AgentLogic::PurchasesLeft(int tier) { return std::max(MarketPreferences::GetLimitPackAgent().at(tier), 0); }

static bool DrawInto(Reward& reward, int tier) {
    RandomStream& chance = Random("agents");
    const int lowest = AgentLogic::LowestRating(tier);
    const int ovr = AgentLogic::RatioPlayer(tier, chance.Between(0.0f, 1.0f));
    // Asks for one rating more at either end, 74 and 80 for tier 0; the filter then keeps a single
    // rating.
    const auto candidates = AgentLogic::ListPlayerOvrRatio(tier, ovr, AgentPoolStandRepository::GetListPlayerByOVR(lowest - 1, lowest + 5));
    if (candidates.empty()) return false;
    reward.players = {chance.Pick(candidates).ID};
    AgentPoolStandRepository::RemovePlayer(reward.players[0]);
    return true;
}

Offer AgentLogic::OfferOf(int tier) {
    return {.price = Price::Gems(prices.at(tier)),
            .inStock = [tier] { return PurchasesLeft(tier) > 0; },
            .draw = [tier](Reward& reward) { return DrawInto(reward, tier); },
            .mark =
                [tier] {
                    Ints limits = MarketPreferences::GetLimitPackAgent();
                    limits.at(tier)--;
                    MarketPreferences::SetLimitPackAgent(limits);
                }};
}
