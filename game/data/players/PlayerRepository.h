#pragma once
#include "data/players/PlayerRows.h"
#include "data/store/BaseRepository.h"

// The catalogue of players (Players) and its working copy (PlayersUse), which also holds the user's duplicate cards.
class PlayerRepository : public BaseRepository {
public:
    // Squads of campaign clubs above 260 are those of their base club.
    static int CatalogueTeamId(int teamId);

    // The shipped catalogue.
    static std::vector<PlayersUse> GetListPlayers();
    static std::optional<PlayersUse> GetPlayerWithID(int ID);
    static std::vector<PlayersUse> GetListPlayerByTeamId(int teamId);
    static std::vector<PlayersUse> GetListPlayerByOVR(int minOVR, int maxOVR);             // both bounds excluded
    static std::vector<PlayersUse> GetListPlayerByIds(const std::vector<int>& playerIds);  // without the starting squad's players

    // The working copy, with trained ratings and duplicate cards.
    static std::vector<PlayersUse> GetListPlayer();
    static std::optional<PlayersUse> GetPlayerUseWithID(int ID);
    static std::optional<PlayersUse> GetPlayerByIdx(int id) { return GetPlayerUseWithID(id); }
    static std::vector<PlayersUse> GetPlayerByID(int playerID);
    static std::vector<PlayersUse> GetListPlayerByTeamID(const std::vector<int>& teamIds);  // five at random
    static std::vector<PlayersUse> GetPlayersInRange(int startId, int endId);
    static bool CheckIfPlayerExists(int id);
    static int GetIDJustAdd();

    // These leave an existing row with the same id as it is.
    static void AddDataToTableInPlayersUse(const PlayersUse& row);
    static void AddDataToTableInPlayers(const PlayersUse& row);
    static void SetTableData(const std::vector<PlayersUse>& listData);
    static void AddPlayerin2Table(const std::vector<PlayersUse>& listData);
    static void AddPlayerin1Table(const std::vector<PlayersUse>& listData);

    // The database gives the id and writes it into the row.
    static void AddPlayerToTable(PlayersUse& playerUse);
    // Updates go to the working copy, whichever table the row was read from.
    static void UpdateListPlayer(const std::vector<PlayersUse>& playersList);
    static void UpdateOvrPlayer(int id, int ovr);
    static void UpdatePlayerBackNormal(int id);  // the shipped values again
    static void UpdateNameDispayNameRole(const std::vector<PlayersUse>& listData);
    static void RemovePlayersUseById(int id);
    static void RemovePlayerInTeamSelected(int teamID);
    static void DeletePlayerFromPlayerTB(int id);
    static void DeleteTable() { Empty("PlayersUse"); }
    static void DropTable() { Drop("PlayersUse"); }
};
