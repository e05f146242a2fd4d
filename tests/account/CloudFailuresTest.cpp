// Whatever the cloud does, there is one whole game or the other, and the player can play on.
#include "account/AccountPreferences.h"
#include "account/LoadDataFromServerProgress.h"
#include "account/save/CloudSave.h"
#include "account/save/SetDataAfterLoad.h"
#include "account/screens/AccountSetting.h"
#include "base/Checksum.h"
#include "services/Device.h"
#include "state/preferences/PlayerPreferConfigNew.h"
#include "storage/PreferenceValues.h"
#include "storage/SavedFiles.h"
#include "tests/account/Devices.h"
#include "tests/account/OtherDevice.h"
#include "tests/fixtures/Journey.h"
#include "tests/fixtures/LogFile.h"
#include "tests/fixtures/LookAt.h"
#include "tests/fixtures/OnTheHub.h"
#include "tests/fixtures/Played.h"
#include "tests/storage/KillTest.h"
#include "ui/Layout.h"

namespace {
// Boils the game on this device down to one text, so that two calls, one before and one after a
// step, can be compared with Difference. It joins the preferences, less those the filter drops, to
// the rows of Footballer and PlayerBuilding. A change in another table doesn't show here.
std::string GameOnDevice() {
    const auto preferences = PreferenceValues::Stored([](const std::string& key) {
        // What goes with the clock, and what notes an attempt.
        const auto holds = [&](const char* word) { return key.find(word) != key.npos; };
        // The search is case-sensitive and matches anywhere in the key, which is why both
        // spellings of "time" are listed. A new preference that changes at each start needs a word
        // here, or the comparisons fail without cause.
        return std::ranges::none_of(std::array{"Time", "time", "Day", "Daily", "Date", "CloudChecksum", "PrepareData"}, holds);
    });
    return Json::Write(preferences, Json::Form::Indented) + RowsOf("SELECT * FROM Footballer") + RowsOf("SELECT * FROM PlayerBuilding");
}

// The caller spoils something first, then calls this. Both snapshots are taken after that damage,
// so the start may neither change the device nor mend or overwrite what lies on server 1. The
// notice must also close with "back" and leave the user at the title, able to play.
void CheckRefusedStart(const char* notice = "somethingWentWrongObject") {
    const std::string device = GameOnDevice();
    const CloudFiles::Files cloud = CloudOf(1);
    StartAgain();
    CHECK(Shows(notice));
    CHECK(Played("back\nsee \"Tap to play\"") == "");
    CHECK(Difference(GameOnDevice(), device) == "");
    // The inner parentheses hand doctest a plain bool, so it needn't take the comparison apart and
    // print whole sets of files.
    CHECK((CloudOf(1) == cloud));
}

// From no answer at all to one that looks right: an empty body, a web page in place of JSON, a
// plain refusal, and a success without the fields that go with it. The order matters, since a test
// below picks the web page by its index, 2.
const std::vector<HttpFunction::Handler> badAnswers{
    FailToAnswer, [](const HttpParameters&) { return ""; }, [](const HttpParameters&) { return "<html>Welcome to our network</html>"; },
    [](const HttpParameters&) { return R"({"success":false,"exist":false,"indexServer":5})"; },
    [](const HttpParameters&) { return R"({"success":true})"; }};
}  // namespace

// Two uploads are made, with 100 and with 200 coins, so that a file of the first can later be
// mixed into the second.
TEST_CASE("Account: a file that is missing, cut off, empty, too large or of another day changes nothing") {
    UploadGameWith(100);
    const CloudFiles::Files older = CloudOf(1);
    FinancePreferConfig::StoreCoins(200);
    StartAgain();
    // The device gives up its own game, so the starts below depend on what the cloud holds.
    BecomeNewDevice();
    const CloudFiles::Files sound = CloudOf(1);
    for (const auto& [path, text] : sound) {
        CAPTURE(path);
        // Half a file is broken JSON and "{}" is sound JSON without content. The third is still
        // sound JSON, as spaces may follow it, but its length exceeds the largest size allowed.
        for (const std::string& damaged :
             {text.substr(0, text.size() / 2), std::string("{}"), text + std::string(CloudFiles::largest, ' ')}) {
            Backend::Write(1, {{path, damaged}});
            CheckRefusedStart("unreadableSave");
        }
        // The file is deleted from the back end's folder itself. The write below puts the sound
        // text back, so the next round has one bad file and not two.
        std::filesystem::remove("cloud/server1/" + path);
        CheckRefusedStart("unreadableSave");
        Backend::Write(1, {{path, text}});
    }
    // Information.json of the 100-coin save now lies among files of the 200-coin save. Each file
    // is whole by itself, so this is found out only by checking that they belong together.
    Backend::Write(1, {*older.find(SaveFilePath("Information.json"))});
    CheckRefusedStart("unreadableSave");

    Backend::Write(1, sound);
    // With the sound set back in place the same device loads it. That shows the refusals above
    // came from the damage and left nothing behind that blocks a later start.
    StartAgain();
    CHECK(FinancePreferConfig::LoadCoinBuget() == 200);
}

