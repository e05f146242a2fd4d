#include "state/wallet/EnergyRecovery.h"

#include "base/Saturate.h"
#include "data/club/BuildingRepository.h"
#include "data/club/PlayerBuildingRepository.h"
#include "data/tables/TypeBuilding.h"
#include "state/clock/CustomTimeManager.h"
#include "state/clock/StoredMoments.h"
#include "state/preferences/DatetimePreferConfig.h"
#include "state/preferences/ProfilePreferences.h"
#include "storage/SaveChanges.h"
#include "storage/Storage.h"

namespace {
struct Mark {
    // The bar was full when it was looked at last: what is missing now was spent just before.
    PREFERENCE(WasFull, int, "Football_EnergyWasFull", 0)
    // What it held before the first answer of a run, until that is settled; else -1.
    PREFERENCE(Unsettled, int, "Football_EnergyUnsettled", -1)
};

// Returns what it was before.
bool MarkFull(bool isFull) {
    const bool wasFull = Mark::GetWasFull() != 0;
    if (wasFull != isFull) Mark::SetWasFull(isFull);
    return wasFull;
}
}  // namespace

int EnergyRecovery::CapAt(int level) { return BuildingRepository::GetBuildingByID(level).ENERGY; }

// The top bar asks in every frame, so it is read again only when the save has changed.
int EnergyRecovery::Cap() {
    static int cap = 0, ofChange = -1;
    if (SaveChanges::HaveComeSince(ofChange))
        cap = CapAt(PlayerBuildingRepository::GetPlayerBuildingById(TypeBuilding::Energy).value_or(PlayerBuilding()).LEVEL);
    return cap;
}

EnergyRecovery::State EnergyRecovery::After(State state, int cap, double seconds) {
    const double pool = (state.gathered > 0 ? state.gathered : 0) + std::max(seconds, 0.0);
    if (state.energy >= cap || pool >= (double(cap) - state.energy) * period) return {std::max(state.energy, cap), 0};
    const int points = SaturatedInt(pool / period);
    return {state.energy + points, pool - double(points) * period};
}

static void Store(double gathered) {
    ProfilePreferences::SetTimeRecovered(static_cast<float>(gathered));
    DatetimePreferConfig::SetTimeRecovery(CustomTimeManager::GetCurrentTime());
}

static const bool isKnown = StoredMoments::Add(DatetimePreferConfig::TimeRecoveryKey, StoredMoments::start);

// Seconds since the last change. A time that was never stored counts from now.
static std::optional<double> SinceLast() {
    const DateTime last = DatetimePreferConfig::GetTimeRecovery();
    if (last.Year() == 1) return {};
    return (CustomTimeManager::GetCurrentTime() - last).TotalSeconds();
}

static void AddWhatCameBack() {
    const int cap = EnergyRecovery::Cap(), energy = ProfilePreferences::GetEnergy();
    if (energy >= cap) {
        if (!MarkFull(true)) Store(0);
        return;
    }
    const bool beginsNow = MarkFull(false);
    const auto passed = SinceLast();
    if (beginsNow || !passed) return Store(beginsNow ? 0 : ProfilePreferences::GetTimeRecovered());
    const auto after = EnergyRecovery::After({energy, ProfilePreferences::GetTimeRecovered()}, cap, *passed);
    if (after.energy == energy) return;
    ProfilePreferences::SetEnergy(after.energy, false);
    Store(after.gathered);
    MarkFull(after.energy >= cap);
}

// Energy comes back only up to the cap, but what was won in the first seconds comes on top.
void EnergyRecovery::Settle() {
    const int energy = ProfilePreferences::GetEnergy(), before = Mark::GetUnsettled();
    if (!CustomTimeManager::IsSynchronised()) {
        if (before < 0) Mark::SetUnsettled(energy);
        return;
    }
    if (before < 0) return AddWhatCameBack();
    Transaction transaction;
    ProfilePreferences::SetEnergy(before, false);
    AddWhatCameBack();
    ProfilePreferences::AddEnergy(energy - before, false);
    Mark::SetUnsettled(-1);
    transaction.Commit();
}

void EnergyRecovery::BeginAnew() {
    Settle();
    if (TimeToFull() > 0) Store(0);
}

double EnergyRecovery::TimeToFull() {
    const int missing = SaturatedDifference(Cap(), ProfilePreferences::GetEnergy());
    if (missing <= 0 || !CustomTimeManager::IsSynchronised()) return 0;
    return std::max(missing * double(period) - ProfilePreferences::GetTimeRecovered() - SinceLast().value_or(0), 0.0);
}
