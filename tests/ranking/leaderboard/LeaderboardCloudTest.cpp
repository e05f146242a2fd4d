// The entries of both rankings on their way up and down, and what the back end makes of them.
#include <doctest/doctest.h>
#include <sys/resource.h>

#include <fstream>
#include <thread>

#include "account/PrepareAndPushDataToServer.h"
#include "account/cloud/RequestServerFirebase.h"
#include "account/older/GiftCodeFiles.h"
#include "account/save/CloudSave.h"
#include "backend/MadeUpManagers.h"
#include "base/Log.h"
#include "data/players/AbilityRepository.h"
#include "data/players/FootballerTeamRoleRepository.h"
#include "shell/hub/NewHomeScreen.h"
#include "state/preferences/CompetitionPreferences.h"
#include "state/session/DeckPrefers.h"
#include "state/wallet/FinancePreferConfig.h"
#include "tests/fixtures/Leaderboard.h"
#include "tests/fixtures/Ratings.h"

namespace {
using Loader = LoadDataFromServerProgress;

const std::vector<LeaderBoardDataModel>& ListedClubs() { return DataSeverSaveLoad::LeaderBoardPelloran.ListUserDataModel; }

// Puts the names in one string, so that a whole order can be compared at a glance, such as CBDUA.
std::string ListedNames() {
    std::string names;
    for (const auto& club : ListedClubs()) names += club.NameUser;
    return names;
}

// Looks into the back end's store directly, without a request. A missing file is read as empty
// text and gives a null pointer, which the cases use to show that nothing was uploaded.
std::shared_ptr<LeaderBoardDataModel> UploadedEntry(const std::string& id, int server = 1) {
    return Json::Read<LeaderBoardDataModel>(Backend::Read(server, CloudPaths::LeaderboardEntry(id)).value_or(""));
}

// Turns a download with a callback into a plain call by running frames until the answer is there.
// The start must call back on failure too, since the loop has no limit, and it may not do so
// before it returns.
template <class Record, class Start>
std::optional<Record> Downloaded(Start start) {
    // The outer optional says whether the callback has come, the inner one whether it brought a
    // file. With a single one a failed download would look like one still running.
    std::optional<std::optional<Record>> answer;
    start([&](std::optional<Record> file) { answer = std::move(file); });
    CHECK_FALSE(answer);
    while (!answer) Frame::Step(0.02);
    return *answer;
}

std::optional<DetailAllLeaderboard> DetailOf(const std::string& id) {
    return Downloaded<DetailAllLeaderboard>([&](auto done) { Loader::DownloadFileLeaderboardDetailAsync(id, done); });
}
}  // namespace

TEST_CASE("Leaderboard: the own entry counts a duplicate as the player it copies, also when that one is sold") {
    StartOnTheHub();
    DeckData deck = DeckPrefers::GetDeckData().value();
    const int star = 7412, copy = 10001;
    // The fifth starter becomes a duplicate: it has an id of its own and names the star as the
    // player it copies. The star himself isn't put in the deck.
    deck.ListMain[4]->_id = copy;
    deck.ListMain[4]->idOrigin = star;
    // A reserve is added to show that reserves don't count: the value expected below is made of
    // starters and substitutes.
    deck.ListReserves.push_back(deck.ListMain[0]);
    DeckPrefers::SaveDeckData(deck);
    // The duplicate gets its own role, with type 6, and a copy of the star's skills under its own
    // id, so that it can be looked up like any other player.
    FootballerTeamRoleRepository::AddPlayerToFootballerTeamRoleForSaveLoad(copy, 6, 1, "");
    AbilityUse skills = AbilityRepository::GetAbilityInDbByIndex(star).value();
    skills.ID = copy;
    Database::Insert(skills);
    PlayerRepository::UpdateOvrPlayer(star, 95);
    // This starter ties with the star at 95. The star stands earlier in the line-up and must be
    // the one named as highest.
    PlayerRepository::UpdateOvrPlayer(deck.ListMain[7]->_id, 95);
    // The substitute is rated above all starters, yet he mustn't be named as highest player. His
    // 126 is counted as 120 in the squad's value.
    PlayerRepository::UpdateOvrPlayer(deck.ListSub[0]->_id, 126);
    CompetitionPreferences::SetListTacticalValue(R"({"ListTactical":[61,62,63,64,65]})");

    const LeaderBoardDataModel entry = DataSeverSaveLoad::GetLeaderboardToSave();
    REQUIRE(entry.ListIdMain.size() == 11);
    CHECK(entry.ListIdMain[4] == star);
    CHECK(entry.ListIdMain[10] == deck.ListMain[10]->_id);
    CHECK(std::tuple(entry.IdHighestPlayer, entry.OvrHighestPlayer, entry.TypeHighestPlayer) == std::tuple(star, 95, 6));
    // The first four tactical values are taken in order; the fifth, 65, goes into none of these
    // fields.
    CHECK(std::tuple(entry.Atk, entry.Def, entry.Cre, entry.Sta) == std::tuple(61, 62, 63, 64));
    std::vector<int> valued = entry.ListIdMain;
    for (const auto& substitute : deck.ListSub) valued.push_back(substitute->_id);
    int value = 0;
    for (const int id : valued)
        value += FinancePreferConfig::GetIntPricePlayerByOvr(std::min(PlayerRepository::GetPlayerByIdx(id)->OVR, 120));
    CHECK(entry.SquadValue == value);
    // The written text is compared as it stands, so the six zeros and the order of the two lists
    // are fixed here.
    CHECK(Json::Write(entry).find(R"("ListControlBoard":[0,0,0,0,0,0],"ListIdMain":[)") != std::string::npos);
}

