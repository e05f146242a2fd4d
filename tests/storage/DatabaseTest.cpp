/*
 * Checks the storage layer on real files: records mapped to tables, nested transactions, typed
 * preferences and the replacement of all tables. Rows and preferences share the transactions, so a
 * rollback must restore both. Closing the storage stands for the end of a run, and the next access
 * opens the save again. Calls that follow a close therefore show what reached the disk.
 */
#include <doctest/doctest.h>

#include <fstream>

#include "storage/Database.h"
#include "storage/Preferences.h"
#include "storage/Storage.h"

namespace {
// The defaults differ from zero where possible, so a field that a query didn't fill can be
// recognised.
struct Card {
    int ID = 0;
    std::string NAME = "none";
    float RATING = 7;
    bool PICKED = false;
    int LEVEL = 9;
    RECORD(Card, ID, NAME, RATING, PICKED, LEVEL)
    TABLE("Card", AUTOKEY(ID))
};
// INDEX is an SQL keyword, so statements for this table work only if column names are quoted.
struct Club {
    int ID = 0;
    int INDEX = 0;
    RECORD(Club, ID, INDEX)
    TABLE("Club", KEY(ID))
};
int Cards() { return Database::Scalar<int>("SELECT COUNT(*) FROM Card"); }
}  // namespace

TEST_CASE("Records are written to their table and read back by column name") {
    Database::CreateTable<Card>();
    // The quotes and the SQL inside the name must be stored as plain text, and 0.1f must come back
    // as the same float.
    Card card{0, "O'Neil\"; DROP TABLE Card", 0.1f, true, 3};
    Database::Insert(card);
    // The first insert wrote key 1 into the record; the second ignores it, adds another row and
    // writes back 2.
    Database::Insert(card);
    CHECK(card.ID == 2);
    card.LEVEL = 4;
    CHECK(Database::Update(card) == 1);
    CHECK(Database::Column<int>("SELECT LEVEL FROM Card ORDER BY ID") == std::vector{3, 4});

    // Columns are matched by name without regard to case. The extra one is skipped, the NULL
    // leaves PICKED at its default although true was stored, and the missing LEVEL stays 9.
    const auto read = Database::First<Card>("SELECT 5 AS other, id, name, rating, NULL AS picked FROM Card WHERE NAME = ?", card.NAME);
    REQUIRE(read);
    CHECK(read->ID == 1);
    CHECK(read->NAME == card.NAME);
    CHECK(read->RATING == 0.1f);
    CHECK_FALSE(read->PICKED);
    CHECK(read->LEVEL == 9);

    CHECK(Database::Delete(*read) == 1);
    // The result is the number of rows removed, so deleting a row that is gone gives 0 and no
    // error.
    CHECK(Database::Delete(*read) == 0);
    CHECK_FALSE(Database::First<Card>("SELECT * FROM Card WHERE ID = 1"));

    Database::CreateTable<Club>();
    Database::Upsert(Club{5, 1});
    Database::Upsert(Club{5, 2});
    CHECK(Database::Scalar<int>("SELECT \"INDEX\" FROM Club") == 2);
    // Insert refuses a key that exists, where Upsert replaced the row.
    CHECK_THROWS_WITH_AS(Database::Insert(Club{5, 3}), "UNIQUE constraint failed: Club.ID", DatabaseError);
    CHECK_THROWS_WITH_AS(Database::Query<Club>("SELECT * FROM Missing"), "no such table: Missing", DatabaseError);
    // Two statements in one call are refused.
    CHECK_THROWS_AS(Database::Execute("DELETE FROM Club; DELETE FROM Card"), DatabaseError);
}

TEST_CASE("A kept query follows a table that was made anew with other columns") {
    // The query text stays the same while ID moves from the first to the second and third column,
    // so positions remembered from an earlier round would read the wrong value.
    for (const char* columns : {"ID, NAME", "LEVEL, ID", "NAME, LEVEL, ID"}) {
        Database::Execute("DROP TABLE IF EXISTS Card");
        Database::Execute("CREATE TABLE Card (" + std::string(columns) + ")");
        Database::Execute("INSERT INTO Card (ID) VALUES (?)", 8);
        CHECK(Database::Query<Card>("SELECT * FROM Card").at(0).ID == 8);
    }
}

