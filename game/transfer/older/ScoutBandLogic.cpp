/*
 * Draws players in two steps: first a rating by the chances of a band and pack, then a player of
 * that rating from the pool. BandOf turns a spirit into the band that picks the row of chances.
 * GetListPlayerRange repeats the draw for each slot, and ScoutDrawLogic::Take decides whether a
 * player fits.
 */
#include "transfer/older/ScoutBandLogic.h"

#include "base/Random.h"
#include "data/players/PlayerRepository.h"
#include "data/pools/TransferPool8Repository.h"
#include "state/clock/CustomTimeManager.h"
#include "state/preferences/ProfilePreferences.h"

namespace {
// The entries of ranges stand in the order of the Range enum, which is used as their index. Column
// 0 is the lowest rating, and chances left out are zero.
struct Ratios {
    int lowest, highest;
    int normal[7][6], better[7][6];  // percent, by band and rating
};
// clang-format off
constexpr Ratios ranges[]{
    {70, 74,
     {{50, 25, 15, 7, 3}, {30, 20, 20, 20, 10}, {0, 0, 25, 25, 50}, {0, 0, 0, 50, 50}, {0, 0, 0, 0, 100}, {0, 0, 0, 0, 100}, {}},
     {{0, 0, 25, 35, 50}, {0, 0, 0, 50, 50}, {0, 0, 0, 0, 100}, {0, 0, 0, 0, 100}, {0, 0, 0, 0, 100}, {0, 0, 0, 0, 100}, {}}},
    {75, 80,
     {{}, {80, 20}, {70, 25, 5}, {60, 25, 10, 5}, {50, 20, 15, 10, 5}, {30, 20, 20, 15, 10, 5}, {20, 15, 20, 20, 15, 10}},
     {{}, {60, 40}, {50, 25, 20, 5}, {30, 20, 25, 15, 10}, {20, 15, 20, 20, 15, 10}, {0, 0, 20, 25, 35, 20}, {0, 0, 0, 35, 40, 25}}},
    {81, 85,
     {{}, {}, {}, {}, {95, 5}, {85, 15}, {70, 25, 5}},
     {{}, {}, {}, {}, {70, 25, 5}, {50, 25, 10, 5}, {40, 25, 20, 10, 5}}}};
// clang-format on
}  // namespace

int ScoutBandLogic::BandOf(float spirit) {
    static constexpr float thresholds[]{61, 71, 81, 86, 91, 96};
    // Counts the thresholds that the spirit has reached: 60 gives band 0, 61 gives 1, 85 gives 3,
    // and 96 or more gives 6.
    return static_cast<int>(std::ranges::upper_bound(thresholds, spirit) - std::begin(thresholds));
}

std::vector<PlayersUse> ScoutBandLogic::GetPlayer(int minOvr, int maxOvr) {
    std::vector<PlayersUse> players;
    for (const int id : TransferPool8Repository::GetAllId())
        if (auto player = PlayerRepository::GetPlayerUseWithID(id); player && player->OVR >= minOvr && player->OVR <= maxOvr)
            players.push_back(std::move(*player));
    return players;
}

int ScoutBandLogic::GetOvrRandom(Range range, int band, int idxPack, float draw) {
    const Ratios& ratios = ranges[range];
    band = std::clamp(band, 0, 6);
    const int* const row = idxPack == 0 ? ratios.normal[band] : ratios.better[band];
    int sum = 0;
    for (int ovr = ratios.lowest; ovr < ratios.highest; ovr++) {
        sum += row[ovr - ratios.lowest];
        // For 70 to 74, band 0 and pack 0, the sums are 50, 75 and 90, so a draw of 80 returns 72.
        // The last column is not read.
        if (draw <= static_cast<float>(sum)) return ovr;
    }
    return ratios.highest;
}

std::vector<PlayersUse> ScoutBandLogic::GetListPlayerRange(Range range, int band, int idxPack, int numberPlayer,
                                                           const ScoutDrawLogic::Positions& positions) {
    constexpr int attempts = 6;
    std::vector<PlayersUse> source = GetPlayer(ranges[range].lowest, ranges[range].highest), found;
    for (int slot = 0; slot < numberPlayer; slot++)
        for (int attempt = 0; attempt < attempts; attempt++) {
            // Each attempt draws a new rating, so one that no fitting player has does not cost the
            // slot. After six failures the slot is passed over, and the result can be shorter than
            // numberPlayer.
            const int ovr = GetOvrRandom(range, band, idxPack, Random("scouting run").Between(0.0f, 100.0f));
            if (ScoutDrawLogic::Take(source, ovr, positions, found)) break;
        }
    return found;
}

void ScoutBandLogic::Load() {
    // Later calls must not overwrite the first hour, hence the check.
    if (!ProfilePreferences::HoursScoutingKey.Has()) ProfilePreferences::SetHoursScouting(CustomTimeManager::GetCurrentTime().Hour());
}

void ScoutBandLogic::Save() { ProfilePreferences::SetHours(CustomTimeManager::GetCurrentTime().Hour()); }
