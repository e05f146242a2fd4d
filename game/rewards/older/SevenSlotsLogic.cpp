/*
 * Works out today's slot from two stored values, the first day of the run and the number of slots
 * claimed, and pays it. Claim asks CheckDailyReward again, and the marks, the draw from the pool
 * and the payment share one transaction.
 */
#include "rewards/older/SevenSlotsLogic.h"

#include "base/Random.h"
#include "data/pools/PoolDailyRepository.h"
#include "state/preferences/DatetimePreferConfig.h"
#include "storage/Storage.h"

SevenSlotsLogic::Offer SevenSlotsLogic::CheckDailyReward() {
    const int claimed = DatetimePreferConfig::GetDailyReward();
    const int day = (DateTime::Now().Date() - DatetimePreferConfig::GetFirstDayDaily().Date()).Days();
    // With three slots claimed, day 2 is already done, day 3 opens slot 3, and day 4 has missed
    // one and starts over at 0. After seven claims, day 7 gives 7 % 7 = 0, a new run.
    if (day == claimed - 1) return {day, false};
    return {day == claimed ? claimed % static_cast<int>(numCoins.size()) : 0, true};
}

// Whoever is drawn leaves the pool. An empty one pays the best day's coins.
static Reward DrawPlayer(int type) {
    std::vector<PoolDaily> pool = PoolDailyRepository::GetListPoolDaiLyByType(type);
    if (pool.empty()) return {.coins = std::ranges::max(SevenSlotsLogic::numCoins)};
    const PoolDaily& drawn = Random("seven slots").Pick(pool);
    PoolDailyRepository::RemovePlayer(drawn.ID);
    return {.players = {drawn.PLAYERID}};
}

std::optional<Reward> SevenSlotsLogic::Claim() {
    const auto [slot, canClaim] = CheckDailyReward();
    if (!canClaim) return std::nullopt;
    Transaction transaction;
    DatetimePreferConfig::SetDaiLyReward(slot + 1);
    // Days are counted from here, so each run must store its own beginning.
    if (slot == 0) DatetimePreferConfig::SetFirstDayDaily(DateTime::Now().Date());
    const Reward reward = numCoins.at(slot) > 0 ? Reward{.coins = numCoins[slot]} : DrawPlayer(slot == 3 ? 1 : 2);
    reward.Pay();
    transaction.Commit();
    return reward;
}
