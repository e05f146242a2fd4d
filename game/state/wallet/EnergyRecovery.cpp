#include "state/wallet/EnergyRecovery.h"

#include "state/clock/CustomTimeManager.h"
#include "state/preferences/DatetimePreferConfig.h"
#include "state/preferences/PlayerPreferConfig.h"
#include "state/session/LocalCachingHome.h"

int EnergyRecovery::Cap() {
    if (LocalCachingHome::FeatureBuilding.empty()) LocalCachingHome::Instance->LoadFeatureBuildings();
    return LocalCachingHome::FeatureBuilding.at(2);
}

EnergyRecovery::State EnergyRecovery::After(State state, int cap, double seconds) {
    const double pool = state.gathered + std::max(seconds, 0.0);
    if (state.energy >= cap || pool >= double(cap - state.energy) * period) return {std::max(state.energy, cap), 0};
    const int points = static_cast<int>(pool / period);
    return {state.energy + points, pool - points * period};
}

static void Store(double gathered) {
    PlayerPreferConfig::SetTimeRecovered(static_cast<float>(gathered));
    DatetimePreferConfig::SetTimeRecovery(CustomTimeManager::GetCurrentTime());
}

// Seconds since the last change. A time that was never stored, or lies ahead after a journey to the west, counts from now.
static std::optional<double> SinceLast() {
    const DateTime last = DatetimePreferConfig::GetTimeRecovery();
    const double seconds = (CustomTimeManager::GetCurrentTime() - last).TotalSeconds();
    if (last.Year() == 1 || seconds < 0) return {};
    return seconds;
}

void EnergyRecovery::Settle() {
    const int cap = Cap(), energy = PlayerPreferConfig::GetEnergy();
    const bool isFull = energy >= cap;
    if (!CustomTimeManager::IsSynchronised()) {
        wasFull = wasFull || isFull;
        return;
    }
    const bool raised = knownCap > 0 && cap > knownCap;
    knownCap = cap;
    if (isFull) {
        if (!std::exchange(wasFull, true)) Store(0);
        return;
    }
    const bool beginsNow = std::exchange(wasFull, false) || raised;
    const auto passed = SinceLast();
    if (beginsNow || !passed) return Store(beginsNow ? 0 : PlayerPreferConfig::GetTimeRecovered());
    const State after = After({energy, PlayerPreferConfig::GetTimeRecovered()}, cap, *passed);
    if (after.energy == energy) return;
    PlayerPreferConfig::SetEnergy(after.energy, false);
    Store(after.gathered);
    wasFull = after.energy >= cap;
}

double EnergyRecovery::TimeToFull() {
    const int missing = Cap() - PlayerPreferConfig::GetEnergy();
    if (missing <= 0 || !CustomTimeManager::IsSynchronised()) return 0;
    return std::max(missing * double(period) - PlayerPreferConfig::GetTimeRecovered() - SinceLast().value_or(0), 0.0);
}