TEST_CASE("Account: a save in the cloud that has lost one byte is named at each start, until he saves his own there") {
    UploadGameWith(100);
    // The cloud is read once, before the first round, and the loop walks through that copy. The
    // coins rise by one a round, 201 for the first file and 202 for the second, so the check on
    // the cloud can't be met by the upload of an earlier round.
    for (int coins = 200; const auto& [path, text] : CloudOf(1)) {
        CAPTURE(path);
        // The byte goes from the middle: a text of 101 bytes loses the one at index 50. The copy
        // is needed because the text in the loop is const.
        Backend::Write(1, {{path, std::string(text).erase(text.size() / 2, 1)}});
        FinancePreferConfig::StoreCoins(++coins);
        // Here the general notice is expected and not "unreadableSave", because this device has a
        // game of its own to go on with.
        CheckRefusedStart();
        Scenes::Load("Home");
        Pass(1);
        CloseBanners();
        // The way out leads through the settings. The panel has to say that the cloud's game can't
        // be read before the user confirms that his own replaces it.
        CHECK(Played("tap OpenSettings\ntap \"Account\"\ntap ClickPanelSave\nsee \"The game in the cloud can't be read.\"\n"
                     "tap ConfirmSave\ntap Saved\nwait 0.5") == "");
        CHECK(CloudHasCoins(1, coins));
        // A further start without the notice proves that the upload replaced the damaged file too,
        // and that the device and the cloud agree again.
        StartAgain();
        CHECK_FALSE(Shows("somethingWentWrongObject"));
    }
}

TEST_CASE("Account: a damaged save on another server, or before a new device, gives way to a new club with one tap") {
    UploadGameWith(100);
    // Calls the manager directly, as the choice itself isn't under test, and waits until the
    // change has come to rest.
    const auto choose = [](int server) {
        LoginManager::Instance->ChooseServer(server);
        Settle();
    };
    // Server 2 gets a single file with an opening brace and nothing else. That is enough for it to
    // count as a save that is there but can't be read, where an empty server would just start a
    // new club.
    Backend::Write(2, {{SaveFilePath("Store.json"), "{"}});
    choose(2);
    // Cancelling must leave the user on server 1 with his 100 coins, so the change may not take
    // hold before the save of the other server has been read.
    CHECK(Played("tap \"Cancel\" in unreadableSave\nsee \"Tap to play\"") == "");
    CHECK(ProfilePreferences::GetCurrentIndexServer() == 1);
    CHECK(FinancePreferConfig::LoadCoinBuget() == 100);
    choose(2);
    CHECK(PlayJourney("account/account-unreadable") == "");
    Settle();
    CHECK_FALSE(Shows("somethingWentWrongObject"));
    CHECK(ProfilePreferences::GetCurrentIndexServer() == 2);
    CHECK(CloudHasCoins(2, 1));

    // The same damage once more, now met by a device without a game. The account was last on
    // server 2, so the start goes there by itself.
    BecomeNewDevice();
    Backend::Write(2, {{SaveFilePath("Store.json"), "{"}});
    StartAgain();
    CHECK(Played("tap \"Start a new club\"") == "");
    Settle();
    CHECK(CloudHasCoins(2, 7));
    // Going back shows that the new club took the place of the save on server 2 only: server 1
    // still has the 100 coins.
    choose(1);
    CHECK(FinancePreferConfig::LoadCoinBuget() == 100);
}

