// What other users see of this one.
#pragma once
#include "ranking/api/RankingRecords.h"
#include "state/session/DeckRecords.h"

struct DataUserChallenge {
    static DataUser CreateDataUser();  // his entry for a room
    // Deck 1, with the levels and team roles that its starters and substitutes have now. Raises an error without a deck.
    static DeckData GetDataSave();
    static DeckDataRanking CreateDataUserRankingChallenge();  // the line-up that they play against
};
