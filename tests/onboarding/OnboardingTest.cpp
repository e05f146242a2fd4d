/*
 * Walks a new player from the language page to the choice of a captain and checks what each step
 * leaves in the preferences, the database and the analytics. StartAt opens the onboarding at a
 * given step, Play acts for the player, and FirstRun::Reached tells how far he has come. Other
 * tests begin from stored progress, to see that going back, lost flags or a later change of club
 * destroy nothing. Some of them alter the League and Teams tables to bring about cases that the
 * normal data lacks.
 */
#include "data/competitions/CampaignResultRepository.h"
#include "onboarding/captain/ConfirmCaptainTutorial.h"
#include "onboarding/club/SelectTeamMidPanel.h"
#include "services/Services.h"
#include "services/Settings.h"
#include "state/preferences/CompetitionPreferences.h"
#include "state/session/DeckPrefers.h"
#include "tests/fixtures/LogFile.h"
#include "tests/fixtures/OnTheHub.h"
#include "tests/fixtures/SentEvents.h"
#include "tests/onboarding/Beginner.h"

// Gives the lowest club ID in a league found by name. If several leagues share the name, the one
// with the lowest positive ID counts. The tests compare it with the club that is stored when the
// player takes a league without picking a club himself.
static int FirstClubOf(const char* league) {
    return Database::Scalar<int>("SELECT MIN(ID) FROM Teams WHERE LEAGUEID = (SELECT MIN(ID) FROM League WHERE ID > 0 AND NAME = ?)",
                                 league);
}

TEST_CASE("Onboarding: each step is stored and reported once") {
    StartAt(FirstRun::New);
    // The recorder is put in after StartAt, so the list compared below holds what the walk itself
    // sends.
    Analytics::Use(std::make_unique<SentEvents>());
    Play(R"(tap OpenMenu
            tap "Français"
            tap "Continue"
            tap "Pick names for me"
            tap "Captain"
            tap "Apply"
            tap "Continue"
            tap "France League"
            tap "Select"
            tap btnRelease 3
            tap "Select"
            tap "Cancel"
            tap "Select")");
    // "Select" only opens the question, also after it was cancelled once, so no captain may be
    // stored yet.
    CHECK(CountCaptains() == 0);
    const auto popup = Object::Root().FindBelow<ConfirmCaptainTutorial>();
    // Confirming twice stands for a double tap. It must still give one captain, one reserve card
    // at the end of the list and one "Tutorial_Choose_Captain" event.
    popup->OnConfirmEvent();
    popup->OnConfirmEvent();

    CHECK(ProfilePreferences::GetLanguageGame() == 2);
    CHECK(ProfilePreferences::LoadTeamIDPrefers() == FirstClubOf("France League"));
    CHECK(FirstRun::Reached() == FirstRun::HasCaptain);
    CHECK(CountCaptains() == 1);
    CHECK(DeckPrefers::GetDeckData()->ListReserves.back()->_id == 7653);
    // The whole list is compared, so an event that is repeated or out of order fails as surely as
    // one that is missing.
    CHECK(SentEvents::all == std::vector<std::string>{"Language", "Tutorial_Customination", "Profile_Setting", "Region",
                                                      "Tutorial_Choose_Captain", "Create_Logo"});
}

TEST_CASE("Onboarding: it opens where the player left it, and leads back from there") {
    StartAt(FirstRun::New);
    FirstRun::ConfirmNames("Ann Lee", "Lions");
    FirstRun::ConfirmClub(FirstClubOf("Brazil League"), 1);
    StartAt(FirstRun::HasClub);
    // The script goes back page by page from the captain to the names, then forward once and back
    // again to the first page. None of this may lower the stored step, which is checked
    // afterwards.
    Play(R"(see "Every team needs a leader. Choose your captain!"
            see "Ann Lee"
            see "Brazil League"
            back
            see "Spain League"
            back
            see "Your nation"
            back
            is clubName "Lions"
            tap "Apply"
            see "Your nation"
            tap "Manager"
            back
            see "Welcome, boss!")");
    CHECK(FirstRun::Reached() == FirstRun::HasClub);
}

