/*
 * Reads, sets and copies fields of records at run time, by name or by position, converting between
 * the type of the field and the type that is asked for. Captain adds a field to those of Card, and
 * a lookup reaches both. Label shares four names with Card, some in other letter case or of other
 * types, so a copy between them tests matching and conversion together.
 */
#include <doctest/doctest.h>

#include "storage/Record.h"

namespace {
enum class Foot { Left = 1, Right };
struct Badge {
    int id = 7;
    RECORD(Badge, id)
};
struct Card {
    int ID = 3;
    std::string POSITION = "GK";
    float TEAMSPIRIT = 5;
    bool picked = false;
    std::uint8_t grade = 200;
    Foot foot = Foot::Right;
    std::optional<int> loan;
    std::vector<std::shared_ptr<Badge>> badges;
    std::map<int, std::vector<bool>> seen;
    int Double() const { return ID * 2; }
    RECORD(Card, ID, POSITION, TEAMSPIRIT, picked, grade, foot, loan, badges, seen)
    COMPUTED(Card, Double)
};
struct Captain : Card {
    std::int64_t armband = 1;
    RECORD_EXTENDS(Captain, Card, armband)
};
struct Label {
    std::string id;
    std::string grade;
    double teamSpirit = 0;
    std::vector<std::shared_ptr<Badge>> badges;
    RECORD(Label, id, grade, teamSpirit, badges)
};
}  // namespace

TEST_CASE("Fields of a record are read and set by name in any case and by index") {
    Captain card;
    CHECK(Fields::Integer(card, "id") == 3);
    // Positions count from 0 in declared order: ID, POSITION, TEAMSPIRIT, picked, grade. So 4 is
    // grade and 2 is TEAMSPIRIT.
    CHECK(Fields::Integer(card, 4) == 200);
    CHECK(Fields::Integer(card, "armband") == 1);
    // Text that is no number and a name that no field has both give 0 and no error.
    CHECK(Fields::Integer(card, "position") == 0);
    CHECK(Fields::Integer(card, "nothing") == 0);
    Fields::Set(card, "Foot", 1);
    Fields::Set(card, 2, "6.5");
    Fields::Set(card, "picked", 1);
    // A number too large for its field stops at the field's limit: 300 becomes 255, where a plain
    // conversion would give 44.
    Fields::Set(card, "grade", 300);
    Fields::Set(card, "ID", 1e300);
    Fields::Set(card, "position", Value());
    CHECK(card.foot == Foot::Left);
    CHECK(card.TEAMSPIRIT == 6.5f);
    CHECK(card.picked);
    CHECK(card.grade == 255);
    CHECK(card.ID == INT_MAX);
    CHECK(card.POSITION.empty());
}

TEST_CASE("Records copy the fields that both name") {
    Card card;
    card.badges = {std::make_shared<Badge>()};
    Label label;
    Fields::Copy(card, label);
    CHECK(label.id == "3");
    CHECK(label.grade == "200");
    CHECK(label.teamSpirit == 5);
    // Shared pointers compare by address, so the copied list points to the same Badge objects and
    // not to clones.
    CHECK(label.badges == card.badges);
}
