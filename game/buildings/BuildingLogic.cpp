/*
 * Runs the upgrades of the club's buildings from payment to result. Start checks the Stadium's
 * rule and hands over to StartPlainly, which buys the upgrade and stores its beginning. No timer
 * ends it: the level changes when someone calls FinishIfDue, or SpeedUp, which tries that first
 * and sells the rest of the wait otherwise. Both ways end in UpdateResult and then AfterUpgrade.
 * The single stored start time is enough because StatusOf lets no second upgrade begin.
 */
#include "buildings/BuildingLogic.h"

#include "base/Log.h"
#include "base/Numbers.h"
#include "base/Texts.h"
#include "buildings/camps/Camp.h"
#include "buildings/house/TrainingHouseLogic.h"
#include "buildings/tactics/TacticSlots.h"
#include "data/club/BuildingRepository.h"
#include "data/club/PlayerBuildingRepository.h"
#include "data/missions/MainMissionRepository.h"
#include "passes/StarPassMissionClaimLogic.h"
#include "services/Services.h"
#include "state/clock/CustomTimeManager.h"
#include "state/clock/StoredMoments.h"
#include "state/preferences/DatetimePreferConfig.h"
#include "state/wallet/EnergyRecovery.h"
#include "state/wallet/Wallet.h"

using enum BuildingLogic::Refusal;

namespace {

// The constant is there for the call: it registers the key when the program's statics are
// initialised.
const bool isKnown = StoredMoments::Add(DatetimePreferConfig::BuildingUpgradeTimeKey, StoredMoments::start);

// A restored save may lack some.
PlayerBuilding RowOf(int id) { return PlayerBuildingRepository::GetPlayerBuildingById(id).value_or(PlayerBuilding()); }

// Refusals of a purchase other than a missing date or too high a price all become Failed.
BuildingLogic::Refusal RefusalOf(const Purchase& purchase) {
    if (purchase) return None;
    if (purchase.refusal == Purchase::Refusal::NoDate) return NoDate;
    return purchase.refusal == Purchase::Refusal::TooDear ? TooDear : Failed;
}

// Runs as the mark of Start, so the missions count an upgrade when it begins, with the level it
// will reach. The star pass is told about any building, the main missions only about those in the
// map.
void ReportUpgrade(int id, int level) {
    static const std::map<int, MainMissions::Id> missions{{TypeBuilding::Stadium, MainMissions::Stadium},
                                                          {TypeBuilding::Energy, MainMissions::EnergyBuilding},
                                                          {TypeBuilding::EntertaimentCenter, MainMissions::EntertainmentCentre}};
    if (missions.contains(id)) MainMissionRepository::UpdateListMissionsByType(missions.at(id), level);
    StarPassMissionClaimLogic::UpdateUpgradeBuildingMission();
}

// For the Training House this sends Club_Upgrade_Training; a building outside the map sends
// nothing. It belongs to the finish of an upgrade, whereas Start sends Club_Upgrade_Building at
// its beginning.
void CheckEventUpgradeBuildingByType(int id) {
    static const std::map<int, std::string> events{{TypeBuilding::Stadium, "Stadium"},
                                                   {TypeBuilding::Energy, "Energy"},
                                                   {TypeBuilding::TrainingHouse, "Training"},
                                                   {TypeBuilding::EntertaimentCenter, "EntertaimentCenter"},
                                                   {TypeBuilding::GoalkeeperMaterialCenter, "GoalkeeperMaterialCenter"},
                                                   {TypeBuilding::DefenderMaterialCenter, "DefenderMaterialCenter"},
                                                   {TypeBuilding::MidfielderMaterialCenter, "MidfielderMaterialCenter"}};
    if (events.contains(id)) Analytics::Get().Send("Club_Upgrade_" + events.at(id));
}

// To be called once per finished upgrade, after UpdateResult.
void AfterUpgrade(int id) {
    if (id == TypeBuilding::Energy) EnergyRecovery::BeginAnew();
    Wallet::TellTopBars();
    CheckEventUpgradeBuildingByType(id);
}

}  // namespace

// The clamp keeps a level from the save within the cost table: 31 becomes 30 and -1 becomes 0. A
// missing row counts as a default PlayerBuilding.
int BuildingLogic::Level(int id) { return std::clamp(RowOf(id).LEVEL, 0, BuildingConfig::topLevel); }

