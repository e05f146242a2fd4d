/*
 * Covers the two ways in which players leave the squad for a gain: a sale, which credits training
 * experience, and a merge, which turns four cards into one. The rating rules are checked on bare
 * cards made by Rated; the rest runs on a database with a real deck that MakeSquad sets up. State
 * condenses that data into a string, so a refused action can be shown to have changed nothing. The
 * last case interrupts both actions and checks that cards and experience still add up.
 */
#include <doctest/doctest.h>

#include "gameplan/DeckDataSaveLoad.h"
#include "players/merge/MergeLogic.h"
#include "players/sale/SellLogic.h"
#include "players/squad/SquadSort.h"
#include "state/preferences/ProfilePreferences.h"
#include "state/session/DeckPrefers.h"
#include "tests/fixtures/GameData.h"
#include "tests/storage/KillTest.h"

namespace {
using Refusal = MergeLogic::Refusal;

Footballer Rated(int ovr, const char* position = "CB") {
    Footballer card;
    card.OVR = ovr;
    card.POSITION = position;
    return card;
}

// The starting squad with its deck, and then these players of the transfer pool, who stay outside the line-up.
std::vector<Footballer> MakeSquad(int ovr, int count) {
    // The starting squad is picked and lined up before anyone is added. The later players
    // therefore stay out of the line-up, which a sale or a merge demands of its cards.
    FootballerRepository::PickUpOriginal();
    DeckDataSaveLoad::AutoPickFirstTime();
    std::vector<Footballer> added;
    for (const TransferPool8Use& row : TransferPool8Repository::GetListPlayerByOVR(ovr)) {
        if (std::ssize(added) == count) break;
        const int id = FootballerRepository::AddPlayerToFootballerTable(PlayerRepository::GetPlayerWithID(row.ID).value(), 1, false);
        // The card is read back by the returned id instead of row.ID, because a player can get a
        // card id that differs from his catalogue id.
        added.push_back(FootballerRepository::GetFootballerInDbByID(id).value());
    }
    return added;
}

// All that a sale or merge touches.
std::string State() {
    // Compared as text before and after an action. Row counts of the side tables reveal rows left
    // behind or lost, and the reserves are written in deck order, so a mere reordering shows as
    // well. A table that a sale or merge newly writes to belongs in this list.
    std::string text;
    for (const int id : FootballerRepository::GetListIDInTeam()) text += std::to_string(id) + " ";
    for (const char* table : {"FOOTBALLERTEAMROLE", "AbilityUse", "PlayersUse", "Information", "PositionAttributeUse"})
        text += "| " + std::to_string(Database::Scalar<int>(std::string("SELECT COUNT(*) FROM ") + table));
    for (const int xp : ProfilePreferences::GetTrainingXp()) text += " x" + std::to_string(xp);
    const DeckData deck = DeckPrefers::GetDeckData(1).value();
    for (const auto& player : deck.ListReserves) text += " r" + std::to_string(player->_id);
    for (const int id : {15, 22}) text += " m" + std::to_string(MainMissionRepository::GetMainMissionByID(id)->COMPLETED);
    return text;
}

// Holds the bench as well as the eleven on the pitch, since LineUpIds gets both lists.
std::vector<int> Starters() {
    const auto deck = DeckPrefers::GetDeckData(1).value();
    return SquadSort::LineUpIds(deck.ListMain, deck.ListSub);
}
}  // namespace

TEST_CASE("a sold player brings experience by his rating") {
    const std::pair<int, int> values[]{{20, 1}, {59, 1}, {80, 182}, {100, 1680}, {101, 1634}, {119, 3686}, {140, 3686}};
    for (const auto& [ovr, value] : values) CHECK(SellLogic::GetSellValue(ovr) == value);
    // The result is summed by group of positions: CB 80 brings 182, the two AMF cards 2 + 1 = 3,
    // and CF 75 brings 46. The first group has no card here and stays 0.
    CHECK(SellLogic::GetExperience({Rated(80, "CB"), Rated(75, "CF"), Rated(60, "AMF"), Rated(59, "AMF")}) ==
          SellLogic::Experience{0, 182, 3, 46});
}

TEST_CASE("a merge is rated by its cards within the bounds of its tier") {
    // An expected -1 stands for no result, as with the card rated 100. In tier 1 four cards of 80
    // give only 73, the tier's upper bound, while four of 65 give 68.
    struct {
        int type;
        std::vector<int> cards;
        int expected;
    } cases[]{{1, {65, 65, 65, 65}, 68}, {3, {75, 75, 75, 75}, 78}, {3, {84, 84, 84, 84}, 84}, {1, {80, 80, 80, 80}, 73},
              {2, {70, 70, 70, 70}, 74}, {2, {76, 75, 74, 73}, 77}, {3, {99, 99, 99, 100}, -1}};
    for (const auto& c : cases) {
        std::vector<Footballer> cards;
        for (const int ovr : c.cards) cards.push_back(Rated(ovr));
        CHECK(MergeLogic::RandomOvrCard(c.type, cards).value_or(-1) == c.expected);
    }
}