TEST_CASE("Leaderboard: a ranking that can't be read while too many files are open has all its users afterwards") {
    const std::string anna = SignInAs("anna");
    Backend::Write(1, {{CloudPaths::LeaderboardEntry(anna), "{}"}});
    const auto read = [] {
        return HttpFunction::Answer(
            "readFile", {{"name", CloudPaths::Bucket(1) + CloudPaths::leaderboard}, {HttpFunction::token, std::string(64, 'a')}});
    };
    rlimit usual{};
    getrlimit(RLIMIT_NOFILE, &usual);
    // A soft limit of 3 leaves the descriptors 0, 1 and 2 open and makes the next file fail to
    // open. The hard limit stays as it was, because without it the old soft limit couldn't be set
    // again.
    const rlimit none{3, usual.rlim_max};
    setrlimit(RLIMIT_NOFILE, &none);
    CHECK(read().status == 500);
    setrlimit(RLIMIT_NOFILE, &usual);
    // The failed read mustn't leave an empty or shortened ranking behind that later reads would be
    // given.
    CHECK(read().text->find(anna) != std::string::npos);
}

TEST_CASE("Leaderboard: who never opened the game plan has a strength all the same") {
    StartOnTheHub();
    // No text, a broken one and an empty list all leave the tactics at 0, while the strength still
    // comes out.
    for (const char* values : {"", "{", R"({"ListTactical":[]})"}) {
        CompetitionPreferences::SetListTacticalValue(values);
        const LeaderBoardDataModel entry = DataSeverSaveLoad::GetLeaderboardToSave();
        CHECK(entry.Cs > 1000);
        CHECK(entry.Atk + entry.Sta == 0);
    }
}

TEST_CASE("Leaderboard: the list is ranked by strength, then value, and the user is added behind his equals or kept as he was") {
    StartOnTheHub();
    const std::string id = SignInAs("anna");
    ProfilePreferences::SetPlayerName("U");
    const LeaderBoardDataModel own = DataSeverSaveLoad::GetLeaderboardToSave();
    const int strength = own.Cs, value = own.SquadValue;
    LeaderBoardPelloran file{{ClubEntry("A", strength, 50), ClubEntry("B", strength, value), ClubEntry("C", strength + 50, 10),
                              ClubEntry("D", strength, value)}};
    int reads = 0;
    // The file is held by reference, so clubs added to it later are in the next answer. The count
    // shows how many downloads really took place.
    AnswerFile("RankLeaderboard", [&] { return reads++, Json::Write(file); });

    // The second call comes while the first is under way and the third after it is done. Neither
    // may start another download.
    Loader::LoadingLeaderBoard();
    Loader::LoadingLeaderBoard();
    Pass(0.2);
    Loader::LoadingLeaderBoard();
    Pass(0.2);
    CHECK(reads == 1);
    // C leads by strength. A, B, D and the user are equal there, so value decides: B, D and the
    // user share one, with the user behind them, and A comes last with 50.
    CHECK(ListedNames() == "CBDUA");

    // Now the ranking already holds the user, with more strength than he has after everybody is
    // rated at 20. The list keeps the stored entry, so O stands first and no U is added, while the
    // upload carries the new, lower strength.
    file.ListUserDataModel.push_back(ClubEntry(id, strength + 100));
    file.ListUserDataModel.back().NameUser = "O";
    RateEverybody(20);
    REQUIRE(DownloadLeaderboard());
    CHECK(ListedNames() == "OCBDA");
    CHECK(UploadedEntry(id)->Cs < strength);
}