TEST_CASE("Onboarding: a player who has lost his flags keeps his squad, his captain and his campaign") {
    StartWith(3);
    FirstRun::ConfirmCaptain(7655);
    CampaignResultRepository::AddDataToTable(0, 1, 1, 1, "A", 2, 0);
    CompetitionPreferences::SetIndexInLeague(2);
    const std::vector<int> squad = FootballerRepository::GetListIDInTeam();
    // Without these two flags the onboarding runs again for a player who already has a squad, a
    // captain and a campaign place.
    for (const char* flag : {"TutorialHomeIdx", "HasPickTeamFirstTime"}) Preferences::Delete(flag);
    StartAt(FirstRun::Named);
    Play(R"(tap "Continue"
            tap "Spain League"
            tap "Select")");
    SelectTeamMidPanel::Instance->LoadDataStartGame();
    // The return value is the captain who holds the post. Here 7655 was confirmed earlier, so
    // asking for 7651 must give 7655 and leave the squad list as it was, order included.
    CHECK(FirstRun::ConfirmCaptain(7651) == 7655);
    CHECK(FootballerRepository::GetListIDInTeam() == squad);
    CHECK(CompetitionPreferences::GetIndexInLeague() == 2);
}

TEST_CASE("Onboarding: the first formation has a place for every captain") {
    StartWith(3);
    const DeckPlayers eleven = DeckPrefers::GetDeckData()->ListMain;
    for (const int captain : FirstRun::captains) {
        CAPTURE(captain);
        const auto position = Database::Scalar<std::string>("SELECT POSITION FROM PlayersUse WHERE ID = ?", captain);
        // Counts the places in the first eleven whose position equals the captain's own. At 0,
        // that captain would have no place to go to.
        CHECK(std::ranges::count(eleven, position, &PlayerFormation::_position) > 0);
    }
}

TEST_CASE("Onboarding: a change of club from the profile changes nothing else") {
    StartOnTheHub();
    CompetitionPreferences::SetIndexInLeague(2);
    const int club = ProfilePreferences::LoadTeamIDPrefers();
    const std::string open = "tap ProfileScreen\ntap \"Change crest\"\nwait 0.3\n", confirm = "tap \"Confirm\"\nscreen NewHomeScreen\n";
    // Confirming at once, without touching a league, must keep the present club.
    Play(open + confirm);
    CHECK(ProfilePreferences::LoadTeamIDPrefers() == club);

    // A league that isn't offered, one that is missing, and one without clubs.
    ProfilePreferences::SaveLeagueID(-1);
    Database::Execute("UPDATE League SET NAME = 'Gone' WHERE NAME = 'Spain League'");
    Database::Execute("UPDATE Teams SET LEAGUEID = 99 WHERE LEAGUEID IN (SELECT ID FROM League WHERE NAME = 'France League')");
    // With -1 stored, the page falls back to England League. Spain League is no longer found by
    // its name, and France League is still listed but has lost its clubs. Confirming it must not
    // close the page, or the tap on Italy League would find nothing.
    Play(open + R"(is informationText "England League"
                   unseen "Spain League"
                   tap "France League"
                   tap "Confirm"
                   tap "Italy League"
                   )" +
         confirm);
    CHECK(ProfilePreferences::LoadTeamIDPrefers() == FirstClubOf("Italy League"));
    CHECK(CompetitionPreferences::GetIndexInLeague() == 2);
}

TEST_CASE("Onboarding: its first page leads to the privacy policy, if there is one") {
    StartAt(FirstRun::New);
    Play(R"(unseen "Privacy policy")");
    // The setting is written between two starts: the first must show no link, the second must show
    // it.
    Settings::Set("privacyPage", "https://example.org/privacy");
    StartAt(FirstRun::New);
    const LogFile log;  // without a window the page is only noted there
    Play(R"(tap "Privacy policy"
            see "Welcome, boss!")");
    CHECK(log.Holds("page: https://example.org/privacy"));
}