TEST_CASE("a sale takes the players and credits their experience") {
    GameData data;
    const auto added = MakeSquad(70, 3);
    const auto before = ProfilePreferences::GetTrainingXp();
    const SellLogic::Experience experience = SellLogic::GetExperience(added);
    REQUIRE(SellLogic::Sell(added));
    int sum = 0;
    for (std::size_t group = 0; group < 4; group++) {
        CHECK(ProfilePreferences::GetTrainingXp()[group] == before[group] + experience[group]);
        sum += experience[group];
    }
    CHECK(sum == 3 * 16);
    // The main mission counts the experience gained, the daily one the sales: three players sold
    // at once count as 1.
    CHECK(MainMissionRepository::GetMainMissionByID(MainMissions::ExpOfSales)->COMPLETED == sum);
    CHECK(DailyEventMissionRepository::GetDailyMissionById(DailyEventMissions::Sales)->COMPLETED == 1);
    for (const Footballer& player : added) CHECK_FALSE(FootballerRepository::IsFootballerIDExist(player.ID));

    // Neither sold twice nor together with a starter.
    const std::string now = State();
    CHECK_FALSE(SellLogic::Sell(added));
    auto mixed = FootballerRepository::GetListFootballer();
    std::erase_if(mixed, [](const Footballer& player) { return SquadSort::IsIn(Starters(), player.ID); });
    // Everybody in the line-up has been taken out before, so this one player is the sole reason
    // for a refusal. The free players in the list must not be sold either.
    mixed.push_back(FootballerRepository::GetFootballerInDbByID(Starters()[5]).value());
    CHECK_FALSE(SellLogic::Sell(mixed));
    CHECK(State() == now);
}

TEST_CASE("a merge gives one new player for four") {
    GameData data;
    const auto added = MakeSquad(76, 8);
    const std::vector<Footballer> four(added.begin(), added.begin() + 4);
    const int size = static_cast<int>(FootballerRepository::GetListFootballer().size());
    const MergeLogic::Result result = MergeLogic::Merge(3, four);
    REQUIRE(result.refusal == Refusal::None);
    const Footballer card = FootballerRepository::GetFootballerInDbByID(result.cardId).value();
    CHECK(card.OVR == 78);
    CHECK(card.IDORIGIN == result.playerId);
    // Four cards go and one comes, so the squad shrinks by three.
    CHECK(FootballerRepository::GetListFootballer().size() == static_cast<std::size_t>(size - 3));
    CHECK(DeckPrefers::GetDeckData(1)->ListReserves.back()->_id == result.cardId);
    CHECK(MainMissionRepository::GetMainMissionByID(MainMissions::Merges)->COMPLETED == 1);

    // Drawn again, the same player becomes a card of his own, and that one stands in the deck.
    Database::Execute("DELETE FROM TransferPool8Use WHERE OVR = 78 AND ID <> ?", result.playerId);
    const MergeLogic::Result again = MergeLogic::Merge(3, {added.begin() + 4, added.end()});
    CHECK(again.playerId == result.playerId);
    CHECK(again.cardId > FootballerRepository::LastCatalogueId);
    CHECK(DeckPrefers::GetDeckData(1)->ListReserves.back()->_id == again.cardId);
}

TEST_CASE("a merge that is refused changes nothing") {
    GameData data;
    auto four = MakeSquad(76, 4);
    std::string before = State();
    // Reads four and before by reference, so each call sees the changes made since the last one.
    const auto refused = [&](Refusal why) {
        CHECK(MergeLogic::Merge(3, four).refusal == why);
        CHECK(State() == before);
    };
    // Four cards of 76 ask for a 78 in this tier, and the pool has none left.
    Database::Execute("DELETE FROM TransferPool8Use WHERE OVR = 78");
    refused(Refusal::NoPlayer);
    four[2].OVR = 100;  // has no points
    refused(Refusal::NoPlayer);
    four[2] = FootballerRepository::GetFootballerInDbByID(Starters()[0]).value();
    refused(Refusal::NotFree);
    four.erase(four.begin() + 2);
    for (int i = 0; i < 5; i++) FootballerRepository::RemoveFootballer(Starters()[i]);
    // Removing players changes the state by itself, so the reference must be taken anew before the
    // next refusal.
    before = State();
    refused(Refusal::TooFew);
}

TEST_CASE("a kill during a sale or a merge loses no card and no experience") {
    {
        GameData data;
        MakeSquad(76, 16);
        // Closes the storage with the finished squad in it, so that the runs below start from
        // saved data.
        Storage::Close();
    }
    KillAndCheck(
        10, 80,
        [](const std::function<void()>& begin) {
            Storage::SetFolder(".");
            GameData data;
            std::vector<Footballer> free = FootballerRepository::GetListFootballer();
            // The new cards of a merge are rated 78 and the list is taken once, so no card is used
            // twice.
            std::erase_if(free, [](const Footballer& player) { return player.OVR != 76; });
            begin();
            // Each round uses six cards, two sold and four merged. Committing after each action
            // keeps them apart, so a kill can fall between a sale and the merge that follows it.
            for (auto at = free.begin(); free.end() - at >= 6; at += 6) {
                SellLogic::Sell({at, at + 2});
                Storage::CommitFrame();
                MergeLogic::Merge(3, {at + 2, at + 6});
                Storage::CommitFrame();
            }
        },
        [] {
            GameData data;
            const Ints xp = ProfilePreferences::GetTrainingXp();
            // Experience beyond the 50 that the squad starts with tells how many cards of 76 were
            // sold.
            const int sold = (std::accumulate(xp.begin(), xp.end(), 0) - 50) / SellLogic::GetSellValue(76);
            const int merged = MainMissionRepository::GetMainMissionByID(MainMissions::Merges)->COMPLETED;
            // Starts from 24 players and the 16 added. One sale of two and one merge, for example,
            // must leave 40 - 2 - 3 = 35. A sale that credited experience but kept its cards, or
            // the reverse, would break the sum.
            CHECK(std::ssize(FootballerRepository::GetListFootballer()) == 24 + 16 - sold - 3 * merged);
            Storage::Close();
        });
}
