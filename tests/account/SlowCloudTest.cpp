// A network that is slow, silent or not there keeps nobody from his game.
#include <httplib.h>

#include <future>

#include "account/LoadDataFromServerProgress.h"
#include "account/PrepareAndPushDataToServer.h"
#include "base/Checksum.h"
#include "data/store/JsonDataManager.h"
#include "leagues/season/rules/SeasonLeagueDataModel.h"
#include "shell/hub/NewHomeScreen.h"
#include "state/clock/ClockEvents.h"
#include "tests/account/Devices.h"
#include "tests/fixtures/Journey.h"
#include "tests/fixtures/OnTheHub.h"
#include "tests/fixtures/Played.h"
#include "tests/fixtures/SlowLine.h"

TEST_CASE("Account: a run that began without a network finds the cloud when it is needed") {
    UploadGameWith(100);
    // The back end program ends as soon as it has begun, so the game starts with an address where
    // nobody answers. Emptying the setting at the end brings the cloud back while the game is
    // already on the hub.
    const auto startWithoutNetwork = [] {
        { const BackendProgram gone; }
        // Without this an earlier run's ranking could pass for one that was fetched now.
        LoadDataFromServerProgress::ForgetLeaderboard();
        StartAgain();
        Scenes::Load("Home");
        Pass(1);
        CloseBanners();
        Settings::Set("functions", "");
    };
    startWithoutNetwork();
    NewHomeScreen::Instance->OnOpenLeaderBoardScreen();
    Pass(0.5);
    CHECK(LoadDataFromServerProgress::isCompletedDownloadRanking);

    startWithoutNetwork();
    FinancePreferConfig::StoreCoins(200);
    CHECK(Played("tap OpenSettings\ntap \"Account\"\ntap ClickPanelSave\ntap ConfirmSave\ntap Saved\nwait 0.5") == "");
    CHECK(CloudHasCoins(1, 200));
    CHECK(Backend::Read(1, CloudPaths::MiniGameEntry(SignIn::Get().UserId())));

    startWithoutNetwork();
    // Moves the user to server 2 behind the running game's back, so the game learns of it only
    // when it next asks the cloud.
    Awaited(Http::Call("saveUserServer", {{"userId", SignIn::Get().UserId() + " 2"}}, 1));  // on another device
    {
        const HeldDay match;
        NewHomeScreen::Instance->OnOpenLeaderBoardScreen();
        Pass(1);
        CHECK(Scenes::Current() == "Home");  // nobody is torn out of a match
    }
    // With the match gone out of scope the game may go through the login again, and it takes over
    // server 2.
    Settle();
    CHECK(ProfilePreferences::GetCurrentIndexServer() == 2);

    { const BackendProgram gone; }
    StartAgain();
    Settings::Set("functions", "");
    // The choice outweighs the cloud's record, which still says 2.
    DataSeverSaveLoad::Instance->errand.server = 1;  // chosen on the account page
    StartAgain();
    CHECK_FALSE(Shows("somethingWentWrongObject"));
    CHECK(ProfilePreferences::GetCurrentIndexServer() == 1);
}

