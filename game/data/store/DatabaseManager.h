// The owner of all repositories, and of the game's tables as a whole. Each scene that touches data has one.
#pragma once
#include "scene/Component.h"
#include "storage/Database.h"
#include "storage/Storage.h"

class DatabaseManager : public Component {
public:
    static inline Ref<DatabaseManager> Instance;

    // The repositories live from the first scene on, for the whole run. Most are also reached by their own instance.
    static inline std::shared_ptr<class PlayerRepository> _playerRepository;
    static inline std::shared_ptr<class AbilityRepository> AbilityRepository;
    static inline std::shared_ptr<class FootballerRepository> _footballerRepository;
    static inline std::shared_ptr<class TacticsRepository> _tacticsRepository;
    static inline std::shared_ptr<class TeamRepository> _teamRepository;
    static inline std::shared_ptr<class InformationRepository> _informationRepository;
    static inline std::shared_ptr<class LeagueRepository> _leagueRepository;
    static inline std::shared_ptr<class BuildingRepository> _buildingRepository;
    static inline std::shared_ptr<class CommentRepository> _commentRepository;
    static inline std::shared_ptr<class TeamRoleRepository> _teamRoleRepository;
    static inline std::shared_ptr<class MainMissionRepository> _mainMissionRepository;
    static inline std::shared_ptr<class DailyMissionRepository> _dailyMissionRepository;
    static inline std::shared_ptr<class AgentPoolStandRepository> _agentPoolStandRepository;
    static inline std::shared_ptr<class TransferPool8Repository> TransferPool8Repository;
    static inline std::shared_ptr<class PoolScoutingRepository> _poolScoutingRepository;
    static inline std::shared_ptr<class PoolExhibitionRepository> _poolExhibitionRepository;
    static inline std::shared_ptr<class PoolDailyRepository> _poolDailyRepository;
    static inline std::shared_ptr<class RewardLevelPlayerRepository> _RewardLevelPlayerRepository;
    static inline std::shared_ptr<class BattlePassRepository> _battlePassRepository;
    static inline std::shared_ptr<class NewLeagueReporitory> _newLeagueReporitory;
    static inline std::shared_ptr<class EventReponsitory> _eventReponsitory;
    static inline std::shared_ptr<class HandleTableAfterLoad> _handleTableAfterLoad;
    static inline std::shared_ptr<class MissionMainIncreaseRository> _missionMainIncreaseRepository;
    static inline std::shared_ptr<class PlayerSeasonLeagueRepository> _PlayerSeasonLeagueRepository;
    static inline std::shared_ptr<class CampaignQuestRepository> _campaignQuestRepository;
    static inline std::shared_ptr<class EventChristmasRepository> _eventChristmasRepository;
    static inline std::shared_ptr<class EventNewReporitory> _eventNewReporitory;
    static inline std::shared_ptr<class DailyEventMissionRepository> _dailyEventMissionRepository;
    static inline std::shared_ptr<class ExpManagerRepository> _ExpManagerRepository;
    static inline std::shared_ptr<class NewExhibitionRepository> _NewExhibitionRepository;
    static inline std::shared_ptr<class MatchExhibitionRepository> _MatchExhibitionRepository;
    static inline std::shared_ptr<class StarPassMissionRepository> _StarPassMissionRepository;
    static inline std::shared_ptr<class PositionAttributeRepository> _positionAttributeRepository;
    static inline std::shared_ptr<class CampaignResultRepository> _campaignResultRepository;
    static inline std::shared_ptr<class FootballerTeamRoleRepository> _footballerTeamRoleRepository;
    static inline std::shared_ptr<class PlayerBuildingRepository> _playerBuildingRepository;
    static inline std::shared_ptr<class ExhibitionRepository> _exhibitionRepository;
    static inline std::shared_ptr<class RankLeagueRepository> _RankLeagueRepository;
    static inline std::shared_ptr<class MailBoxRepository> _MailBoxRepository;

    // Carries the user's progress into the tables of a new version. If anything fails, the old ones stay, and the next start tries again.
    void UpdateDataOnUpdate();
    // Puts the shipped tables in place of all tables: the squad, missions, competitions and buildings are gone.
    void OverrideDatabase();

    // Puts the shipped rows of one table in place of its rows.
    template <IsRow T>
    void OverrideTable(const char* table) {
        const std::vector<T> rows = LoadDataFromDatabaseFile<T>();
        Transaction transaction;
        Database::Execute("DELETE FROM " + Database::Quoted(table));
        for (const T& row : rows) Database::Upsert(row, table);
        transaction.Commit();
    }
    template <IsRow T>
    std::vector<T> LoadDataFromDatabaseFile() {
        return Database::QueryFile<T>(ShippedFile(), "SELECT * FROM " + Database::Quoted(T::table.name));
    }
    void initForUpdate();  // repairs the rewards of the manager's levels

    // A tool for developers: takes four tables from the data editor.
    void ParseDatabase(const class DataTables& package);

    static std::filesystem::path ShippedFile();

protected:
    void OnEnable() override;

private:
    void initRepository();
    void initSubRepository();
    REFLECTED
};
