/*
 * Sets up the game's database and its repositories, and moves a save to a new version of the
 * program. OnEnable makes sure that tables exist before it builds the repositories, main group
 * first, then the sub group. On a version change the user's progress is taken out of the old
 * tables, the shipped database replaces them, and the progress is put back. Single tables can also
 * be renewed later, by initForUpdate or from downloaded sheets, and both need the repositories to
 * exist.
 */
#include "data/DatabaseManager.h"

#include "account/LoadDataFromServerProgress.h"
#include "account/PrepareAndPushDataToServer.h"
#include "base/Assets.h"
#include "base/Guard.h"
#include "base/Log.h"
#include "data/AbilityRepository.h"
#include "data/AgentPoolStandRepository.h"
#include "data/BattlePassRepository.h"
#include "data/BuildingRepository.h"
#include "data/CampaignQuestRepository.h"
#include "data/CampaignResultRepository.h"
#include "data/CarryOver.h"
#include "data/CommentRepository.h"
#include "data/DailyEventMissionRepository.h"
#include "data/DailyMissionRepository.h"
#include "data/EventChristmasRepository.h"
#include "data/EventNewReporitory.h"
#include "data/EventReponsitory.h"
#include "data/ExhibitionRepository.h"
#include "data/ExpManagerRepository.h"
#include "data/FootballerRepository.h"
#include "data/FootballerTeamRoleRepository.h"
#include "data/GoogleSheetDataParse.h"
#include "data/HandleTableAfterLoad.h"
#include "data/InformationRepository.h"
#include "data/LeagueRepository.h"
#include "data/MailBoxRepository.h"
#include "data/MainMissionRepository.h"
#include "data/MatchExhibitionRepository.h"
#include "data/MissionMainIncreaseRository.h"
#include "data/NewExhibitionRepository.h"
#include "data/NewLeagueReporitory.h"
#include "data/PlayerBuildingRepository.h"
#include "data/PlayerRepository.h"
#include "data/PlayerSeasonLeagueRepository.h"
#include "data/PoolDailyRepository.h"
#include "data/PoolExhibitionRepository.h"
#include "data/PoolScoutingRepository.h"
#include "data/PositionAttributeRepository.h"
#include "data/RankLeagueRepository.h"
#include "data/RewardLevelPlayerRepository.h"
#include "data/StarPassMissionRepository.h"
#include "data/TacticsRepository.h"
#include "data/TeamRepository.h"
#include "data/TeamRoleRepository.h"
#include "data/TransferPool8Repository.h"
#include "state/AppVersion.h"
#include "state/LocalCachingHome.h"
#include "state/PlayerPreferConfig.h"
#include "storage/Preferences.h"

COMPONENT(DatabaseManager, Component, )

template <class... Repositories>
static void Make(std::shared_ptr<Repositories>&... repositories) {
    ((repositories = std::make_shared<Repositories>()), ...);
    (repositories->init(), ...);
}

void DatabaseManager::OnEnable() {
    if (!Database::TableExists("Players")) OverrideDatabase();  // a new game, or one whose file couldn't be read
    // The count outlives this component, so enabling it again neither rebuilds the repositories
    // nor resets the level.
    if (LocalCachingHome::Count == 0) {
        LocalCachingHome::Count++;
        LocalCachingHome::CurrentLevel = PlayerPreferConfig::GetPlayerLevel().at(0);
        initRepository();
        // Comes second, so these repositories can rely on the main group being initialised.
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
    // Nothing in initRepository may use these in its init, as they don't exist yet at that point.
    Make(_positionAttributeRepository, _campaignResultRepository, _footballerTeamRoleRepository, _playerBuildingRepository,
         _exhibitionRepository, _RankLeagueRepository, _MailBoxRepository);
}

// The "made" folder lies beside the assets folder, not inside it.
std::filesystem::path DatabaseManager::ShippedFile() { return Assets::Folder().parent_path() / "made" / "game.db"; }

void DatabaseManager::UpdateDataOnUpdate() {
    const std::string stored = Preferences::GetText("version");
    // A save without a stored version counts as old only if the user has already picked a team;
    // otherwise there is no progress to carry over. With a stored version any difference counts, a
    // step back to an earlier one too.
    const bool isUpdate = stored.empty() ? PlayerPreferConfig::GetHasPickTeamFirstTime() == 1 : stored != AppVersion;
    if (!isUpdate) return Preferences::SetText("version", AppVersion);
    Guard("DatabaseManager::UpdateDataOnUpdate", [&] {
        // Old tables, new ones and the version are one change: whenever the program ends, the next start finds all or nothing of it.
        Transaction transaction;
        // Runs while the old tables still hold the user's data.
        PrepareAndPushDataToServer::PrepareDataToUpdateVersion();
        // Must be built before OverrideDatabase, which replaces the tables that the progress comes
        // from.
        const CarryOver progress;
        OverrideDatabase();
        progress.Restore();
        LoadDataFromServerProgress::UpdateDataOnUpdateVersion();
        // Written inside the transaction: if a step before it throws, the old version stays stored
        // and the next call tries the update again.
        Preferences::SetText("version", AppVersion);
        transaction.Commit();
    });
}

void DatabaseManager::OverrideDatabase() {
    // Replaces the user's rows as well, so a caller who wants to keep progress has to take it out
    // first.
    Database::ReplaceAll(ShippedFile());
    Log::Info("overrided database");
}

void DatabaseManager::initForUpdate() {
    const std::optional<RewardLevelPlayer> first = _RewardLevelPlayerRepository->GetRewardInDbByIndex(1);
    // The coins for level 1 tell whether the table is current: 3000 leaves it alone, another
    // amount replaces the whole table. Without a row for level 1 nothing happens.
    if (first && first->COIN != 3000) OverrideTable<RewardLevelPlayer>("RewardLevelPlayer");
}

void DatabaseManager::ParseDatabase(const DataTables& package) {
    const GoogleSheetDataParse sheet(package);
    Log::Info("GoogleSheetDataParse");
    // This repository belongs to the sub group, so both init methods must have run before a
    // package is parsed.
    _positionAttributeRepository->AddPositionAttributein2Table(sheet.CrawnerPositionAttribute());
    _informationRepository->SetTableData(sheet.CrawerInformation());
    _playerRepository->AddPlayerin2Table(sheet.CrawerPlayer());
    AbilityRepository->AddAbilityIn2Table(sheet.CrawlerAbility());
}
