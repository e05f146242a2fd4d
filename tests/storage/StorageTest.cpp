/*
 * Kills a trading child process at random moments and checks in the parent that what is left on
 * disk agrees with itself; a second case watches the size of the log file to see when preferences
 * are written. Trade changes the coins, a preference, and the cards, rows of a table, within one
 * frame, so coins plus the prices of all cards held must stay equal to money.
 */
#include <doctest/doctest.h>

#include "storage/Database.h"
#include "storage/File.h"
#include "storage/Json.h"
#include "storage/Preferences.h"
#include "storage/Storage.h"
#include "tests/storage/KillTest.h"

namespace {
struct Card {
    int ID = 0;
    int PRICE = 0;
    RECORD(Card, ID, PRICE)
    TABLE("Card", AUTOKEY(ID))
};
// The same day stands before and after the pages, so a file that was written only in part would
// show.
struct Diary {
    int first = 0;
    std::vector<int> pages;
    int last = 0;
    RECORD(Diary, first, pages, last)
};
constexpr int money = 1'000'000;

// Buys and sells cards, one deal a frame, and writes a new diary after each.
void Trade(const std::function<void()>& begin) {
    Database::CreateTable<Card>();
    for (int day = 1;; day++) {
        const int price = Random("trade").Between(1, 1000);
        const bool isSelling = Random("trade").Chance(0.4);
        const std::optional<Card> card = Database::First<Card>("SELECT * FROM Card ORDER BY ID DESC");
        // Without a card to sell the deal is a purchase, so this condition must match the one
        // below. From 1'000'000 coins a card bought for 300 leaves 999'700, and its sale brings
        // the 300 back.
        Preferences::SetInt("coins", Preferences::GetInt("coins", money) + (isSelling && card ? card->PRICE : -price));
        if (isSelling && card)
            Database::Delete(*card);
        else
            Database::Insert(Card{0, price});
        Storage::CommitFrame();
        if (day == 1) begin();
        Json::Save("diary.json", Diary{day, std::vector<int>(static_cast<std::size_t>(day % 50) * 100, day), day});
    }
}
}  // namespace

TEST_CASE("Money and cards never part when the program is killed") {
    int deals = 0;
    KillAndCheck(40, 30, Trade, [&] {
        if (Database::TableExists("Card")) {
            CHECK(Preferences::GetInt("coins", money) + Database::Scalar<int>("SELECT SUM(PRICE) FROM Card") == money);
            // SQLite keeps the highest key ever given here, so cards that were sold since still
            // count as deals.
            deals = Database::Scalar<int>("SELECT seq FROM sqlite_sequence");
        }
        // This has to come before the early return, since the next child may be forked only when
        // this process has no storage file open.
        Storage::Close();
        if (!std::filesystem::exists("diary.json")) return;
        const auto diary = Json::Load<Diary>("diary.json");
        CHECK(diary->first == diary->last);
        CHECK(diary->pages == std::vector<int>(static_cast<std::size_t>(diary->first % 50) * 100, diary->first));
    });
    CHECK(deals > 20);  // the kills came in the middle of trading
}

TEST_CASE("Preferences alone are saved every few seconds or when a flush is asked for") {
    const auto logged = [] { return std::filesystem::exists("game.bytes-wal") ? std::filesystem::file_size("game.bytes-wal") : 0; };
    Preferences::SetInt("number", 1);
    Storage::CommitFrame();
    // A frame that changed nothing but a preference leaves the log empty; it grows only after the
    // flush and the next commit.
    CHECK(logged() == 0);
    Preferences::Flush();
    Storage::CommitFrame();
    CHECK(logged() > 0);
}
