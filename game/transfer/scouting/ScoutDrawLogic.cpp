/*
 * Draws the players that a scouting run finds. The team's spirit gives a band, the band a number
 * of slots for each pair of ratings, and each slot takes at most one player out of the pool. The
 * pool is a copy, so the caller's list stays whole, and nothing is stored here.
 */
#include "transfer/scouting/ScoutDrawLogic.h"

#include "base/Random.h"
#include "data/players/PlayerRepository.h"
#include "data/pools/TransferPool8Repository.h"
#include "state/session/DeckPrefers.h"
#include "strength/TeamStrengthLogic.h"

// Each entry stands for itself and the next rating, 70 for 70 and 71. The last two are the same
// pair, 83 and 84, so their slots add up: 4 + 4 in band 5.
static constexpr std::array<int, 9> lowerOfPair{70, 72, 74, 76, 78, 80, 82, 83, 83};
// A row for each band, a column for each entry of lowerOfPair. No row may have more than ten
// slots, because SaveSlots in ScoutRunLogic cuts off what goes beyond.
static constexpr std::array<std::array<int, 9>, 7> numberplayerRatioOvr{{{6, 4, 0, 0, 0, 0, 0, 0, 0},
                                                                         {5, 3, 1, 0, 0, 0, 0, 0, 0},
                                                                         {0, 1, 2, 2, 2, 2, 1, 0, 0},
                                                                         {0, 0, 0, 1, 2, 3, 2, 2, 0},
                                                                         {0, 0, 0, 0, 0, 2, 3, 3, 2},
                                                                         {0, 0, 0, 0, 0, 0, 2, 4, 4},
                                                                         {0, 0, 0, 0, 0, 0, 1, 3, 6}}};

// Needs a stored deck, as value() throws without one.
float ScoutDrawLogic::TeamSpirit() { return static_cast<float>(TeamStrengthLogic::TotalsOf(DeckPrefers::GetDeckData().value()).spirit); }

int ScoutDrawLogic::BandOf(float spirit) {
    static constexpr float thresholds[]{61, 71, 75, 80, 82, 85};
    // The band is the number of thresholds reached: a spirit of 76 reaches 61, 71 and 75, which
    // makes band 3. Below 61 it is 0, from 85 on 6.
    return static_cast<int>(std::ranges::count_if(thresholds, [&](float threshold) { return spirit >= threshold; }));
}

const std::array<int, 9>& ScoutDrawLogic::NumberPlayerforOVr(int band) { return numberplayerRatioOvr.at(band); }

std::vector<PlayersUse> ScoutDrawLogic::GetAllPlayer() { return PlayerRepository::GetListPlayerByIds(TransferPool8Repository::GetAllId()); }

bool ScoutDrawLogic::Take(std::vector<PlayersUse>& pool, int ovr, const Positions& positions, std::vector<PlayersUse>& found) {
    std::vector<std::vector<PlayersUse>::iterator> candidates;
    for (auto player = pool.begin(); player != pool.end(); ++player)
        if (player->OVR == ovr && (positions.empty() || std::ranges::count(positions, player->POSITION) > 0)) candidates.push_back(player);
    if (candidates.empty()) return false;
    const auto pick = Random("scouting run").Pick(candidates);
    // The row is moved out before erase destroys its place. Erasing also spoils the gathered
    // iterators, which is why each call gathers them anew.
    found.push_back(std::move(*pick));
    pool.erase(pick);
    return true;
}

std::vector<PlayersUse> ScoutDrawLogic::AllListPlayersScounting(std::vector<PlayersUse> pool, int band, const Positions& positions) {
    std::vector<PlayersUse> found;
    // In band 0 six slots choose between 70 and 71 and four between 72 and 73. Take shrinks the
    // pool, so later slots see just those whom earlier ones have left.
    for (std::size_t pair = 0; pair < lowerOfPair.size(); pair++)
        for (int slot = 0; slot < NumberPlayerforOVr(band)[pair]; slot++)
            Take(pool, lowerOfPair[pair] + Random("scouting run").Below(2), positions, found);
    return found;
}
