#pragma once
#include "data/players/PlayerRows.h"
#include "data/pools/PoolRows.h"
#include "data/store/BaseRepository.h"

// The general pool from which packs, rewards and the live transfer list draw players. It keeps those that were drawn:
// ratings would run dry, and a draw from none has no answer.
class TransferPool8Repository : public TableRepository<TransferPool8Use> {
public:
    static std::vector<TransferPool8Use> GetListTransferPlayerPool8();
    static std::vector<int> GetAllId();
    static std::vector<TransferPool8Use> GetListPlayerByOVR(int minOVR, int maxOVR);  // both bounds excluded
    static std::vector<TransferPool8Use> GetListPlayerByOVR(int ovr);
    // Here both bounds are included.
    static std::vector<TransferPool8Use> GetListPlayerByOvrAndLeague(int OVRMin, int OvrMAx, int LeagueID1, int LeagueID2);
    static std::vector<TransferPool8Use> GetListPlayerByOvrAndLeague(int OVRMin, int OvrMAx, int LeagueID1);
    static std::optional<TransferPool8Use> GetPlayerInDbByIndex(int id);
    static TransferPool8Use ConvertPlayerToTransferPool8(const PlayersUse& player);
    static void AddListPlayers(const std::vector<TransferPool8Use>& list) { SetTableData(list); }
};
