/*
 * Checks the opponents' line-ups before a match: the made-up managers have to fill their arenas
 * with rising strength, and foreign text has to come out of ForeignLineUp playable or not at all.
 * Both tests keep a GameData alive while they read line-ups.
 */
#include <doctest/doctest.h>

#include "backend/MadeUpManagers.h"
#include "base/Utf8.h"
#include "ranking/rules/ArenaConfig.h"
#include "ranking/rules/ForeignLineUp.h"
#include "storage/JsonFields.h"
#include "tests/fixtures/GameData.h"

TEST_CASE("Ranking: every made-up manager can be played against, and each arena is stronger than the one below") {
    const GameData data;
    std::array<int, ArenaConfig::count> members{}, strength{};
    std::set<std::string> names;
    for (const MadeUpManager& manager : MadeUpManagers::All()) {
        CAPTURE(manager.UserId);
        CHECK(Utf16Length(manager.national) <= 15);
        CHECK(names.insert(manager.nameUser).second);
        members.at(manager.arena)++;
        strength.at(manager.arena) += manager.collectiveStrength;
        CHECK(ForeignLineUp::IsPlayable(MadeUpManagers::LineUp(manager.UserId).value()));
    }
    for (int arena = 0; arena < ArenaConfig::count; arena++) {
        CHECK(members[arena] == ArenaConfig::Of(arena).roomSize);
        // Averages are compared, because rooms may differ in size and sums would then mislead. The
        // division drops fractions, so the lead must show in whole points.
        if (arena > 0) CHECK(strength[arena] / members[arena] > strength[arena - 1] / members[arena - 1]);
    }
    CHECK_FALSE(MadeUpManagers::LineUp("../managers/all"));
}

TEST_CASE("Ranking: a line-up from outside is repaired, or refused") {
    const GameData data;
    // change spoils one thing in a fresh copy of the same line-up, which then goes through JSON as
    // foreign text would. The duplicate gets _id 10000 and keeps its former _id in idOrigin, so
    // its player can be found; with 10001 in both, nobody can.
    const struct {
        const char* what;
        void (*change)(DeckDataRanking&);
        bool isPlayable;
    } cases[] = {
        {"no bench", [](DeckDataRanking& deck) { deck.ListSub.clear(); }, true},
        {"a duplicate", [](DeckDataRanking& deck) { deck.ListSub[0]->idOrigin = std::exchange(deck.ListSub[0]->_id, 10000); }, true},
        {"a duplicate of nobody", [](DeckDataRanking& deck) { deck.ListMain[0]->idOrigin = deck.ListMain[0]->_id = 10001; }, false},
        {"ten starters", [](DeckDataRanking& deck) { deck.ListMain.pop_back(); }, false},
        {"an empty slot", [](DeckDataRanking& deck) { deck.ListMain[3] = nullptr; }, false},
        {"formation", [](DeckDataRanking& deck) { deck.formation = 28; }, false},
        {"role", [](DeckDataRanking& deck) { deck.ListMain[1]->roleInPitch = 13; }, false},
        {"condition", [](DeckDataRanking& deck) { deck.ListSub[1]->condition = 5; }, false},
        {"star rank", [](DeckDataRanking& deck) { deck.ListMain[2]->type = 8; }, false}};
    for (const auto& [what, change, isPlayable] : cases) {
        CAPTURE(what);
        DeckDataRanking deck = MadeUpManagers::LineUp("rival-1").value();
        change(deck);
        CHECK(ForeignLineUp::Read(Json::WriteFields(deck)).has_value() == isPlayable);
    }
    for (const char* text : {"", "null", "[]", "{", R"({"ListMain":7})"}) CHECK_FALSE(ForeignLineUp::Read(text));
    // The line break is dropped and the name cut to 30 characters: 8 of "Twolines" and 22 of the
    // 500 x.
    CHECK(ForeignLineUp::Name("Two\nlines" + std::string(500, 'x')) == "Twolines" + std::string(22, 'x'));
    CHECK_FALSE(ForeignLineUp::Player(0));
}
