/*
 * Checks how the database manager makes the tables of a new game and replaces them when the app's
 * version changes, while the user's progress is carried over. Play builds a used save and Progress
 * turns the user's part of it into one text, so that a comparison before and after an update shows
 * any loss. An update is provoked by changing AppVersion and calling UpdateDataOnUpdate, which
 * compares it with the version stored in the preferences. The last two tests let an update fail
 * and kill it midway.
 */
#include <doctest/doctest.h>

#include "data/club/RewardLevelPlayerRepository.h"
#include "data/missions/MailBoxRepository.h"
#include "data/missions/MainMissionRepository.h"
#include "data/players/FootballerRepository.h"
#include "data/players/PlayerRepository.h"
#include "data/store/DatabaseManager.h"
#include "state/common/AppVersion.h"
#include "state/preferences/ProfilePreferences.h"
#include "state/session/LocalCachingHome.h"
#include "storage/Preferences.h"
#include "tests/storage/KillTest.h"

namespace {
// Adding the component is what sets up the tables. The result can be ignored, since the tests
// reach the manager through DatabaseManager::Instance.
Ref<DatabaseManager> OpenScene() { return Object::Create("data", &Object::Root())->Add<DatabaseManager>(); }

// A game that was played for a while, in the tables of the version that is installed.
void Play() {
    OpenScene();
    FootballerRepository::PickUpOriginal();
    const PlayersUse copy = PlayerRepository::GetPlayerWithID(3457).value();
    // The same player is added three times, so at least two of the cards are duplicates, whose ids
    // are not in the shipped tables.
    for (int i = 0; i < 3; i++) FootballerRepository::AddPlayerToFootballerTable(copy, 1, false);
    FootballerRepository::UpdateOvrFootballer(7541, 99, 5);
    MailBox mail;
    mail.CASH = 500;
    MailBoxRepository::AddDataToTable(mail);
    // Written directly because no match is played here. Progress reads only events whose STATUS
    // isn't 0 and passes whose Progress isn't 0, so these two changes make rows appear in its
    // text.
    Database::Execute("UPDATE EventMatch SET STATUS = 1, CLAIM = 0 WHERE ID = 4");
    Database::Execute("UPDATE MissionStarPassNew SET Progress = 7 WHERE ID = 2");
    ProfilePreferences::SetHasPickTeamFirstTime(1);
    // Stores the installed version, so that a later call replaces the tables only once a test has
    // changed AppVersion.
    DatabaseManager::Instance->UpdateDataOnUpdate();
}

// Everything in the save that is the user's, as one text.
std::string Progress() {
    std::string progress;
    // Rows of players without a card are left out, because an update may change shipped data. The
    // order is given where several rows are expected, since SQLite promises none without it. The
    // last query keeps the counter for new ids, so that an update can't make it hand out an id
    // again.
    for (const char* query :
         {"SELECT * FROM Footballer ORDER BY ID", "SELECT * FROM FOOTBALLERTEAMROLE ORDER BY ID",
          "SELECT * FROM PlayersUse WHERE ID IN (SELECT ID FROM Footballer) ORDER BY ID",
          "SELECT * FROM AbilityUse WHERE ID IN (SELECT ID FROM Footballer) ORDER BY ID", "SELECT * FROM MailBox",
          "SELECT * FROM EventMatch WHERE STATUS <> 0", "SELECT ID, Progress FROM MissionStarPassNew WHERE Progress <> 0",
          "SELECT ID, TARGET, COMPLETED, STATUS FROM MAINMISSION", "SELECT seq FROM sqlite_sequence WHERE name = 'PlayersUse'"})
        Database::Run(query, {}, [&](std::span<const Value> row) {
            for (const Value& value : row) {
                std::string text;
                // Setting a string field from the value gives numbers and texts the same form.
                fieldType<std::string>.Set(&text, value);
                progress += text + "|";
            }
            // One line for each row, so the text up to the first line break is the first card. The
            // test of a failed update relies on this.
            progress += "\n";
        });
    return progress;
}
}  // namespace

TEST_CASE("The first scene makes the tables of a new game, and whoever deletes his game gets them anew") {
    OpenScene();
    CHECK(PlayerRepository::GetPlayerWithID(1).has_value());
    CHECK(LocalCachingHome::CurrentLevel == 1);

    // The emptied table shows whether tables are made anew: opening the scene again must leave it
    // empty, and only OverrideDatabase fills it.
    Database::Execute("DELETE FROM Players");
    OpenScene();
    CHECK_FALSE(PlayerRepository::GetPlayerWithID(1).has_value());
    DatabaseManager::Instance->OverrideDatabase();
    CHECK(PlayerRepository::GetPlayerWithID(1).has_value());
}

TEST_CASE("Only a changed version replaces the tables") {
    struct Case {
        const char *stored, *app;
        int hasPickedTeam;
        bool replaces;
    };
    // Without a stored version the picked team decides: a game without a team is new and needs no
    // update, one with a team does. With a stored version only the difference counts, whether or
    // not a team was picked.
    const Case cases[] = {{"", "2", 0, false}, {"", "2", 1, true}, {"2", "2", 1, false}, {"1", "2", 0, true}};
    OpenScene();
    for (const Case& example : cases) {
        Preferences::SetText("version", example.stored);
        ProfilePreferences::SetHasPickTeamFirstTime(example.hasPickedTeam);
        AppVersion = example.app;
        // COMMENT serves as a marker: it has rows again only if the tables were replaced.
        Database::Execute("DELETE FROM COMMENT");
        DatabaseManager::Instance->UpdateDataOnUpdate();
        CHECK((Database::Scalar<int>("SELECT COUNT(*) FROM COMMENT") > 0) == example.replaces);
        // The version is stored in each case, even when nothing was replaced.
        CHECK(Preferences::GetText("version") == example.app);
    }
}