TEST_CASE("Account: a save goes up and comes down on a line of ten kilobytes a second") {
    const BackendProgram backend;
    const SlowLine line(10'000);
    OpenPreparedSave(Pass);
    Season::HistoryInSeasonLeague season;  // played to its end, it makes the save larger than such a line brings in ten seconds
    season.ListHistorySeasonLeague.assign(Season::matchDayCount,
                                          Season::DayResults(Season::clubCount, {7, "Coach", {{30, 7}, {60, 8}}, 3}));
    JsonDataManager::Instance->SaveDataJsonFileByType(season, TypeJsonData::LeagueResult);
    UploadGameWith(100);
    // The device is about to lose its coins, so going on without the upload would make no sense.
    REQUIRE(CloudHasCoins(1, 100));
    BecomeNewDevice();
    StartAgain();
    // BecomeNewDevice left 7 coins, so 100 can only have come from the cloud.
    CHECK(FinancePreferConfig::LoadCoinBuget() == 100);
}

// Lets the held function go on and steps frames until the upload is over. Only then are frames
// patient again, which undoes the caller's SetPatient(false). A promise can be set once, so each
// needs its own call.
static void Answer(std::promise<void>& arrived) {
    arrived.set_value();
    while (PrepareAndPushDataToServer::Instance->underWay.IsRunning()) Frame::Step(0.01);
    Frame::SetPatient(true);
    Pass(0.2);
}

TEST_CASE("Account: after ten seconds of a slow upload he can play") {
    UploadGameWith(100);
    Pass(0.2);
    const double usual = StartAgain();
    FinancePreferConfig::StoreCoins(200);
    std::promise<void> arrived;
    // The usual handler is captured before Add replaces it. The future is shared because a handler
    // must be copyable and may be called more than once.
    HttpFunction::Add("writeFiles", [usual = HttpFunction::Find("writeFiles"), wait = arrived.get_future().share()](const auto& sent) {
        wait.wait();
        return usual(sent);
    });
    // The upload can't end before this same thread sets the promise, so the frames must not wait
    // for it.
    Frame::SetPatient(false);
    // Shows that the start did wait for the upload for a while before it let the player go on.
    CHECK(StartAgain() > usual + 8);
    CHECK_FALSE(Shows("somethingWentWrongObject"));
    Scenes::Load("Home");
    Pass(1);
    CloseBanners();
    Answer(arrived);
    CHECK(CloudHasCoins(1, 200));
    CHECK_FALSE(Shows("cloudFailure"));
}

TEST_CASE("Account: what fails later on a slow line is told on the hub, once, when nothing else is open there") {
    UploadGameWith(100);
    Pass(0.2);
    for (const char* function : {"readFile", "writeFiles"}) {
        CAPTURE(std::string(function));
        std::promise<void> arrived;
        const HttpFunction::Handler usual = HttpFunction::Find(function);
        // Held until Answer, then gives broken JSON, so the failure comes when the player is
        // already on the hub.
        HttpFunction::Add(function, [function, wait = arrived.get_future().share()](const auto&) {
            wait.wait();
            return "{";
        });
        Frame::SetPatient(false);
        StartAgain();
        Scenes::Load("Home");
        Pass(1);
        Answer(arrived);
        // The failure is known by now, but the banners are still open, so it has to wait until
        // they are closed.
        CHECK_FALSE(Shows("cloudFailure"));
        CloseBanners();
        CHECK(PlayJourney("account/account-late-failure") == "");
        // Coming back to the hub must not tell the same failure again.
        Scenes::Load("Home");
        Pass(1);
        CloseBanners();
        CHECK_FALSE(Shows("cloudFailure"));
        // Put back so that in the next round only the other function fails.
        HttpFunction::Add(function, usual);
    }
}

TEST_CASE("Account: what waits in buffers on a slow line is waited for") {
    const BackendProgram backend;
    const SlowLine line(4000);
    // Each piece is the checksum of all the text before it, so there are no repeats that would
    // pack better. About 12,000 bytes at 4,000 a second take some three seconds.
    std::string text;  // packed it is half as long
    while (text.size() < 24'000) text += Checksum(text);
    CHECK(Awaited(Http::Call("getServerTime", {{"text", text}}, 1)).Succeeded());
}

TEST_CASE("Account: on a new device a download that didn't come can be tried again before a club begins") {
    UploadGameWith(100);
    BecomeNewDevice();
    { const BackendProgram gone; }
    StartAgain();
    CHECK(Shows("clubAwaited"));
    // The cloud is back before the journey, so that trying again can succeed.
    Settings::Set("functions", "");
    CHECK(PlayJourney("account/account-awaited") == "");
    Settle();
    CHECK_FALSE(Shows("clubAwaited"));
    CHECK(FinancePreferConfig::LoadCoinBuget() == 100);

    BecomeNewDevice();
    const HttpFunction::Handler read = HttpFunction::Find("readFile");
    // This time the back end is there but reading fails. The player first gets the failure
    // message, and has to close it before he is offered another try.
    HttpFunction::Add("readFile", FailToAnswer);
    StartAgain();
    CHECK(Played("tap \"OK\" in somethingWentWrongObject\nsee \"Your club hasn't loaded\"") == "");
    HttpFunction::Add("readFile", read);
    CHECK(Played("tap \"Try again\"") == "");
    Settle();
    CHECK(FinancePreferConfig::LoadCoinBuget() == 100);
}

TEST_CASE("Account: without a network the way to the game is as quick, and no frame waits for a silent server") {
    UploadGameWith(100);
    const double usual = StartAgain();
    { const BackendProgram gone; }
    // A missing network may add no time at all, unlike the silent server below, which costs one
    // time limit.
    CHECK(StartAgain() <= usual);
    CHECK_FALSE(Shows("somethingWentWrongObject"));
    CHECK(DataSeverSaveLoad::Instance->currentServerIndex == 1);

    httplib::Server silent;
    std::promise<void> ended;
    // Takes the request but holds the answer until ended is set, so only the game's own time limit
    // can end the wait.
    silent.Get(".*", [end = ended.get_future().share()](const httplib::Request&, httplib::Response&) { end.wait(); });
    Settings::Set("functions", "http://127.0.0.1:" + std::to_string(silent.bind_to_any_port("127.0.0.1")) + "/");
    const std::jthread serving([&] { silent.listen_after_bind(); });
    while (!silent.is_running()) std::this_thread::yield();
    Frame::SetPatient(false);
    // Ten seconds and a little room: two limits one after the other would take about 20 and fail.
    CHECK(StartAgain() <= usual + 10.5);  // one time limit
    CHECK(Shows("tabToPlayButton"));
    // The held handlers have to return first, or the server's threads could not finish when it
    // stops.
    ended.set_value();
    silent.stop();
}
