/*
 * Follows a footballer's card through the database: seeding a new squad, adding a player once or
 * again, training, removing and restoring him, then the random draws for team roles and match
 * conditions. The tests that need tables start with their own GameData, so each sets up the cards
 * it works on. AddCard puts a player in the squad and reports the id his card got, Count shows
 * which tables hold rows for that id, and the Ability helpers turn rows into text so that whole
 * rows can be compared.
 */
#include <doctest/doctest.h>

#include "data/lineup/PlayerFormationAdapter.h"
#include "data/players/FootballerAdapter.h"
#include "data/players/TeamRoleAdapter.h"
#include "data/tables/TrainingLogic.h"
#include "state/session/DeckPrefers.h"
#include "state/session/LocalCachingHome.h"
#include "tests/fixtures/GameData.h"

namespace {
constexpr int known = 3457;  // a player of some club

// SQL can bind a value but not a table name, so the table is joined into the text and only the id
// is a parameter. Pass table names that are written in the tests.
int Count(const std::string& table, int id) { return Database::Scalar<int>("SELECT COUNT(*) FROM " + table + " WHERE ID = ?", id); }

// The returned id can differ from the one passed in: a player who already has a card gets a
// duplicate with a new id. An id without a row ends the test through value().
int AddCard(int id) {
    FootballerRepository::AddPlayerToFootballerTable(PlayerRepository::GetPlayerUseWithID(id).value(), 3, false);
    // The id is read from the last card of the list, which works only while the newest card is
    // listed last.
    return FootballerRepository::GetListFootballer().back().ID;
}

// Every column as text, to compare rows.
std::string Text(const auto& row) {
    // The visitor picks its branch by what compiles for the value: numbers go through to_string,
    // strings are appended as they are, and another type adds nothing. The bar after each value
    // keeps 1 and 23 from reading like 12 and 3.
    std::string text;
    for (const auto& field : row.Description().fields)
        std::visit(
            [&](const auto& value) {
                if constexpr (requires { std::to_string(value); })
                    text += std::to_string(value) + "|";
                else if constexpr (requires { text += value; })
                    text += value + "|";
            },
            field.type->Get(field.In(&row)));
    return text;
}

// This text is compared with the one from Ability, so both rows must have the same columns in the
// same order.
std::string ShippedAbility(int id) { return Text(AbilityRepository::GetAbilityInFromAbility(id).value()); }
std::string Ability(int id) { return Text(AbilityRepository::GetAbilityInDbByIndex(id).value()); }
}  // namespace

TEST_CASE("A new game can be seeded twice") {
    GameData data;
    // The second run shows that seeding replaces the squad: if it added to the old rows, the sizes
    // below would no longer match.
    for (int run = 0; run < 2; run++) {
        FootballerRepository::PickUpOriginal();
        const auto squad = FootballerRepository::GetListFootballer();
        const auto starting = PlayerRepository::GetListPlayerByTeamId(-1);
        // The loop uses one index for both lists, so unequal sizes have to stop the test here.
        REQUIRE(squad.size() == starting.size());
        CHECK(FootballerTeamRoleRepository::GetListFootballerTeamRoles().size() == squad.size());
        for (std::size_t i = 0; i < squad.size(); i++) {
            const Footballer& card = squad[i];
            CHECK(card.ID == starting[i].ID);
            // Affection isn't fixed, so only its bounds are checked: cards 0 to 10 lie from 6 to
            // 8, the later ones from 1 to 4.
            CHECK(card.AFFECTION >= (i < 11 ? 6 : 1));
            CHECK(card.AFFECTION <= (i < 11 ? 8 : 4));
            CHECK(card.TEAMSPIRIT == 5);
            CHECK(card.Param1 == 100);
        }
    }
    // Read after both runs, because seeding again must neither add to the mission's count nor
    // change its status.
    const MainMission squadSize = MainMissionRepository::GetMainMissionByID(MainMissions::SquadSize).value();
    CHECK(squadSize.COMPLETED == 24);
    CHECK(squadSize.STATUS == 0);
}

