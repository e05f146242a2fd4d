/*
 * Shows the offered leagues as buttons, and on a tap swaps the league page for the club page.
 * InitUi runs whenever the screen is enabled, so it goes back to the league page and clears the
 * old buttons first.
 */
#include "onboarding/club/SelectLeagueScreen.h"

#include "onboarding/club/LeagueItem.h"
#include "onboarding/club/PriorityLeague.h"
#include "onboarding/club/SelectTeamMidPanel.h"
#include "shell/sound/SoundMaster.h"
#include "ui/Button.h"

COMPONENT(SelectLeagueScreen, Component, FIELDS(pbLeague, parentHolderLeague, leaguePage, clubPage, selectTeamMidPanel) HANDLERS(InitUi))

void SelectLeagueScreen::InitUi() {
    clubPage->SetActive(false);
    leaguePage->SetActive(true);
    parentHolderLeague->DestroyChildren();
    for (const League& league : PriorityLeague::InitLeagueByPriority()) {
        const auto item = pbLeague.Make<LeagueItem>(parentHolderLeague.Get());
        item->SetData(league);
        item->Find<Button>()->onClick.Add(*this, [this, item] {
            SoundMaster::SoundClick(UiSound::Select);
            item->Mark(true);
            // A place is passed on, not an id. It fits because SelectTeamMidPanel fills its own
            // list from the same InitLeagueByPriority.
            OpenSelectTeam(item->object().Index());
        });
    }
}

void SelectLeagueScreen::OpenSelectTeam(int index) {
    clubPage->SetActive(true);
    selectTeamMidPanel->SelectLeagueInSelectTeam(index);
    leaguePage->SetActive(false);
}
