/*
 * Turns rows of the transfer pool into player records and back. FromPool takes the name, position
 * and rating from the pool row and only IDORIGIN from the catalogue, so both conversions to
 * players look the ID up there first.
 */
#include "data/players/PlayersAdapter.h"

#include "data/players/PlayerRepository.h"

namespace {
PlayersUse FromPool(const TransferPool8Use& row, const PlayersUse& catalogue) {
    PlayersUse player;
    player.ID = row.ID;
    player.OVR = row.OVR;
    player.NAME = player.DISPLAYNAME = row.NAME;
    player.POSITION = row.POSITION;
    player.IDORIGIN = catalogue.IDORIGIN;
    return player;
}
}  // namespace

PlayersUse PlayersAdapter::ConvertToPlayers(const TransferPool8Use& transferPool8UseS) {
    // An ID that the catalogue lacks throws here, where GetListFootballer skips the row. IMAGEID
    // also stays at its default, as only the list version fills it.
    return FromPool(transferPool8UseS, PlayerRepository::GetPlayerWithID(transferPool8UseS.ID).value());
}

std::vector<PlayersUse> PlayersAdapter::GetListFootballer(const std::vector<TransferPool8Use>& transferPool8s) {
    std::vector<PlayersUse> players;
    for (const TransferPool8Use& row : transferPool8s)
        if (const auto catalogue = PlayerRepository::GetPlayerWithID(row.ID)) {
            players.push_back(FromPool(row, *catalogue));
            players.back().IMAGEID = catalogue->IMAGEID;
        }
    return players;
}

TransferPool8Use PlayersAdapter::ConvertPlayertoTransferPool8(const PlayersUse& transferPool8s) {
    // The pool row's NAME comes from DISPLAYNAME, and LEAGUE is set to 0.
    return {transferPool8s.ID, transferPool8s.DISPLAYNAME, transferPool8s.POSITION, transferPool8s.OVR, 0};
}

std::vector<TransferPool8Use> PlayersAdapter::ConvertPlayertoTransferPool8(const std::vector<PlayersUse>& list) {
    std::vector<TransferPool8Use> rows;
    for (const PlayersUse& player : list) rows.push_back(ConvertPlayertoTransferPool8(player));
    return rows;
}