TEST_CASE("Leaderboard: nothing travels for a guest or during the onboarding, and some entries stay at home") {
    StartOnTheHub();
    CHECK_FALSE(DownloadLeaderboard());
    const std::string id = SignInAs("anna");
    // The onboarding's step is a number in spite of the name, and it is put back so that the
    // downloads below aren't held up by it.
    const int progress = ProfilePreferences::IsFirstTime();
    ProfilePreferences::SetFirstTime(2);
    CHECK_FALSE(DownloadLeaderboard());
    ProfilePreferences::SetFirstTime(progress);

    // An excluded user still gets the ranking; just his own entry stays out of it.
    Settings::Set("ExcludedLeaderboardUserId", id);
    CHECK(DownloadLeaderboard());
    CHECK_FALSE(UploadedEntry(id));
    Settings::Set("ExcludedLeaderboardUserId", "");
    // A starter who is no known player keeps the entry from being uploaded. The next download
    // gathers the entry afresh, so the upload goes through again.
    DataSeverSaveLoad::UserDataModelLeaderboard.ListIdMain[3] = 9999;
    PrepareAndPushDataToServer::UploadLeaderboardFile();
    Pass(0.1);
    CHECK_FALSE(UploadedEntry(id));
    CHECK(DownloadLeaderboard());
    CHECK(UploadedEntry(id));
}

TEST_CASE("Leaderboard: a failed download uploads nothing, and the hub's button tries again") {
    StartOnTheHub();
    const std::string id = SignInAs("anna");
    const auto usual = HttpFunction::Find("readFile");
    // The failures run from a refusal and an exception to answers that arrive but can't be used:
    // empty, not JSON, or JSON with a number where the list belongs. The last is valid JSON but
    // one byte too long, as 2 + largest - 1 = largest + 1.
    const std::vector<std::function<std::string()>> failures{[]() -> std::string { throw HttpRefusal(HttpRefusal::NotFound, "none"); },
                                                             []() -> std::string { throw std::runtime_error("down"); },
                                                             [] { return std::string(); },
                                                             [] { return std::string("<html>"); },
                                                             [] { return std::string(R"({"ListUserDataModel":7})"); },
                                                             [] { return "{}" + std::string(CloudFiles::largest - 1, ' '); }};
    for (const auto& failure : failures) {
        AnswerFile("RankLeaderboard", failure);
        CHECK_FALSE(DownloadLeaderboard());
        // If the own entry were sent all the same, a user would be put in a ranking he never got
        // to see.
        CHECK_FALSE(UploadedEntry(id));
        CHECK(Loader::WhyNoLeaderboard() == "The cloud can't be reached");
    }
    HttpFunction::Add("readFile", usual);
    // Reading works again but writing fails. The download still counts as complete, and the lost
    // upload isn't logged as an error.
    HttpFunction::Add("writeFiles", [](const HttpParameters&) -> std::string { throw std::runtime_error("full"); });
    NewHomeScreen::Instance->OnOpenLeaderBoardScreen();
    Pass(0.2);
    CHECK(Loader::isCompletedDownloadRanking);
    CHECK(Log::FirstError() == "");
}

TEST_CASE("Leaderboard: the old server's answer doesn't count after a change of server") {
    StartOnTheHub();
    PutEntry(ClubEntry("Old", 9000));
    const std::string id = SignInAs("anna");
    // The download is under way when the ranking is forgotten and the server changed, so the
    // answer that comes during the wait is still server 1's. It mustn't set the flag or fill the
    // list.
    Loader::LoadingLeaderBoard();
    Loader::ForgetLeaderboard();
    DataSeverSaveLoad::Instance->SetStorageRef(2);
    Pass(0.2);
    CHECK_FALSE(Loader::isCompletedDownloadRanking);
    REQUIRE(DownloadLeaderboard());
    CHECK(ListedClubs().front().NameUser != "Old");
    // The entry belongs to the server that is current when the ranking has arrived, so server 1
    // gets none.
    CHECK(UploadedEntry(id, 2));
    CHECK_FALSE(UploadedEntry(id, 1));
}

