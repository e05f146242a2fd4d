// The three saved decks, as they are stored.
#pragma once
#include "data/lineup/LineUp.h"

// The user's deck.
struct DeckData {
    DeckPlayers ListMain;  // on the pitch, in slot order
    DeckPlayers ListSub, ListReserves;
    DeckPlayers ListRole;  // captain, penalties, free kicks, two for corners
    int formationIndex = 6, tacticIndex = 0;
    std::vector<int> listStrategy = std::vector<int>(5);
    RECORD(DeckData, ListMain, ListSub, ListReserves, ListRole, formationIndex, tacticIndex, listStrategy)
};

// The line-up of the opponent in the ranking mode.
struct DeckDataRanking {
    DeckPlayers ListMain, ListSub;
    int spirit = 0, collectiveStrength = 0, tactics = 0, formation = 0;
    std::string nameUser, national;
    int idNation = 0, idclub = 0;
    RECORD(DeckDataRanking, ListMain, ListSub, spirit, collectiveStrength, tactics, formation, nameUser, national, idNation, idclub)
};

struct DataRanking {
    DeckDataRanking dataRanking;
    RECORD(DataRanking, dataRanking)
};

// Both sides of the match being prepared or played.
struct DeckDataMatch {
    MatchPlayers listMain, listSub, listReserves, listRole;
    int formation = 0, tactic = 0;
    MatchPlayers listOpMain, listOpSub;
    std::vector<int> ListTactical, ListValueStrategy, ListValueStrategyInMatch;
    RECORD(DeckDataMatch, listMain, listSub, listReserves, listRole, formation, tactic, listOpMain, listOpSub, ListTactical,
           ListValueStrategy, ListValueStrategyInMatch)
};
