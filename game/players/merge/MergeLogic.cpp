/*
 * Turns the chosen cards into points, the points into a rating, and the rating into a player drawn
 * from a pool. Merge makes each check and the draw before it opens the transaction, so a refusal
 * returns while storage is still untouched. PanelMerge calls it with the tier and the cards, and
 * hands the outcome to the popups.
 */
#include "players/merge/MergeLogic.h"

#include "base/Random.h"
#include "data/missions/MainMissionRepository.h"
#include "data/players/FootballerRepository.h"
#include "data/players/PlayerRepository.h"
#include "data/pools/TransferPool8Repository.h"
#include "players/sale/SellLogic.h"
#include "state/wallet/Reward.h"
#include "storage/Storage.h"

namespace {
struct Tier {
    int lowestCard, lowest, highest;
};
constexpr std::array<Tier, 3> Tiers{{{65, 68, 73}, {70, 74, 79}, {75, 78, 84}}};
// Tiers count from 1. Any type but 1 to 3 makes at throw.
const Tier& TierOf(int type) { return Tiers.at(type - 1); }

constexpr int FirstRating = 65;
// Indexed by rating minus 65: a card of 65 is worth 1 point, one of 75 is worth 15, one of 99 is
// worth 134.
constexpr std::array<int, 35> Points{1,  1,  2,  3,  4,  5,  7,  8,  10, 12, 15, 15,  20,  25,  28,  31,  35, 39,
                                     43, 47, 51, 56, 61, 66, 71, 76, 82, 88, 94, 100, 106, 113, 120, 127, 134};
static_assert(FirstRating + Points.size() - 1 == MergeLogic::highestCard);
// The sums from which on the rating is 69, 70 and so on.
constexpr std::array<int, 20> Sums{5, 8, 11, 15, 20, 26, 33, 41, 49, 60, 73, 87, 102, 120, 132, 145, 159, 174, 190, 205};

}  // namespace

int MergeLogic::GetLowestCard(int type) { return TierOf(type).lowestCard; }

std::optional<int> MergeLogic::RandomOvrCard(int type, const std::vector<Footballer>& footballers) {
    int sum = 0;
    for (const Footballer& card : footballers) {
        const int index = card.OVR - FirstRating;
        if (index < 0 || index >= static_cast<int>(Points.size())) return {};
        sum += Points[index];
    }
    // upper_bound counts the sums that are reached. Four cards of 75 make 60 points, which reaches
    // ten of them, so the base is 78. Tier 3 keeps that, while tier 1 cuts it to 73.
    const int base = 68 + static_cast<int>(std::upper_bound(Sums.begin(), Sums.end(), sum) - Sums.begin());
    return std::clamp(base, TierOf(type).lowest, TierOf(type).highest);
}

MergeLogic::Result MergeLogic::Merge(int type, const std::vector<Footballer>& footballers) {
    if (!SellLogic::AreFree(footballers)) return {Refusal::NotFree};
    if (FootballerRepository::GetListIDInTeam().size() < fewestPlayers) return {Refusal::TooFew};

    const std::optional<int> ovr = RandomOvrCard(type, footballers);
    // Without a rating the pool stays empty, so both cases end in the same refusal.
    const auto pool = ovr ? TransferPool8Repository::GetListPlayerByOVR(*ovr) : std::vector<TransferPool8Use>();
    if (pool.empty()) return {Refusal::NoPlayer};
    const auto player = PlayerRepository::GetPlayerWithID(Random("merge").Pick(pool).ID);
    if (!player) return {Refusal::NoPlayer};

    Transaction transaction;
    for (const Footballer& card : footballers) FootballerRepository::RemoveFootballer(card.ID);
    const int cardId = Reward{.players = {player->ID}}.Pay().front();
    MainMissionRepository::UpdateListMissionsByType(MainMissions::Merges, 1);
    transaction.Commit();
    return {Refusal::None, player->ID, cardId};
}
