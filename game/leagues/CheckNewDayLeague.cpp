/*
 * Rebuilds each club's row of the league table from zero, so that running it twice counts no match
 * twice. The clubs are taken from the home side of the rows that GetAllTeam returns.
 */
#include "leagues/CheckNewDayLeague.h"

#include "data/competitions/NewLeagueReporitory.h"
#include "data/competitions/RankLeagueRepository.h"
#include "state/preferences/CompetitionPreferences.h"

void CheckNewDayLeague::UpdateRank() {
    NewLeagueReporitory& fixtures = *NewLeagueReporitory::Instance;
    for (const NewLeague& club : fixtures.GetAllTeam()) {
        RankLeague row{club.IDHOME, 0, 0, 0, 0, 0, 0};
        for (const NewLeague& match : fixtures.GetMatchIDToMatchday(row.ID, CompetitionPreferences::GetIDInLeague() + 1)) {
            // The goal difference as this club sees it: an away match that ended 1:3 gives -2 * -1
            // = 2, a win.
            const int lead = (match.RESULTHOME - match.RESULTAWAY) * (match.IDAWAY == row.ID ? -1 : 1);
            row.P++;
            (lead > 0 ? row.W : lead == 0 ? row.D : row.L)++;
            row.GD += lead;
        }
        row.PTS = 3 * row.W + row.D;
        RankLeagueRepository::Instance->UpdateRank(row);
    }
}