TEST_CASE("Leaderboard: whoever comes, falls or is taken out later is listed where he belongs") {
    StartOnTheHub();
    SignInAs("anna");
    // Two letters are enough, as these clubs lead the list and the others follow behind them.
    const auto names = [] {
        REQUIRE(DownloadLeaderboard());
        return ListedNames().substr(0, 2);
    };
    PutEntry(ClubEntry("A", 9000));
    PutEntry(ClubEntry("B", 9100));
    CHECK(names() == "BA");
    PutEntry(ClubEntry("B", 8900));
    PutEntry(ClubEntry("C", 8950));
    // A stays at 9000, C comes in at 8950 and B has fallen to 8900, so an entry that is written
    // again has to move and not just change its number.
    CHECK(names() == "AC");
    std::this_thread::sleep_for(std::chrono::milliseconds(20));  // the file system's clock goes in steps
    // The file is taken away on the disk and not through the back end, which has to notice by
    // itself that the folder has changed.
    std::filesystem::remove("cloud/server1/Leaderboard/A");
    CHECK(names() == "CB");
}

TEST_CASE("Leaderboard: two users meet over HTTP in both rankings, and one sees the other's trained starters") {
    const BackendProgram backend;
    StartOnTheHub();
    const std::string anna = SignInAs("anna");
    // The upload ends at a time the case can't know, so it looks into the store again and again.
    // The request in between keeps things moving, and 2000 tries keep a lost upload from hanging
    // the case; the checks further down would then fail.
    const auto awaitFile = [](const std::string& path) {
        for (int tries = 0; !Backend::Read(1, path) && tries < 2000; tries++) Awaited(RequestServerFirebase::ReadFile(1, path));
    };
    // Anna is rated so high, and Ben later so low, that they must stand at the two ends with the
    // made-up managers between them.
    RateEverybody(500);
    Preferences::SetText("christmasEventData", R"({"LastLoginDay":"05/01/2024 10:00:00","TodayProgress":1,"TotalWinterPoint":5000})");
    REQUIRE(DownloadLeaderboard());
    PrepareAndPushDataToServer::UploadLeaderboardMiniGameFile();
    awaitFile(CloudPaths::LeaderboardEntry(anna));
    awaitFile(CloudPaths::MiniGameEntry(anna));

    // In her save the keeper is a trained duplicate, and still on the bench.
    CompetitionPreferences::SetLeagueCampaign(3);
    CompetitionPreferences::SetIndexInLeague(5);
    CloudSave save = CloudSave::Gather();
    const auto keeper = save.dataDeck.ListMain.front();
    // keeper still points to the same player after the swap, who is now a substitute. Anna's
    // uploaded entry has him as first starter, so the details have to find him on the bench of her
    // save.
    std::swap(save.dataDeck.ListMain.front(), save.dataDeck.ListSub.front());
    // Moves the old id to idOrigin and sets 10001 in one step, so he becomes a duplicate of the
    // player he was.
    keeper->idOrigin = std::exchange(keeper->_id, 10001);
    keeper->_attribute = 97;
    keeper->type = 7;
    save.dataDeck.tactics = 8;
    // The texts and the file names are matched by position alone, so Write has to give them in the
    // order of saveFiles.
    for (std::size_t i = 0; const std::string& text : save.Write())
        Backend::Write(1, {{CloudPaths::UserFolder(anna) + CloudPaths::saveFiles[i++], text}});

    const std::string ben = SignInAs("ben");
    RateEverybody(1);
    REQUIRE(DownloadLeaderboard());
    // The two users are added to the made-up managers and don't take the place of any.
    CHECK(ListedClubs().size() == MadeUpManagers::All().size() + 2);
    CHECK(ListedClubs().front().UserId == anna);
    CHECK(ListedClubs().back().UserId == ben);

    const auto quiz = Downloaded<LeaderboardMiniGame>(Loader::DownloadLeaderboardMiniGame).value().ListUserDataModel;
    CHECK(std::pair(quiz.at(0).UserId, quiz.at(0).Point) == std::pair(anna, 5000));
    CHECK(std::ranges::is_sorted(quiz, std::greater(), &MiniGameLeaderboardDataModel::Point));

    const DetailDataLeaderboard detail = DetailOf(anna).value().dataDetail;
    // The names change sides on the way: SetLeagueCampaign's 3 arrives as indexLeague, and
    // SetIndexInLeague's 5 as leagueCampaign.
    CHECK(std::tuple(detail.teamTactic, detail.indexLeague, detail.leagueCampaign) == std::tuple(8, 3, 5));
    REQUIRE(detail.listMain.size() == 11);
    CHECK(std::tuple(detail.listMain[0].idOrigin, detail.listMain[0].attribute, detail.listMain[0].type) ==
          std::tuple(keeper->idOrigin, 97, 7));
    // Ben has no save in the cloud, the empty id names nobody, and the third would lead out of the
    // folder to another file. None of them may bring details.
    for (const std::string& nobody : {ben, std::string(), "../users/" + anna + "/DeckData"}) CHECK_FALSE(DetailOf(nobody));
}

