/*
 * Builds small pages from inline markup, lets the proofreader read whatever is on show, and
 * compares the number and wording of the faults with what is expected. The journey test takes the
 * longer way: it writes a script to disk, plays it frame by frame and looks for the faults in the
 * script's failure text. The last test needs no page and compares translated text directly with a
 * script's English.
 */
#include "base/Texts.h"
#include "tests/fixtures/Inline.h"
#include "ui/Wording.h"
#include "ui/script/Proofreader.h"
#include "ui/script/Script.h"

constexpr int french = 2;

static Ref<Object> Show(const std::string& content) { return MakeLayout("<Screen>" + content + "</Screen>"); }

TEST_CASE("Proofreader: it finds each kind of fault, and none where a player sees none") {
    Texts::Select(french);
    // Each row pairs a page with a piece of the expected fault, where an empty string stands for
    // no fault. Two buttons 60 high pass with centres 88 apart but fail at 80.
    const std::pair<const char*, const char*> cases[]{
        {R"(<Text key="Market value"/>)", ""},
        {R"(<Text key="Market value" width="80"/>)", "ends in"},
        {R"(<Text class="name" text="Van der Holstroom" width="80"/>)", ""},
        {R"(<Text key="Sell" size="22"/>)", "size 22"},
        {R"(<Row fill="paper" width="160" height="60"><Text key="Market value"/></Row>)", "runs over"},
        {R"(<Text key="Market value" left="-60" width="400"/>)", "runs over"},
        {R"(<Text key="Sell"/><Text key="Merge" left="20"/>)", "lies on"},
        {R"(<Text key="Sell" width="20"/><Image class="scrim"/><Text key="Merge"/>)", ""},
        {R"(<Group opacity="0"><Text key="Sell" size="10"/></Group>)", ""},
        {R"(<Text key="No row has this"/>)", "language table"},
        {R"(<Text text="Market value"/>)", "language table"},
        {R"(<Text text="3 players"/>)", "language table"},
        {R"(<Text text="Porto Velame 4-4-2 GK"/>)", ""},
        {R"(<Button fill="sun" width="60" height="60"/><Button fill="sun" width="200" height="60" center="134 0"/>)", "finger"},
        {R"(<Button fill="sun" width="60" height="60"/><Button fill="sun" width="60" height="60" center="0 80"/>)", "finger"},
        {R"(<Button fill="sun" width="60" height="60"/><Button fill="sun" width="60" height="60" center="0 88"/>)", ""},
        {R"(<Button fill="sun" width="200" height="200"><Button fill="sun" width="40" height="40"/></Button>)", "finger"},
    };
    for (const auto& [content, fault] : cases) {
        CAPTURE(std::string(content));
        const auto page = Show(content);
        const auto faults = Proofreader().Read();
        // The exact count matters: a row that sets off a second kind of fault fails too.
        REQUIRE(faults.size() == (*fault ? 1 : 0));
        if (*fault) CHECK(faults[0].text.find(fault) != std::string::npos);
        // Read() takes no page, so this one must go before the next row is shown.
        page->Destroy();
    }
}

TEST_CASE("Proofreader: a journey goes on after a faulty shot, and fails") {
    // The page stays in the scene although its Ref is dropped, so both shots meet the same fault.
    Show(R"(<Text key="Sell" size="22"/>)");
    // The unnamed stream closes at the end of this statement, so the file is complete before
    // Script opens it.
    std::ofstream("journey.txt") << "shot first.png\nshot second.png\n";
    Script script("journey.txt");
    script.TakeTurn();
    while (script.Play()) Frame::Step(1 / 30.0);
    CHECK(script.Failure().find("journey.txt:1: first.png") != std::string::npos);
    CHECK(script.Failure().find("journey.txt:2: second.png") != std::string::npos);
}

TEST_CASE("Proofreader: a script's English finds the translated text, and no other") {
    Texts::Select(french);
    CHECK(Wording::Means("Niveau 5", "Level 5"));
    CHECK(Wording::Means("Nation : Brésil", "Brazil National"));
    CHECK(Wording::Means(Texts::Format("{0} {0?pull|pulls}", 3), "3 pulls"));
    CHECK(Wording::Means(Texts::Find("Selected") + " 3/5", "Selected 3/5"));
    // Digit grouping and decimal sign differ by language: 1 582 with a no-break space matches
    // 1,582, and 3,5 matches 3.5.
    CHECK(Wording::Means("Force : 1\u00A0582 (3,5\u00A0%)", "Force : 1,582 (3.5%)"));
    CHECK_FALSE(Wording::Means("Niveau 6", "Level 5"));
    CHECK_FALSE(Wording::Means(Texts::Find("Merge"), "Sell"));
}
