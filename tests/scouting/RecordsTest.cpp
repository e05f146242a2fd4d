/*
 * Checks what scouting writes to its two JSON files and how it reads them back when keys are
 * missing, null or cut off. The cases write a file, let the data manager load it as at the start
 * of the game, and look at the result. The last case is about the date kept with the wishlist.
 */
#include <doctest/doctest.h>

#include "storage/SavedFiles.h"
#include "tests/scouting/Scouts.h"

TEST_CASE("Scouting: the two files keep their keys") {
    const Scouts scouts;
    const auto compact = [](const char* file) {
        // Throws if the file is missing, so a file that was never written fails the case. Blanks
        // are removed inside strings as well, so the expected texts contain none.
        std::string text = SavedFiles::Read(file).value();
        std::erase_if(text, [](char c) { return std::isspace(static_cast<unsigned char>(c)); });
        return text;
    };
    CHECK(compact("TotalContactUsed.json") ==
          R"({"StandardContact":[0,0],"SilverContact":[0,0],"GoldContact":[0,0],"PlatinumContact":[0,0],"BannerContact":[0,0],)"
          R"("BannerContactLegend1":[0,0],"BannerContactLegend2":[0,0],"FavoritePlayer":{"lastTimeReset":"","TotalTicketUse":0,)"
          R"("IdPlayerSilver_1":0,"IdPlayerSilver_2":0,"IdPlayerSilver_3":0}})");
    Data().HISTORY_GACHA().ListHistoryGold = {{"Zavo", "then"}};
    Data().SaveHistoryGacha();
    CHECK(compact("HistoryGacha.json") ==
          R"({"ListHistoryStandard":[],"ListHistorySilver":[],"ListHistoryGold":[{"NamePlayer":"Zavo","TimeScout":"then"}],)"
          R"("ListHistoryBanner":[],"ListHistoryPlatinum":[],"ListHistoryBannerLegend1":[],"ListHistoryBannerLegend2":[]})");
}

TEST_CASE("Scouting: an older file keeps what it has, and a damaged one doesn't stop the draws") {
    const Scouts scouts;
    SavedFiles::Write("TotalContactUsed.json", R"({"GoldContact":[7,42],"SilverContact":null,"BannerContact":[3],
                                                  "FavoritePlayer":{"TotalTicketUse":31,"IdPlayerSilver_1":987654}})");
    SavedFiles::Write("HistoryGacha.json", R"({"ListHistoryGold":[{"NamePlayer":"Zavo"}]})");
    Data().InitOnStartGame();
    // A null and a missing key both give {0, 0}, and a list that is too short is filled up with 0,
    // so [3] becomes {3, 0}.
    CHECK(std::vector{Used().GoldContact, Used().SilverContact, Used().BannerContact, Used().BannerContactLegend1} ==
          std::vector<TotalContactUsed::Counters>{{7, 42}, {0, 0}, {3, 0}, {0, 0}});
    // After 31 draws the first two places are open, and the third lacks 19 of its 50.
    CHECK(std::vector{Wishlist::PullsToUnlock(0), Wishlist::PullsToUnlock(1), Wishlist::PullsToUnlock(2)} == std::vector{0, 0, 19});
    CHECK(Wishlist::Players().empty());  // the catalogue doesn't know him
    CHECK(Data().HISTORY_GACHA().ListHistoryGold.size() == 1);
    // Loading also writes the file anew, with the keys that it lacked.
    CHECK(SavedFiles::Read("HistoryGacha.json")->find("ListHistoryBannerLegend2") != std::string::npos);

    for (const char* file : {"TotalContactUsed.json", "HistoryGacha.json"}) SavedFiles::Write(file, "{\"Gold");
    Data().InitOnStartGame();
    CHECK(Used().GoldContact == TotalContactUsed::Counters{0, 0});
    Reward{.gold = 1}.Pay();
    CHECK(scouts.With(ContactTypeEnum::Gold_Contact).Scout(1));
}

TEST_CASE("Scouting: without the server's time the wishlist stays as it is") {
    const Scouts scouts;
    Wishlist::ResetListFavorite();
    CHECK_FALSE(Used().FavoritePlayer.lastTimeReset.empty());  // or the first answer would take away what is drawn until then
    // The saved day is long past, but without a time to compare it with, the favourite has to
    // stay.
    Used().FavoritePlayer = {"06/15/2023 10:00:00", 12, 7964};
    Wishlist::ResetListFavorite();
    CHECK(IdsOf(Wishlist::Players()) == std::vector{7964});
}
