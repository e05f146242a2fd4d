// Whatever the cloud does, there is one whole game or the other, and the player can play on.
#include <httplib.h>

#include <future>

#include "account/AccountPreferences.h"
#include "account/LoadDataFromServerProgress.h"
#include "account/PrepareAndPushDataToServer.h"
#include "account/StartOver.h"
#include "account/save/CloudSave.h"
#include "account/save/SetDataAfterLoad.h"
#include "account/screens/AccountSetting.h"
#include "base/Checksum.h"
#include "base/time/TimeSpanText.h"
#include "data/missions/DailyMissionRepository.h"
#include "data/store/JsonDataManager.h"
#include "leagues/season/rules/SeasonLeagueDataModel.h"
#include "ranking/api/DataUserChallenge.h"
#include "ranking/rules/RankingRewards.h"
#include "ranking/rules/RankingTicketLogic.h"
#include "services/Device.h"
#include "shell/hub/NewHomeScreen.h"
#include "state/clock/ClockEvents.h"
#include "state/preferences/PlayerPreferConfigNew.h"
#include "state/wallet/EnergyRecovery.h"
#include "storage/PreferenceValues.h"
#include "storage/SavedFiles.h"
#include "tests/account/Devices.h"
#include "tests/account/OtherDevice.h"
#include "tests/fixtures/Journey.h"
#include "tests/fixtures/LogFile.h"
#include "tests/fixtures/LookAt.h"
#include "tests/fixtures/OnTheHub.h"
#include "tests/fixtures/Played.h"
#include "tests/fixtures/SlowLine.h"
#include "tests/storage/KillTest.h"
#include "ui/Layout.h"

namespace {
std::string GameOnDevice() {
    const auto preferences = PreferenceValues::Stored([](const std::string& key) {
        // What goes with the clock, and what notes an attempt.
        const auto holds = [&](const char* word) { return key.find(word) != key.npos; };
        return std::ranges::none_of(std::array{"Time", "time", "Day", "Daily", "Date", "CloudChecksum", "PrepareData"}, holds);
    });
    return Json::Write(preferences, Json::Form::Indented) + RowsOf("SELECT * FROM Footballer") + RowsOf("SELECT * FROM PlayerBuilding");
}

void WriteSaveToCloud(int server, const CloudSave& save) {
    const CloudSave::Texts texts = save.Write();
    CloudFiles::Files files;
    for (std::size_t i = 0; i < texts.size(); ++i) files[SaveFilePath(CloudPaths::saveFiles[i])] = texts[i];
    Backend::Write(server, files);
}

void CheckRefusedStart(const char* notice = "somethingWentWrongObject") {
    const std::string device = GameOnDevice();
    const CloudFiles::Files cloud = CloudOf(1);
    StartAgain();
    CHECK(Shows(notice));
    CHECK(Played("back\nsee \"Tap to play\"") == "");
    CHECK(Difference(GameOnDevice(), device) == "");
    CHECK((CloudOf(1) == cloud));
}

// Not past the onboarding: a sound save would be restored unasked.
void BecomeNewDevice() {
    ProfilePreferences::SetFirstTime(0);
    AccountPreferences::SetCloudChecksum("");
    FinancePreferConfig::StoreCoins(7);
}

const std::vector<HttpFunction::Handler> badAnswers{
    [](const HttpParameters&) -> std::string { throw std::runtime_error("down"); }, [](const HttpParameters&) { return ""; },
    [](const HttpParameters&) { return "<html>Welcome to our network</html>"; },
    [](const HttpParameters&) { return R"({"success":false,"exist":false,"indexServer":5})"; },
    [](const HttpParameters&) { return R"({"success":true})"; }};
}  // namespace

TEST_CASE("Account: a file that is missing, cut off, empty, too large or of another day changes nothing") {
    UploadGameWith(100);
    const CloudFiles::Files older = CloudOf(1);
    FinancePreferConfig::StoreCoins(200);
    StartAgain();
    BecomeNewDevice();
    const CloudFiles::Files sound = CloudOf(1);
    for (const auto& [path, text] : sound) {
        CAPTURE(path);
        for (const std::string& damaged :
             {text.substr(0, text.size() / 2), std::string("{}"), text + std::string(CloudFiles::largest, ' ')}) {
            Backend::Write(1, {{path, damaged}});
            CheckRefusedStart("unreadableSave");
        }
        std::filesystem::remove("cloud/server1/" + path);
        CheckRefusedStart("unreadableSave");
        Backend::Write(1, {{path, text}});
    }
    Backend::Write(1, {*older.find(SaveFilePath("Information.json"))});
    CheckRefusedStart("unreadableSave");

    Backend::Write(1, sound);
    StartAgain();
    CHECK(FinancePreferConfig::LoadCoinBuget() == 200);
}

TEST_CASE("Account: a save in the cloud that has lost one byte is named at each start, until he saves his own there") {
    UploadGameWith(100);
    for (int coins = 200; const auto& [path, text] : CloudOf(1)) {
        CAPTURE(path);
        Backend::Write(1, {{path, std::string(text).erase(text.size() / 2, 1)}});
        FinancePreferConfig::StoreCoins(++coins);
        CheckRefusedStart();
        Scenes::Load("Home");
        Pass(1);
        CloseBanners();
        CHECK(Played("tap OpenSettings\ntap \"Account\"\ntap ClickPanelSave\nsee \"The game in the cloud can't be read.\"\n"
                     "tap ConfirmSave\ntap Saved\nwait 0.5") == "");
        CHECK(CloudHasCoins(1, coins));
        StartAgain();
        CHECK_FALSE(Shows("somethingWentWrongObject"));
    }
}

