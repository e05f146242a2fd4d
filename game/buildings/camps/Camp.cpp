/*
 * Turns the time since a camp was last emptied into whole hours, the hours into an amount, and the
 * amount into a payment. Each camp is a row of one constant table, which carries its own building
 * column and its own getter and setter for the stored time, so the methods need no case for a
 * single building. Claim and QuickEarn::Take both pay through Buy and hand it a mark that writes
 * down the use. Static initialisers register the stored times and the dots.
 */
#include "buildings/camps/Camp.h"

#include "buildings/BuildingLogic.h"
#include "data/club/BuildingRepository.h"
#include "state/clock/CustomTimeManager.h"
#include "state/clock/StoredMoments.h"
#include "state/preferences/PlayerPreferBuildingConfig.h"
#include "state/session/Dots.h"
#include "state/session/HubGates.h"
#include "state/wallet/PlayerPrefTrackingCurrency.h"

namespace {
using Stored = PlayerPreferBuildingConfig;
using enum RewardKind;

// A row's getter and setter must belong to the same stored time, or a claim would empty another
// camp.
constexpr Camp camps[] = {
    {TypeBuilding::EntertaimentCenter, Coins, "Cash", 8, &Building::ENTERTAIMENTCENTER, Stored::GetTimeEntertainment,
     Stored::SetTimeEntertainment},
    {TypeBuilding::GoalkeeperMaterialCenter, GK, "GK EXP", 4, &Building::GOALKEEPERMATERIALCENTER, Stored::GetTimeGoalKeeper,
     Stored::SetTimeGoalKeeper},
    {TypeBuilding::DefenderMaterialCenter, DF, "DF EXP", 4, &Building::DEFENDERMATERIALCENTER, Stored::GetTimeDefender,
     Stored::SetTimeDefender},
    {TypeBuilding::MidfielderMaterialCenter, MF, "MF EXP", 4, &Building::MIDFIELDERMATERIALCENTER, Stored::GetTimeMidder,
     Stored::SetTimeMidder},
    {TypeBuilding::FowardMaterialCenter, FW, "FW EXP", 4, &Building::FOWARDMATERIALCENTER, Stored::GetTimeFoward, Stored::SetTimeFoward}};

// The bool is there only so that the lambda runs during static initialisation.
const bool areKnown = [] {
    for (const auto* key : {&Stored::TimeEntertainmentKey, &Stored::TimeGoalKeeperKey, &Stored::TimeDefenderKey, &Stored::TimeMidderKey,
                            &Stored::TimeFowardKey})
        StoredMoments::Add(*key, StoredMoments::start);
    return true;
}();

void Track(int coins) { PlayerPrefTrackingCurrency::Add(&CashInComeModelTracking::Building, coins); }
Price PriceOf(QuickEarn::Way way) { return {Energy, way == QuickEarn::Free ? 0 : QuickEarn::energy}; }
}  // namespace

std::span<const Camp> Camp::All() { return camps; }

const Camp* Camp::Find(int id) {
    const auto found = std::ranges::find(camps, id, &Camp::id);
    return found == std::end(camps) ? nullptr : found;
}

// Division drops the begun hour: 2 h 59 min gives 2. With a cap of 4, eleven hours give 4, and a
// clock set back gives 0. The clamp works on 64 bits, so the cast to int can't overflow.
int Camp::Hours() const {
    return static_cast<int>(std::clamp<std::int64_t>((CustomTimeManager::GetCurrentTime() - emptied()).ticks / TimeSpan::hour, 0, cap));
}

int Camp::PerHour(int level) const { return BuildingRepository::GetBuildingByID(level).*column; }
int Camp::PerHour() const { return PerHour(BuildingLogic::Level(id)); }

// The amount is worked out before the mark moves the emptied time, as Hours would then give 0.
// With nothing to collect, Buy isn't called and the begun hour goes on counting.
int Camp::Claim(bool isTracked) const {
    const int amount = Amount();
    const auto empty = [&] {
        setEmptied(CustomTimeManager::GetCurrentTime());
        if (isTracked && kind == Coins) Track(amount);
    };
    return amount > 0 && Buy({.reward = Reward::Of(kind, amount), .mark = empty}) ? amount : 0;
}

int QuickEarn::Amount() { return hours * Camp::Find(TypeBuilding::EntertaimentCenter)->PerHour(); }
int QuickEarn::UsesLeft(Way way) { return way == Free ? Stored::GetnumberQuickAds() : Stored::GetnumberQuick(); }
bool QuickEarn::CanBeTaken(Way way) { return UsesLeft(way) > 0 && PriceOf(way).CanBePaid(); }

// CanBeTaken is asked before Buy, so the count of uses can't fall below 0.
int QuickEarn::Take(Way way) {
    const int coins = Amount();
    const auto use = [&] {
        (way == Free ? Stored::SetnumberQuickAds : Stored::SetnumberQuick)(UsesLeft(way) - 1);
        Track(coins);
    };
    return CanBeTaken(way) && Buy({.price = PriceOf(way), .reward = {.coins = coins}, .mark = use}) ? coins : 0;
}

// The second dot is added only if the first Add gives true.
static const bool hasCampDots =
    Dots::Add("BuildingScreen/Camps", [] { return std::ranges::any_of(Camp::All(), [](const Camp& camp) { return camp.Hours() > 0; }); }) &&
    Dots::Add("BuildingScreen/QuickEarn", [] { return HubGates::IsOpen(HubGates::Club) && QuickEarn::CanBeTaken(QuickEarn::Free); });
