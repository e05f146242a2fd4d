#include "data/store/DatabaseManager.h"

#include "base/Assets.h"
#include "base/Guard.h"
#include "base/Log.h"
#include "data/club/BuildingRepository.h"
#include "data/club/ExpManagerRepository.h"
#include "data/club/PlayerBuildingRepository.h"
#include "data/club/RewardLevelPlayerRepository.h"
#include "data/competitions/CampaignQuestRepository.h"
#include "data/competitions/CampaignResultRepository.h"
#include "data/competitions/CommentRepository.h"
#include "data/competitions/ExhibitionRepository.h"
#include "data/competitions/LeagueRepository.h"
#include "data/competitions/MatchExhibitionRepository.h"
#include "data/competitions/NewExhibitionRepository.h"
#include "data/competitions/NewLeagueReporitory.h"
#include "data/competitions/PlayerSeasonLeagueRepository.h"
#include "data/competitions/RankLeagueRepository.h"
#include "data/competitions/TeamRepository.h"
#include "data/events/EventChristmasRepository.h"
#include "data/events/EventNewReporitory.h"
#include "data/events/EventReponsitory.h"
#include "data/lineup/TacticsRepository.h"
#include "data/missions/BattlePassRepository.h"
#include "data/missions/DailyEventMissionRepository.h"
#include "data/missions/DailyMissionRepository.h"
#include "data/missions/MailBoxRepository.h"
#include "data/missions/MainMissionRepository.h"
#include "data/missions/MissionMainIncreaseRository.h"
#include "data/missions/StarPassMissionRepository.h"
#include "data/players/AbilityRepository.h"
#include "data/players/FootballerRepository.h"
#include "data/players/FootballerTeamRoleRepository.h"
#include "data/players/InformationRepository.h"
#include "data/players/PlayerRepository.h"
#include "data/players/PositionAttributeRepository.h"
#include "data/players/TeamRoleRepository.h"
#include "data/pools/AgentPoolStandRepository.h"
#include "data/pools/PoolDailyRepository.h"
#include "data/pools/PoolExhibitionRepository.h"
#include "data/pools/PoolScoutingRepository.h"
#include "data/pools/TransferPool8Repository.h"
#include "data/store/CarryOver.h"
#include "data/store/HandleTableAfterLoad.h"
#include "data/store/SaveParts.h"
#include "state/common/AppVersion.h"
#include "state/preferences/ProfilePreferences.h"
#include "state/session/LocalCachingHome.h"
#include "storage/File.h"
#include "storage/Preferences.h"

COMPONENT(DatabaseManager, Component, )

template <class... Repositories>
static void Make(std::shared_ptr<Repositories>&... repositories) {
    ((repositories = std::make_shared<Repositories>()), ...);
    (repositories->init(), ...);
}

void DatabaseManager::OnEnable() {
    if (!Storage::StartFrom(ShippedFile()) && !Database::TableExists("Players")) OverrideDatabase();  // a new game
    if (LocalCachingHome::Count == 0) {
        LocalCachingHome::Count++;
        LocalCachingHome::CurrentLevel = ProfilePreferences::GetPlayerLevel().at(0);
        initRepository();
        initSubRepository();
    }
    Log::Info("Version Control" + AppVersion);
}

void DatabaseManager::initRepository() {
    Make(_playerRepository, AbilityRepository, _footballerRepository, _tacticsRepository, _teamRepository, _informationRepository,
         _leagueRepository, _buildingRepository, _commentRepository, _teamRoleRepository, _mainMissionRepository, _dailyMissionRepository,
         _agentPoolStandRepository, TransferPool8Repository, _poolScoutingRepository, _poolExhibitionRepository, _poolDailyRepository,
         _RewardLevelPlayerRepository, _battlePassRepository, _newLeagueReporitory, _eventReponsitory, _handleTableAfterLoad,
         _missionMainIncreaseRepository, _PlayerSeasonLeagueRepository, _campaignQuestRepository, _eventChristmasRepository,
         _eventNewReporitory, _dailyEventMissionRepository, _ExpManagerRepository, _NewExhibitionRepository, _MatchExhibitionRepository,
         _StarPassMissionRepository);
}

void DatabaseManager::initSubRepository() {
    Make(_positionAttributeRepository, _campaignResultRepository, _footballerTeamRoleRepository, _playerBuildingRepository,
         _exhibitionRepository, _RankLeagueRepository, _MailBoxRepository);
}

std::filesystem::path DatabaseManager::ShippedFile() { return Assets::Folder().parent_path() / "made" / "game.db"; }

// The build writes it beside the shipped database.
static std::string ShippedChecksum() { return File::Read(DatabaseManager::ShippedFile().replace_extension("sum")); }

static void StoreVersion() {
    Preferences::SetText("version", AppVersion);
    Preferences::SetText("DatabaseChecksum", ShippedChecksum());
}

static bool IsOutOfDate() {
    const std::string stored = Preferences::GetText("version");
    if (stored.empty()) return ProfilePreferences::GetHasPickTeamFirstTime() == 1;
    return stored != AppVersion || Preferences::GetText("DatabaseChecksum") != ShippedChecksum() || SaveParts::LackShippedColumn();
}

void DatabaseManager::UpdateDataOnUpdate() {
    if (!IsOutOfDate()) return StoreVersion();
    Guard("DatabaseManager::UpdateDataOnUpdate", [&] {
        // Old tables, new ones and the version are one change: whenever the program ends, the next start finds all or nothing of it.
        Transaction transaction;
        const CarryOver progress;
        OverrideDatabase();
        progress.Restore();
        StoreVersion();
        transaction.Commit();
    });
}

void DatabaseManager::OverrideDatabase() {
    Database::ReplaceAll(ShippedFile());
    Log::Info("overrided database");
}

void DatabaseManager::initForUpdate() {
    const std::optional<RewardLevelPlayer> first = _RewardLevelPlayerRepository->GetRewardInDbByIndex(1);
    if (first && first->COIN != 3000) OverrideTable<RewardLevelPlayer>("RewardLevelPlayer");
}