TEST_CASE("Account: a damaged save on another server, or before a new device, gives way to a new club with one tap") {
    UploadGameWith(100);
    const auto choose = [](int server) {
        LoginManager::Instance->ChooseServer(server);
        Settle();
    };
    Backend::Write(2, {{SaveFilePath("Store.json"), "{"}});
    choose(2);
    CHECK(Played("tap \"Cancel\" in unreadableSave\nsee \"Tap to play\"") == "");
    CHECK(ProfilePreferences::GetCurrentIndexServer() == 1);
    CHECK(FinancePreferConfig::LoadCoinBuget() == 100);
    choose(2);
    CHECK(PlayJourney("account/account-unreadable") == "");
    Settle();
    CHECK_FALSE(Shows("somethingWentWrongObject"));
    CHECK(ProfilePreferences::GetCurrentIndexServer() == 2);
    CHECK(CloudHasCoins(2, 1));

    BecomeNewDevice();
    Backend::Write(2, {{SaveFilePath("Store.json"), "{"}});
    StartAgain();
    CHECK(Played("tap \"Start a new club\"") == "");
    Settle();
    CHECK(CloudHasCoins(2, 7));
    choose(1);
    CHECK(FinancePreferConfig::LoadCoinBuget() == 100);
}

TEST_CASE("Account: a guest who signs in to an account whose save is damaged may put his club in its place at once") {
    UploadGameWith(100);
    Backend::Write(1, {{SaveFilePath("Store.json"), "{"}});
    ProfilePreferences::SetUserIdPlayer("");
    ProfilePreferences::SetHasLogin(0);
    AccountPreferences::SetCloudChecksum("");
    FinancePreferConfig::StoreCoins(200);
    Scenes::Load("LoginScene");
    Pass(4.5);
    LoginManager::Instance->BuiltInLoginOption();
    Settle();
    CHECK(Played("see \"The game in the cloud can't be read.\"\nback\nsee \"Tap to play\"") == "");
    CHECK_FALSE(Shows("somethingWentWrongObject"));
    CHECK(ProfilePreferences::GetCurrentIndexServer() == 0);

    StartAgain();
    CHECK(PlayJourney("account/account-guest-unreadable") == "");
    CHECK(CloudHasCoins(1, 200));
    CHECK(ProfilePreferences::GetCurrentIndexServer() == 1);
}

TEST_CASE("Account: a save that another device replaces during the download isn't taken for a damaged one") {
    UploadGameWith(100);
    CloudSave newer = CloudSave::Gather();
    newer.dataFormation.coin = 200;
    HttpFunction::Add("readFile", [=, usual = HttpFunction::Find("readFile")](const HttpParameters& sent) {
        static bool isReplaced = false;
        const bool isLast = sent.at("name").ends_with("Store.json");
        if (isLast && !std::exchange(isReplaced, true)) WriteSaveToCloud(1, newer);
        return usual(sent);
    });
    BecomeNewDevice();
    StartAgain();
    CHECK_FALSE(Shows("unreadableSave"));
    CHECK(FinancePreferConfig::LoadCoinBuget() == 200);
}

TEST_CASE("Account: a save of wrong values is refused") {
    UploadGameWith(100);
    void (*const faults[])(CloudSave&) = {
        [](CloudSave& save) { save.dataBuilding.listBuilding[1].level = 31; },
        [](CloudSave& save) { save.dataCampaign.leagueCampaignID = 99; },
        [](CloudSave& save) { save.dataCampaign.opponentIndex = 500; },
        [](CloudSave& save) { save.dataCampaign.dataNewLeague.listNewLeague.resize(40); },
        [](CloudSave& save) { save.dataCampaign.dataNewLeague.listNewLeague[3].IDAWAY = 5000; },
        [](CloudSave& save) { save.dataCampaign.DataNewExhibition.LeagueExhibition = 9; },
        [](CloudSave& save) { save.dataDeck.ListMain.clear(), save.dataDeck.ListSub.clear(); },
        [](CloudSave& save) { save.dataDeck.ListMain[0] = nullptr; },
        [](CloudSave& save) { save.dataDeck.ListMain[0]->_id = 9998; },
        [](CloudSave& save) { save.dataDeck.ListMain[0]->_position = "libero"; },
        [](CloudSave& save) { save.dataDeck.ListMain[0]->level = 101; },
        [](CloudSave& save) { save.dataDeck.idclub = 77777; },
        [](CloudSave& save) { save.dataDeck.managerStyle = "{\"SelectedType\":"; },
        [](CloudSave& save) { save.dataDeck.videoAds = "[1]"; },
        [](CloudSave& save) { save.dataFormation.level = 0; },
        [](CloudSave& save) { save.dataFormation.level = 251; },
        [](CloudSave& save) { save.dataFormation.coin = -1; },
        [](CloudSave& save) { save.dataFormation.ClubChemistryUse[0] = 5000; },
        [](CloudSave& save) { save.dataMission.listValueIncrease[11] = -3; },
        [](CloudSave& save) { save.dataStore.TimeClaimMonthlyPass1 = "soon"; },
    };
    for (const auto& spoil : faults) {
        CAPTURE(&spoil - faults);
        CloudSave save = CloudSave::Gather();
        spoil(save);
        CHECK_THROWS(CloudSave::RevertDataFromString(save.Write()));
    }

    // This one is only found out halfway through the restore.
    CloudSave save = CloudSave::Gather();
    save.dataCampaign.dataNewLeague.listNewLeague[1].ID = save.dataCampaign.dataNewLeague.listNewLeague[0].ID;
    WriteSaveToCloud(1, save);
    BecomeNewDevice();
    CheckRefusedStart();

    // Nor can a save say who the user is, or name a file.
    save = CloudSave::Gather();
    save.dataDeck.rest->preferences.texts["UserIdPlayer"] = "somebody";
    save.dataStore.files["../outside.json"] = save.dataStore.files["settings.txt"] = "{}";
    save.Restore();
    CHECK(ProfilePreferences::GetUserIdPlayer() == SignIn::Get().UserId());
    CHECK_FALSE(SavedFiles::Exists("settings.txt"));
}

