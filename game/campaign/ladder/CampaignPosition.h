#pragma once
#include <string>

#include "data/competitions/CompetitionRows.h"
#include "matchday/MatchKind.h"

// Where the user stands in the campaign: before the next opponent, or at the last one of all once he is beaten. Types and chapters count
// from 0. It is read from the save, so it is never out of date.
struct CampaignPosition {
    League league;
    Teams opponent;
    int clubs = 0;  // of the league
    bool isFinished = false;

    static CampaignPosition Now();
    int Type() const { return league.TYPE - 1; }
    int Chapter() const { return league.CHAPTER - 1; }
    int CompletedTypes() const { return Type() + isFinished; }
    std::string Progress() const;                                           // "Match 7/20"
    const char* PlayKey() const { return isFinished ? "Replay" : "Play"; }  // of the button that leads on

    // For missions that ask for new matches: once every club is beaten, replays are all that is left.
    static bool CountsAsNew(MatchKind kind);
};
