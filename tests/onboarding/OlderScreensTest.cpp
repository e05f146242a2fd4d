/*
 * Covers an older set of screens: login and club choice, the home screen with its card packs, a
 * typed caption, and popups that appear one after another. Screens are driven by short Play
 * scripts or by named journeys, whose empty result means success, and what they stored is then
 * read back. ShowOlderHome gives the home tests a common start. The caption and popup tests build
 * their objects directly and depend on exact waits, so a change of timing shows there first.
 */
#include "onboarding/older/OpenCardTut.h"
#include "onboarding/older/SwipeLeagues.h"
#include "onboarding/older/TutorialImpl.h"
#include "shell/hub/older/HomeScreen.h"
#include "shell/screens/ScreenManager.h"
#include "state/session/DeckPrefers.h"
#include "state/session/LocalCachingHome.h"
#include "state/wallet/FinancePreferConfig.h"
#include "tests/fixtures/Inline.h"
#include "tests/fixtures/Journey.h"
#include "tests/fixtures/LookAt.h"
#include "tests/fixtures/OnTheHub.h"
#include "tests/onboarding/Beginner.h"
#include "ui/Layout.h"

TEST_CASE("Onboarding: the older login and club screens") {
    StartAt(FirstRun::New);
    ScreenManager::Instance->HideAllHome();
    ScreenManager::Instance->Show("LoginScreen");
    setenv("JOURNEY_LANGUAGE", "en", 1);  // it chooses Japanese itself, so it never begins in it
    CHECK(PlayJourney("shell/older-login") == "");
    CHECK(ProfilePreferences::GetPlayerName() == "Anna");
    CHECK(ProfilePreferences::GetLanguageGame() == 7);
    CHECK(SwipeLeagues::Instance->currentLeague == 2);

    const auto list = SwipeLeagues::Instance->FindBelow<ScrollView>();
    Play("drag LeagueRow 4 LeagueRow 2\nwait 3");
    CHECK(SwipeLeagues::Instance->currentLeague > 2);
    // The list runs from 1 at its top downwards by a tenth for each league, so league 4 would
    // stand at 0.6. This ties the league that counts as chosen to the row that is in view.
    CHECK(list->Position() == doctest::Approx(1 - SwipeLeagues::Instance->currentLeague / 10.0));

    // Two clubs stand for all whose strength is computed.
    Database::Execute("DELETE FROM Teams WHERE ID < 229");
    // With each strength at 0 beforehand, the count of positive ones below tells how many clubs
    // the tap on "Select" has computed.
    Database::Execute("UPDATE Teams SET COLLECTIVESTRENGTH = 0");
    Play("tap \"Select\"\nunseen \"Select\"");
    CHECK(FirstRun::Reached() == FirstRun::HasClub);
    CHECK(ProfilePreferences::LoadLeagueIDPrefers() == 11);
    CHECK(Database::Scalar<int>("SELECT COUNT(*) FROM Teams WHERE COLLECTIVESTRENGTH > 0") == 2);
}

static HomeScreen& ShowOlderHome() {
    StartWith(0);
    ScreenManager::Instance->HideAllHome();
    Pass(0.3);
    ScreenManager::Instance->Show("HomeScreen");
    Pass(1.5);
    return *HomeScreen::Instance;
}

TEST_CASE("Onboarding: the older home screen leads into its match") {
    ShowOlderHome();
    CHECK(PlayJourney("shell/older-home") == "");
    CHECK(ProfilePreferences::GetTutorialHome() == 1);
    CHECK(ProfilePreferences::GetEnergy() == 25);
    CHECK(LocalCachingHome::EffectTeamRole.size() == 4);
    CHECK(DeckPrefers::GetDeckMatch()->listMain.size() == 11);
}

TEST_CASE("Onboarding: the older home screen is hidden by its name") {
    ShowOlderHome();
    ScreenManager::Instance->Hide("HomeScreen");
    Pass(0.3);
    CHECK_FALSE(ScreenManager::Instance->IsShowingScreen("HomeScreen"));
}

