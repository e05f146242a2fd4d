// The older daily ladder: its list, the day's three opponents and the monthly mail. No button leads to it, nothing delivers other users'
// decks, and no match is booked for it.
#pragma once
#include "account/save/SaveRecords.h"
#include "ranking/older/LadderRecords.h"
#include "state/session/DeckRecords.h"

struct LoadRanking {
    enum Result { NotPlayed, Won, Drawn, Lost };  // of each of the day's matches
    static constexpr int payMonth = 8;

    static inline std::vector<FirebaseDeckData> allDeckDataPlayers;  // of the others
    static inline FirebaseDeckData MydataDeckforRanking;             // the user's; without starters his deck on the device counts

    // There is nothing to ask for and to wait for: the decks at hand count.
    static void GetRankingNewDay() { GetRankingNewDayAfterGet(); }
    // Stores the list anew: the others as they came, the user last.
    static void GetRankingNewDayAfterGet();
    // Stores the user's three neighbours as the day's opponents; on a shorter ladder, all there are.
    static void Find3TeamMatch();
    static std::vector<InforTeam> ConvertToInforTeams(const std::vector<FirebaseDeckData>& listTeamDataSever);
    static InforTeam myDeckData();

    // What was never stored, or can't be read, is an empty list.
    static void SaveRankings(const std::vector<Ranking>& rankings);
    static std::vector<Ranking> LoadRankings();
    static void Save3TeamRankings(const std::vector<DeckDataRanking>& rankings);
    static std::vector<DeckDataRanking> Load3TeamRankings();

    // In August: mails the reward for the user's rank, if he has one, and starts his Elo anew.
    static void CheckIfFirstDayOfMonth();
    static void ReveivePackFirstMonth(int rankMy);  // from 1
};
