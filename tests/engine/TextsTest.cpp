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
        CHECK((Texts::Find("Confirm") == "Confirm") == (Texts::Code() == "en"));
    }
}

TEST_CASE("texts follow the selected language and a missing one reads as its key") {
    int changes = 0;
    Texts::onChange.Add([&] { ++changes; });
    CHECK(Texts::Find("Level") == "Level");
    Texts::Select(2);
    Texts::Select(2);
    Texts::Select(9);
    CHECK(changes == 1);
    CHECK(Texts::Find("Level") == "Niveau");
    CHECK(Texts::Find("no such text {0}") == "no such text {0}");
    CHECK_FALSE(Texts::Has("no such text {0}"));
}