TEST_CASE("After an update a main mission keeps its step and target and reads as the new version writes it") {
    OpenScene();
    // Moves the mission to its current step first, so that before holds a target and texts that
    // belong together.
    MainMissionRepository::UpdateMission(MainMissions::SquadSize);
    const MainMission before = MainMissionRepository::GetMainMissionByID(MainMissions::SquadSize).value();
    // The text stands for an old wording and must be replaced. COMPLETED and COIN are set to
    // values of their own to show that they are kept.
    Database::Execute("UPDATE MAINMISSION SET FRENCH = 'as it was', COMPLETED = 3, COIN = 7");
    // The texts of a mission are found by its target. No step has 12345, so this mission has to
    // keep the wording it had.
    Database::Execute("UPDATE MAINMISSION SET TARGET = 12345 WHERE ID = 0");  // a step that isn't there any more
    AppVersion = "2";
    ProfilePreferences::SetHasPickTeamFirstTime(1);
    DatabaseManager::Instance->UpdateDataOnUpdate();
    const MainMission after = MainMissionRepository::GetMainMissionByID(MainMissions::SquadSize).value();
    CHECK(after.FRENCH == before.FRENCH);
    CHECK(after.TARGET == before.TARGET);
    CHECK(after.COMPLETED == 3);
    CHECK(after.COIN == 7);
    CHECK(MainMissionRepository::GetMainMissionByID(0)->FRENCH == "as it was");
}

TEST_CASE("One table can be put back as it was shipped") {
    OpenScene();
    // One row is changed and others are deleted, because putting the table back has to repair
    // both.
    Database::Execute("UPDATE RewardLevelPlayer SET COIN = 1 WHERE LEVEL = 1");
    Database::Execute("DELETE FROM RewardLevelPlayer WHERE LEVEL > 100");
    DatabaseManager::Instance->initForUpdate();
    CHECK(RewardLevelPlayerRepository::GetRewardInDbByIndex(1)->COIN == 3000);
    CHECK(Database::Scalar<int>("SELECT COUNT(*) FROM RewardLevelPlayer") == 251);
}

TEST_CASE("An update that fails leaves the old tables and is tried again") {
    Play();
    const std::string before = Progress();
    // An extra table tells whether the database was exchanged: it outlives the failed update and
    // disappears with the successful one.
    Database::Execute("CREATE TABLE Old (ID)");
    Database::Execute("DROP TABLE FOOTBALLERTEAMROLE");
    // The table is made again without a primary key, as otherwise it would refuse the second row
    // for card 1. The rows can't be carried over into the new table, so the update fails there.
    Database::Execute("CREATE TABLE FOOTBALLERTEAMROLE (ID, TYPE)");
    Database::Execute("INSERT INTO FOOTBALLERTEAMROLE VALUES (1, 1), (1, 2)");  // two roles for one card
    AppVersion = "2";
    DatabaseManager::Instance->UpdateDataOnUpdate();
    CHECK(Database::TableExists("Old"));
    // The failure doesn't throw. The version simply stays the old one, which is why the next call
    // with the same AppVersion tries again.
    CHECK(Preferences::GetText("version") == "1.0.0");
    Database::Execute("DELETE FROM FOOTBALLERTEAMROLE");
    DatabaseManager::Instance->UpdateDataOnUpdate();
    CHECK_FALSE(Database::TableExists("Old"));
    CHECK(Preferences::GetText("version") == "2");
    // The team roles were deleted above, so the whole text can't be equal any more. Only the first
    // card's line is compared.
    CHECK(Progress().starts_with(before.substr(0, before.find('\n'))));
}

TEST_CASE("A kill at any moment of an update loses nothing") {
    Play();
    const std::string before = Progress();
    // Makes sure that the mail's 500 is in the text, so that the comparisons below aren't made
    // between empty saves.
    REQUIRE(before.find("500|") != before.npos);
    const auto update = [] {
        // Each call needs a version that differs from the stored one, so a digit is appended:
        // "1.0.0" becomes "1.0.01", then "1.0.011".
        AppVersion = Preferences::GetText("version") + "1";
        DatabaseManager::Instance->UpdateDataOnUpdate();
        Storage::CommitFrame();
    };
    const auto start = std::chrono::steady_clock::now();
    update();
    // One whole update is timed to fit the kills to this machine. They get a quarter more than
    // that, so 200 ms gives 250, to reach past the end of the update as well.
    const auto duration = std::chrono::duration_cast<std::chrono::milliseconds>(std::chrono::steady_clock::now() - start);
    CHECK(Progress() == before);

    std::string version = Preferences::GetText("version");
    // The save is closed here and after each check, so that it isn't still open when the next run
    // sets the folder.
    Storage::Close();
    KillAndCheck(
        12, static_cast<int>(duration.count() * 5 / 4),
        [&](const std::function<void()>& begin) {
            Storage::SetFolder(".");
            begin();
            update();
        },
        [&] {
            const std::string now = Preferences::GetText("version");
            // A kill leaves either the old version or the new one. The progress must be the same
            // in both cases.
            CHECK((now == version || now == version + "1"));
            CHECK(Progress() == before);
            // The next round starts from whichever version was reached, so it is remembered here.
            version = now;
            Storage::Close();
        });
}
