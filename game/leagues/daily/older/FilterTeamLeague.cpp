/*
 * Switches between tabs of fixture cards and fills a tab's cards whenever it is enabled. Choosing
 * a tab also makes the league's screen, if there is one, select its fixture again.
 */
#include "leagues/daily/older/FilterTeamLeague.h"

#include "leagues/daily/LeagueScreen.h"
#include "leagues/fixtures/MatchDayLeague.h"

COMPONENT(TeamLeague, Component, FIELDS(containerMatch, listTeams, idTeams))
COMPONENT(FilterTeamLeague, Component, FIELDS(listFilterLeague) HANDLERS(ClickFilter))

void TeamLeague::OnEnable() {
    for (std::size_t i = 0; i < listTeams.size(); i++) {
        // Cards and club IDs are paired by position, so idTeams needs an entry for each card.
        listTeams[i]->SetMyTeam();
        listTeams[i]->SetRivalTeam(idTeams.at(i));
    }
}

void FilterTeamLeague::ClickFilter(int tab) {
    // A tab out of range throws here, before any other has been switched off.
    const Ref<TeamLeague> selected = listFilterLeague.at(tab);
    for (const auto& other : listFilterLeague) other->SetOff();
    selected->SetOn();
    if (LeagueScreen::instance) LeagueScreen::instance->SetIdMatch();
}
