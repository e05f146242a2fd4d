#pragma once
#include "data/players/PlayerRows.h"
#include "data/store/BaseRepository.h"

// The catalogue of players (Players) and its working copy (PlayersUse), which also holds the user's duplicate cards.
class PlayerRepository : public BaseRepository {
public:
    static inline Ref<PlayerRepository> instance;
    void init() override { instance = this; }

    // Squads of campaign clubs above 260 are those of their base club.
    static int CatalogueTeamId(int teamId);

    // The shipped catalogue.
    std::vector<PlayersUse> GetListPlayers();
    std::optional<PlayersUse> GetPlayerWithID(int ID);
    std::vector<PlayersUse> GetListPlayerByTeamId(int teamId);
    std::vector<PlayersUse> GetListPlayerByOVR(int minOVR, int maxOVR);             // both bounds excluded
    std::vector<PlayersUse> GetListPlayerByIds(const std::vector<int>& playerIds);  // without the starting squad's players

    // The working copy, with trained ratings and duplicate cards.
    std::vector<PlayersUse> GetListPlayer();
    std::optional<PlayersUse> GetPlayerUseWithID(int ID);
    std::optional<PlayersUse> GetPlayerByIdx(int id) { return GetPlayerUseWithID(id); }
    std::vector<PlayersUse> GetPlayerByID(int playerID);
    std::vector<PlayersUse> GetListPlayerByTeamID(const std::vector<int>& teamIds);  // five at random
    std::vector<PlayersUse> GetPlayersInRange(int startId, int endId);
    bool CheckIfPlayerExists(int id);
    int GetIDJustAdd();

    // These leave an existing row with the same id as it is.
    void AddDataToTableInPlayersUse(const PlayersUse& row);
    void AddDataToTableInPlayers(const PlayersUse& row);
    void SetTableData(const std::vector<PlayersUse>& listData);
    void AddPlayerin2Table(const std::vector<PlayersUse>& listData);
    void AddPlayerin1Table(const std::vector<PlayersUse>& listData);

    // The database gives the id and writes it into the row.
    void AddPlayerToTable(PlayersUse& playerUse);
    // Updates go to the working copy, whichever table the row was read from.
    void UpdateListPlayer(const std::vector<PlayersUse>& playersList);
    void UpdateOvrPlayer(int id, int ovr);
    void UpdatePlayerBackNormal(int id);  // the shipped values again
    void UpdateNameDispayNameRole(const std::vector<PlayersUse>& listData);
    void RemovePlayersUseById(int id);
    void RemovePlayerInTeamSelected(int teamID);
    void DeletePlayerFromPlayerTB(int id);
    void DeleteTable() { Empty("PlayersUse"); }
    void DropTable() { Drop("PlayersUse"); }
};
