// Each start is a process of its own here, as it is for a player.
#include <doctest/doctest.h>
#include <sqlite3.h>
#include <sys/wait.h>
#include <unistd.h>

#include <fstream>

#include "account/AccountPreferences.h"
#include "base/Failures.h"
#include "base/Random.h"
#include "campaign/quests/CampaignQuestLogic.h"
#include "data/store/DatabaseManager.h"
#include "data/store/JsonDataService.h"
#include "leagues/daily/CheckNewDayLeague.h"
#include "onboarding/FirstRun.h"
#include "onboarding/overlay/TutorialController.h"
#include "players/sale/SellLogic.h"
#include "shell/screens/ScreenManager.h"
#include "state/preferences/CompetitionPreferences.h"
#include "state/preferences/ProfilePreferences.h"
#include "state/preferences/RewardPreferences.h"
#include "state/session/DeckPrefers.h"
#include "state/session/HubGates.h"
#include "state/session/LocalCachingHome.h"
#include "state/wallet/EnergyRecovery.h"
#include "state/wallet/FinancePreferConfig.h"
#include "storage/File.h"
#include "storage/SaveHealth.h"
#include "strength/TeamStrengthLogic.h"
#include "tests/fixtures/FullDisk.h"
#include "tests/fixtures/Holdings.h"
#include "tests/fixtures/Journey.h"
#include "tests/fixtures/StartedGame.h"
#include "ui/Text.h"

