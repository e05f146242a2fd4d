/*
 * Keeps two linked choices, a league and a club in it, as places in the vectors leagues and teams,
 * whose buttons stand in the same order. Loading a league replaces teams and selects its first
 * club, so currentIndex doesn't carry over from another league. Places become database ids when
 * the choice is handed to FirstRun.
 */
#include "onboarding/club/SelectTeamMidPanel.h"

#include "motion/Tween.h"
#include "onboarding/FirstRun.h"
#include "onboarding/club/LeagueItem.h"
#include "onboarding/club/PriorityLeague.h"
#include "shell/screens/ScreenManager.h"
#include "shell/sound/SoundMaster.h"
#include "state/common/ResourceLoadUtils.h"
#include "state/preferences/ProfilePreferences.h"
#include "ui/Button.h"
#include "ui/lists/ScrollView.h"

COMPONENT(SelectTeamMidPanel, Component,
          FIELDS(pbLeague, pbTeamInLeague, listLeagues, listTeamInLeague, teamSelectScroll, chosenLogo, chosenName, informationText)
              OPTIONAL(eventNextStep) HANDLERS(Confirm, SwapNewTeam, LoadDataStartGame, BackHomeScreen))

static void MarkOnly(const Object& list, int chosen) {
    // Each child must have a ButtonSelect. A chosen of -1 matches no child and so clears every
    // mark.
    for (int i = 0; i < list.ChildCount(); i++) list.Child(i)->Find<ButtonSelect>()->Mark(i == chosen);
}

// Of the row with that id; else the first.
template <class Row>
static int PlaceOf(const std::vector<Row>& rows, int id) {
    const auto found = std::ranges::find(rows, id, &Row::ID);
    return found == rows.end() ? 0 : static_cast<int>(found - rows.begin());
}

void SelectTeamMidPanel::OnCreate() {
    leagues = PriorityLeague::InitLeagueByPriority();
    for (const League& league : leagues) {
        const auto item = pbLeague.Make<LeagueItem>(listLeagues.Get());
        item->SetData(league);
        item->Find<Button>()->onClick.Add(*this, [this, place = item->object().Index()] {
            SoundMaster::SoundClick(UiSound::Select);
            CheckLeague(place);
        });
    }
}

// Whoever opens it mostly names a league at once.
void SelectTeamMidPanel::OnStart() {
    if (currentLeague < 0) LoadDataLeague(0);
}

// ---- Choosing.

void SelectTeamMidPanel::SelectLeagueInSelectTeam(int index) {
    LoadDataLeague(index);
    listLeagues->FindAbove<ScrollView>()->ScrollTo(listLeagues->Child(index));
}

// ID is a place in leagues here. A tap on the league already open is ignored, so the club chosen
// in it isn't reset to the first.
void SelectTeamMidPanel::CheckLeague(int ID) {
    if (ID != currentLeague) LoadDataLeague(ID);
}

void SelectTeamMidPanel::LoadDataLeague(int index) {
    // Comes first, because GetLeague() reads it here and in LoadDataTeamInLeague.
    currentLeague = index;
    MarkOnly(*listLeagues, index);
    informationText->SetKey(GetLeague().NAME);
    LoadDataTeamInLeague();
    Tween::Fade(teamSelectScroll, 1, 1).From(0);
}

void SelectTeamMidPanel::LoadDataTeamInLeague() {
    teams = TeamRepository::GetListTeamsByLeague(GetLeague().ID);
    // The old buttons have to go before the new ones come, as the places captured below must start
    // at 0 to match teams.
    listTeamInLeague->DestroyChildren();
    for (const Teams& team : teams) {
        const auto item = pbTeamInLeague.Make<TeamItem>(listTeamInLeague.Get());
        item->SetData(team);
        item->Find<Button>()->onClick.Add(*this, [this, place = item->object().Index()] {
            SoundMaster::SoundClick();
            ChangeTeamSelected(place);
        });
    }
    listTeamInLeague->FindAbove<ScrollView>()->ScrollToStart();
    // Runs after the buttons are made, since it marks one of them.
    ChangeTeamSelected(0);
}

void SelectTeamMidPanel::ChangeTeamSelected(int index) {
    // With 20 clubs, 19 is kept and 20 becomes -1. In a league without clubs even 0 becomes -1,
    // which empties logo and name and makes IsSelected() false. The upper end alone is checked, so
    // index mustn't be below -1.
    currentIndex = index < std::ssize(teams) ? index : -1;
    MarkOnly(*listTeamInLeague, currentIndex);
    chosenLogo->SetPicture(IsSelected() ? ResourceLoadUtils::LoadTeamImageByID(GetTeamID()) : Picture());
    chosenName->SetText(IsSelected() ? teams.at(index).NAME : "");
}

void SelectTeamMidPanel::OnOpenSelectTeamInProfileSetting() {
    // The league goes first, because loading it fills teams, where the stored club is then looked
    // up. A stored id that isn't found leads to the first place.
    SelectLeagueInSelectTeam(PlaceOf(leagues, ProfilePreferences::LoadLeagueIDPrefers()));
    ChangeTeamSelected(PlaceOf(teams, ProfilePreferences::LoadTeamIDPrefers()));
    if (IsSelected()) listTeamInLeague->FindAbove<ScrollView>()->ScrollTo(listTeamInLeague->Child(currentIndex));
}

// ---- Confirming.

void SelectTeamMidPanel::Confirm() {
    if (!IsSelected()) return;
    SelectNewTeam();
    eventNextStep.Raise();
}

void SelectTeamMidPanel::SelectNewTeam() {
    SoundMaster::SoundClick(UiSound::Select);
    FirstRun::ConfirmClub(GetTeamID(), GetLeague().ID);
    // Whoever already has a captain is sent home from here. Confirm still raises eventNextStep
    // afterwards.
    if (FirstRun::Reached() >= FirstRun::HasCaptain) BackHomeScreen();
}

void SelectTeamMidPanel::SwapNewTeam() {
    if (IsSelected()) FirstRun::StoreClub(GetTeamID(), GetLeague().ID);
}

void SelectTeamMidPanel::LoadDataStartGame() { FirstRun::SeedNewGame(); }
void SelectTeamMidPanel::BackHomeScreen() { ScreenManager::Instance->HideAll(); }
