/*
 * Checks the table of texts in all its languages, and how Texts::Format fills gaps and picks
 * plural forms. Texts::Select changes the language for the lookups after it, so the order of
 * Select and Find or Format matters in these tests. Index 2 gives French and index 0 Arabic.
 */
#include <doctest/doctest.h>

#include <algorithm>

#include "base/Texts.h"

TEST_CASE("every text stands once and in all languages") {
    for (const std::string& problem : Texts::Problems()) FAIL_CHECK(problem);
    CHECK(Texts::IsReady());
    const std::string key = "Increase player proficiency with the {0} Strategy";
    for (int language = 0; language < static_cast<int>(Texts::languages.size()); ++language) {
        Texts::Select(language);
        CHECK(Texts::Find(key).find("{0}") != std::string::npos);
        // The two sides must agree: English keeps the key, and another language that still shows
        // it has no translation.
        CHECK((Texts::Find("Confirm") == "Confirm") == (Texts::Code() == "en"));
    }
}

TEST_CASE("texts follow the selected language and a missing one reads as its key") {
    int changes = 0;
    Texts::onChange.Add([&] { ++changes; });
    CHECK(Texts::Find("Level") == "Level");
    // Only the first of these is a change. Selecting the same language again tells nobody, and 9
    // is ignored, as the French text below shows.
    Texts::Select(2);
    Texts::Select(2);
    Texts::Select(9);
    CHECK(changes == 1);
    CHECK(Texts::Find("Level") == "Niveau");
    CHECK(Texts::Find("no such text {0}") == "no such text {0}");
    CHECK_FALSE(Texts::Has("no such text {0}"));
}

TEST_CASE("texts that count choose between one and many") {
    CHECK(Texts::Format("{0} days", 1) == "1 day");
    CHECK(Texts::Format("{0} days", 11) == "11 days");
    CHECK(Texts::Format("{0} {0?cup|cups}, {1} {1?tie|ties}", 2, 1) == "2 cups, 1 tie");
    // An argument is put in as it is; gaps inside it aren't filled in turn.
    CHECK(Texts::Format("{0}", "{0?a|b}") == "{0?a|b}");
    CHECK(Texts::Format("{0} days", 0) == "0 days");
    Texts::Select(2);
    // French counts zero as one, where English takes the plural.
    CHECK(Texts::Format("{0} days", 0) == "0 jour");
}

TEST_CASE("texts that count have five forms in Arabic") {
    // The last two digits decide from 3 on: 3 to 10 are few, 11 to 99 many, so 103 is few again
    // and 102 falls to the rest. The comma in 1,250 doesn't disturb the count.
    const std::pair<const char*, const char*> cases[]{{"0", "0 rest"},     {"1", "one"},       {"2", "two"},           {"3", "3 few"},
                                                      {"10", "10 few"},    {"11", "11 many"},  {"99", "99 many"},      {"100", "100 rest"},
                                                      {"102", "102 rest"}, {"103", "103 few"}, {"1,250", "1,250 many"}};
    for (const auto& [number, text] : cases) CHECK(Texts::Format("{0?one|two|# few|# many|# rest}", number) == text);
    Texts::Select(0);
    CHECK(Texts::Format("{0} days", 2) == "يومان");
    CHECK(Texts::Format("{0} days", 7) == "7 أيام");
}

TEST_CASE("every text has the gaps of its key in all languages") {
    const auto gaps = [](const std::string& text) {
        std::set<std::string> found;
        // A gap is cut before its question mark or closing brace, so "{0}" and "{0?cup|cups}" both
        // count as "{0". A translation may therefore reorder gaps, repeat them or add plural
        // forms.
        for (size_t at = 0; (at = text.find('{', at)) != text.npos; ++at) found.insert(text.substr(at, text.find_first_of("?}", at) - at));
        return found;
    };
    for (int language = 0; language < static_cast<int>(Texts::languages.size()); ++language) {
        Texts::Select(language);
        for (const std::string& key : Texts::Keys()) CHECK_MESSAGE(gaps(Texts::Find(key)) == gaps(key), Texts::Code() << ": " << key);
    }
}
