/*
 * Turns match scores into result records for both sides, and a ranked result into a random Elo
 * change that depends on arena and place.
 */
#include "ranking/rules/EloGainLogic.h"

#include <span>

#include "base/Random.h"

namespace {
struct EloGainData {
    int lastPlace;  // it begins after the row before it
    std::pair<int, int> EloRangeWin, EloRangeLoss;
};
// Better places gain less and lose more: place 1 wins 5 to 6 and loses 3 to 4, place 30 wins 8 to
// 10 and loses 1 to 3.
constexpr EloGainData ListRankEloGainDataBronzeSilverGold[]{
    {4, {5, 6}, {3, 4}}, {5, {6, 7}, {3, 4}}, {10, {7, 8}, {1, 3}}, {20, {7, 9}, {1, 3}}, {30, {8, 10}, {1, 3}}};
constexpr EloGainData ListRankEloGainDataPlatinumDiamond[]{
    {5, {5, 6}, {3, 4}}, {20, {6, 7}, {1, 3}}, {40, {7, 8}, {1, 3}}, {50, {8, 10}, {1, 3}}};
constexpr EloGainData ListRankEloGainDataGrandMaster[]{
    {10, {5, 6}, {3, 4}}, {20, {6, 7}, {1, 3}}, {60, {7, 8}, {1, 3}}, {99999, {8, 10}, {1, 3}}};

std::span<const EloGainData> EloGainsOf(int arena) {
    if (arena >= 0 && arena <= 2) return ListRankEloGainDataBronzeSilverGold;
    if (arena == 3 || arena == 4) return ListRankEloGainDataPlatinumDiamond;
    return ListRankEloGainDataGrandMaster;
}
}  // namespace

std::pair<DataResultMatch, DataResultMatch> EloGainLogic::ResultsOf(const std::string& homeId, const std::string& awayId, int homeScore,
                                                                    int awayScore) {
    const auto change = [](int scored, int conceded) { return scored > conceded ? 3 : scored < conceded ? -1 : 0; };
    // Both records keep the home side first; a 2-1 gives 3 to the home record and -1 to the away
    // one.
    return {{homeId, awayId, change(homeScore, awayScore), homeScore, awayScore, true},
            {homeId, awayId, change(awayScore, homeScore), homeScore, awayScore, false}};
}

int EloGainLogic::GetEloChange(int ranking, int rank, int result) {
    // Anything but 1 or -1 counts as a draw.
    if (result != 1 && result != -1) return 1;
    const auto rows = EloGainsOf(rank);
    // Finds the first row whose lastPlace reaches the ranking: place 12 in Silver takes the row up
    // to 20. Capping 35 at 30 keeps the search from running past the end.
    const auto row = std::ranges::lower_bound(rows, std::min(ranking, rows.back().lastPlace), {}, &EloGainData::lastPlace);
    const auto [least, most] = result == 1 ? row->EloRangeWin : row->EloRangeLoss;
    return result * Random("elo").Between(least, most);
}
