// Reads the tables of the data editor into rows. A tool for developers: the game itself doesn't use it.
#pragma once
#include "data/club/BuildingRows.h"
#include "data/competitions/CompetitionRows.h"
#include "data/events/EventRows.h"
#include "data/missions/MissionRows.h"
#include "data/players/PlayerRows.h"
#include "data/pools/PoolRows.h"

// What the editor's store must offer.
class DataTables {
public:
    // What a cell declares about its value. The converter copies neither None nor Other.
    enum class ValueType { None, Integer, Decimal, Text, Flag, Other };
    // The name decides which field the value goes to, so it has to equal the field's name in the
    // row type.
    struct Cell {
        std::string name;
        ValueType type = ValueType::None;
        Value value;
    };
    using Entity = std::vector<Cell>;

    // Virtual, so that a store can be deleted through this interface.
    virtual ~DataTables() = default;
    // Raises std::out_of_range for a name it doesn't hold.
    virtual const std::vector<Entity>& Table(const std::string& name) const = 0;
    // ClearTable calls this first and Save right after it.
    virtual void Clear() = 0;
    virtual void Save() = 0;
};

namespace Utilities {
// Copies what both have under the same name. Cells of other types than whole number, decimal, text and flag are skipped.
struct Converter {
    // output must point to an object of the record that type describes; being a void pointer, it
    // can't be checked by the compiler.
    static void ConvertToObjectFromEntity(const DataTables::Entity& entity, const RecordType& type, void* output);
};
}  // namespace Utilities

// Gives typed access to the editor's tables. Each reader pairs a row type with the name of a table
// and leaves the work to Read. Nothing is kept between calls, so calling a reader twice builds the
// rows twice.
class GoogleSheetDataParse {
public:
    // Stores a reference and makes no copy, so the package must outlive this object. A temporary
    // would be gone after the statement that creates the reader.
    explicit GoogleSheetDataParse(const DataTables& package) : tables(package) {}

    std::vector<PlayersUse> CrawerPlayer() const { return Read<PlayersUse>("PLAYERS"); }
    // The table's name can differ from that of the row type, so the text here is what ties the two
    // together.
    std::vector<AgentPoolStandard> CrawerAgentStandard() const { return Read<AgentPoolStandard>("AGENTPOOLBLACK"); }
    std::vector<TransferPool8Use> CrawerTransferStandard() const { return Read<TransferPool8Use>("TRANSFERSCOUT"); }
    // The names are passed on exactly as spelled here. If the store spells one otherwise, Table
    // raises std::out_of_range.
    std::vector<Information> CrawerInformation() const { return Read<Information>("INFOMATION"); }
    // ParseDatabase uses this reader and those for players, information and position attributes.
    std::vector<AbilityUse> CrawlerAbility() const { return Read<AbilityUse>("ABILITY"); }
    std::vector<Teams> CrawerTeams() const { return Read<Teams>("TEAM"); }
    std::vector<League> CrawnerLeague() const { return Read<League>("LEAGUE"); }
    std::vector<PositionAttributeUse> CrawnerPositionAttribute() const { return Read<PositionAttributeUse>("POSITIONATTRIBUTE"); }
    std::vector<Schedule> CrawnerSchedules() const { return Read<Schedule>("SCHEDULE"); }
    std::vector<TeamRole> CrawnerTeamRole() const { return Read<TeamRole>("TEAMROLE"); }
    std::vector<Building> CrawnerBuilding() const { return Read<Building>("BUILDING"); }
    std::vector<Comment> CrawnerComment() const { return Read<Comment>("COMMENT"); }
    std::vector<MainMission> CrawnerMainMission() const { return Read<MainMission>("MAINMISSION"); }
    std::vector<DailyMission> CrawneDailyMission() const { return Read<DailyMission>("DAILYMISSION"); }
    std::vector<PoolDaily> CrawnerPoolDaily() const { return Read<PoolDaily>("POOLDAILY"); }
    std::vector<BattlePass> CrawnerBattlePasses() const { return Read<BattlePass>("BATTLEPASS"); }
    std::vector<PoolExhibitionUse> CrawlerPoolExhibition() const { return Read<PoolExhibitionUse>("POOLEXHIBITION"); }
    // The rewards come from the table LEVELUP.
    std::vector<RewardLevelPlayer> CrawlerRewardLevelPlayers() const { return Read<RewardLevelPlayer>("LEVELUP"); }
    std::vector<NewLeague> CrawlerNewLeagues() const { return Read<NewLeague>("NEWLEAGUE"); }
    std::vector<EventMatch> CrawlerEventMatch() const { return Read<EventMatch>("EVENTMATCH"); }
    std::vector<PoolScouting> CrawlerPoolScouting() const { return Read<PoolScouting>("POOLSCOUTING"); }

    // Static and with a package of its own to change, since the reader itself holds its tables as
    // const.
    static void ClearTable(DataTables& package);

private:
    // Works for any type with a RECORD description. The rows keep the order of the entities, and
    // an empty table gives an empty list.
    template <IsRecord T>
    std::vector<T> Read(const char* table) const {
        std::vector<T> rows;
        // A row with default values is appended first and then filled in place. Its address is
        // used before the next append, which may move the rows in memory.
        for (const DataTables::Entity& entity : tables.Table(table))
            Utilities::Converter::ConvertToObjectFromEntity(entity, T::Description(), &rows.emplace_back());
        return rows;
    }
    // Not owned.
    const DataTables& tables;
};
