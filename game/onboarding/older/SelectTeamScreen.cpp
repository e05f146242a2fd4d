/*
 * Lets the player choose a club and, for a new player, prepares the whole game around it. The
 * panel holds the choice, and the select button is shown only while the panel has one. If the
 * first run has already reached HasClub, selecting just swaps the club and goes to the home
 * screen. Otherwise one transaction spans the swap, the seeding, the recorded progress and the
 * strengths of the campaign clubs.
 */
#include "onboarding/older/SelectTeamScreen.h"

#include "onboarding/FirstRun.h"
#include "onboarding/club/SelectTeamMidPanel.h"
#include "shell/screens/ScreenManager.h"
#include "shell/sound/SoundMaster.h"
#include "state/preferences/ProfilePreferences.h"
#include "storage/Storage.h"
#include "strength/TeamStrengthLogic.h"

COMPONENT(SelectTeamScreen, BaseScreen,
          FIELDS(panel, btnSelect, btnBackToHome, btnBack) HANDLERS(SelectNewTeam, SwapNewTeam, Back, GotoHome))

void SelectTeamScreen::OnCreate() {
    if (!ProfilePreferences::TutorialKey.Has()) ProfilePreferences::SetTutorial(0);
    FirstRun::OpenWallet();
    // Both ways out are missing while the first run stands exactly at Named: that player has to
    // choose a club first.
    for (const auto& way : {btnBackToHome, btnBack}) way->SetActive(FirstRun::Reached() != FirstRun::Named);
}

void SelectTeamScreen::OnUpdate() { btnSelect->SetActive(panel->IsSelected()); }

void SelectTeamScreen::SwapNewTeam() { panel->SwapNewTeam(); }

void SelectTeamScreen::SelectNewTeam() {
    SoundMaster::SoundClick(UiSound::Select);
    if (FirstRun::Reached() >= FirstRun::HasClub) {
        SwapNewTeam();
        HideScreen();
        ScreenManager::Instance->Show("NewHomeScreen");
        return;
    }
    // Opened before the first write and committed after the last, so that the steps of the new
    // game belong together.
    Transaction transaction;
    SwapNewTeam();
    FirstRun::SeedNewGame();
    ProfilePreferences::SetFirstTime(FirstRun::HasClub);
    FirstRun::PrepareCareer();
    CalculatorAllTeam();
    transaction.Commit();
    object().SetActive(false);
}

void SelectTeamScreen::CalculatorAllTeam() {
    std::vector<Teams> clubs = TeamRepository::GetListTeamsCampaign();
    for (Teams& club : clubs) club.COLLECTIVESTRENGTH = TeamStrengthLogic::CalculatorTeamStrengthOtherTeam(club);
    // The loop has changed only this local list; without this call the new strengths would be
    // lost.
    TeamRepository::UpdateListCsTeams(clubs);
}

static void LeaveFor(BaseScreen& screen, const char* next) {
    SoundMaster::SoundClick(UiSound::Back);
    screen.HideScreen();
    ScreenManager::Instance->Show(next);
}
void SelectTeamScreen::Back() { LeaveFor(*this, "ProfileScreen"); }
void SelectTeamScreen::GotoHome() { LeaveFor(*this, "NewHomeScreen"); }
