/*
 * Works out a league's reward from fixed tables and pays it through Buy. Of finds the row,
 * AmountsOf turns it into a Reward, and Claim adds a drawn player and marks the league as claimed
 * in LeagueRepository. Claim checks the same IsFinished and IsClaimed that callers can use to show
 * the state.
 */
#include "campaign/older/RewardCampaignsLogic.h"

#include "base/Random.h"
#include "campaign/ladder/CampaignLogic.h"
#include "data/competitions/LeagueRepository.h"
#include "data/pools/TransferPool8Repository.h"

std::optional<RewardCampaignsLogic::Row> RewardCampaignsLogic::Of(int leagueId) {
    static constexpr std::array<std::pair<int, int>, 7> DictRewardPool{
        {{78, 82}, {79, 82}, {79, 83}, {80, 83}, {80, 84}, {81, 85}, {82, 85}}};
    static constexpr std::array DictPack{0, 0, 1, 1, 1, 1, 1, 2, 3, 4, 2};
    static constexpr std::array DictRewardCoin{500,  750,  875,  1000, 1000, 1000, 1000, 1125, 1125, 1125, 1125,  //
                                               1250, 1250, 1500, 1500, 1500, 1500, 1500, 2000, 2000, 2000, 2000,  //
                                               2500, 2500, 3000, 3000, 3000, 3000, 3000, 3750, 3750, 3750, 3750};
    static constexpr std::array DictRewardExp{50,  50,  75,  75,  75,  75,  75,  100, 100, 100, 100,  //
                                              125, 125, 150, 150, 150, 150, 150, 175, 175, 175, 175,  //
                                              200, 200, 225, 225, 225, 225, 225, 250, 250, 250, 250};
    if (leagueId < 1 || leagueId > std::ssize(DictRewardCoin)) return std::nullopt;
    // The tables are read in different ways: ratings stay at the last pair from league 7 on,
    // pictures repeat every 11 leagues, and coins and experience have an entry for each league.
    // League 12 has at = 11 and so gets ratings 82 to 85, picture 0, 1250 coins and 125
    // experience.
    const auto at = static_cast<std::size_t>(leagueId - 1);
    const auto [low, high] = DictRewardPool[std::min(at, DictRewardPool.size() - 1)];
    return Row{low, high, DictPack[at % DictPack.size()], DictRewardCoin[at], DictRewardExp[at]};
}

Reward RewardCampaignsLogic::AmountsOf(const Row& row) {
    return {.coins = row.coins, .gk = row.coins, .df = 3 * row.coins, .mf = 3 * row.coins, .fw = 3 * row.coins, .exp = row.exp};
}

bool RewardCampaignsLogic::IsFinished(int leagueId) {
    return CampaignLogic::BeatenIn(leagueId) == std::ssize(CampaignLogic::OpponentsOf(leagueId));
}

bool RewardCampaignsLogic::IsClaimed(int leagueId) { return LeagueRepository::GetLeagueInDbById(leagueId).value().CLAIM != 0; }

Purchase RewardCampaignsLogic::Claim(int leagueId) {
    const auto row = Of(leagueId);
    if (!row) return {Purchase::Refusal::NothingToGive};
    // With an empty pool the draw reports failure instead of success without a player, because the
    // popup takes the first player of a claim that succeeds.
    const auto draw = [&](Reward& reward) {
        const auto pool = TransferPool8Repository::GetListPlayerByOVR(row->low, row->high);
        if (!pool.empty()) reward.players = {Random("league reward").Pick(pool).ID};
        return !pool.empty();
    };
    return Buy({.reward = AmountsOf(*row),
                .inStock = [=] { return IsFinished(leagueId) && !IsClaimed(leagueId); },
                .draw = draw,
                .mark = [=] { LeagueRepository::UpdateClaim(leagueId); }});
}