TEST_CASE("Account: a guest who signs in to an account whose save is damaged may put his club in its place at once") {
    UploadGameWith(100);
    Backend::Write(1, {{SaveFilePath("Store.json"), "{"}});
    // These three lines turn the device into a guest's: no user id, no login, and no note of which
    // save in the cloud is its own. The 200 coins below tell his club from the account's.
    ProfilePreferences::SetUserIdPlayer("");
    ProfilePreferences::SetHasLogin(0);
    AccountPreferences::SetCloudChecksum("");
    FinancePreferConfig::StoreCoins(200);
    Scenes::Load("LoginScene");
    Pass(4.5);
    LoginManager::Instance->BuiltInLoginOption();
    Settle();
    // Stepping back from the question ends the sign-in without a choice. The server index of 0
    // checked below shows that the guest wasn't bound to the account's server.
    CHECK(Played("see \"The game in the cloud can't be read.\"\nback\nsee \"Tap to play\"") == "");
    CHECK_FALSE(Shows("somethingWentWrongObject"));
    CHECK(ProfilePreferences::GetCurrentIndexServer() == 0);

    // On the second attempt he accepts. His 200 coins then stand in the cloud and the device
    // belongs to server 1.
    StartAgain();
    CHECK(PlayJourney("account/account-guest-unreadable") == "");
    CHECK(CloudHasCoins(1, 200));
    CHECK(ProfilePreferences::GetCurrentIndexServer() == 1);
}