namespace {
namespace fs = std::filesystem;
// Doubles as the exit status of a child process. The good outcomes start at 10, so a status below
// that, such as 1 from an aborted run, can't be taken for one of them.
enum Outcome { Failed = 1, Kept = 10, KeptWithFaults, Repaired, NewGame, Done };
constexpr int coins = 4321, squad = 32;

// Runs the work in a forked child and reads its outcome from the exit status. Memory that the
// child changes is lost to the parent; what passes between them is the files and this one number.
// An exception is caught by Guard and leaves Failed standing, and a child that dies by a signal
// counts as Failed too.
Outcome InProcess(const std::function<Outcome()>& work) {
    const pid_t child = fork();
    if (child == 0) {
        Outcome outcome = Failed;
        Guard("run", [&] { outcome = work(); });
        _exit(outcome);
    }
    int status = 0;
    waitpid(child, &status, 0);
    return WIFEXITED(status) && WEXITSTATUS(status) >= Kept ? Outcome(WEXITSTATUS(status)) : Failed;
}
// Throws instead of using CHECK, whose result would stay in the child's copy of the test runner.
// The exception turns into Failed in InProcess().
#define EXPECT(condition) \
    if (!(condition)) throw std::runtime_error(#condition)

bool Shows(const std::string& words) {
    std::vector<Ref<Text>> texts;
    Object::Root().FindAll(texts);
    return std::ranges::any_of(texts, [&](const auto& text) { return text->IsActive() && text->GetText() == words; });
}
Footballer Star(int number) {
    return Database::First<Footballer>("SELECT * FROM Footballer WHERE DISPLAYNAME = ?", "Star " + std::to_string(number)).value();
}

// "save" becomes the folder of a game that was played for a while.
void MakeSave() {
    // The game is played once and kept in a folder of its own, from which each call makes a fresh
    // copy. Playing runs in a child, so its state doesn't leak into the test process.
    if (!fs::exists("played"))
        REQUIRE(InProcess([] {
                    Storage::SetFolder("played");
                    StartWith(8);
                    FinancePreferConfig::StoreCoins(coins);
                    JsonDataService().SaveData("/FormationClub.json", Ints{1});
                    Storage::Close();
                    return Done;
                }) == Done);
    fs::remove_all("save");
    fs::copy("played", "save");
}

// The first column of the last statement's rows.
std::vector<std::string> Alter(const std::string& statements) {
    sqlite3* save = nullptr;
    sqlite3_open("save/game.bytes", &save);
    std::vector<std::string> answer;
    const auto take = [](void* into, int, char** row, char**) {
        static_cast<std::vector<std::string>*>(into)->emplace_back(row[0] ? row[0] : "");
        return 0;
    };
    CHECK(sqlite3_exec(save, statements.c_str(), take, &answer, nullptr) == SQLITE_OK);
    sqlite3_close(save);
    return answer;
}

// Starts the game and goes to the hub, with the save, with what could be read of it, or with a new game.
Outcome Start() {
    // Checks the signs against each other: a new game is announced exactly when the club's file
    // has been moved aside, no broken save is set aside without a message, no trouble is left once
    // the hub is open, and the line-up has eleven footballers.
    Storage::SetFolder("save");
    Scenes::Load("LoginScene");
    Pass(0.3);
    const bool isNew = Shows("Your save is damaged"), isRepaired = Shows("Your save was repaired");
    EXPECT(isNew || isRepaired || !fs::exists("save/game.bytes.damaged"));
    EXPECT(isNew == fs::exists("save/FormationClub.json.damaged"));
    EXPECT(isNew != fs::exists("save/FormationClub.json"));
    if (isNew) {
        StartWith(0);
    } else {
        Object::Root().FindBelow<ProcessLoginManager>()->OpenHomeScene();
        Pass(1);
    }
    EXPECT(SaveHealth::Current() == SaveHealth::Trouble::None);
    EXPECT(ScreenManager::Instance->IsShowingScreen("NewHomeScreen"));
    EXPECT(LocalCachingHome::ListMainFootballer.size() == 11);
    // One footballer fewer still counts as kept, because the test with the full disk sells one: 31
    // isn't below 32 - 1. A new game must fall below that, and a repaired one isn't measured here.
    EXPECT(isRepaired || isNew == (SquadSize() < squad - 1));
    // A save that was kept but logged a failure gets its own outcome, so a check for Kept also
    // demands that nothing was logged.
    return isNew ? NewGame : isRepaired ? Repaired : CountOfFailures() > 0 ? KeptWithFaults : Kept;
}

// Must equal the page size of the save's database, since the offsets of pages are computed from
// it.
constexpr int pageSize = 4096;

// The catalogue is most of the file, so two of three strokes aim at the pages that playing has changed.
std::string DamageAtRandom(int seed) {
    SetRandomSeed(seed);
    auto& chance = Random("damage");
    std::string bytes = File::Read("save/game.bytes");
    static const std::string shipped = File::Read(DatabaseManager::ShippedFile());
    std::vector<int> pages;
    const bool aims = chance.Between(0, 2) > 0;
    for (std::size_t at = 0; at < bytes.size(); at += pageSize)
        if (!aims || at >= shipped.size() || bytes.compare(at, pageSize, shipped, at, pageSize) != 0) pages.push_back(static_cast<int>(at));
    const auto place = [&] { return pages[chance.Between(0, std::ssize(pages) - 1)] + chance.Between(0, pageSize - 1); };
    // Draws the exponent first, so a damage of a few bytes is as likely as one of thousands; the
    // longest is 1 << 13 = 8192 bytes, two pages. The kind follows from the seed: 0 cuts, 1
    // zeroes, 2 and 3 flip bits.
    const int at = place(), count = chance.Between(1, 1 << chance.Between(0, 13)), kind = seed % 4;
    // Seeds divisible by 8 lose the end of the file. Other cuts, such as seed 4, start at a random
    // place and move what comes after them off its page.
    if (kind == 0) bytes.erase(seed % 8 == 0 ? bytes.size() - count : at, count);
    if (kind == 1) std::fill_n(bytes.begin() + at, std::min<std::size_t>(count, bytes.size() - at), 0);
    for (int flips = kind < 2 ? 0 : chance.Between(1, 12); flips > 0; flips--)
        bytes[place()] ^= static_cast<char>(1 << chance.Between(0, 7));
    std::ofstream("save/game.bytes", std::ios::binary) << bytes;
    return kind == 0 ? "cut" : kind == 1 ? "zeroed" : "flipped";
}

void StartDamaged(int count) {
    std::map<Outcome, int> outcomes;
    for (int seed = 0; seed < count; seed++) {
        MakeSave();
        const std::string damage = DamageAtRandom(seed);
        const Outcome outcome = InProcess(Start);
        CHECK_MESSAGE(outcome != Failed, "seed " << seed << ", " << damage);
        outcomes[outcome]++;
    }
    MESSAGE(outcomes[Kept] << " kept, " << outcomes[KeptWithFaults] << " kept with a logged fault, " << outcomes[Repaired] << " repaired, "
                           << outcomes[NewGame] << " given up");
}
}  // namespace

TEST_CASE("Save: with random damage the game reaches the hub") { StartDamaged(6); }
TEST_CASE("Save: with random damage the game reaches the hub three hundred times" * doctest::skip()) { StartDamaged(300); }

TEST_CASE("Save: a new game begins only where the club itself is gone") {
    for (const char* damage : {"PRAGMA writable_schema = ON; UPDATE sqlite_master SET rootpage = 2 WHERE name = 'Preference'",
                               "DROP TABLE Players", "DELETE FROM Footballer", "DROP TABLE Preference"}) {
        CAPTURE(damage);
        MakeSave();
        Alter(damage);
        CHECK(InProcess(Start) == Repaired);
    }
    MakeSave();
    Alter("DELETE FROM Footballer");
    // Until here the second copy in second.bytes could give the players back. Without it an empty
    // Footballer table means that the club is gone.
    fs::remove("save/second.bytes");
    CHECK(InProcess(Start) == NewGame);
}

// As zeroes on the disk.
static void EraseRootOf(const std::string& table) {
    // SQLite counts pages from 1, so root page 3 starts at 2 x 4096 = 8192. A page of zeroes has
    // no valid type for a tree page, so reading the table fails.
    const int page = std::stoi(Alter("SELECT rootpage FROM sqlite_master WHERE name = '" + table + "'").at(0));
    std::fstream("save/game.bytes", std::ios::in | std::ios::out).seekp((page - 1) * pageSize) << std::string(pageSize, 0);
}

// Gives the save values of its own, starts it once so that they get into the second copy, then
// damages it and starts again. A new game is excused from the comparisons; after other outcomes
// the squad, coins, training list and building levels must have survived.
static Outcome StartAfter(const std::function<void()>& damage) {
    MakeSave();
    const Ints experience = IntsOf(1, 20, 300, 4000);
    Alter("UPDATE PlayerBuilding SET LEVEL = 3; REPLACE INTO Preference VALUES ('Football_TrainingXp', '" + ToBase64(experience) + "')");
    REQUIRE(InProcess(Start) == Kept);  // which also takes the second copies
    damage();
    return InProcess([&] {
        const Outcome outcome = Start();
        EXPECT(outcome == NewGame || (SquadSize() == squad && FinancePreferConfig::LoadCoinBuget() == coins));
        EXPECT(outcome == NewGame || ProfilePreferences::GetTrainingXp() == experience);
        EXPECT(outcome == NewGame || Database::Scalar<int>("SELECT MIN(LEVEL) FROM PlayerBuilding") == 3);
        return outcome;
    });
}
static Outcome StartWithout(const std::string& table) {
    return StartAfter([&] { EraseRootOf(table); });
}

TEST_CASE("Save: the club outlives the whole file") {
    const auto write = [](const std::string& bytes, int at = 0) {
        std::fstream("save/game.bytes", std::ios::in | std::ios::out).seekp(at) << bytes;
    };
    // Byte 0 belongs to the signature of an SQLite file, bytes 18 and 19 hold its write and read
    // version. An x there is 120, far above the versions SQLite knows.
    for (const int at : {0, 18, 19}) CHECK(StartAfter([&] { write("x", at); }) == Repaired);
    CHECK(StartAfter([&] { write(std::string(pageSize, 0)); }) == Repaired);
    CHECK(StartAfter([] { fs::resize_file("save/game.bytes", 100'000); }) == Repaired);
    // SQLite takes an empty file for a new, empty database and reports no error, so the game has
    // to notice the missing club itself.
    CHECK(StartAfter([] { fs::resize_file("save/game.bytes", 0); }) == Repaired);
    CHECK(StartAfter([] { fs::remove("save/game.bytes"); }) == Repaired);
}

TEST_CASE("Save: a value that makes no sense is as it was at the last start, however often") {
    struct Case {
        std::string key, value;
    };
    // The values are pieces of SQL and go in as they stand. 1 << 40 is too large for an int, 1.5
    // isn't whole, and substr cuts the encoded list down to its first twelve characters.
    for (const auto& [key, value] :
         {Case{"Football_Coin", "'x{'"}, Case{"Football_Coin", "NULL"}, Case{"Football_Coin", "1.5"}, Case{"Football_Coin", "1 << 40"},
          Case{"Football_TrainingXp", "'x{'"}, Case{"Football_TrainingXp", "7"}, Case{"Football_TrainingXp", "substr(Value, 1, 12)"}}) {
        CAPTURE(value);
        const auto damage = [&] { Alter("UPDATE Preference SET Value = " + value + " WHERE Key = '" + key + "'"); };
        // The same damage comes twice with a start between. The first start must leave the good
        // value in the second copy, or the next one would find nothing to go by.
        CHECK(StartAfter([&] {
                  damage();
                  REQUIRE(InProcess(Start) == Kept);
                  damage();
              }) == Kept);
    }
}

TEST_CASE("Save: a record and a file that can't be read are as they were at the last start") {
    MakeSave();
    const std::string coach = R"({"SelectedType": 2})";
    std::ofstream("save/managerType.json") << coach;
    Alter(R"(REPLACE INTO Preference VALUES ('ExpCoachManager', '{"Division":3,"Level":67}'))");
    REQUIRE(InProcess(Start) == Kept);
    fs::resize_file("save/managerType.json", 5);
    Alter("UPDATE Preference SET Value = '{' WHERE Key = 'ExpCoachManager'");
    CHECK(InProcess([] { return Start(), Storage::Commit(), RewardPreferences::GetExpCoachManager()->Level == 67 ? Done : Failed; }) ==
          Done);
    CHECK(File::Read("save/managerType.json") == coach);
}

TEST_CASE("Save: a repair keeps what was on its way to a file") {
    MakeSave();
    REQUIRE(InProcess(Start) == Kept);
    const std::string coach = R"({"SelectedType": 2})";
    Alter("CREATE TABLE IF NOT EXISTS WaitingFile (Name TEXT PRIMARY KEY, Text TEXT, IsRemoved INTEGER)");
    // The row stands for a file whose text is in the database but not yet on the disk. The erased
    // Ability table forces a repair, which must carry the row over for Commit() to write the file.
    Alter("INSERT INTO WaitingFile VALUES ('managerType.json', '" + coach + "', 0)");
    EraseRootOf("Ability");
    CHECK(InProcess([] {
              const Outcome outcome = Start();
              Storage::Commit();
              return outcome;
          }) == Repaired);
    CHECK(File::Read("save/managerType.json") == coach);
}

TEST_CASE("Save: what is lost for good is kept aside once, and the cloud isn't overwritten unasked") {
    MakeSave();
    // With no second copy the unreadable value can't be restored, so it is set aside in a file.
    // The second start must not set it aside again under a new name.
    fs::remove("save/second.bytes");
    Alter("UPDATE Preference SET Value = 'x{' WHERE Key = 'Football_Gem'; REPLACE INTO Preference VALUES ('CloudChecksum', 'known')");
    for (int i = 0; i < 2; i++)
        CHECK(InProcess([] { return Start(), AccountPreferences::GetCloudChecksum().empty() ? Done : Failed; }) == Done);
    CHECK(fs::exists("save/Football_Gem.damaged"));
    CHECK_FALSE(fs::exists("save/Football_Gem.damaged2"));
}

TEST_CASE("Save: a lost line-up is made anew before the cloud asks for it") {
    MakeSave();
    Alter("UPDATE Preference SET Value = '{' WHERE Key = 'Deck'");
    CHECK(InProcess([] {
              Storage::SetFolder("save");
              Scenes::Load("LoginScene");
              Pass(0.3);
              // The hub hasn't been opened at this point, so the line-up must already be back when
              // the login scene is running.
              EXPECT(DeckPrefers::GetDeckData());
              return Done;
          }) == Done);
}

TEST_CASE("Save: an unreadable table costs no more than itself") {
    CHECK(StartWithout("Ability") == Repaired);
    CHECK(StartWithout("PlayerBuilding") == Repaired);
    CHECK(StartWithout("Footballer") == Repaired);
    CHECK(StartWithout("Preference") == Repaired);

    // An update replaces all tables.
    MakeSave();
    REQUIRE(InProcess(Start) == Kept);
    // A checksum that doesn't fit makes the start treat the shipped database as new. The table is
    // erased after that start, so the repair must also work on a save that was just updated.
    Alter("UPDATE Preference SET Value = 'older' WHERE Key = 'DatabaseChecksum'");
    REQUIRE(InProcess(Start) == Kept);
    EraseRootOf("Footballer");
    CHECK(InProcess(Start) == Repaired);

    // The program may end before the club is back.
    MakeSave();
    // The state after an end halfway: the broken file has been renamed and no new game.bytes
    // stands in its place.
    fs::rename("save/game.bytes", "save/game.bytes.damaged");
    CHECK(InProcess(Start) == Repaired);
}

TEST_CASE("Save: whoever leads the first club, which is the default, keeps it") {
    MakeSave();
    // With the row gone, the club is the default, and the second copy has no row for it either.
    // After Preference is erased, the repair mustn't read the missing row as a missing club.
    Alter("DELETE FROM Preference WHERE Key = 'Football_TeamId'");
    REQUIRE(InProcess(Start) == Kept);
    EraseRootOf("Preference");
    CHECK(InProcess(Start) == Repaired);
}

TEST_CASE("Save: a club's first run has a second copy from its captain on, and a newer one each day") {
    struct Stored {
        int Value = 0;
        RECORD(Stored, Value)
    };
    const auto kept = [] {
        return Database::QueryFile<Stored>("second.bytes", "SELECT Value FROM Preference WHERE Key = 'Football_Coin'").at(0).Value;
    };
    StartWith(0);
    // Removed, so that the copy read below must come from ConfirmCaptain(). The higher coins get
    // into it when the clock has moved on by 24 hours and a new day begins.
    fs::remove("second.bytes");
    FinancePreferConfig::StoreCoins(coins);
    FirstRun::ConfirmCaptain(FirstRun::captains[0]);
    CHECK(kept() == coins);
    FinancePreferConfig::StoreCoins(coins + 1);
    Clock::Step(24 * 3600);
    Pass(0.5);
    CHECK(kept() == coins + 1);
}

TEST_CASE("Save: a repair brings back the last one's game, and no mail that was deleted since") {
    const auto has = [](int expected) {
        return InProcess([expected] {
            const Outcome outcome = Start();
            EXPECT(FinancePreferConfig::LoadCoinBuget() == expected && Database::Scalar<int>("SELECT COUNT(*) FROM MailBox") == 0);
            return outcome;
        });
    };
    MakeSave();
    // The mail gets into the second copy and is then deleted from the save, and the coins become
    // 9000 after that copy too. The repair must prefer the damaged save for both, as those tables
    // can still be read.
    Alter("INSERT INTO MailBox (GEM) VALUES (500)");
    REQUIRE(InProcess(Start) == Kept);
    Alter("DELETE FROM MailBox; UPDATE Preference SET Value = 9000 WHERE Key = 'Football_Coin'");
    EraseRootOf("Ability");
    CHECK(has(9000) == Repaired);
    // Now nearly nothing of the save is left, so the 9000 must come from the second copy, which
    // the start before has to have renewed.
    fs::resize_file("save/game.bytes", 100);
    CHECK(has(9000) == Repaired);
}

TEST_CASE("Save: each table in turn is unreadable" * doctest::skip()) {
    MakeSave();
    for (const std::string& table : Alter("SELECT name FROM sqlite_master WHERE type = 'table' AND rootpage > 1")) {
        const Outcome outcome = StartWithout(table);
        MESSAGE(table << std::string(outcome == Repaired ? ": repaired" : outcome == NewGame ? ": a new game" : ": failed"));
        CHECK(outcome == Repaired);
    }
}

TEST_CASE("Save: lost flags and tables and wild numbers cost no player") {
    struct Case {
        std::string damage;
        std::function<bool()> holds;
    };
    const auto set = [](const std::string& key, const std::string& value) {
        return "REPLACE INTO Preference VALUES ('" + key + "', " + value + ");";
    };
    const auto setInts = [&](const std::string& key, const Ints& value) { return set(key, "'" + ToBase64(value) + "'"); };
    const auto cutShort = [](const std::string& key) {
        return "UPDATE Preference SET Value = substr(Value, 1, length(Value) - 1) WHERE Key = '" + key + "';";
    };
    const auto hasComments = [] { return Database::Scalar<int>("SELECT COUNT(*) FROM COMMENT") > 0; };
    // Each case pairs damage with what must hold in the hub afterwards. Lost things are worked out
    // again where other data allows it: with an unreadable level and mission 8 completed at 40,
    // the screen shows Lv 40.
    const Case cases[] = {
        {"DELETE FROM Preference WHERE Key = 'HasPickTeamFirstTime'; DROP TABLE COMMENT", hasComments},
        {set("DatabaseChecksum", "'older'") + "DELETE FROM COMMENT", hasComments},
        {cutShort("Deck"), [] { return File::Read("save/Deck.damaged").starts_with("{\"ListMain\"") && DeckPrefers::GetDeckData(); }},
        {set("Football_TrainingXp", "'AVDD*ABQ'"),
         [] { return SellLogic::Sell({Star(1)}) && File::Read("save/Football_TrainingXp.damaged") == "AVDD*ABQ"; }},
        {set("LanguageGame", "-100") + setInts("Football_PlayerLevel", {-5, -5}) + "DELETE FROM PlayerBuilding",
         [] { return Shows("Lv 1") && ProfilePreferences::GetLanguageGame() == 1 && EnergyRecovery::Cap() == 30; }},
        {cutShort("TutorialDataSaveLoad") + setInts("Football_PlayerLevel", {102, 0}),
         [] {
             return HubGates::IsOpen(HubGates::SquadList) && HubGates::IsOpen(HubGates::Transfers) && HubGates::IsOpen(HubGates::Club) &&
                    !Object::Root().FindBelow<TutorialController>()->IsActive();
         }},
        {setInts("Football_PlayerLevel", {30, 0}) + set("LevelUpOwed", "-2147483648"), [] { return LocalCachingHome::CurrentLevel >= 29; }},
        {setInts("Football_PlayerLevel", {30, 0}) + set("HasLevelUp", "1") + set("PreviousLevel", "-2147483648"),
         [] { return LocalCachingHome::CurrentLevel >= 29; }},
        {set("Football_FirstTime", "'x{'") + "REPLACE INTO CampaignResult VALUES (1, 1, 1, 3, 'S', 4, 0)",
         [] { return FirstRun::Reached() == FirstRun::HasCaptain; }},
        {set("Football_PlayerLevel", "'AVDD*ABQ'") + "UPDATE MAINMISSION SET COMPLETED = 40 WHERE ID = 8",
         [] { return Shows("Lv 40") && ProfilePreferences::GetPlayerLevel() == IntsOf(40, 0); }},
        {setInts("Football_TrainingXp", Ints(4, INT_MAX)) + set("Football_Energy", "-2147483648") + set("TimeOnlineReward", "2147483647") +
             set("Football_IndexCurrent", "-2147483648") + set("ChrismasMAIN", "-2147483648") +
             setInts("LevelAllTactical", Ints(9, INT_MAX)) + set("IDInLeague", "2147483647") +
             set("IncreaseCampaignQuestChapter1", R"('{"inCreaseChapter":[2147483647,2147483647]}')") +
             "UPDATE FOOTBALLERTEAMROLE SET LEVEL = -2147483648; UPDATE DAILYEVENTMISSION SET COMPLETED = 2147483647;"
             "UPDATE MAINMISSION SET COMPLETED = 2147483647; UPDATE Footballer SET LEVEL = -105",
         [] {
             // The training list starts at INT_MAX, so a sale must leave it there and not wrap it
             // to a negative number. UpdateRank() is called just to show that it gets through.
             return SellLogic::Sell({Star(1)}) && ProfilePreferences::GetTrainingXp() == Ints(4, INT_MAX) &&
                    CampaignQuestLogic().GetProgress().claimed <= CampaignQuestLogic().GetProgress().of &&
                    TeamStrengthLogic::TotalsOf(*DeckPrefers::GetDeckData()).spirit < 1000 && (CheckNewDayLeague::UpdateRank(), true);
         }},
    };
    for (const Case& c : cases) {
        CAPTURE(c.damage);
        MakeSave();
        Alter(c.damage);
        CHECK(InProcess([&] {
                  const Outcome outcome = Start();
                  EXPECT(SquadSize() == squad && FinancePreferConfig::LoadCoinBuget() == coins);
                  EXPECT(c.holds());
                  return outcome;
              }) == Kept);
    }
}

TEST_CASE("Save: a card that was bought since the last start and has lost its role gets another") {
    MakeSave();
    Alter("DELETE FROM FOOTBALLERTEAMROLE WHERE ID IN (SELECT ID FROM Footballer WHERE DISPLAYNAME LIKE 'Star %')");
    EraseRootOf("Ability");
    CHECK(InProcess(Start) == Repaired);
}

TEST_CASE("Save: a card without its row doesn't disturb the sale of others") {
    StartWith(8);
    Database::Execute("DELETE FROM PlayersUse WHERE ID = ?", Star(4).ID);
    CHECK(PlayJourney("players/sale") == "");
}

TEST_CASE("Save: short lists are padded") {
    // A list that is too short, null or empty is filled with zeroes to its full length, here 9, 2
    // and 20, and the 3 keeps its place.
    Preferences::SetText("IncreaseCampaignQuestChapter2", R"({"inCreaseChapter": [3], "levelChapter": null, "rewardChapter": []})");
    const ItemCampaignQuest quests = CompetitionPreferences::GetIncreaseCampaignQuestChapter2();
    CHECK(quests.inCreaseChapter == Ints{3, 0, 0, 0, 0, 0, 0, 0, 0});
    CHECK(quests.levelChapter == Zeros(2));
    CHECK(quests.rewardChapter == Zeros(20));
    Preferences::SetText("Deck", R"({"listStrategy": [2]})");
    CHECK(DeckPrefers::GetDeckData()->listStrategy == Ints{2, 0, 0, 0, 0});
}

TEST_CASE("Save: on a full disk the player is told and sees nothing as done") {
    MakeSave();
    CHECK(InProcess([] {
              Start();
              const bool wasSold = SellLogic::Sell({Star(1)});
              Storage::CommitFrame();
              LeaveRoom(pageSize);
              Storage::Commit();  // going to the background: the log can't be tidied, but nothing is lost
              Pass(0.1);
              EXPECT(wasSold && !Shows("Nothing can be saved"));
              // The room shrank to one page after the first sale had been committed. This second
              // sale returns true, but its write fails, and the next frame must say so and put the
              // screens away.
              EXPECT(SellLogic::Sell({Star(2)}));
              Frame::Step(0.02);
              EXPECT(Shows("Nothing can be saved") && !ScreenManager::Instance->IsActive());
              LeaveRoom(RLIM_INFINITY);
              // Room is back, but a game that couldn't save must not go on writing: the next start
              // has to find the old 4321 coins and just the first sale, 32 - 1 footballers.
              FinancePreferConfig::StoreCoins(0);
              Storage::Close();
              return Done;
          }) == Done);
    CHECK(InProcess([] {
              return Start() == Kept && SquadSize() == squad - 1 && FinancePreferConfig::LoadCoinBuget() == coins ? Done : Failed;
          }) == Done);
}

TEST_CASE("Save: a second copy that finds no room costs neither the game nor the copy before") {
    MakeSave();
    REQUIRE(InProcess(Start) == Kept);
    const std::string before = File::Read("save/second.bytes");
    // hex() writes two characters for a byte, so the mail is 2,000,000 characters long and a copy
    // can't fit into 1 << 20 = 1,048,576 bytes.
    Alter("INSERT INTO MailBox (INFOR) VALUES (hex(zeroblob(1000000)))");
    CHECK(InProcess([] { return LeaveRoom(1 << 20), Start(); }) == Kept);
    CHECK(File::Read("save/second.bytes") == before);
}

TEST_CASE("Save: a start that can't write says why and harms nothing") {
    const auto says = [](const std::string& folder, const std::string& words) {
        Guard("opening", [&] { Storage::SetFolder(folder); });
        Scenes::Load("LoginScene");
        Pass(0.2);
        return Shows(words) ? Done : Failed;
    };
    CHECK(InProcess([&] { return LeaveRoom(1 << 20), says("first", "Nothing can be saved"); }) == Done);
    CHECK(InProcess([] { return Storage::SetFolder("first"), StartWith(0), SaveHealth::FileAside().empty() ? Done : Failed; }) == Done);

    MakeSave();
    CHECK(InProcess([&] {
              fs::permissions(".", fs::perms::all);
              fs::permissions("save/game.bytes", fs::perms::owner_read | fs::perms::others_read);
              fs::permissions("save", fs::perms::all);
              // The administrator may write anywhere. Assets may be his alone, so he is back before the screen is made.
              const uid_t user = geteuid();
              // Root ignores file permissions, so the test steps down to user 65534 for the
              // opening alone. The folders were opened to everybody above for that user's sake.
              EXPECT(user != 0 || seteuid(65534) == 0);
              EXPECT(!Guard("opening", [] { Storage::SetFolder("save"); }));
              EXPECT(seteuid(user) == 0);
              Pass(0.1);
              return Shows("Nothing can be saved") ? Done : Failed;
          }) == Done);
    CHECK(File::Read("save/game.bytes") == File::Read("played/game.bytes"));
}

TEST_CASE("Save: a second copy of the game says that the first is open") {
    Storage::SetFolder("save");
    // The tap ends the second game with a good status. If it went on running, the script would
    // look for a text that isn't there and fail.
    std::ofstream("script.txt") << "see \"The game is already open\"\ntap \"Close the game\"\nsee \"never\"\n";
    const fs::path game = fs::read_symlink("/proc/self/exe").parent_path() / "football";
    CHECK(std::system(("ASAN_OPTIONS=detect_leaks=0 '" + game.string() + "' --headless --data save --script script.txt").c_str()) == 0);
}

TEST_CASE("Save: damage that comes while playing stops the game and the next start repairs it") {
    MakeSave();
    CHECK(InProcess([] {
              Start();
              Storage::Commit();
              const int page = Database::Scalar<int>("SELECT rootpage FROM sqlite_master WHERE name = 'COMMENT'");
              std::fstream("save/game.bytes", std::ios::in | std::ios::out).seekp((page - 1) * pageSize) << std::string(pageSize, 0);
              // Empties SQLite's page cache, so the next read has to go to the damaged file. NOT
              // INDEXED makes the count read the table itself and not an index that is still
              // whole.
              Database::Execute("PRAGMA shrink_memory");
              EXPECT(!Guard("reading", [] { Database::Scalar<int>("SELECT COUNT(*) FROM COMMENT NOT INDEXED"); }));
              Pass(0.1);
              return Shows("Your save is damaged") ? Done : Failed;
          }) == Done);
    CHECK(InProcess(Start) == Repaired);
}
