/*
 * Declares preferences of several value types through macros and checks what their getters give
 * before a value is set, after it is set, and when the stored text can't be understood. The
 * setters write into the shared Preferences store, and the second case also puts raw text there
 * under the same keys to imitate damage. The getters then have to fall back on the declared
 * default.
 */
#include <doctest/doctest.h>

#include "storage/Preference.h"

namespace {
struct Quest {
    std::vector<int> steps = {0, 0};
    RECORD(Quest, steps)
};
struct Config {
    // The optional last argument is a rule for the key: with emptyIsAbsent a stored empty array
    // reads as the default, and with padded a short array is filled with zeros to the default's
    // length.
    PREFERENCE(Energy, int, "energy", 30)
    PREFERENCE_AS(Name, LoadName, SaveName, std::string, "name", "MyTeam")
    PREFERENCE(Level, Ints, "level", IntsOf(1, 0), emptyIsAbsent)
    PREFERENCE(Slots, Ints, "slots", Zeros(4), padded)
    PREFERENCE(Pack, Ints, "pack", IntsOf(7, 8))
    PREFERENCE(Day, DateTime, "day", DateTime())
    PREFERENCE(Quest, Quest, "quest", {}, flush)
    PREFERENCE(Deck, std::shared_ptr<::Quest>, "deck", nullptr)
};
}  // namespace

TEST_CASE("A preference gives its default until it is set") {
    CHECK(Config::GetEnergy() == 30);
    CHECK(Config::LoadName() == "MyTeam");
    CHECK(Config::GetLevel() == Ints{1, 0});
    CHECK(Config::GetQuest().steps == Ints{0, 0});
    CHECK(Config::GetDeck() == nullptr);
    Config::SetEnergy(5);
    Config::SaveName("Lions");
    Config::SetDay(DateTime(2024, 5, 1));
    Config::SetQuest({{1, 2, 3}});
    Config::SetDeck(std::make_shared<Quest>());
    CHECK(Config::GetEnergy() == 5);
    CHECK(Config::LoadName() == "Lions");
    CHECK(Config::GetDay() == DateTime(2024, 5, 1));
    CHECK(Config::GetQuest().steps == Ints{1, 2, 3});
    CHECK(Config::GetDeck()->steps == Ints{0, 0});
    CHECK(std::get<std::string>(PreferenceKey::Find("level")->absent) == "AQEAAAAAAAAA");
}

TEST_CASE("Arrays are stored as Base64 and read by the rule of their key") {
    // The empty array has a stored form of its own, so a key without a rule gives it back as empty
    // and doesn't take it for a missing value.
    const std::vector<std::pair<Ints, std::string>> forms = {{{}, "AQ=="}, {{1}, "AQEAAAA="}, {{-1, 258}, "Af////8CAQAA"}};
    for (const auto& [array, text] : forms) {
        Config::SetPack(array);
        CHECK(Preferences::GetText("pack") == text);
        CHECK(Config::GetPack() == array);
    }
    Config::SetLevel({});
    CHECK(Config::GetLevel() == Ints{1, 0});
    Config::SetSlots({5});
    CHECK(Config::GetSlots() == Ints{5, 0, 0, 0});
    // None of these is accepted as an array, so the getter gives the default {7, 8} each time and
    // doesn't throw.
    for (const char* damaged : {"", "AQEA", "AAEAAAA=", "no base64"}) {
        Preferences::SetText("pack", damaged);
        CHECK(Config::GetPack() == Ints{7, 8});
    }
    Preferences::SetText("quest", "{\"steps\":");
    Preferences::SetText("day", "yesterday");
    CHECK(Config::GetQuest().steps == Ints{0, 0});
    CHECK(Config::GetDay() == DateTime());
}