TEST_CASE("Account: one unsound value keeps no game from the cloud") {
    UploadGameWith(100);
    const std::string nonsense[] = {"x{", "[1,", ToBase64(Ints(300, INT_MIN)), ToBase64(Ints(300, INT_MAX))};
    for (const PreferenceKey* row : PreferenceKey::All()) {
        CAPTURE(row->key);
        const auto gather = [&](const auto& damage) {
            const Transaction undone;
            damage();
            CHECK_NOTHROW(CloudSave::RevertDataFromString(CloudSave::Gather().Write()));
        };
        for (const int number : {INT_MIN, INT_MAX}) gather([&] { Preferences::SetInt(row->key, number); });
        for (const std::string& text : nonsense) gather([&] { Preferences::SetText(row->key, text); });
    }
}

TEST_CASE("Account: unsound rows and lists keep no game from the cloud") {
    UploadGameWith(100);
    Database::Execute("INSERT INTO CampaignResult VALUES (1, 1, 1, 3, 'S', 4, 0)");
    Database::Execute("UPDATE Footballer SET LEVEL = 3");
    const auto gather = [&](const std::string& damage) {
        CAPTURE(damage);
        const Transaction undone;
        Preferences::SetText("IncreaseCampaignQuestChapter2", R"({"inCreaseChapter":[-5],"levelChapter":[-5]})");
        Database::Execute(damage);
        CHECK_NOTHROW(CloudSave::RevertDataFromString(CloudSave::Gather().Write()));
    };
    for (const std::string table : {"Footballer", "FOOTBALLERTEAMROLE", "AbilityUse", "PlayerBuilding", "CampaignResult", "NewLeague",
                                    "NewExhibition", "MAINMISSION", "DAILYMISSION", "DAILYEVENTMISSION", "EventMatch"})
        for (const std::string value : {"-2147483648", "2147483647", "'x{'"}) {
            std::string changes;
            for (const auto& column : Database::Column<std::string>("SELECT name FROM pragma_table_info(?) WHERE name <> 'ID'", table))
                changes += (changes.empty() ? "" : ",") + Database::Quoted(column) + "=" + value;
            gather("UPDATE " + table + " SET " + changes);
        }
}

TEST_CASE("Account: a level that was lost to damage isn't uploaded over the one in the cloud") {
    UploadGameWith(100);
    ProfilePreferences::StorePlayerLevel({30, 5});
    StartAgain();
    const CloudFiles::Files cloud = CloudOf(1);
    Preferences::SetText(ProfilePreferences::PlayerLevelKey.key, "x{");
    StartAgain();
    REQUIRE(Comparison());
    CHECK((CloudOf(1) == cloud));
    CHECK(Played("tap BtnLoad\ntap Loaded") == "");
    Settle();
    CHECK(ProfilePreferences::GetPlayerLevel() == IntsOf(30, 5));
}

TEST_CASE("Account: a save from before an update that gave a player another position is still taken") {
    UploadGameWith(100);
    CloudSave save = CloudSave::Gather();
    PlayerFormation& card = *save.dataDeck.ListMain.back();
    card._position = card._position == "SS" ? "CF" : "SS";
    card.level = 10;
    WriteSaveToCloud(1, save);
    BecomeNewDevice();
    StartAgain();
    CHECK(FinancePreferConfig::LoadCoinBuget() == 100);
    CHECK(Database::Scalar<int>("SELECT LEVEL FROM Footballer WHERE ID = ?", card._id) == 10);
}

