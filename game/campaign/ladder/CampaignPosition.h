#pragma once
#include "data/competitions/CompetitionRows.h"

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
};