TEST_CASE("Onboarding: the packs of the older home screen") {
    HomeScreen& home = ShowOlderHome();
    const auto squadSize = [] { return FootballerRepository::GetListIDInTeam().size(); };
    const std::size_t before = squadSize();
    // Each piece ends its lines with a line break, so the pieces can be joined in any order into
    // one script.
    const std::string open = "tap ActiveOpenCard\nsee \"Continue\"\n", goOn = "tap \"Continue\"\n";

    home.ActiveTut(12);
    Play("tap lesson\n" + open);
    // The reward is continued twice, by this call and by the tap that follows, and the balance
    // after both must be 250.
    OpenRewardTut::Instance->ClickContinued();
    Play(goOn + "unseen objArrow\ntap lesson\nsee objArrow");
    CHECK(FinancePreferConfig::LoadCoinBuget() == 250);

    home.WaitTutorial(3);
    CHECK(PlayJourney("shop/older-pack") == "");
    CHECK(squadSize() == before + 3);
    CHECK(ProfilePreferences::GetTutorialHome() == 5);

    // The journey has left this step at 5. Setting it back to 3 allows one more pack, whose single
    // card takes the squad from 3 to 4 above its first size.
    ProfilePreferences::SetTutorialHome(3);
    home.ActiveTut(24);
    Play(open + goOn + "unseen \"Continue\"");
    CHECK(squadSize() == before + 4);
    CHECK(DeckPrefers::GetDeckData()->ListSub.at(0)->_id == FootballerRepository::FirstOpenedCard);
}

TEST_CASE("Onboarding: the older caption is typed while a ball touches it") {
    const auto caption = Layout::Instantiate("onboarding/older/RollingCaption", &Object::Root());
    const auto words = caption->FindChild("words")->Find<Text>();
    // The waits add up: nothing is typed at 0.4 seconds, fewer than 20 characters at 1.6, and the
    // last words are there at 3.9.
    Pass(0.4);
    CHECK(words->GetText() == "");
    Pass(1.2);
    CHECK(words->GetText().starts_with("This is"));
    CHECK(words->GetText().size() < 20);
    Pass(2.3);  // too soon to have typed it all
    CHECK(words->GetText().ends_with("next match."));
}

TEST_CASE("Onboarding: the older caption fits its sheet when it stands whole") {
    const auto caption = Layout::Instantiate("onboarding/older/RollingCaption", &Object::Root());
    // This equals the sum of the waits in the test above, the moment when the last words have been
    // typed.
    Pass(3.9);
    CHECK(LookAt("older-caption", *caption) == "");
}

TEST_CASE("Onboarding: older chains of popups and unlocks come in their order") {
    const auto root = MakeLayout(R"(<Object component="TutorialImpl UnlockFeature" TutorialImpl.LOR="true">
        <Group name="first" active="false"/><Group name="second" active="false"/>
        <Group field="objName" active="false"/><Group field="objTap" active="false"/></Object>)");
    // Gives one character for each child in layout order, x for active and a dot for inactive.
    // "x.x." thus means that the first popup and objName are shown, while the second popup and
    // objTap are still to come.
    const auto shown = [&] {
        std::string all;
        for (const auto& child : root->Children()) all += child->IsActive() ? 'x' : '.';
        return all;
    };
    const auto chain = root->Find<TutorialImpl>();
    chain->ActiveTutorialFade(root->Child(0), root->Child(1), 0.2f, 1);
    root->Find<UnlockFeature>()->ActiveUnlock();
    Pass(0.35);
    CHECK(shown() == "x.x.");
    // The first popup is already active but still to the right of its place. It must have reached
    // 0 by the time the whole chain is shown.
    CHECK(root->Child(0)->rect.Position().x > 0);
    Pass(1.5);
    CHECK(shown() == "xxxx");
    CHECK(root->Child(0)->rect.Position().x == 0);
    chain->CloseTutorial(root->Child(0));
    CHECK(shown() == ".xxx");
}