TEST_CASE("A transaction left without its commit restores rows and preferences") {
    Database::CreateTable<Card>();
    Preferences::SetInt("coins", 100);
    const auto buy = [](bool isPaid) {
        Transaction transaction;
        Preferences::SetInt("coins", Preferences::GetInt("coins") - 10);
        Preferences::SetText("last", "card");
        Database::Insert(Card{});
        // Leaves the scope before the commit, which must undo both preferences and the new row.
        if (!isPaid) throw std::runtime_error("not paid");
        transaction.Commit();
        // A second commit must do no harm.
        transaction.Commit();
    };
    CHECK_THROWS(buy(false));
    CHECK(Preferences::GetInt("coins") == 100);
    CHECK_FALSE(Preferences::Has("last"));
    CHECK(Cards() == 0);
    {
        Transaction outer;
        buy(true);
        // Undoes just the inner purchase: the coins stay at the 90 of the one before and don't
        // drop to 80.
        CHECK_THROWS(buy(false));
        CHECK(Preferences::GetInt("coins") == 90);
        CHECK(Cards() == 1);
        Storage::CommitFrame();  // waits for the outer one
    }
    // The outer transaction ended without a commit, which also takes back the inner one that had
    // committed.
    CHECK(Preferences::GetInt("coins") == 100);
    CHECK(Cards() == 0);
    buy(true);
    Storage::CommitFrame();
    CHECK(Preferences::GetInt("coins") == 90);
    CHECK(Cards() == 1);
}

TEST_CASE("Preferences keep their kind and outlive a restart") {
    Preferences::SetInt("number", -5);
    Preferences::SetFloat("real", 3);
    Preferences::SetText("text", "12");
    Preferences::SetText("gone", "x");
    Storage::Commit();
    // Comes after the commit, so closing has to save it.
    Preferences::Delete("gone");
    Storage::Close();
    CHECK(Preferences::GetInt("number") == -5);
    CHECK(Preferences::GetFloat("real") == 3.0f);
    // A value of another kind isn't converted; the caller's default comes back, even for the text
    // "12".
    CHECK(Preferences::GetInt("real", 8) == 8);
    CHECK(Preferences::GetInt("text", 8) == 8);
    CHECK(Preferences::GetText("number", "default") == "default");
    CHECK_FALSE(Preferences::Has("gone"));
    Preferences::DeleteAll();
    Storage::Close();
    CHECK_FALSE(Preferences::Has("number"));
}

TEST_CASE("All tables can be replaced by those of another file or kept as they were") {
    Database::Open("shipped.db");
    Database::CreateTable<Card>();
    Database::Execute("INSERT INTO Card (ID, NAME) VALUES (10000, 'shipped')");
    Database::Execute("CREATE TABLE Club (ID INT PRIMARY KEY, 'INDEX' INT)");
    // An INT key, unlike INTEGER, isn't the row id in SQLite, so a plain read can give 7 before 3.
    // A copy sorted by key would lose that order.
    Database::Execute("INSERT INTO Club VALUES (7, 1), (3, 2)");
    Database::Execute("CREATE INDEX ClubIndex ON Club (\"INDEX\")");
    // Ends the work on this file; the calls below go to the ordinary save.
    Storage::Close();
    Preferences::SetInt("number", 1);
    Database::CreateTable<Card>();
    Database::Insert(Card{0, "own"});
    Database::Execute("CREATE TABLE Old (ID)");
    {
        Transaction transaction;
        Database::ReplaceAll("shipped.db");
        // The player's own table is gone inside the transaction and returns when it ends without a
        // commit. The name is found in either case.
        CHECK_FALSE(Database::TableExists("old"));
    }
    CHECK(Database::TableExists("old"));
    CHECK(Database::Scalar<std::string>("SELECT NAME FROM Card") == "own");
    Storage::CommitFrame();

    // The second round replaces tables whose first replacement isn't committed yet. Both get
    // 10001, one after the shipped 10000, because the first round's card is thrown away.
    for (int i = 0; i < 2; i++) {
        Database::ReplaceAll("shipped.db");
        Card card;
        Database::Insert(card);
        CHECK(card.ID == 10001);
        CHECK(Database::Query<Club>("SELECT * FROM Club").at(0).ID == 7);  // in the order they were inserted
        if (i == 1) Storage::CommitFrame();
    }
    Storage::Close();
    // Replacing the tables leaves the preferences alone.
    CHECK(Preferences::GetInt("number") == 1);
    CHECK(Database::Column<std::string>("SELECT NAME FROM Card") == std::vector<std::string>{"shipped", "none"});
    CHECK(Database::Scalar<int>("SELECT COUNT(*) FROM sqlite_master WHERE name = 'ClubIndex'") == 1);
    CHECK_THROWS_AS(Database::ReplaceAll("missing.db"), DatabaseError);
}

TEST_CASE("A damaged save is moved aside") {
    // Fills the save with bytes that are no database before the first access opens it.
    std::ofstream("game.bytes") << std::string(5000, 'x');
    Preferences::SetInt("number", 1);
    Storage::Close();
    CHECK(Preferences::GetInt("number") == 1);
    CHECK(std::filesystem::file_size("game.bytes.damaged") == 5000);
    // A file opened by name is reported as damaged instead of being moved aside.
    CHECK_THROWS_AS(Database::Open("game.bytes.damaged"), DatabaseError);
}