TEST_CASE("A card added again gets an id and rows of its own") {
    GameData data;
    const int first = AddCard(known);
    const int second = AddCard(known);
    // The first card is trained before the third is added. The check of OVR below then proves that
    // a duplicate starts from the shipped player and not from the trained card.
    AbilityUse::Skills plus{};
    plus.fill(2);
    AbilityRepository::UpdateAbilityNew(FootballerRepository::GetFootballerInDbByID(first).value(), plus);
    const int third = AddCard(known);
    const int fromDuplicate = AddCard(second);
    CHECK(first == known);
    CHECK(second > 10000);
    CHECK(third == second + 1);
    // A duplicate of a duplicate takes the next number too: if second is 10001, third is 10002 and
    // this one is 10003.
    CHECK(fromDuplicate == third + 1);

    const PlayersUse shipped = PlayerRepository::GetPlayerWithID(known).value();
    for (const int id : {second, third, fromDuplicate}) {
        const Footballer card = FootballerRepository::GetFootballerInDbByID(id).value();
        // The origin is the shipped player even for the card made from a duplicate, so origins
        // don't form a chain.
        CHECK(card.IDORIGIN == known);
        CHECK(card.OVR == shipped.OVR);
        for (const char* table : {"PlayersUse", "AbilityUse", "PositionAttributeUse", "Information", "FOOTBALLERTEAMROLE"})
            CHECK_MESSAGE(Count(table, id) == 1, table);
    }

    FootballerRepository::RemoveFootballer(second);
    // Removing a card that is already gone must do nothing, and above all must not touch the other
    // duplicates of the same player.
    FootballerRepository::RemoveFootballer(second);
    for (const char* table : {"Footballer", "PlayersUse", "AbilityUse", "PositionAttributeUse", "Information", "FOOTBALLERTEAMROLE"})
        CHECK_MESSAGE(Count(table, second) == 0, table);
    CHECK(Count("Footballer", third) == 1);
}

TEST_CASE("Training raises a card and removing it takes the training back") {
    GameData data;
    DeckPrefers::SaveDeckData({});
    AddCard(known);
    DeckData deck;
    // The card goes into both the saved deck and the cached reserves, since removing it later has
    // to clear it from both.
    deck.ListReserves = LocalCachingHome::ListReverseFootballer = {
        PlayerFormationAdapter::ConvertToPlayerFormation(FootballerRepository::GetFootballerInDbByID(known).value())};
    DeckPrefers::SaveDeckData(deck);

    const Footballer before = FootballerRepository::GetFootballerInDbByID(known).value();
    AbilityUse::Skills plus{};
    plus.fill(3);
    // One call counts as one level, however much each skill gains: plus holds 3 for each skill,
    // yet LEVEL goes up by 1.
    AbilityRepository::UpdateAbilityNew(before, plus);
    const Footballer after = FootballerRepository::GetFootballerInDbByID(known).value();
    const AbilityUse ability = AbilityRepository::GetAbilityInDbByIndex(known).value();
    const PositionAttributeUse ratings = PositionAttributeRepository::GetPositionAttributeByID(known).value();
    CHECK(after.OVR > before.OVR);
    CHECK(after.LEVEL == before.LEVEL + 1);
    // The rating is kept in several places: the card, the rating for its position, the player in
    // use and the deck. Training has to change them together, or screens that read different ones
    // would disagree.
    CHECK(after.OVR == ratings.GetValue(after.POSITION));
    CHECK(after.OVR == PlayerRepository::GetPlayerUseWithID(known)->OVR);
    CHECK(after.OVR == DeckPrefers::GetDeckData()->ListReserves.at(0)->_attribute);
    CHECK(ability.ATTACKING == (ability.OFFENSIVEAWARENESS + ability.FINISHING + ability.KICKINGPOWER) / 3);

    // This card has the player's own id, so removing it resets his rows and keeps them. A
    // duplicate's rows are deleted instead, as the test above checks.
    FootballerRepository::RemoveFootballer(known);
    CHECK(Ability(known) == ShippedAbility(known));
    CHECK(PlayerRepository::GetPlayerUseWithID(known)->OVR == before.OVR);
    CHECK(Count("Information", known) == 1);
    CHECK(DeckPrefers::GetDeckData()->ListReserves.empty());
    CHECK(LocalCachingHome::ListReverseFootballer.empty());
}

