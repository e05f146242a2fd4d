/*
 * Checks the names a new player gives: the rules for them, the random suggestions, the form that
 * takes them and the press text that prints them. The first two cases call the rules and lists
 * directly; the others start the onboarding with StartAt, and the form is driven by script lines.
 */
#include "onboarding/contract/Press.h"
#include "onboarding/names/NameRules.h"
#include "onboarding/names/RandomInformationStartGame.h"
#include "tests/onboarding/Beginner.h"
#include "ui/Text.h"

TEST_CASE("Onboarding: a name is long enough without its spare blanks, and short enough with them") {
    struct Case {
        const char *typed, *normalised;
        bool isValid;
    };
    // The minimum of 4 applies to the normalised name and the maximum of 15 to the typed one: " a
    // b " shrinks to three characters and fails, while the widely spaced "Al Bo" shrinks to five
    // but was typed too long. Two emoji reach the minimum, as they are four UTF-16 units.
    for (const Case& c : {Case{"abc", "abc", false},
                          {"abcd", "abcd", true},
                          {"123456789012345", "123456789012345", true},
                          {"1234567890123456", "1234567890123456", false},
                          {"    ", "", false},
                          {"\u3000\u3000\u00a0\t", "", false},
                          {" a  b ", "a b", false},
                          {"Al  Bo", "Al Bo", true},
                          {"Al            Bo", "Al Bo", false},
                          {"青木大輝", "青木大輝", true},
                          {"😀😀", "😀😀", true},
                          {"<a|\"b\">", "<a|\"b\">", true}}) {
        CAPTURE(c.typed);
        CHECK(NameRules::Normalised(c.typed) == c.normalised);
        CHECK(NameRules::IsValid(c.typed) == c.isValid);
    }
    // Other characters are dropped before the cut to three, so "ab1c" gives "abc" and not "ab".
    for (const auto& [typed, kept] : {std::pair("ab1c", "abc"), {"ABCD", "ABC"}, {"é1x", "x"}}) CHECK(NameRules::ShortName(typed) == kept);
}

TEST_CASE("Onboarding: every language has random names that the form accepts") {
    for (const NameLists* lists : {&RandomUsernameStartGame::listAllUsername, &RandomClubName::listAllNameClub})
        for (const auto& list : *lists)
            for (const std::string_view name : list) CHECK_MESSAGE(NameRules::IsValid(name), name);
    // The language is not always the index of its list: 8 reads list 7, and 9 falls back to list
    // 0.
    for (const auto& [language, list] : {std::pair(0, 0), {1, 0}, {8, 7}, {9, 0}})
        CHECK(std::ranges::count(RandomClubName::listAllNameClub[list], RandomClubName::RandomName(language)) > 0);
}

TEST_CASE("Onboarding: the form refuses with a reason, and stores a name as it was typed") {
    StartAt(FirstRun::New);
    Play(R"(tap "Continue"
            type managerName "    "
            see "4 to 15 characters"
            type managerName " Al  Bo　"
            is managerName "Al Bo"
            type clubName "Lions"
            type shortName "l1"
            see "Three letters from A to Z"
            tap "Apply"
            see "Your game does not match the request")");
    // A refused form must leave both the progress and the stored name as they were.
    CHECK(FirstRun::Reached() == FirstRun::New);
    CHECK(ProfilePreferences::GetPlayerName() == "Player");
    Play(R"(type shortName "li0nel"
            is shortName "lin"
            tap "Apply"
            see "Your nation")");
    CHECK(FirstRun::Reached() == FirstRun::Named);
    // The field shows "Al Bo", but the blanks are stored as typed, the wide one at the end
    // included.
    CHECK(ProfilePreferences::GetPlayerName() == " Al  Bo　");
    CHECK(ProfilePreferences::GetTeamName() == "Lions");
    StartAt(FirstRun::New);
    // Applying the untouched form must not replace the stored name by the tidied one it shows.
    Play(R"(tap "Continue"
            is managerName "Al Bo"
            tap "Apply"
            see "Your nation")");
    CHECK(ProfilePreferences::GetPlayerName() == " Al  Bo　");
}

TEST_CASE("Onboarding: the press prints names whatever they hold") {
    StartAt(FirstRun::New);
    const auto widthOf = [](const std::string& words, bool hasMarkup) {
        const auto text = Object::Create("text", &Object::Root())->Add<Text>();
        if (hasMarkup) text->SetLook("newsprint");
        text->SetFontSize(32);
        text->SetText(words);
        return text->TextWidth();
    };
    // Mark-up that was obeyed would take no room.
    FirstRun::StoreNames("-", "-");
    // The width of the text around the name, found by taking the placeholder's own width away.
    const float without = widthOf(Press::Deal(), true) - widthOf("-", true);
    for (const char* name : {"<color=red>X", "</color>", "{0}{1}|\"'", "محمد صلاح", "Şükrü Nguyễn"}) {
        CAPTURE(name);
        FirstRun::StoreNames(name, name);
        // What the name adds must match its width as plain text, within about a tenth. If the text
        // around it takes 400 and the name 90, the whole should measure about 490; an obeyed
        // colour tag would leave only the X.
        CHECK(widthOf(Press::Deal(), true) - without == doctest::Approx(widthOf(name, false)).epsilon(0.1));
    }
}