TEST_CASE("Account: a save that another device replaces during the download isn't taken for a damaged one") {
    UploadGameWith(100);
    // The newer save is the same game but for its coins, so 200 at the end can come from nowhere
    // but the replacement.
    CloudSave newer = CloudSave::Gather();
    newer.dataFormation.coin = 200;
    // The capture looks up the usual handler before Add puts this one in its place, so the call at
    // the end reaches the real function and not itself.
    HttpFunction::Add("readFile", [=, usual = HttpFunction::Find("readFile")](const HttpParameters& sent) {
        // Static, because the lambda isn't mutable and may be copied; the flag has to outlast both
        // the call and any copy.
        static bool isReplaced = false;
        const bool isLast = sent.at("name").ends_with("Store.json");
        // The swap comes just before Store.json is answered. Files read earlier are then of the
        // old save and this one is of the new, a mixture just like that of a damaged save. The
        // flag lets it happen once, so a repeated download gets a set that belongs together.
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
    // Each entry spoils a fresh copy of a sound game in one respect: a number out of range, an id
    // that refers to nothing, a list of the wrong length, a missing card, or a text that isn't the
    // JSON it should be. New rules for reading a save should get an entry here.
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
        [](CloudSave& save) { save.dataDeck.managerStyle = "{\"\":" + std::string(99, '[') + std::string(99, ']') + "}"; },
        [](CloudSave& save) { save.dataDeck.videoAds = "[1]"; },
        [](CloudSave& save) { save.dataFormation.level = 0; },
        [](CloudSave& save) { save.dataFormation.level = 251; },
        [](CloudSave& save) { save.dataFormation.coin = -1; },
        [](CloudSave& save) { save.dataFormation.ClubChemistryUse[0] = 5000; },
        [](CloudSave& save) { save.dataMission.listValueIncrease[11] = -3; },
        [](CloudSave& save) { save.dataStore.TimeClaimMonthlyPass1 = "soon"; },
    };
    for (const auto& spoil : faults) {
        // The index names the faulty entry when a check fails: 0 is the building's level, 1 the
        // campaign league. It works because the loop variable is a reference into the array.
        CAPTURE(&spoil - faults);
        CloudSave save = CloudSave::Gather();
        spoil(save);
        // The save goes through its written form, so it is the reading that has to refuse it,
        // before anything on the device is touched.
        CHECK_THROWS(CloudSave::RevertDataFromString(save.Write()));
    }

    // This one is only found out halfway through the restore.
    CloudSave save = CloudSave::Gather();
    // Two leagues with the same ID pass the reading, as each is sound by itself. The restore has
    // begun by the time they clash, so CheckRefusedStart shows here that what was already written
    // is taken back.
    save.dataCampaign.dataNewLeague.listNewLeague[1].ID = save.dataCampaign.dataNewLeague.listNewLeague[0].ID;
    WriteSaveToCloud(1, save);
    BecomeNewDevice();
    CheckRefusedStart();

    // Nor can a save say who the user is, or name a file.
    save = CloudSave::Gather();
    // Here Restore is called directly and must go through: the foreign entries are passed over and
    // don't make it fail. The user id stays that of the sign-in, and no settings.txt appears among
    // the saved files.
    save.dataDeck.rest->preferences.texts["UserIdPlayer"] = "somebody";
    save.dataStore.files["../outside.json"] = save.dataStore.files["settings.txt"] = "{}";
    save.Restore();
    CHECK(ProfilePreferences::GetUserIdPlayer() == SignIn::Get().UserId());
    CHECK_FALSE(SavedFiles::Exists("settings.txt"));
}

// The counterpart of the test before it. What the reader refuses, Gather must not write, or a
// single bad value on the device would give the user an upload that can never be loaded again.
TEST_CASE("Account: one unsound value keeps no game from the cloud") {
    UploadGameWith(100);
    // Two texts that don't parse, and two that decode properly into 300 numbers at either end of
    // the int range. The latter get past the parsing and test the limits on length and value.
    const std::string nonsense[] = {"x{", "[1,", ToBase64(Ints(300, INT_MIN)), ToBase64(Ints(300, INT_MAX))};
    for (const PreferenceKey* row : PreferenceKey::All()) {
        CAPTURE(row->key);
        // The damage is done inside a Transaction that goes out of scope without a commit, so each
        // value is tried on the sound game and not on top of the one before.
        const auto gather = [&](const auto& damage) {
            const Transaction undone;
            damage();
            CHECK_NOTHROW(CloudSave::RevertDataFromString(CloudSave::Gather().Write()));
        };
        // Each key gets both numbers and texts, whichever type it normally holds, so a value
        // stored under the wrong type is covered as well.
        for (const int number : {INT_MIN, INT_MAX}) gather([&] { Preferences::SetInt(row->key, number); });
        for (const std::string& text : nonsense) gather([&] { Preferences::SetText(row->key, text); });
    }
}

TEST_CASE("Account: unsound rows and lists keep no game from the cloud") {
    UploadGameWith(100);
    // Gives CampaignResult a row, since an UPDATE on an empty table would damage nothing and the
    // check would pass for no reason.
    Database::Execute("INSERT INTO CampaignResult VALUES (1, 1, 1, 3, 'S', 4, 0)");
    Database::Execute("UPDATE Footballer SET LEVEL = 3");
    const auto gather = [&](const std::string& damage) {
        CAPTURE(damage);
        const Transaction undone;
        // Set anew in each round, within the transaction, so that lists with negative entries are
        // gathered together with the damaged rows.
        Preferences::SetText("IncreaseCampaignQuestChapter2", R"({"inCreaseChapter":[-5],"levelChapter":[-5]})");
        Database::Execute(damage);
        CHECK_NOTHROW(CloudSave::RevertDataFromString(CloudSave::Gather().Write()));
    };
    // Eleven tables with three values each make 33 rounds. The values are SQL literals, hence the
    // quotes within 'x{', which puts text into columns meant for numbers.
    for (const std::string table : {"Footballer", "FOOTBALLERTEAMROLE", "AbilityUse", "PlayerBuilding", "CampaignResult", "NewLeague",
                                    "NewExhibition", "MAINMISSION", "DAILYMISSION", "DAILYEVENTMISSION", "EventMatch"})
        for (const std::string value : {"-2147483648", "2147483647", "'x{'"}) {
            std::string changes;
            // The columns are read from the schema, so one added later is covered without a change
            // here. For columns A and B and the largest value the result sets both to 2147483647,
            // parted by a comma. ID is left alone, so the rows can still be told apart.
            for (const auto& column : Database::Column<std::string>("SELECT name FROM pragma_table_info(?) WHERE name <> 'ID'", table))
                changes += (changes.empty() ? "" : ",") + Database::Quoted(column) + "=" + value;
            gather("UPDATE " + table + " SET " + changes);
        }
}

TEST_CASE("Account: a level that was lost to damage isn't uploaded over the one in the cloud") {
    UploadGameWith(100);
    // The level is uploaded by the start below, and the snapshot after it is what the cloud has to
    // keep.
    ProfilePreferences::StorePlayerLevel({30, 5});
    StartAgain();
    const CloudFiles::Files cloud = CloudOf(1);
    Preferences::SetText(ProfilePreferences::PlayerLevelKey.key, "x{");
    StartAgain();
    // A level that can't be read mustn't pass for ordinary progress: the user is asked. REQUIRE,
    // because the taps below need the question on the screen.
    REQUIRE(Comparison());
    CHECK((CloudOf(1) == cloud));
    // Choosing the cloud's game brings level 30 and 5 back, which shows that the good values had
    // survived there.
    CHECK(Played("tap BtnLoad\ntap Loaded") == "");
    Settle();
    CHECK(ProfilePreferences::GetPlayerLevel() == IntsOf(30, 5));
}

TEST_CASE("Account: a save from before an update that gave a player another position is still taken") {
    UploadGameWith(100);
    CloudSave save = CloudSave::Gather();
    PlayerFormation& card = *save.dataDeck.ListMain.back();
    // The card gets a position that exists but isn't its own: SS becomes CF, and anything else
    // becomes SS. A position that doesn't exist, such as "libero" above, is still refused.
    card._position = card._position == "SS" ? "CF" : "SS";
    // The level marks the card, so the query at the end shows that the card itself was restored,
    // and not just the coins.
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
    // The start can't do without these four. With five bad answers each that makes 20 refused
    // starts, during which the 200 coins must stay on the device and out of the cloud.
    for (const char* function : {"getUserServer", "getUserExists", "readFile", "writeFiles"}) {
        const HttpFunction::Handler sound = HttpFunction::Find(function);
        for (const auto& answer : badAnswers) {
            CAPTURE(std::string(function));
            CAPTURE(&answer - badAnswers.data());
            HttpFunction::Add(function, answer);
            CheckRefusedStart();
        }
        // The sound handler goes back before the next function is tried; otherwise its refusals
        // could come from this one.
        HttpFunction::Add(function, sound);
    }
    // These only inform.
    for (const char* function : {"getBanState", "getSummaries", "getVersion"}) HttpFunction::Add(function, badAnswers[2]);
    // Now the answers that count are sound again, so the start goes through and the 200 coins held
    // back so far arrive in the cloud.
    StartAgain();
    CHECK(Shows("tabToPlayButton"));
    CHECK_FALSE(Shows("somethingWentWrongObject"));
    CHECK(CloudHasCoins(1, 200));

    // An upload that was stored, though its answer was lost, is no reason to ask.
    const HttpFunction::Handler write = HttpFunction::Find("writeFiles");
    // The files are stored first; then the answer loses its first character and no longer parses.
    // The device can't tell from it that the upload succeeded.
    HttpFunction::Add("writeFiles", [write](const HttpParameters& sent) { return write(sent)->substr(1); });
    // Two rounds, because the second start is the telling one: it finds 300 coins in the cloud
    // from an upload that was never confirmed, and must know them for its own before it sends 400.
    for (const int coins : {300, 400}) {
        FinancePreferConfig::StoreCoins(coins);
        StartAgain();
        CHECK(CloudHasCoins(1, coins));
    }
}

TEST_CASE("Account: a change of server loses nothing, wherever it fails") {
    UploadGameWith(100);
    // The language belongs to the device and not to a club, so it must still be 2 after the
    // change, though server 2 begins with a new game.
    ProfilePreferences::SetLanguageGame(2);
    FinancePreferConfig::StoreCoins(150);  // played since the last upload
    const auto choose = [](int server) {
        LoginManager::Instance->ChooseServer(server);
        Settle();
    };
    const std::string device = GameOnDevice();
    // The change can break at three points: looking up the other server, uploading the present
    // game, and noting the new server. After each one the game on the device must be as before,
    // with its 150 coins.
    for (const char* function : {"getUserExists", "writeFiles", "saveUserServer"}) {
        CAPTURE(std::string(function));
        const HttpFunction::Handler sound = HttpFunction::Find(function);
        HttpFunction::Add(function, FailToAnswer);
        choose(2);
        CHECK(Shows("somethingWentWrongObject"));
        CHECK(Difference(GameOnDevice(), device) == "");
        HttpFunction::Add(function, sound);
    }
    choose(2);
    CHECK(ProfilePreferences::GetCurrentIndexServer() == 2);
    CHECK(ProfilePreferences::IsFirstTime() == 0);
    CHECK(ProfilePreferences::LoadLanguageGame() == 2);
    // The coins played since the last upload reached server 1 before the device left it.
    CHECK(CloudHasCoins(1, 150));
    CHECK(CloudOf(2).size() == 6);

    // Another device goes back to the first server. What was played here stays on the second.
    FinancePreferConfig::StoreCoins(22);
    // The user id and the server travel in one field, parted by a space. This call does what
    // another device would: it moves the account to server 1 without this device knowing.
    Awaited(Http::Call("saveUserServer", {{"userId", SignIn::Get().UserId() + " 1"}}, 1));
    // The start has to do two things in order: send the 22 coins to server 2, where they were
    // played, and then fetch the game of server 1. The other way round they would be lost or land
    // on the wrong server.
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
    // Coins, playing time and name all differ from the account's game, so the two can't be mixed
    // up when they are shown side by side.
    FinancePreferConfig::StoreCoins(54321);
    ProfilePreferences::SetTotalTimePlay("1.02:05:00");
    ProfilePreferences::SetTeamName("Harbour Rovers");
    Backend::Write(Backend::allServers,
                   {{"version.json", R"({"version":"1.10.0","fileContent":"A new season","informationUpdate":"Faster matches."})"}});
    Device::PretendOnline(false);
    Scenes::Load("LoginScene");
    Pass(4.5);

    // Stands for a user who closes the sign-in: it reports back at once, with no identity.
    struct Cancelled : SignIn {
        void Start(std::function<void(std::optional<std::string>)> done) override { done(std::nullopt); }
    };
    const HttpFunction::Handler lookUp = HttpFunction::Find("getUserServer");
    HttpFunction::Add("getUserServer", FailToAnswer);
    SignIn::Use(std::make_unique<Cancelled>());
    // The two rounds fail at different points. In the first the sign-in is cancelled; the swap at
    // the end of the body then lets the second one succeed and run into the failing getUserServer.
    // Both must end at the login panel with no user id kept.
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
    // The journey ends with the account's game, so the 54321 coins of the guest are gone and the
    // 100 are there.
    CHECK(FinancePreferConfig::LoadCoinBuget() == 100);
}

TEST_CASE("Account: a failure is told with the user's id") {
    const std::string id = UploadGameWith(100);
    HttpFunction::Add("writeFiles", FailToAnswer);
    Scenes::Load("LoginScene");
    CHECK(PlayJourney("account/account-failure") == "");
    // The id that the user can copy from the notice must be exactly his own, since he passes it on
    // when he asks for help.
    CHECK(Device::CopiedText() == id);
}

TEST_CASE("Account: a game that came without its sign-in asks for it, in place of failing at every start") {
    UploadGameWith(100);
    // The user id stays in the preferences while the sign-in is gone, as when a game is carried
    // over to a device without it.
    SignIn::Get().End();
    FinancePreferConfig::StoreCoins(222);
    Scenes::Load("LoginScene");
    Pass(1);
    CHECK(Shows("loginPanelObject"));
    CHECK(Played("tap \"Sign in\"") == "");
    Settle();
    CHECK_FALSE(Shows("somethingWentWrongObject"));
    // Signing in again to the same account raises no question of two games; the 222 coins simply
    // go up.
    CHECK(CloudHasCoins(1, 222));
}

TEST_CASE("Account: nothing leads past a ban") {
    // UploadGameWith runs while the argument is being built, so the game is in the cloud before
    // the ban is written. The ban is an empty file that carries the user's id as its name.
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
    // All three traces of the sign-in must be gone, or the next start would take the guest for the
    // banned user. The inner parentheses are needed because doctest doesn't take && in a bare
    // CHECK.
    CHECK((ProfilePreferences::GetUserIdPlayer() == "" && ProfilePreferences::GetHasLogin() == 0 && SignIn::Get().Token() == ""));
}

TEST_CASE("Account: an unfinished restore is never uploaded") {
    UploadGameWith(100);
    FinancePreferConfig::StoreCoins(3);
    // State 1 marks a restore that was begun and not finished. The 3 coins then count as part of a
    // half-written game, and the start must fetch the 100 from the cloud and clear the mark.
    AccountPreferences::SetStateInitData(1);
    StartAgain();
    CHECK(FinancePreferConfig::LoadCoinBuget() == 100);
    CHECK(AccountPreferences::GetStateInitData() == 0);
}

TEST_CASE("Account: after a power cut during an upload nobody has to choose a game") {
    UploadGameWith(100);
    Pass(0.2);
    // Puts the state after the first upload on the disk, so that the later copy of the file has a
    // whole game in it.
    Storage::Commit();
    FinancePreferConfig::StoreCoins(200);
    // The database file is copied at the moment the upload begins, and skip_existing keeps that
    // first copy if more uploads follow. The upload itself then goes through, as if the power
    // failed right after it.
    HttpFunction::Add("writeFiles", [write = HttpFunction::Find("writeFiles")](const HttpParameters& sent) {
        // Without its log, which may not have got there.
        std::filesystem::copy_file("game.bytes", "on-disk.bytes", std::filesystem::copy_options::skip_existing);
        return write(sent);
    });
    StartAgain();
    // Storage must let go of the file before the copy is moved over it. The device then stands
    // where its disk did when the upload began, while the cloud already has the 200 coins.
    Storage::Close();
    std::filesystem::rename("on-disk.bytes", "game.bytes");
    StartAgain();
    // No question may come up, so what marks the upload as the device's own has to be in the main
    // file before writeFiles is called.
    CHECK_FALSE(Comparison());
    CHECK(CloudHasCoins(1, 200));
}

TEST_CASE("Account: while two games wait for the user's choice, his place in the leaderboard stays as it is") {
    UploadGameWith(100);
    Pass(0.2);
    const std::string path = CloudPaths::LeaderboardEntry(SignIn::Get().UserId()), entry = Backend::Read(1, path).value();
    // The new name would show in the entry if it were uploaded, so an unchanged entry proves that
    // nothing was sent.
    ProfilePreferences::SetTeamName("Harbour Rovers");
    AccountPreferences::SetCloudChecksum("another game's");
    StartAgain();
    REQUIRE(Comparison());
    // The question is closed without an answer, and the user goes on to the hub with the choice
    // still open.
    Comparison()->ClosePopup();
    Settle();
    Scenes::Load("Home");
    Pass(1);
    // The ranking was really dealt with by now, so the check below doesn't pass merely because it
    // came too early.
    CHECK(LoadDataFromServerProgress::isCompletedDownloadRanking);
    CHECK(Backend::Read(1, path) == entry);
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
    // The page is looked for in the whole tree of objects, since no button has opened it.
    Seen::EachBelow(Object::Root(), [&](Object& object) {
        if (const auto found = object.Find<AccountSetting>()) page = found;
    });
    REQUIRE(page);
    page->SetScoutingOpenPlayer(true);
    // With a delay of 4 seconds the checks fall at 2.5, 3.5 and 4.5: the loading sign is still up
    // at the first, gone at the second, and the app quits before the third.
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
    // The tap itself goes through without an error, so the check below looks at the folder above
    // the user's, where this name would otherwise have put the file.
    CHECK(upload("../trial.json") == "");
    CHECK_FALSE(Backend::Read(1, "users/trial.json"));
    CHECK(LookAt("older-storage-trial") == "");
}

TEST_CASE("Account: the storage trial tells whether its download came") {
    UploadGameWith(100);
    Layout::Instantiate("account/older/StorageTrials", &Object::Root());
    Pass(0.1);
    // The log gathers both downloads, so the check that no success was noted has to come before
    // the second one, which has a file to find.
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
    // An empty text stands for cups never opened and must give six zeros; a stored list comes back
    // as it is.
    for (const auto& [saved, restored] : {std::pair{"", Ints(6)}, {"[1, 0, 0, 0, 0, 0]", {1, 0, 0, 0, 0, 0}}}) {
        // The device first holds other values, so a restore that leaves the old list in place is
        // noticed.
        PlayerPreferConfigNew::SaveUnlockQuickExhibition({1, 1, 1, 0, 0, 0});
        deck.unlockExhibitionQuick = saved;
        SetDataAfterLoad::SetDeckDataPlayer(deck);
        CHECK(PlayerPreferConfigNew::GetListUnlockQuickExhibition() == restored);
    }
}

// Each round plays on, uploads, and changes to the other server. Both games have their coins and their stadium in step.
static void KillWhileChangingServers(int times) {
    const auto playOn = [] {
        // Coins are the server times 1000 plus a step from 1 to 30. On server 2, 2007 gives 7 % 30
        // + 1 = 8 and so 2008; 2030 gives 1 and so 2001. The step is also the buildings' level,
        // and 31 would be refused.
        const int step = FinancePreferConfig::LoadCoinBuget() % 1000 % 30 + 1, server = ProfilePreferences::GetCurrentIndexServer();
        FinancePreferConfig::StoreCoins(server * 1000 + step);
        Database::Execute("UPDATE PlayerBuilding SET LEVEL = ?", step);
        // The same step now lies in the preferences, in a table and in a file. A kill that tore
        // them apart would leave them unequal.
        SavedFiles::Write("StatisticMatchDay.json", std::to_string(server * 1000 + step));
        ProfilePreferences::SetFirstTime(3);
    };
    const auto change = [] {
        // 3 minus the server turns 1 into 2 and 2 into 1.
        LoginManager::Instance->ChooseServer(3 - ProfilePreferences::GetCurrentIndexServer());
        Settle();
    };
    const auto prepare = [&](const auto& begin) {
        UploadGameWith(0);
        // Two rounds give both servers a played game and lead back to the first one, so later
        // changes restore a save and don't start a new club.
        for (int server = 0; server < 2; ++server) playOn(), change();
        Storage::Close();
        begin();
    };
    KillAndCheck(1, 0, prepare, [] {});

    const auto work = [&](const auto& begin) {
        StartAgain();
        // This process is going to be killed and can't report a failure itself, so it leaves a
        // file for the check to find.
        if (Comparison() || Shows("somethingWentWrongObject")) File::Replace("troubled", "");
        begin();
        // Runs until the kill, which can thus fall at any point of playing, uploading or
        // restoring.
        for (;;) playOn(), change();
    };
    KillAndCheck(times, 900, work, [] {
        CHECK_FALSE(std::filesystem::exists("troubled"));
        const int coins = FinancePreferConfig::LoadCoinBuget();
        // 2017 means server 2 at step 17. The server, the lowest building level and the file must
        // all agree with the coins.
        CHECK(coins / 1000 == ProfilePreferences::GetCurrentIndexServer());
        CHECK(Database::Scalar<int>("SELECT MIN(LEVEL) FROM PlayerBuilding") == coins % 1000);
        CHECK(SavedFiles::Read("StatisticMatchDay.json") == std::to_string(coins));
        CHECK(Database::Scalar<int>("SELECT COUNT(*) FROM Footballer") >= 23);
        Storage::Close();
        for (const int server : {1, 2}) {
            CloudFiles::Files files = CloudOf(server);
            std::string save;
            for (const char* name : CloudPaths::saveFiles) save += files[SaveFilePath(name)];
            // The checksum is the 64 characters before the last closing quote and brace of the
            // joined files. With that quote at 998 it spans 934 to 997. It is taken over the whole
            // text without itself, so it is cut out before comparing, and the files must be joined
            // in the order of saveFiles.
            const std::size_t seal = save.rfind(R"("})") - 64;
            CHECK(save.substr(seal, 64) == Checksum(std::string(save).erase(seal, 64)));
            // Steps stay below 100, so the coins begin with 10 on server 1 and with 20 on server
            // 2. Another start would mean that one server's game was written over the other's.
            CHECK(save.find("\"coin\":" + std::to_string(server) + "0") != std::string::npos);
        }
    });
}

TEST_CASE("Account: a kill during uploads and restores leaves whole games") { KillWhileChangingServers(3); }
// The long run is left out unless doctest is told to run skipped tests as well.
TEST_CASE("Account: many kills during uploads and restores" * doctest::skip()) { KillWhileChangingServers(80); }
