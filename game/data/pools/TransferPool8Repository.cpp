/*
 * Selects players from the working table of the transfer pool by rating, by rating and league, or
 * by ID. The queries leave the table as it is, so the same player can be found again. Making a
 * pool row from a player is left to PlayersAdapter.
 */
#include "data/pools/TransferPool8Repository.h"

#include "data/players/PlayersAdapter.h"
#include "data/store/SqlQueryUtils.h"

std::vector<TransferPool8Use> TransferPool8Repository::GetListTransferPlayerPool8() {
    return Database::Query<TransferPool8Use>("SELECT * FROM TransferPool8Use");
}

std::vector<int> TransferPool8Repository::GetAllId() { return Database::Column<int>("SELECT ID FROM TransferPool8Use"); }

std::vector<TransferPool8Use> TransferPool8Repository::GetListPlayerByOVR(int minOVR, int maxOVR) {
    return Database::Query<TransferPool8Use>(SqlQueryUtils::GetAllPlayerTransferByOVR(minOVR, maxOVR));
}

std::vector<TransferPool8Use> TransferPool8Repository::GetListPlayerByOVR(int ovr) {
    return Database::Query<TransferPool8Use>("SELECT * FROM TransferPool8Use WHERE OVR =?", ovr);
}

std::vector<TransferPool8Use> TransferPool8Repository::GetListPlayerByOvrAndLeague(int OVRMin, int OvrMAx, int LeagueID1, int LeagueID2) {
    // The brackets matter because AND binds tighter than OR. For ratings 70 to 75 and leagues 3
    // and 5, a query without them would return league 5 at any rating.
    return Database::Query<TransferPool8Use>("SELECT * FROM TransferPool8Use WHERE OVR BETWEEN ? AND ? AND (LEAGUE =? OR LEAGUE =?)",
                                             OVRMin, OvrMAx, LeagueID1, LeagueID2);
}

std::vector<TransferPool8Use> TransferPool8Repository::GetListPlayerByOvrAndLeague(int OVRMin, int OvrMAx, int LeagueID1) {
    // Passing the same league twice makes both halves of the OR equal, and a matching row still
    // comes only once.
    return GetListPlayerByOvrAndLeague(OVRMin, OvrMAx, LeagueID1, LeagueID1);
}

std::optional<TransferPool8Use> TransferPool8Repository::GetPlayerInDbByIndex(int id) {
    return Database::First<TransferPool8Use>("SELECT * FROM TransferPool8Use WHERE ID =?", id);
}

TransferPool8Use TransferPool8Repository::ConvertPlayerToTransferPool8(const PlayersUse& player) {
    return PlayersAdapter::ConvertPlayertoTransferPool8(player);
}