TEST_CASE("Account: a request that fails or answers nonsense changes nothing") {
    UploadGameWith(100);
    FinancePreferConfig::StoreCoins(200);
    for (const char* function : {"getUserServer", "getUserExists", "readFile", "writeFiles"}) {
        const HttpFunction::Handler sound = HttpFunction::Find(function);
        for (const auto& answer : badAnswers) {
            CAPTURE(std::string(function));
            CAPTURE(&answer - badAnswers.data());
            HttpFunction::Add(function, answer);
            CheckRefusedStart();
        }
        HttpFunction::Add(function, sound);
    }
    // These only inform.
    for (const char* function : {"getBanState", "getSummaries", "getVersion"}) HttpFunction::Add(function, badAnswers[2]);
    StartAgain();
    CHECK(Shows("tabToPlayButton"));
    CHECK_FALSE(Shows("somethingWentWrongObject"));
    CHECK(CloudHasCoins(1, 200));

    // An upload that was stored, though its answer was lost, is no reason to ask.
    const HttpFunction::Handler write = HttpFunction::Find("writeFiles");
    HttpFunction::Add("writeFiles", [write](const HttpParameters& sent) { return write(sent)->substr(1); });
    for (const int coins : {300, 400}) {
        FinancePreferConfig::StoreCoins(coins);
        StartAgain();
        CHECK(CloudHasCoins(1, coins));
    }
}

TEST_CASE("Account: a change of server loses nothing, wherever it fails") {
    UploadGameWith(100);
    ProfilePreferences::SetLanguageGame(2);
    FinancePreferConfig::StoreCoins(150);  // played since the last upload
    const auto choose = [](int server) {
        LoginManager::Instance->ChooseServer(server);
        Settle();
    };
    const std::string device = GameOnDevice();
    for (const char* function : {"getUserExists", "writeFiles", "saveUserServer"}) {
        CAPTURE(std::string(function));
        const HttpFunction::Handler sound = HttpFunction::Find(function);
        HttpFunction::Add(function, badAnswers[0]);
        choose(2);
        CHECK(Shows("somethingWentWrongObject"));
        CHECK(Difference(GameOnDevice(), device) == "");
        HttpFunction::Add(function, sound);
    }
    choose(2);
    CHECK(ProfilePreferences::GetCurrentIndexServer() == 2);
    CHECK(ProfilePreferences::IsFirstTime() == 0);
    CHECK(ProfilePreferences::LoadLanguageGame() == 2);
    CHECK(CloudHasCoins(1, 150));
    CHECK(CloudOf(2).size() == 6);

    // Another device goes back to the first server. What was played here stays on the second.
    FinancePreferConfig::StoreCoins(22);
    Awaited(Http::Call("saveUserServer", {{"userId", SignIn::Get().UserId() + " 1"}}, 1));
    StartAgain();
    CHECK(ProfilePreferences::GetCurrentIndexServer() == 1);
    CHECK(FinancePreferConfig::LoadCoinBuget() == 150);
    CHECK(CloudHasCoins(2, 22));
}

TEST_CASE("Account: a guest who signs in to an old save is asked, and a sign-in that fails leaves him a guest") {
    UploadGameWith(100);
    ProfilePreferences::SetUserIdPlayer("");
    ProfilePreferences::SetHasLogin(0);
    AccountPreferences::SetCloudChecksum("");
    FinancePreferConfig::StoreCoins(54321);
    ProfilePreferences::SetTotalTimePlay("1.02:05:00");
    ProfilePreferences::SetTeamName("Harbour Rovers");
    Backend::Write(Backend::allServers,
                   {{"version.json", R"({"version":"1.10.0","fileContent":"A new season","informationUpdate":"Faster matches."})"}});
    Device::PretendOnline(false);
    Scenes::Load("LoginScene");
    Pass(4.5);

    struct Cancelled : SignIn {
        void Start(std::function<void(std::optional<std::string>)> done) override { done(std::nullopt); }
    };
    const HttpFunction::Handler lookUp = HttpFunction::Find("getUserServer");
    HttpFunction::Add("getUserServer", badAnswers[0]);
    SignIn::Use(std::make_unique<Cancelled>());
    for (int attempt = 0; attempt < 2; ++attempt) {
        LoginManager::Instance->BuiltInLoginOption();
        Pass(0.5);
        CHECK(Shows("loginPanelObject"));
        CHECK_FALSE(Shows("waitingIndicator"));
        CHECK(ProfilePreferences::GetUserIdPlayer() == "");
        SignIn::Use(std::make_unique<SignIn>());
    }
    HttpFunction::Add("getUserServer", lookUp);
    CHECK(PlayJourney("account/account-two-games") == "");
    CHECK(FinancePreferConfig::LoadCoinBuget() == 100);
}

TEST_CASE("Account: a failure is told with the user's id") {
    const std::string id = UploadGameWith(100);
    HttpFunction::Add("writeFiles", badAnswers[0]);
    Scenes::Load("LoginScene");
    CHECK(PlayJourney("account/account-failure") == "");
    CHECK(Device::CopiedText() == id);
}

TEST_CASE("Account: a game that came without its sign-in asks for it, in place of failing at every start") {
    UploadGameWith(100);
    SignIn::Get().End();
    FinancePreferConfig::StoreCoins(222);
    Scenes::Load("LoginScene");
    Pass(1);
    CHECK(Shows("loginPanelObject"));
    CHECK(Played("tap \"Sign in\"") == "");
    Settle();
    CHECK_FALSE(Shows("somethingWentWrongObject"));
    CHECK(CloudHasCoins(1, 222));
}