TEST_CASE("A restored card has its saved training again") {
    GameData data;
    const PlayersUse player = PlayerRepository::GetPlayerWithID(known).value();
    AddCard(known);
    AbilityUse trained = AbilityRepository::GetAbilityInDbByIndex(known).value();
    // The expected row is built by hand from the untrained one, with the training of levels 1, 2
    // and 3 added up. That matches the saved level of 3 below.
    for (int level = 1; level <= 3; level++) trained.AddToSkills(TrainingLogic::GetListTrainByPosition(player.POSITION, level));
    // The group values are derived from the skills, so they must be worked out again before the
    // row is compared.
    trained.UpdateGroups();
    const int duplicate = AddCard(known);

    // Reloading drops the rows of duplicates. With the cards and team roles deleted as well, the
    // restore below starts without any card.
    HandleTableAfterLoad::ReLoad5Table();
    CHECK(Count("PlayersUse", duplicate) == 0);
    FootballerRepository::DeleteTable();
    FootballerTeamRoleRepository::DeleteTable();
    PlayerFormation saved;
    saved.level = 3;
    saved._position = player.POSITION;
    FootballerRepository::AddPlayerToFootballerTableForSaveLoadData(player, saved, 2, 1, "1010000000");

    const Footballer card = FootballerRepository::GetFootballerInDbByID(known).value();
    CHECK(card.LEVEL == 3);
    CHECK(card.Param1 == 0);
    CHECK(Ability(known) == Text(trained));
    CHECK(FootballerTeamRoleRepository::GetFootballerTeamRoleByID(known)->POINT == "1010000000");
    // Duplicates are numbered on, whatever was rebuilt.
    CHECK(AddCard(known) == duplicate + 1);
}

TEST_CASE("A card is added whole or not at all") {
    GameData data;
    PlayersUse player = PlayerRepository::GetPlayerWithID(known).value();
    // Without this table the add fails partway. The missing team role row below shows that nothing
    // of the card stays behind.
    Database::Execute("DROP TABLE Footballer");
    CHECK_THROWS(FootballerRepository::AddPlayerToFootballerTable(player, 1, false));
    Database::CreateTable<Footballer>();
    CHECK(Count("FOOTBALLERTEAMROLE", known) == 0);
    // The player now has a card, so the next add would make a duplicate. It fails at the team
    // role, and no id of a duplicate may be left in Information.
    AddCard(known);
    Database::Execute("DROP TABLE FOOTBALLERTEAMROLE");
    CHECK_THROWS(AddCard(known));
    CHECK(Database::Scalar<int>("SELECT MAX(ID) FROM Information") < 10000);
}

TEST_CASE("Campaign clubs line up the players of their base club") {
    // Up to 260 a club stands for itself. The pairs above that fit blocks of 230 clubs that start
    // again at 1: 261 to 490 is the first block, so 490 gives 490 - 260 = 230 and 491 gives 1.
    for (const auto& [club, catalogue] : {std::pair{-1, -1}, {260, 260}, {261, 1}, {490, 230}, {491, 1}, {950, 230}, {951, 1}, {1180, 230}})
        CHECK(PlayerRepository::CatalogueTeamId(club) == catalogue);
}

TEST_CASE("A joining card draws its team role by rank") {
    GameData data;
    std::set<int> types;
    for (int id = 0; id <= 16; id++) {
        PlayersUse player;
        player.TEAMROLEID = id;
        const TeamRole role = TeamRoleRepository::GetTeamRoleInDbByIndex(id).value();
        const FootballerTeamRole row = TeamRoleAdapter::ConvertToTeamRoleByAddNew(player, 7);
        REQUIRE(row.POINT.size() == 10);
        types.insert(row.TYPE);
        // POINT is five pairs of digits. The role's four digits come after TYPE - 2 drawn pairs:
        // with TYPE 5 three pairs fill places 0 to 5 and PERSONALITY fills 6 to 9, with TYPE 2 it
        // stands at the front.
        const int drawn = id == 0 ? 0 : role.TYPE - 2;
        if (id == 0)
            CHECK(row.POINT == "0000000000");
        else
            CHECK(row.POINT.substr(static_cast<std::size_t>(2 * drawn), 4) == role.PERSONALITY);
        for (int pair = 0; pair < drawn; pair++) {
            // A drawn pair has exactly one of its two digits set, so neither "00" nor "11" may
            // appear before the role's own digits.
            const std::string digits = row.POINT.substr(static_cast<std::size_t>(2 * pair), 2);
            CHECK((digits == "01" || digits == "10"));
        }
    }
    CHECK(types == std::set{1, 2, 3, 4, 5});
}

TEST_CASE("A match condition follows the chances of its grade") {
    std::array<int, 5> drawn{};
    // The result is used as an index, so it has to stay from 0 to 4. The counts become shares
    // below: a chance of 0.38 means about 7600 of the 20000 draws.
    for (int i = 0; i < 20000; i++) drawn[FootballerAdapter::GetConditionRandom(4)]++;
    const std::array expected{0.10, 0.38, 0.01, 0.31, 0.20};
    for (std::size_t grade = 0; grade < 5; grade++) CHECK(drawn[grade] / 20000.0 == doctest::Approx(expected[grade]).epsilon(0.15));
    // There is no grade 5, and asking for it throws instead of falling back to a neighbouring
    // grade.
    CHECK_THROWS(FootballerAdapter::GetConditionRandom(5));
}
