#pragma once
#include "data/players/PlayerRows.h"
#include "data/pools/PoolRows.h"

// Between rows of the transfer pool and of the catalogue.
struct PlayersAdapter {
    static PlayersUse ConvertToPlayers(const TransferPool8Use& transferPool8UseS);
    // Those whose players the catalogue has, with their pictures.
    static std::vector<PlayersUse> GetListFootballer(const std::vector<TransferPool8Use>& transferPool8s);
    static TransferPool8Use ConvertPlayertoTransferPool8(const PlayersUse& transferPool8s);
    static std::vector<TransferPool8Use> ConvertPlayertoTransferPool8(const std::vector<PlayersUse>& list);
};