TEST_CASE("Account: nothing leads past a ban") {
    Backend::Write(Backend::allServers, {{"bans/" + UploadGameWith(100), ""}});
    Scenes::Load("LoginScene");
    CHECK(PlayJourney("account/account-ban") == "");
}

TEST_CASE("Account: a guest who signs in to a banned account keeps his own game") {
    const std::string id = UploadGameWith(100);
    Backend::Write(Backend::allServers, {{"bans/" + id, ""}});
    ProfilePreferences::SetUserIdPlayer("");
    ProfilePreferences::SetHasLogin(0);
    SignIn::Get().End();
    Scenes::Load("LoginScene");
    Pass(4.5);
    CHECK(PlayJourney("account/account-ban-guest") == "");
    CHECK(Device::CopiedText() == id);
    CHECK((ProfilePreferences::GetUserIdPlayer() == "" && ProfilePreferences::GetHasLogin() == 0 && SignIn::Get().Token() == ""));
}

TEST_CASE("Account: a run that began without a network finds the cloud when it is needed") {
    UploadGameWith(100);
    const auto startWithoutNetwork = [] {
        { const BackendProgram gone; }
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
    Awaited(Http::Call("saveUserServer", {{"userId", SignIn::Get().UserId() + " 2"}}, 1));  // on another device
    {
        const HeldDay match;
        NewHomeScreen::Instance->OnOpenLeaderBoardScreen();
        Pass(1);
        CHECK(Scenes::Current() == "Home");  // nobody is torn out of a match
    }
    Settle();
    CHECK(ProfilePreferences::GetCurrentIndexServer() == 2);

    { const BackendProgram gone; }
    StartAgain();
    Settings::Set("functions", "");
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
    REQUIRE(CloudHasCoins(1, 100));
    BecomeNewDevice();
    StartAgain();
    CHECK(FinancePreferConfig::LoadCoinBuget() == 100);
}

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
    HttpFunction::Add("writeFiles", [usual = HttpFunction::Find("writeFiles"), wait = arrived.get_future().share()](const auto& sent) {
        wait.wait();
        return usual(sent);
    });
    Frame::SetPatient(false);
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
        HttpFunction::Add(function, [function, wait = arrived.get_future().share()](const auto&) {
            wait.wait();
            return "{";
        });
        Frame::SetPatient(false);
        StartAgain();
        Scenes::Load("Home");
        Pass(1);
        Answer(arrived);
        CHECK_FALSE(Shows("cloudFailure"));
        CloseBanners();
        CHECK(PlayJourney("account/account-late-failure") == "");
        Scenes::Load("Home");
        Pass(1);
        CloseBanners();
        CHECK_FALSE(Shows("cloudFailure"));
        HttpFunction::Add(function, usual);
    }
}