TEST_CASE("Leaderboard: the quiz's made-up managers have what its days so far can bring") {
    StartOnTheHub();
    SignInAs("anna");
    // The first day is 12 December, so the 14th is day 3 and 28 January is day 20 + 28 = 48. The
    // count is 0 before the quiz and stays at 48 after it.
    for (const auto& [date, days] : {std::pair(DateTime(2024, 11, 1), 0),
                                     {DateTime(2024, 12, 12), 1},
                                     {DateTime(2024, 12, 14), 3},
                                     {DateTime(2025, 1, 28), 48},
                                     {DateTime(2025, 3, 1), 48}}) {
        Clock::Set(date);
        const auto ranking = Downloaded<LeaderboardMiniGame>(Loader::DownloadLeaderboardMiniGame).value().ListUserDataModel;
        // The best manager has 100 points a day and the last one 10, for example 4800 and 480
        // after 48 days.
        CHECK(ranking.front().Point == 100 * days);
        CHECK(ranking.back().Point == 10 * days);
    }
}

TEST_CASE("Leaderboard: no upload can pose as another user or spoil the ranking for all") {
    StartOnTheHub();
    SignInAs("anna");
    LeaderBoardDataModel greedy = ClubEntry("victim", 9000);
    // A quotation mark takes two characters in JSON, so these texts double in length when they are
    // written. The lists are longer than a line-up and full of the smallest int.
    greedy.NameUser = greedy.NameClub = greedy.PlayTime = std::string(2000, '"');
    greedy.ListIdMain = greedy.ListResult = greedy.ListControlBoard = std::vector(40, INT_MIN);
    const std::filesystem::path folder = "cloud/server1/Leaderboard";
    std::filesystem::create_directories(folder);
    const std::string text = Json::Write(greedy), longId(120, 'g');
    // The files are put straight on the disk, so the limits have to hold when the ranking is read
    // and not just when an entry is uploaded.
    for (int i = 0; i < 1010; i++) std::ofstream(folder / (longId + std::to_string(i))) << text;
    // A file cut off in the middle and one that can't be opened must be passed over without
    // costing the others their place.
    std::ofstream(folder / "broken") << "{\"Cs\":";
    std::filesystem::create_symlink("unreadable", folder / "unreadable");  // it leads to itself

    REQUIRE(DownloadLeaderboard());
    // Of the 1010 entries no more than 1000 come down, and the user himself makes 1001.
    CHECK(ListedClubs().size() == 1001);
    // The text of the entry says victim, but the id is taken from the file's name, so nobody can
    // write an entry for another user.
    CHECK(ListedClubs().front().UserId == longId + "0");
}

TEST_CASE("Leaderboard: the three files of gift codes come one after the other, and a missing one is passed over") {
    StartOnTheHub();
    const std::string id = SignInAs("anna");
    const GiftCodeModelDownload codes{{{{1, "ALL", ""}}}, {{{2, "MINE", id}}}, {{{.IdString = "ALL", .Cash = 5, .ListIdPlayer = {}}}}};
    Backend::Write(Backend::allServers, {{"gift-codes.json", Json::Write(codes)}});
    // This list is already in memory when the downloads begin. As its file is missing, it has to
    // be left alone: OLD stays and MINE from the cloud doesn't come in.
    GiftCodeFiles::codes.DataGiftCodeOneTime.ListGiftCode = {{3, "OLD", id}};
    int reads = 0;
    AnswerFile("OneTime", [&]() -> std::string { throw HttpRefusal(HttpRefusal::NotFound, std::to_string(++reads)); });
    for (int round = 0; round < 2; round++) {
        GiftCodeFiles::DownloadGiftCode();
        Pass(0.3);
    }
    // The second round doesn't ask again for the file that was missing, and the rewards, which
    // come after it, were loaded all the same.
    CHECK(reads == 1);
    CHECK(GiftCodeFiles::codes.DataGiftCodeReusable.ListGiftCode.at(0).IdString == "ALL");
    CHECK(GiftCodeFiles::codes.DataGiftCodeOneTime.ListGiftCode.at(0).IdString == "OLD");
    CHECK(GiftCodeFiles::codes.DataRewardGiftCode.ListReward.at(0).Cash == 5);
}
