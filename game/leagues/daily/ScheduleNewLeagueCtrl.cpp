/*
 * Builds the whole fixture list in one pass over the match days, with a heading before each round,
 * and scrolls to the next fixture to be played. The stored ID in the league parts played fixtures
 * from coming ones: those up to it carry a score.
 */
#include "leagues/daily/ScheduleNewLeagueCtrl.h"

#include "base/Texts.h"
#include "data/competitions/NewLeagueReporitory.h"
#include "leagues/daily/CheckNewDayLeague.h"
#include "leagues/fixtures/FixtureList.h"
#include "state/preferences/CompetitionPreferences.h"

COMPONENT(ScheduleNewLeagueCtrl, Component, FIELDS(schedule))

void ScheduleNewLeagueCtrl::SetDataSchedule() {
    constexpr int perRound = CheckNewDayLeague::fixturesOfRound;
    const int bound = CompetitionPreferences::GetIDInLeague();
    std::vector<FixtureLine> lines;
    int next = 0;  // the line of the next round
    for (int day = 1; day <= CheckNewDayLeague::matchDays; day++)
        for (const NewLeague& match : NewLeagueReporitory::GetMatchForDay(day)) {
            // Noted before the heading is added, so a round's first fixture scrolls to its
            // heading. When no fixture follows the stored ID, the list stays at its top.
            if (match.ID == bound + 1) next = static_cast<int>(lines.size());
            // IDs count from 1. If a round had 5 fixtures, ID 6 would give 6 % 5 = 1 and open
            // round 6 / 5 + 1 = 2.
            if (match.ID % perRound == 1) lines.push_back({.heading = Texts::Format("Round {0}", match.ID / perRound + 1)});
            lines.push_back({.home = match.IDHOME, .away = match.IDAWAY});
            if (match.ID <= bound) lines.back().score = {match.RESULTHOME, match.RESULTAWAY};
        }
    schedule->Show(std::move(lines));
    schedule->ScrollTo(next);
}