TEST_CASE("Account: what waits in buffers on a slow line is waited for") {
    const BackendProgram backend;
    const SlowLine line(4000);
    std::string text;  // packed it is half as long
    while (text.size() < 24'000) text += Checksum(text);
    CHECK(Awaited(Http::Call("getServerTime", {{"text", text}}, 1)).Succeeded());
}

TEST_CASE("Account: a ranked reward is there after a change of phone, before the next start and after it") {
    const std::string file = RankingFolders::FileOf(RankingFolders::seasonalReward, UploadGameWith(100));
    const auto put = [&](int day) { Backend::Write(1, {{file, Json::Write(RewardDataServer{0, 5, 1, day})}}); };  // 80,000 coins
    const auto claim = [] {
        const auto reward = RankingRewards::WaitingReward(Awaited(RankingRewards::ReadReward(RankingRewardConfig::SeasonReward)));
        return reward && RankingRewards::Claim(RankingRewardConfig::SeasonReward, *reward);
    };
    const auto changePhone = [] {
        Pass(0.2);
        BecomeNewDevice();
        StartAgain();
        return FinancePreferConfig::LoadCoinBuget();
    };
    put(1);
    CHECK(claim());
    CHECK_FALSE(claim());
    CHECK(changePhone() == 100);
    CHECK(claim());
    StartAgain();
    Pass(0.2);
    CHECK(Backend::Read(1, file) == Json::Write(RewardDataServer{1, 5, 1, 1}));
    CHECK(changePhone() == 80100);
    CHECK_FALSE(claim());

    put(2);
    CHECK(claim());
    put(3);
    StartAgain();
    CHECK(changePhone() == 160100);
    CHECK(claim());  // the mark of the one before hasn't swallowed it
}

TEST_CASE("Account: tickets that were bought without a network are in the cloud as soon as the save that paid for them") {
    const std::string file = RankingFolders::FileOf(RankingFolders::tickets, UploadGameWith(100));
    FinancePreferConfig::StoreGems(100);
    { const BackendProgram gone; }
    RankingTicketLogic::CheckDay();
    CHECK(RankingTicketLogic::BuyTickets(3));
    Pass(0.2);
    Settings::Set("functions", "");
    StartAgain();
    Pass(0.2);
    CHECK(Json::TryRead<DataTicketRankingMode>(Backend::Read(1, file).value_or(""))->totalTicket == 8);
}

TEST_CASE("Account: to load one's own game plays none of the day's missions") {
    UploadGameWith(100);
    DailyMissionRepository::UpdateListMissionsByType(DailyMissions::MatchesWon, 1);
    StartAgain();
    const std::string missions = RowsOf("SELECT ID, COMPLETED, STATUS FROM DAILYMISSION");
    for (int load = 0; load < 3; load++) {
        BecomeNewDevice();
        StartAgain();
        CHECK(Difference(RowsOf("SELECT ID, COMPLETED, STATUS FROM DAILYMISSION"), missions) == "");
    }
}

TEST_CASE("Account: a club that is loaded in another's place has the energy of all its hours away") {
    UploadGameWith(100);
    Database::Execute("UPDATE PlayerBuilding SET LEVEL = 10");
    REQUIRE(EnergyRecovery::Cap() > 42);
    ProfilePreferences::SetEnergy(2, false);
    EnergyRecovery::Settle();
    StartAgain();
    Database::Execute("UPDATE PlayerBuilding SET LEVEL = 0");
    ProfilePreferences::SetEnergy(20, false);
    EnergyRecovery::Settle();
    Clock::Step(4 * 3600);
    BecomeNewDevice();
    StartAgain();
    EnergyRecovery::Settle();
    CHECK(ProfilePreferences::GetEnergy() == 42);
}

TEST_CASE("Account: an unfinished restore is never uploaded") {
    UploadGameWith(100);
    FinancePreferConfig::StoreCoins(3);
    AccountPreferences::SetStateInitData(1);
    StartAgain();
    CHECK(FinancePreferConfig::LoadCoinBuget() == 100);
    CHECK(AccountPreferences::GetStateInitData() == 0);
}

static void DeleteWhen(void (*cloudIsSo)()) {
    const std::string id = UploadGameWith(100);
    Pass(0.2);
    REQUIRE_FALSE(Backend::Read(1, CloudPaths::LeaderboardEntry(id)).value().empty());
    Awaited(RankingCloud::Call(RankingFunctionUrls::JoinRoomUrl, id + "|" + Json::Write(DataUserChallenge::CreateDataUser())));
    const auto sitsInRoom = [] { return Awaited(RankingCloud::Call(RankingFunctionUrls::RoomTableUrl, "")).Succeeded(); };
    CHECK(sitsInRoom());
    cloudIsSo();
    DataSeverSaveLoad::Instance->errand.deletes = true;
    StartAgain();
    Pass(0.2);
    CHECK_FALSE(Shows("unreadableSave"));
    CHECK(DataSeverSaveLoad::UserDataModelLeaderboard.UserId == "");
    CHECK(ProfilePreferences::IsFirstTime() == 0);
    CHECK(CloudHasCoins(1, 1));
    CHECK(Backend::Read(1, CloudPaths::LeaderboardEntry(id)) == "");
    CHECK(Backend::Read(1, CloudPaths::MiniGameEntry(id)) == "");
    CHECK_FALSE(sitsInRoom());
}

TEST_CASE("Account: who deletes his game leaves the cloud and its rankings") {
    DeleteWhen([] {});
}
TEST_CASE("Account: who deletes his game leaves the cloud and its rankings, though his save there is damaged") {
    DeleteWhen([] { Backend::Write(1, {{SaveFilePath("Store.json"), "{"}}); });
}
TEST_CASE("Account: who deletes his game leaves the cloud and its rankings, before he has chosen one of two games") {
    DeleteWhen([] { AccountPreferences::SetCloudChecksum(""); });
}

TEST_CASE("Account: who deletes his game without a network isn't offered it again, and the cloud follows") {
    UploadGameWith(100);
    AccountPreferences::SetCloudChecksum("another game's");
    Storage::Close();
    PlayOnDevice(".", "see \"Which game do you want to keep?\"\nback\nsee \"Tap to play\"\n");  // put off in an earlier run
    { const BackendProgram gone; }
    DataSeverSaveLoad::Instance->errand.deletes = true;
    StartAgain();
    CHECK(Played("see \"The cloud can't be reached\"\nunseen \"Your club hasn't loaded\"") == "");
    Storage::Close();
    PlayOnDevice(".", "see \"Tap to play\"\n");
    CHECK(CloudHasCoins(1, 1));
}

TEST_CASE("Account: beside another game a deleted one has no club and no figures") {
    UploadGameWith(100);
    CloudSave deleted = CloudSave::Gather();
    deleted.dataDeck.isFirstTime = 0;
    deleted.dataDeck.national = "MyTeam";
    WriteSaveToCloud(1, deleted);
    StartAgain();
    CHECK(Played("see \"Which game do you want to keep?\"\nunseen \"MyTeam\"\nwait 1") == "");
    CHECK(LookAt("account-deleted-game") == "");
}

static void DeleteWhileCloudFails(bool isPlayedElsewhere) {
    UploadGameWith(100);
    CloudSave newer = CloudSave::Gather();
    newer.dataFormation.coin = 200;
    AccountPreferences::SetCloudChecksum("another game's");
    StartAgain();
    REQUIRE(Comparison());
    Comparison()->ClosePopup();
    Settle();
    const HttpFunction::Handler write = HttpFunction::Find("writeFiles");
    HttpFunction::Add("writeFiles", badAnswers[0]);
    DataSeverSaveLoad::Instance->errand.deletes = true;
    StartAgain();
    CHECK(Shows("somethingWentWrongObject"));
    HttpFunction::Add("writeFiles", write);
    if (isPlayedElsewhere) WriteSaveToCloud(1, newer);
    Storage::Close();
    PlayOnDevice(".", "see \"Tap to play\"\n");
    CHECK(CloudHasCoins(1, isPlayedElsewhere ? 200 : 1));
}

TEST_CASE("Account: who deletes his game while the cloud fails isn't given it back") { DeleteWhileCloudFails(false); }
TEST_CASE("Account: a game that goes on elsewhere outlives a deletion that the cloud didn't hear of") { DeleteWhileCloudFails(true); }

TEST_CASE("Account: after a power cut during an upload nobody has to choose a game") {
    UploadGameWith(100);
    Pass(0.2);
    Storage::Commit();
    FinancePreferConfig::StoreCoins(200);
    HttpFunction::Add("writeFiles", [write = HttpFunction::Find("writeFiles")](const HttpParameters& sent) {
        // Without its log, which may not have got there.
        std::filesystem::copy_file("game.bytes", "on-disk.bytes", std::filesystem::copy_options::skip_existing);
        return write(sent);
    });
    StartAgain();
    Storage::Close();
    std::filesystem::rename("on-disk.bytes", "game.bytes");
    StartAgain();
    CHECK_FALSE(Comparison());
    CHECK(CloudHasCoins(1, 200));
}

TEST_CASE("Account: while two games wait for the user's choice, his place in the leaderboard stays as it is") {
    UploadGameWith(100);
    Pass(0.2);
    const std::string path = CloudPaths::LeaderboardEntry(SignIn::Get().UserId()), entry = Backend::Read(1, path).value();
    ProfilePreferences::SetTeamName("Harbour Rovers");
    AccountPreferences::SetCloudChecksum("another game's");
    StartAgain();
    REQUIRE(Comparison());
    Comparison()->ClosePopup();
    Settle();
    Scenes::Load("Home");
    Pass(1);
    CHECK(LoadDataFromServerProgress::isCompletedDownloadRanking);
    CHECK(Backend::Read(1, path) == entry);
}

TEST_CASE("Account: on a new device a download that didn't come can be tried again before a club begins") {
    UploadGameWith(100);
    BecomeNewDevice();
    { const BackendProgram gone; }
    StartAgain();
    CHECK(Shows("clubAwaited"));
    Settings::Set("functions", "");
    CHECK(PlayJourney("account/account-awaited") == "");
    Settle();
    CHECK_FALSE(Shows("clubAwaited"));
    CHECK(FinancePreferConfig::LoadCoinBuget() == 100);

    BecomeNewDevice();
    const HttpFunction::Handler read = HttpFunction::Find("readFile");
    HttpFunction::Add("readFile", badAnswers[0]);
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
    CHECK(StartAgain() <= usual);
    CHECK_FALSE(Shows("somethingWentWrongObject"));
    CHECK(DataSeverSaveLoad::Instance->currentServerIndex == 1);

    httplib::Server silent;
    std::promise<void> ended;
    silent.Get(".*", [end = ended.get_future().share()](const httplib::Request&, httplib::Response&) { end.wait(); });
    Settings::Set("functions", "http://127.0.0.1:" + std::to_string(silent.bind_to_any_port("127.0.0.1")) + "/");
    const std::jthread serving([&] { silent.listen_after_bind(); });
    while (!silent.is_running()) std::this_thread::yield();
    Frame::SetPatient(false);
    CHECK(StartAgain() <= usual + 10.5);  // one time limit
    CHECK(Shows("tabToPlayButton"));
    ended.set_value();
    silent.stop();
}

TEST_CASE("Account: what no button asks for works too") {
    UploadGameWith(100);
    FinancePreferConfig::StoreCoins(200);
    LoginManager::Instance->TestLoginAgain();
    Settle();
    CHECK(CloudHasCoins(1, 200));

    Scenes::Load("Home");
    Pass(1);
    Ref<AccountSetting> page;
    Seen::EachBelow(Object::Root(), [&](Object& object) {
        if (const auto found = object.Find<AccountSetting>()) page = found;
    });
    REQUIRE(page);
    page->SetScoutingOpenPlayer(true);
    page->QuitAfterDelay(4);
    Pass(2.5);
    CHECK(Shows("loading"));
    Pass(1);
    CHECK_FALSE(Shows("loading"));
    CHECK_FALSE(App::IsQuitting());
    Pass(1);
    CHECK(App::IsQuitting());
}

#ifndef NDEBUG
TEST_CASE("Account: the storage trial writes into the user's own folder only") {
    UploadGameWith(100);
    Layout::Instantiate("account/older/StorageTrials", &Object::Root());
    const auto upload = [](const std::string& name) {
        return Played("type fileNameInput \"" + name + "\"\ntype textInput \"hello\"\ntap Upload\nwait 0.3");
    };
    CHECK(upload("trial.json") == "");
    CHECK(Backend::Read(1, CloudPaths::UserFolder(SignIn::Get().UserId()) + "trial.json") == "hello");
    CHECK(upload("../trial.json") == "");
    CHECK_FALSE(Backend::Read(1, "users/trial.json"));
    CHECK(LookAt("older-storage-trial") == "");
}

TEST_CASE("Account: the storage trial tells whether its download came") {
    UploadGameWith(100);
    Layout::Instantiate("account/older/StorageTrials", &Object::Root());
    Pass(0.1);
    const LogFile log;
    CHECK(Played("tap Download\nwait 0.3") == "");
    CHECK(log.Holds("Download failed: "));
    CHECK_FALSE(log.Holds("File downloaded"));
    Backend::Write(1, {{"users/UpdateInformation.json", R"({"version":"9.9"})"}});
    CHECK(Played("tap Download\nwait 0.3") == "");
    CHECK(log.Holds(R"(json data: {"version":"9.9"})"));
    CHECK(log.Holds("File downloaded: Test Download"));
}
#endif

TEST_CASE("Account: a restored game that never opened the cups has no quick matches") {
    OpenPreparedSave(Pass);
    FirebaseDeckData deck = DataSeverSaveLoad::GetDeckDatatoSave();
    for (const auto& [saved, restored] : {std::pair{"", Ints(6)}, {"[1, 0, 0, 0, 0, 0]", {1, 0, 0, 0, 0, 0}}}) {
        PlayerPreferConfigNew::SaveUnlockQuickExhibition({1, 1, 1, 0, 0, 0});
        deck.unlockExhibitionQuick = saved;
        SetDataAfterLoad::SetDeckDataPlayer(deck);
        CHECK(PlayerPreferConfigNew::GetListUnlockQuickExhibition() == restored);
    }
}

TEST_CASE("Account: the time in front of the game adds up") {
    OpenPreparedSave(Pass);
    App::Focus(false);
    for (const auto& [before, after] : {std::pair("", "00:00:09"), {"23:59:55", "1.00:00:04"}, {"nonsense", "00:00:09"}}) {
        ProfilePreferences::SetTotalTimePlay(before);
        App::Focus(true);
        Pass(6);
        CHECK(CloudSave::Gather().dataDeck.playTime != before);  // an upload doesn't wait for the end
        Clock::Step(72 * 3600);                                  // it is put right
        Pass(3);
        App::Focus(false);
        Pass(5);
        App::Focus(false);
        const TimeSpan played = ParseTimeSpan(ProfilePreferences::GetTotalTimePlay()).value();
        CHECK(std::abs((played - ParseTimeSpan(after).value()).TotalSeconds()) < 0.01);
    }

    App::Focus(true);
    Pass(5);
    StartOver::DeleteAndInitializeData();
    App::Focus(false);
    CHECK(ProfilePreferences::GetTotalTimePlay() == "00:00:00");  // the new game's
}

// Each round plays on, uploads, and changes to the other server. Both games have their coins and their stadium in step.
static void KillWhileChangingServers(int times) {
    const auto playOn = [] {
        const int step = FinancePreferConfig::LoadCoinBuget() % 1000 % 30 + 1, server = ProfilePreferences::GetCurrentIndexServer();
        FinancePreferConfig::StoreCoins(server * 1000 + step);
        Database::Execute("UPDATE PlayerBuilding SET LEVEL = ?", step);
        SavedFiles::Write("StatisticMatchDay.json", std::to_string(server * 1000 + step));
        ProfilePreferences::SetFirstTime(3);
    };
    const auto change = [] {
        LoginManager::Instance->ChooseServer(3 - ProfilePreferences::GetCurrentIndexServer());
        Settle();
    };
    const auto prepare = [&](const auto& begin) {
        UploadGameWith(0);
        for (int server = 0; server < 2; ++server) playOn(), change();
        Storage::Close();
        begin();
    };
    KillAndCheck(1, 0, prepare, [] {});

    const auto work = [&](const auto& begin) {
        StartAgain();
        if (Comparison() || Shows("somethingWentWrongObject")) File::Replace("troubled", "");
        begin();
        for (;;) playOn(), change();
    };
    KillAndCheck(times, 900, work, [] {
        CHECK_FALSE(std::filesystem::exists("troubled"));
        const int coins = FinancePreferConfig::LoadCoinBuget();
        CHECK(coins / 1000 == ProfilePreferences::GetCurrentIndexServer());
        CHECK(Database::Scalar<int>("SELECT MIN(LEVEL) FROM PlayerBuilding") == coins % 1000);
        CHECK(SavedFiles::Read("StatisticMatchDay.json") == std::to_string(coins));
        CHECK(Database::Scalar<int>("SELECT COUNT(*) FROM Footballer") >= 23);
        Storage::Close();
        for (const int server : {1, 2}) {
            CloudFiles::Files files = CloudOf(server);
            std::string save;
            for (const char* name : CloudPaths::saveFiles) save += files[SaveFilePath(name)];
            const std::size_t seal = save.rfind(R"("})") - 64;
            CHECK(save.substr(seal, 64) == Checksum(std::string(save).erase(seal, 64)));
            CHECK(save.find("\"coin\":" + std::to_string(server) + "0") != std::string::npos);
        }
    });
}

TEST_CASE("Account: a kill during uploads and restores leaves whole games") { KillWhileChangingServers(3); }
TEST_CASE("Account: many kills during uploads and restores" * doctest::skip()) { KillWhileChangingServers(80); }