std::string BuildingLogic::GetNumeralBuilding(int id, int level) {
    switch (id) {
        case TypeBuilding::Stadium:
            // The repository is asked by level, not by building: one row holds the figures of
            // several buildings at that level.
            return N0(BuildingRepository::GetBuildingByID(level).STADIUM);
        case TypeBuilding::Management:
            return N0(BuildingRepository::GetBuildingByID(level).MANAGEMENT);
        case TypeBuilding::Energy:
            return N0(EnergyRecovery::CapAt(level));
        case TypeBuilding::TrainingHouse:
            // Two figures: the open tactic slots, then the open slots of the Training House.
            return Texts::Format("{0} / {1}", TacticSlots::OpenSlots(level), TrainingHouseLogic::OpenSlots(level));
        default:
            const Camp* camp = Camp::Find(id);
            return camp ? N0(camp->PerHour(level)) : Texts::Find("None");
    }
}

std::string BuildingLogic::SquadCount(std::ptrdiff_t players, int level) {
    return N0(players) + "/" + GetNumeralBuilding(TypeBuilding::Management, level);
}

std::string BuildingLogic::ConvertFromTime(TimeSpan time) {
    std::string text;
    const auto add = [&](const char* key, int amount) {
        if (amount > 0) text += (text.empty() ? "" : " ") + Texts::Format(key, N0(amount));
    };
    // Days are folded into hours, as there is no part for them: 1620 minutes are 1 day and 3 hours
    // and give "27h". A time below one second gives an empty text.
    add("{0}h", time.Days() * 24 + time.Hours());
    add("{0}m", time.Minutes());
    add("{0}s", time.Seconds());
    return text;
}

BuildingLogic::Status BuildingLogic::StatusOf(int id) {
    // The id of the building that is being upgraded, or -1 if there is none.
    const int running = PlayerBuildingRepository::CanUpgrade();
    if (running == id) return Status::Running;
    return running == -1 && !IsAtTop(id) ? Status::Free : Status::Blocked;
}

BuildingLogic::Refusal BuildingLogic::Start(int id) {
    const int level = Level(id) + 1;
    // The Stadium must already have the level aimed at. With the Stadium at 3, a building may go
    // from 2 to 3 but not from 3 to 4. This comes before the test for a running upgrade, so
    // AboveStadium wins over Busy.
    if (id != TypeBuilding::Stadium && Level(TypeBuilding::Stadium) < level) return AboveStadium;
    const Refusal refusal = StartPlainly(id, [&] { ReportUpgrade(id, level); });
    if (refusal == None) Analytics::Get().Send("Club_Upgrade_Building");
    return refusal;
}

BuildingLogic::Refusal BuildingLogic::StartPlainly(int id, const std::function<void()>& mark) {
    if (StatusOf(id) != Status::Free) return Busy;
    // Handed to Buy as the mark rather than run after it, so that the payment and the upgrade are
    // stored together.
    const auto begin = [&] {
        DatetimePreferConfig::SetBuildingUpgradeTime(CustomTimeManager::GetCurrentTime());
        PlayerBuildingRepository::BeginUpgrade(id);
        mark();
    };
    const Refusal refusal = RefusalOf(Buy({.price = PriceOf(id), .mark = begin, .needsDate = true}));
    if (refusal == TooDear) Log::Info("You don't have enough money");
    return refusal;
}

BuildingLogic::Refusal BuildingLogic::SpeedUp(int id) {
    if (FinishIfDue(id)) return None;
    // Tested after FinishIfDue, which may just have ended the wait. Busy here means that this
    // building has no upgrade running.
    if (StatusOf(id) != Status::Running) return Busy;
    const Purchase purchase =
        Buy({.price = SpeedUpPrice(id), .mark = [id] { PlayerBuildingRepository::UpdateResult(id); }, .endsWait = true});
    if (purchase) AfterUpgrade(id);
    return RefusalOf(purchase);
}

// The elapsed time is held between zero and the length, so the result is too. Of 60 minutes, 40
// are left after 20, none after 75, and all 60 if the clock stands before the start.
TimeSpan BuildingLogic::Left(TimeSpan length) {
    return length - std::clamp(CustomTimeManager::GetCurrentTime() - DatetimePreferConfig::GetBuildingUpgradeTime(), TimeSpan{}, length);
}

std::string BuildingLogic::ShownLeft(TimeSpan length) {
    return CustomTimeManager::IsSynchronised() ? ConvertFromTime(Left(length)) : "--:--";
}

bool BuildingLogic::FinishIfDue(int id) {
    // Length depends on the current level, so it has to be read before UpdateResult.
    if (RowOf(id).UPGRADE != 1 || Left(Length(id)).ticks > 0) return false;
    PlayerBuildingRepository::UpdateResult(id);
    AfterUpgrade(id);
    return true;
}
