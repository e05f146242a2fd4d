// The booking: a result goes into the tables of its mode, and counts for missions and quests. A row that is missing skips its own step
// only. All of it belongs inside the caller's Transaction.
#pragma once
#include <string>

#include "matchday/MatchKind.h"

// A result as the user sees it.
struct BookedResult {
    MatchKind kind = MatchKind::Campaign;
    int clubId = 0;
    int myScore = 0, opponentScore = 0;
    std::string rank;

    bool IsWin() const { return myScore > opponentScore; }
};

struct MatchResultManager {
    // The tactic is that of the match deck.
    static void AddResult(const BookedResult& result);

    // The campaign's part, for whoever settles an opponent in another way.
    static void NextMatch(int leagueId, int index);  // this opponent was beaten for the first time
    static void CheckMissionEndChapter(int leagueNew);
    static void CheckCampaignQuest(int chapter, int tactic, int clubId);  // the quests of one win
    static void CheckCampaignQuest2();                                    // those that count all results
    // The cups' part: the user's tie of the current round was won. A quick match has events of its own.
    static void WinCupRound(int clubId, int myScore, int opponentScore, bool isQuick = false);
};
