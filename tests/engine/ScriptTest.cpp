/*
 * Builds one page from markup and plays short scripts against it, where an empty result means
 * success and anything else is the reason for the failure. Club and ScriptCard note in Club::story
 * which handlers the taps and drags reached. The scripts share the page, so their order counts:
 * each sale opens the popup, which covers the rest until a script closes it.
 */
#include "tests/fixtures/Inline.h"
#include "tests/fixtures/Played.h"
#include "ui/Text.h"

struct Club : Component {
    static inline std::string story;
    void OnSell(int which) {
        story += "sell" + std::to_string(which) + " ";
        if (popup) popup->SetActive(true);
    }
    void Close() { popup->SetActive(false); }
    Ref<Object> popup;
    Ref<Text> tmpEnergy;
    REFLECTED
};
// The markup finds members by these names: field="popup" fills the Ref, and click="OnSell(1)"
// calls the handler with 1.
COMPONENT(Club, Component, FIELDS(popup, tmpEnergy) HANDLERS(OnSell, Close))

struct ScriptCard : Component, TouchHandler {
    bool TakesDrag() override { return true; }
    // The drop is told to the card below the finger, so dragging a onto b gives "a>b ".
    void OnDrop(const Touch&, Object& dragged) override { Club::story += dragged.name + ">" + object().name + " "; }
};
COMPONENT(ScriptCard, Component)

// clang-format off
static const char* const page = R"-(
<Screen component="Club">
    <Text field="tmpEnergy" text="30/30"/>
    <Object name="Lions" left="0" top="0" width="300" height="100"><Button class="white" text="Sell" width="100" height="90" click="OnSell(1)"/></Object>
    <Object name="Bears" left="0" top="200" width="300" height="100"><Button text="Sell" width="100" height="90" click="OnSell(2)"/></Object>
    <InputField name="clubName" left="0" top="400" width="300" height="90" most="15"/>
    <Object name="a" component="ScriptCard" touch="true" left="500" top="0" width="100" height="100"/>
    <Object name="b" component="ScriptCard" touch="true" left="700" top="0" width="100" height="100"/>
    <ScrollView name="list" left="500" top="300" width="300" height="300">
        <Column><Text text="first" height="250"/><Text height="250"/><Text text="last" height="250"/></Column>
    </ScrollView>
    <Object field="popup" name="popup" active="false" touch="true"><Button text="OK" click="Close" width="100" height="90"/></Object>
</Screen>)-";
// clang-format on

TEST_CASE("a script does what a person can do and tells why it fails") {
    const auto screen = MakeLayout(page);
    Script::currentScreen = [] { return std::string("Hub"); };

    CHECK(Played("# the popup covers the rest\n\nis tmpEnergy \"30/30\"\ntap \"Sell\"\nsee \"OK\"\ntap OK\nunseen OK") == "");
    // Two buttons say "Sell", and without a number the later one in the page is taken, which is
    // that of Bears.
    CHECK(Club::story == "sell2 ");
    Club::story.clear();
    // The number counts back from the last match, so 1 is the button of Lions. A button can also
    // be named by its handler, as with Close and OnSell.
    CHECK(Played("tap \"Sell\" 1\ntap Close\ntap \"Sell\" in \"Lions\"\ntap Close\ntap OnSell\ntap \"OK\"\nscreen Hub") == "");
    CHECK(Club::story == "sell1 sell1 sell2 ");
    Club::story.clear();
    CHECK(Played("drag a b\ntype clubName \"My Lions\"\nis clubName \"My Lions\"") == "");
    CHECK(Club::story == "a>b ");
    // Three texts of 250 make 750 in a window of 300. At the top "last" begins at 500, out of
    // sight; position 0.0 is the bottom, where "first" is out of sight.
    CHECK(Played("see first\nunseen last\nscroll list 0.0\nsee last\nunseen first") == "");

    const double before = Frame::Now();
    CHECK(Played("wait 2") == "");
    // Waiting ends with a whole frame, so it may run slightly over.
    CHECK(Frame::Now() - before == doctest::Approx(2).epsilon(0.05));

    CHECK(Played("film new-folder/page 1") == "");
    CHECK(std::filesystem::exists("new-folder/page1.png"));

    // The open popup is what makes the "Sell" row and the "unseen" row fail.
    screen->Find<Club>()->popup->SetActive(true);
    struct {
        const char *line, *why;
    } cases[] = {
        {"tap \"Sell\"", "Club/Bears/Button/Text is covered by Club/popup"},
        {"tap \"Buy\"", "it can't be seen"},
        {"unseen \"OK\"", "it can be seen"},
        {"is tmpEnergy \"1\"", "it shows \"30/30\""},
        {"screen Squad", "the screen is Hub"},
        {"jump", "no such command"},
        {"tap \"OK", "a quotation mark is missing"},
    };
    for (const auto& [line, why] : cases) CHECK(Played(std::string("\n") + line) == std::string("steps.txt:2: ") + line + ": " + why);
}
