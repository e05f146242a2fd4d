/*
 * Writes records to JSON text, reads them back and compares both with exact literals, first in
 * memory and then through a file on disk. Player and Deck cover the awkward shapes: an optional
 * list, shared pointers that may be null, maps keyed by number and by text, and a computed value.
 * The last case damages its file on purpose and depends on the order of its calls.
 */
#include <doctest/doctest.h>

#include "storage/File.h"
#include "storage/Json.h"

namespace {
struct Player {
    int _id = -1;
    float _posX = 1;
    std::string name;
    // This is not a recorded field: it reaches the JSON only through IsSelected(), which is
    // written but ignored on reading.
    bool isSelected = false;
    bool IsSelected() const { return isSelected; }
    RECORD(Player, _id, _posX, name)
    COMPUTED(Player, IsSelected)
};
struct Deck {
    std::optional<std::vector<std::shared_ptr<Player>>> ListMain;
    std::vector<int> listStrategy = {0, 0};
    std::map<int, Player> byRole;
    std::unordered_map<std::string, bool> flags;
    double ratio = 0;
    RECORD(Deck, ListMain, listStrategy, byRole, flags, ratio)
};
}  // namespace

TEST_CASE("A record is written to JSON in declared order") {
    Deck deck;
    CHECK(Json::Write(deck) == R"({"ListMain":null,"listStrategy":[0,0],"byRole":{},"flags":{},"ratio":0.0})");
    // A real keeps a decimal point or an exponent in the text, so 1 becomes 1.0. JSON has no
    // number for NAN, so that becomes null.
    const std::vector<std::pair<float, std::string>> reals = {{1, "1.0"},           {0.1f, "0.1"},    {-2.5f, "-2.5"},
                                                              {100000, "100000.0"}, {1e20f, "1e+20"}, {NAN, "null"}};
    for (const auto& [real, text] : reals) CHECK(Json::Write(real) == text);
    deck.ListMain = {std::make_shared<Player>(Player{4, 0.5f, "\"Ü\"\n", true}), nullptr};
    CHECK(Json::Write(deck.ListMain, Json::Form::Indented) ==
          "[\n  {\n    \"_id\": 4,\n    \"_posX\": 0.5,\n    \"name\": \"\\\"Ü\\\"\\n\",\n    \"IsSelected\": true\n  },\n  null\n]");
}

TEST_CASE("A record read from JSON keeps what the text does not say") {
    const auto deck = Json::Read<Deck>(
        R"({"ListMain":[{"_id":7,"IsSelected":true,"name":null},null],"unknown":[1],"listStrategy":null,"byRole":{"3":{"_posX":2}},"flags":{"a":true}})");
    const Player& player = *deck->ListMain->at(0);
    CHECK(player._id == 7);
    CHECK(player._posX == 1);
    CHECK_FALSE(player.isSelected);
    CHECK(deck->ListMain->at(1) == nullptr);
    // A null empties the list although its default is {0, 0}, while an absent key such as _posX
    // above keeps its default.
    CHECK(deck->listStrategy.empty());
    CHECK(deck->byRole.at(3)._posX == 2);
    CHECK(deck->flags.at("a"));
    // Empty text gives a null pointer and no error; text that breaks off or holds the wrong type
    // throws, as the loop below shows.
    CHECK(Json::Read<Deck>("") == nullptr);
    CHECK(*Json::Read<std::vector<int>>("[1,2]") == std::vector{1, 2});
    for (const char* text : {"{", "[]", R"({"listStrategy":5})", R"({"byRole":{"x":{}}})", R"({"ratio":[]})"})
        CHECK_THROWS_AS(Json::Read<Deck>(text), JsonError);
}

TEST_CASE("A JSON file that can not be read is kept under another name") {
    Player saved;
    saved._id = 5;
    Json::Save("deck.json", saved);
    CHECK(Json::Load<Player>("deck.json")->_id == 5);
    File::Replace("deck.json", "{\"_id\":");
    CHECK_THROWS_AS(Json::Load<Player>("deck.json"), JsonError);
    CHECK(File::Read("deck.json.damaged") == "{\"_id\":");
    // The failed load has moved the file away, so this one finds no deck.json and reports a system
    // error instead of a JsonError.
    CHECK_THROWS_AS(Json::Load<Player>("deck.json"), std::system_error);
}
