// What is counted from the season's results. None of it is stored.
#pragma once
#include <optional>
#include <span>

#include "leagues/season/rules/SeasonLeagueDataModel.h"

struct ClubPointMatch {
    int Id = 0, Mp = 0, Win = 0, Draw = 0, Loss = 0, Points = 0;
};

struct ScorerInformationRanking {
    int Id = 0, IdClub = 0;
    int Matches = 0;  // in which he scored
    int Goals = 0;
    float PerMatch() const { return static_cast<float>(Goals) / static_cast<float>(Matches); }
};

namespace SeasonTables {

using Days = std::span<const Season::DayResults>;

const Season::HistoryInMatchDay* EntryOf(const Season::DayResults& day, int club);  // null while its match isn't recorded
// A match day counts once the user's match is in it, which only the last one can lack.
Days Complete(Days days);

std::vector<ClubPointMatch> Clubs(Days days);                       // by points, then wins; the user leads a tie
std::optional<int> PlaceOf(int club, Days days);                    // in that table, from 1; none before the first match
std::vector<ScorerInformationRanking> GetListTopScorer(Days days);  // the best 50: by goals, then goals per match, then who scored first

}  // namespace SeasonTables
