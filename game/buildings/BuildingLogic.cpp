#include "buildings/BuildingLogic.h"

#include "base/Log.h"
#include "base/Numbers.h"
#include "base/Texts.h"
#include "data/club/BuildingRepository.h"
#include "data/club/PlayerBuildingRepository.h"
#include "data/missions/MainMissionRepository.h"
#include "passes/StarPassMissionClaimLogic.h"
#include "services/Services.h"
#include "state/clock/CustomTimeManager.h"
#include "state/preferences/DatetimePreferConfig.h"
#include "state/session/LocalCachingHome.h"
#include "state/wallet/Wallet.h"

using enum BuildingLogic::Refusal;

namespace {

PlayerBuilding RowOf(int id) { return PlayerBuildingRepository::Instance->GetPlayerBuildingById(id).value(); }

BuildingLogic::Refusal RefusalOf(const Purchase& purchase) {
    return purchase ? None : purchase.refusal == Purchase::Refusal::TooDear ? TooDear : Failed;
}

void ReportUpgrade(int id, int level) {
    static const std::map<int, MainMissions::Id> missions{{TypeBuilding::Stadium, MainMissions::Stadium},
                                                          {TypeBuilding::Energy, MainMissions::EnergyBuilding},
                                                          {TypeBuilding::EntertaimentCenter, MainMissions::EntertainmentCentre}};
    if (missions.contains(id)) MainMissionRepository::Instance->UpdateListMissionsByType(missions.at(id), level);
    StarPassMissionClaimLogic::UpdateUpgradeBuildingMission();
}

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

// The caps of the features follow the new level.
void AfterUpgrade(int id) {
    LocalCachingHome::Instance->LoadFeatureBuildings();
    Wallet::TellTopBars();
    CheckEventUpgradeBuildingByType(id);
}

// The table writes hours in English: "24h".
std::string InOwnHours(const std::string& hours) {
    return hours.ends_with('h') ? Texts::Format("{0}h", hours.substr(0, hours.size() - 1)) : hours;
}
}  // namespace

int BuildingLogic::Level(int id) { return std::clamp(RowOf(id).LEVEL, 0, BuildingConfig::topLevel); }

Building BuildingLogic::Gives(int id) { return BuildingRepository::Instance->GetBuildingByID(Level(id)).value(); }

std::string BuildingLogic::GetNumeralBuilding(int id, int level) {
    const Building row = BuildingRepository::Instance->GetBuildingByID(level).value();
    const std::array<std::string, BuildingConfig::count> figures{N0(row.STADIUM),
                                                                 N0(row.MANAGEMENT),
                                                                 N0(row.ENERGY),
                                                                 InOwnHours(row.YOUTHACADEMY),
                                                                 N0(row.TRAININGHOUSE),
                                                                 row.CLUBAWARD,
                                                                 row.HOSPITAL,
                                                                 N0(row.ENTERTAIMENTCENTER),
                                                                 N0(row.GOALKEEPERMATERIALCENTER),
                                                                 N0(row.DEFENDERMATERIALCENTER),
                                                                 N0(row.MIDFIELDERMATERIALCENTER),
                                                                 N0(row.FOWARDMATERIALCENTER),
                                                                 row.EVENTCENTER,
                                                                 row.UPGRADECENTER,
                                                                 std::to_string(row.LOCKERROOM) + "%"};
    return figures.at(id);
}

std::string BuildingLogic::ConvertFromTime(TimeSpan time) {
    std::string text;
    const auto add = [&](const char* key, int amount) {
        if (amount > 0) text += (text.empty() ? "" : " ") + Texts::Format(key, amount);
    };
    add("{0}h", time.Days() * 24 + time.Hours());
    add("{0}m", time.Minutes());
    add("{0}s", time.Seconds());
    return text;
}

BuildingLogic::Status BuildingLogic::StatusOf(int id) {
    const int running = PlayerBuildingRepository::Instance->CanUpgrade();
    if (running == id) return Status::Running;
    return running == -1 && Level(id) < BuildingConfig::topLevel ? Status::Free : Status::Blocked;
}

BuildingLogic::Refusal BuildingLogic::Start(int id) {
    const int level = Level(id) + 1;
    if (id != TypeBuilding::Stadium && Level(TypeBuilding::Stadium) < level) return AboveStadium;
    const Refusal refusal = StartPlainly(id, [&] { ReportUpgrade(id, level); });
    if (refusal == None) Analytics::Get().Send("Club_Upgrade_Building");
    return refusal;
}

BuildingLogic::Refusal BuildingLogic::StartPlainly(int id, const std::function<void()>& mark) {
    if (StatusOf(id) != Status::Free) return Busy;
    if (!CustomTimeManager::IsSynchronised()) return NoClock;
    const auto begin = [&] {
        DatetimePreferConfig::SetBuildingUpgradeTime(CustomTimeManager::GetCurrentTime());
        PlayerBuildingRepository::Instance->BeginUpgrade(id);
        mark();
    };
    const Refusal refusal = RefusalOf(Buy({.price = PriceOf(id), .mark = begin}));
    if (refusal == TooDear) Log::Info("You don't have enough money");
    return refusal;
}

BuildingLogic::Refusal BuildingLogic::SpeedUp(int id) {
    if (StatusOf(id) != Status::Running) return Busy;
    const Purchase purchase = Buy({.price = SpeedUpPrice(id), .mark = [id] { PlayerBuildingRepository::Instance->UpdateResult(id); }});
    if (purchase) AfterUpgrade(id);
    return RefusalOf(purchase);
}

TimeSpan BuildingLogic::Left(TimeSpan length) {
    if (!CustomTimeManager::IsSynchronised()) return length;
    return length - std::clamp(CustomTimeManager::GetCurrentTime() - DatetimePreferConfig::GetBuildingUpgradeTime(), TimeSpan{}, length);
}

bool BuildingLogic::FinishIfDue(int id) {
    if (RowOf(id).UPGRADE != 1 || Left(Length(id)).ticks > 0) return false;
    PlayerBuildingRepository::Instance->UpdateResult(id);
    AfterUpgrade(id);
    return true;
}
