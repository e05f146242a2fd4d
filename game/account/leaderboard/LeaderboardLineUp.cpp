/*
 * Turns a line-up into the part of a ranking entry that describes the squad: the starters'
 * catalogue ids, the best of them and the total value.
 */
#include "account/leaderboard/LeaderboardLineUp.h"

#include "data/players/FootballerRepository.h"
#include "state/wallet/FinancePreferConfig.h"

int LeaderboardLineUp::CatalogueId(const PlayerFormation& card) {
    return card._id > FootballerRepository::LastCatalogueId ? card.idOrigin : card._id;
}

// Expects a fresh entry, as ids and value are added to what it holds.
void LeaderboardLineUp::Describe(const DeckPlayers& listMain, const DeckPlayers& listSub, LeaderBoardDataModel& entry) {
    entry.IdHighestPlayer = entry.OvrHighestPlayer = -1;
    for (const auto& starter : listMain) {
        entry.ListIdMain.push_back(CatalogueId(*starter));
        // Ties go to the earlier starter: of 80, 85, 85 the second is kept. Starting from -1 lets
        // even a rating of 0 count.
        if (starter->_attribute <= entry.OvrHighestPlayer) continue;
        entry.IdHighestPlayer = entry.ListIdMain.back();
        entry.OvrHighestPlayer = starter->_attribute;
        entry.TypeHighestPlayer = starter->type;
    }
    for (const DeckPlayers* list : {&listMain, &listSub})
        for (const auto& player : *list) entry.SquadValue += FinancePreferConfig::GetPriceIntPlayerByOvr(player->_attribute);
}
