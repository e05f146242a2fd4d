/*
 * Runs the login scene and checks what it leaves in the preferences, the database and the deck,
 * and which screen follows. The tests store some state, let Start() or a scene load act on it,
 * pass some time and read the outcome back from the same stores. Values that steer a start
 * therefore have to be stored before the scene is loaded. Deleting all progress is checked in the
 * same way, with and without a network, and has to end in a new game.
 */
#include <doctest/doctest.h>

#include "account/LoginManager.h"
#include "data/store/DatabaseManager.h"
#include "scene/Frame.h"
#include "scene/Scenes.h"
#include "services/Http.h"
#include "shell/screens/ScreenManager.h"
#include "shell/start/ProcessLoginManager.h"
#include "state/clock/CustomTimeManager.h"
#include "state/preferences/DatetimePreferConfig.h"
#include "state/preferences/ProfilePreferences.h"
#include "state/preferences/TutorialPlayerPrefef.h"
#include "state/session/DeckPrefers.h"
#include "state/session/LocalCachingHome.h"
#include "state/wallet/FinancePreferConfig.h"
#include "tests/fixtures/OnScreen.h"
#include "tests/fixtures/Pass.h"

// The reference points at an object of the loaded scene, so it is good only as long as that object
// lives.
static ProcessLoginManager& Start() {
    Scenes::Load("LoginScene");
    Pass(5);  // the intro
    return *Object::Root().FindBelow<ProcessLoginManager>();
}

TEST_CASE("The first start makes a new game and leads to the onboarding") {
    ProcessLoginManager& start = Start();
    CHECK(DeckPrefers::GetDeckData()->ListMain.size() == 11);
    CHECK(Database::Scalar<int>("SELECT COUNT(*) FROM Footballer") >= 23);
    CHECK(Database::Scalar<int>("SELECT COUNT(*) FROM EXHIBITION") == 9);
    CHECK(CustomTimeManager::IsSynchronised());
    CHECK(DatetimePreferConfig::GetLeagueDay().Year() > 1);

    LoginManager::Instance->LoginTemporaryOption();
    Pass(2);
    start.OnAgree();
    Pass(1);
    CHECK(CurrentScreen() == "NewScreenGetInformation");

    // The next start changes nothing of it.
    ProfilePreferences::SetFirstTime(3);
    FinancePreferConfig::StoreCoins(500);
    // The sum stands for the whole squad: players added, removed or rolled anew by the second
    // start would almost surely change it.
    const int players = Database::Scalar<int>("SELECT SUM(TEAMSPIRIT) FROM Footballer");
    Start().OpenHomeScene();
    Pass(1);
    CHECK(CurrentScreen() == "NewHomeScreen");
    CHECK(FinancePreferConfig::LoadCoinBuget() == 500);
    CHECK(Database::Scalar<int>("SELECT SUM(TEAMSPIRIT) FROM Footballer") == players);
}

TEST_CASE("The scene of the game opens for new players and old ones") {
    struct Case {
        bool hasTutorial;
        int progress;
        const char* first;
    };
    // Either a stored tutorial step or a progress of 3 is enough for the home screen. With no
    // tutorial step, a progress of 2 still leads to the onboarding.
    for (const Case& c : {Case{true, 0, "NewHomeScreen"}, {false, 3, "NewHomeScreen"}, {false, 2, "NewScreenGetInformation"}}) {
        CAPTURE(c.progress);
        Start();
        // The first round stores a tutorial step, which would otherwise still be there for the
        // rounds that need it absent.
        Preferences::Delete("TutorialHomeIdx");
        if (c.hasTutorial) ProfilePreferences::SetTutorialHome(1);
        ProfilePreferences::SetFirstTime(c.progress);
        std::vector<std::string> shown;
        // Watching begins before the scene loads, or the splash would be missed. It has to end
        // within the round, because the callback holds a reference to this round's vector.
        auto watch = ScreenManager::onScreenShow.Add([&](BaseScreen& screen) { shown.push_back(screen.object().name); });
        Scenes::Load("Home");
        Pass(1);
        watch.End();
        // The checks below index the first two entries, so the round stops here if there are
        // fewer.
        REQUIRE(shown.size() >= 2);
        CHECK(shown[0] == "SplashScreen");
        CHECK(shown[1] == c.first);
        CHECK(shown.back() == c.first);
        CHECK_FALSE(ScreenManager::Instance->IsShowingScreen("SplashScreen"));
    }
}

TEST_CASE("Deleting all progress keeps only who plays") {
    for (const std::string user : {"", "user 1"}) {
        CAPTURE(user);
        ProcessLoginManager& start = Start();
        ProfilePreferences::SetUserIdPlayer(user);
        ProfilePreferences::SetHasLogin(user.empty() ? 1 : 2);
        ProfilePreferences::SetCurrentIndexServer(3);
        ProfilePreferences::SetAgreeTermOfUse(1);
        FinancePreferConfig::StoreCoins(500);
        // Leaves only the player with the lowest ID, so that 23 or more afterwards can only come
        // from a squad that was filled again.
        Database::Execute("DELETE FROM Footballer WHERE ID > (SELECT MIN(ID) FROM Footballer)");
        start.DeleteAndInitializeData();
        Pass(6);
        CHECK(ProfilePreferences::GetHasLogin() == (user.empty() ? 1 : 2));
        CHECK(ProfilePreferences::GetUserIdPlayer() == user);
        CHECK(ProfilePreferences::GetCurrentIndexServer() == 3);
        CHECK(ProfilePreferences::GetAgreeTermOfUse() == 0);
        CHECK(FinancePreferConfig::LoadCoinBuget() == 1);
        CHECK(Database::Scalar<int>("SELECT COUNT(*) FROM Footballer") >= 23);
        CHECK(DeckPrefers::GetDeckData()->ListMain.size() == 11);
        CHECK(DatetimePreferConfig::GetLeagueDay().Year() > 1);
    }
}

TEST_CASE("Step tutorials are done for experienced managers") {
    struct Case {
        int level, tutorial, done;
    };
    // Level 5 is the threshold: at level 4 the step stays at 0, whatever the tutorial value.
    for (const Case& c : {Case{4, 1, 0}, {5, 0, 2}, {5, 1, 3}}) {  // 2: open, and the lesson still to come
        ProfilePreferences::StorePlayerLevel({c.level, 0});
        ProfilePreferences::SetTutorial(c.tutorial);
        Start();
        CHECK(TutorialPlayerPrefef::GetTutorialData().ClubStep_1 == c.done);
    }
}

TEST_CASE("Deleting all progress without a network leads to a new game too") {
    // The return type is spelled out because a lambda that only throws would otherwise be deduced
    // to return void. It is registered before Start(), which would ask for the time.
    HttpFunction::Add("getServerTime", [](const HttpParameters&) -> std::string { throw std::runtime_error("no network"); });
    ProcessLoginManager& start = Start();
    REQUIRE_FALSE(CustomTimeManager::HasServerTime());
    ProfilePreferences::SetHasLogin(1);
    FinancePreferConfig::StoreCoins(500);
    start.DeleteAndInitializeData();
    Pass(6);
    CHECK(LocalCachingHome::DeleteDataState == 0);
    CHECK(FinancePreferConfig::LoadCoinBuget() == 1);
    CHECK(DeckPrefers::GetDeckData()->ListMain.size() == 11);
    // Looked up afresh, so that nothing depends on the earlier reference outliving the deletion.
    Object::Root().FindBelow<ProcessLoginManager>()->OpenHomeScene();
    Pass(1);
    CHECK(CurrentScreen() == "NewScreenGetInformation");
}
