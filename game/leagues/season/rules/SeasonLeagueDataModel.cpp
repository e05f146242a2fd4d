/*
 * Turns the figures of a match into the flat record that is saved, and back. Both directions walk
 * the same table of member pointers, which ties each figure of a side to its home and its away
 * field, so they can't disagree about a pair.
 */
#include "leagues/season/rules/SeasonLeagueDataModel.h"

#include "match/rules/MatchFigures.h"

namespace {

using Stored = Season::StatisticSeasonLeagueSaveLoad;

// A figure without a row here is neither stored nor read back, and its fields in the record stay
// 0.
constexpr std::tuple<int SideFigures::*, int Stored::*, int Stored::*> counters[]{
    {&SideFigures::possession, &Stored::cntHomePossession, &Stored::cntAwayPossession},
    {&SideFigures::shots, &Stored::cntHomeShots, &Stored::cntAwayShots},
    {&SideFigures::shotsOnTarget, &Stored::cntHomeShotsOnTarget, &Stored::cntAwayShotsOnTarget},
    {&SideFigures::cornerKicks, &Stored::cntHomeCornerKicks, &Stored::cntAwayCornerKicks},
    {&SideFigures::passes, &Stored::cntHomePasses, &Stored::cntAwayPasses},
    {&SideFigures::successfulPasses, &Stored::cntHomeSuccessfulPasses, &Stored::cntAwaySuccessfulPasses},
    {&SideFigures::interceptions, &Stored::cntHomeInterceptions, &Stored::cntAwayInterceptions},
    {&SideFigures::tackles, &Stored::cntHomeTackles, &Stored::cntAwayTackles},
    {&SideFigures::saves, &Stored::cntHomeSaves, &Stored::cntAwaySaves}};

}  // namespace

Stored Stored::Of(const MatchFigures& figures, int minutes, int seconds) {
    Stored stored{.MinutesMatch = static_cast<float>(minutes), .SecondsMatch = static_cast<float>(seconds)};
    for (const auto& [figure, home, away] : counters) {
        stored.*home = figures.home.*figure;
        stored.*away = figures.away.*figure;
    }
    return stored;
}

// The length of the match isn't among the figures; it has to be taken from MinutesMatch and
// SecondsMatch of the record.
MatchFigures Stored::Figures() const {
    MatchFigures figures;
    for (const auto& [figure, home, away] : counters) {
        figures.home.*figure = this->*home;
        figures.away.*figure = this->*away;
    }
    return figures;
}
