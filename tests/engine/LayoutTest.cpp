/*
 * Writes small layout files into the working directory, checks and instantiates them, and looks at
 * the bound fields, the called operations, the reported problems and the resulting boxes. Label
 * stands for a widget with events and Page for a component with fields and operations; Page's
 * operations append to one static story, which Told hands out and empties. A case therefore has to
 * take the story before it raises the events it wants to see alone. The last case checks the real
 * layouts and the theme in the same way.
 */
#include <doctest/doctest.h>

#include <fstream>

#include "scene/Frame.h"
#include "scene/Scenes.h"
#include "ui/Layout.h"
#include "ui/Widget.h"
#include "ui/layout/Theme.h"

// The stream is a temporary, so the file is closed when the statement ends and is complete when a
// layout reads it. An older file of that name is replaced.
static void Write(const char* name, std::string_view text) { std::ofstream(name) << text; }

struct Label : Widget {
    std::string text;
    Color color;
    Event<> click;
    Event<float> change;
    REFLECTED
};
COMPONENT(Label, Widget, OPTIONAL(text, color, click, change))

enum class Way { In, Out };

struct Page : Component {
    // Page's own code never sets it, yet after an Instantiate it refers to the page, even one
    // whose layout had a fault.
    static inline Ref<Page> Instance;
    // The number shows that fields are bound before OnCreate runs: it must already see both tabs.
    void OnCreate() override { story += "create" + std::to_string(tabs.size()) + " "; }
    void Open() { story += "open "; }
    void Choose(int tab) { story += "choose" + std::to_string(tab) + " "; }
    void Say(std::string text) { story += text + " "; }
    void Turn(Way way) { story += way == Way::Out ? "out " : "in "; }
    void Take(Ref<Label> label) { story += "take:" + label->text + " "; }
    // The calls that follow in the same handler must still run: "Fail; Open" has to tell "open ".
    void Fail() { throw std::runtime_error("on purpose"); }
    void Slide(float to) { story += "slide" + std::to_string(static_cast<int>(to * 100)) + " "; }

    Ref<Label> title;
    std::vector<Ref<Label>> tabs;
    Ref<Object> extra;
    Template row;
    std::vector<Template> cards;
    int count = 0;
    Way way{}, back{};
    std::vector<std::string> names;
    static inline std::string story;
    REFLECTED
};
// A component whose FIELDS aren't bound is a problem in its layout, while OPTIONAL ones may stay
// unset.
COMPONENT(Page, Component,
          FIELDS(title) OPTIONAL(tabs, extra, row, cards, count, way, back, names) HANDLERS(Open, Choose, Say, Turn, Take, Fail, Slide))

struct Row1 : Component {
    Ref<Label> title;
    REFLECTED
};
COMPONENT(Row1, Component, FIELDS(title))

static std::string Told() { return std::exchange(Page::story, ""); }

TEST_CASE("a layout makes objects and binds fields upward within its file") {
    // The title here belongs to Row1 in this file. It must not reach the title of a page that
    // includes it, since binding stops at the file's edge.
    Write("part.xml", R"-(
        <Object component="Row1" width="100" height="50"><Label field="title" text="inner" click="Page.Choose(7)"/></Object>)-");
    // The labels sit below "middle" and still bind to the Page above. One template fills both row
    // and cards, and the enum is given once by name and once by number.
    Write("page.xml", R"-(
        <Screen component="Page" Page.count="3" Page.way="Out" Page.back="1" Page.names="a|b">
            <Object name="middle">
                <Label field="title" text="Squad"/>
                <Label field="tabs" text="one"/>
                <Label field="tabs" text="two" active="false"/>
            </Object>
            <Include src="part.xml" field="extra" left="10" top="20" width="200" height="50"/>
            <Template field="row cards" src="part.xml"/>
            <Template field="cards"><Label text="card" click="Choose(2)"/></Template>
        </Screen>)-");
    CHECK(Layout::Check("page.xml") == std::vector<std::string>{});
    // A check builds no running page, or OnCreate would have left its mark in the story.
    CHECK(Told() == "");
    auto screen = Layout::Instantiate("page.xml", &Object::Root());
    CHECK(Told() == "create2 ");
    auto page = screen->Find<Page>();
    CHECK(page->title->text == "Squad");
    CHECK(page->tabs.at(1)->text == "two");
    CHECK_FALSE(page->tabs.at(1)->IsActive());
    CHECK(page->count == 3);
    CHECK(page->way == Way::Out);
    CHECK(page->back == Way::Out);
    CHECK(page->names == std::vector<std::string>{"a", "b"});
    CHECK(page->extra->Find<Row1>()->title->text == "inner");
    // The size at the Include wins over the 100 x 50 of the included file itself.
    CHECK(page->extra->rect.Size() == Vec2{200, 50});
    // An Include without a name of its own is named after its field.
    CHECK(page->extra->name == "extra");
    CHECK(screen->Find<Widget>()->touch);

    REQUIRE(page->cards.size() == 2);
    auto copy = page->row.Make<Row1>(screen.Get());
    CHECK(copy->IsActive());
    CHECK(copy->title != page->extra->Find<Row1>()->title);
    copy->title->click.Raise();
    // The card is made below the copied row, so its Choose has to be looked up through the row and
    // the screen to the Page.
    page->cards[1].Instantiate(&*copy->object().Child(0))->Find<Label>()->click.Raise();
    page->row.Make<Row1>(&Object::Root())->title->click.Raise();  // no page above: its instance answers
    CHECK(Told() == "choose7 choose2 choose7 ");
}

TEST_CASE("handlers call operations with their arguments in order") {
    // A semicolon inside quotes doesn't part two calls. An enum argument may be a number, so
    // Turn(1) is Out. "this" is the label that holds the handler, and #other is found by its name.
    struct {
        const char *calls, *story;
    } cases[] = {
        {"Open; Choose(3)", "open choose3 "},
        {"Say('a; b'); Turn(1)", "a; b out "},
        {"Take(this)", "take:me "},
        {"Take(#other)", "take:you "},
        {"Fail; Open", "open "},
        {"Page.Say('x')", "x "},
    };
    int number = 0;
    for (const auto& [calls, story] : cases) {
        const std::string file = "calls" + std::to_string(++number) + ".xml";
        Write(file.c_str(),
              std::string(R"(<Object component="Page"><Label field="title" name="other" text="you"/><Label text="me" name="me" click=")") +
                  calls + R"(" change="Open; Slide"/></Object>)");
        CHECK(Layout::Check(file) == std::vector<std::string>{});
        auto root = Layout::Instantiate(file, &Object::Root());
        // Throws away the "create0 " that OnCreate has just told.
        Told();
        auto me = root->FindChild("me")->Find<Label>();
        me->click.Raise();
        CHECK(Told() == story);
        // The event brings its own 0.5. Open takes no argument and ignores it, while Slide
        // receives it and tells 0.5 x 100 = 50.
        me->change.Raise(0.5f);
        CHECK(Told() == "open slide50 ");
    }
}

TEST_CASE("whatever is wrong in a layout is told with file and line") {
    // Each element holds a single fault and must give exactly one message. The 5Label in the last
    // one is a type name as GCC and Clang mangle it, with the length of the name in front.
    struct {
        const char *element, *problem;
    } cases[] = {
        {R"(<Label tex="x"/>)", "tex: <Label> has no such attribute"},
        {R"(<Labl/>)", "no widget <Labl>"},
        {R"(<Label component="Pag"/>)", "no component 'Pag'"},
        {R"(<Label component="Row1"/>)", "nothing is bound to Row1.title"},
        {R"(<Label field="titel"/>)", "no component above has the field 'titel'"},
        {R"(<Label field="title"/>)", "field 'title' is bound a second time"},
        {R"(<Label field="count"/>)", "no component above has the field 'count'"},
        {R"(<Label click="Opn"/>)", "click: no operation 'Opn' here or above"},
        {R"-(<Label click="Open(3)"/>)-", "click: Page.Open doesn't take this argument"},
        {R"-(<Label click="Choose"/>)-", "click: Page.Choose doesn't take this argument"},
        {R"(<Label class="nope"/>)", "no class 'nope' in the theme"},
        {R"(<Label color="blu"/>)", "color: 'blu' is no color"},
        {R"(<Label width="1O"/>)", "'1O' is not a number"},
        {R"(<Label left="1" right="1" width="1"/>)", "both edges and a size are given"},
        {R"(<Include src="none"/>)", "no layout 'none'"},
        {R"(<Include src="match/live/StaminaBar" component="Page"/>)", "an included file is closed: it takes no components"},
        {R"(<Include src="wrong.xml"/>)", "no layout 'wrong.xml'"},
        {R"(<Template field="row" src="none"/>)", "no layout 'none'"},
        {R"(<Object field="tabs"/>)", "tabs: 'tabs' has no 5Label"},
    };
    int number = 0;
    for (const auto& [element, problem] : cases) {
        // A failed find gives npos, which is far above 99, so only the element that includes
        // wrong.xml gets that very name. The file then includes itself, and that is refused like
        // an unknown layout.
        const std::string file = std::string(element).find("wrong.xml") < 99 ? "wrong.xml" : "wrong" + std::to_string(++number) + ".xml";
        Write(file.c_str(), std::string("<Object component=\"Page\">\n<Label field=\"title\"/>\n") + element + "</Object>");
        CHECK(Layout::Check(file) == std::vector{file + ":3: " + problem});
        Layout::Instantiate(file, &Object::Root());  // the rest works
        CHECK(Page::Instance->title);
    }
    // Text that isn't well-formed XML is only reported by Check but makes Instantiate throw,
    // unlike the faults above.
    Write("broken.xml", "<Object>\n<Label</Object>");
    CHECK(Layout::Check("broken.xml").at(0).starts_with("broken.xml:2: "));
    CHECK_THROWS(Layout::Instantiate("broken.xml", &Object::Root()));
}

TEST_CASE("placement goes by edges, sizes and anchors") {
    // The parent is 400 x 200. With left and top alone the rest is filled: 390 x 180. With a size
    // alone the child is centred, and center="20 10" moves it right and down from there: 150 + 20
    // and 75 + 10. Anchors 0.5 0 1 0.5 choose the upper right quarter, so left="10" starts at 210
    // and leaves 190.
    struct {
        const char* attributes;
        Box box;  // corner from the parent's upper left, y down
    } cases[] = {
        {"", {{0, 0}, {400, 200}}},
        {R"(left="10" top="20" width="30" height="40")", {{10, 20}, {30, 40}}},
        {R"(right="10" bottom="20" width="30" height="40")", {{360, 140}, {30, 40}}},
        {R"(left="10" right="10" top="5" height="40")", {{10, 5}, {380, 40}}},
        {R"(left="10" top="20")", {{10, 20}, {390, 180}}},
        {R"(width="100" height="50")", {{150, 75}, {100, 50}}},
        {R"(width="100" height="50" center="20 10")", {{170, 85}, {100, 50}}},
        {R"(anchors="0.5 0 1 0.5" left="10" pivot="0 0")", {{210, 0}, {190, 100}}},
        {R"(anchors="0.5 0 0.5 0" left="10" width="20" top="0" height="8")", {{210, 0}, {20, 8}}},
    };
    int number = 0;
    for (const auto& [attributes, box] : cases) {
        const std::string file = "place" + std::to_string(++number) + ".xml";
        Write(file.c_str(), std::string(R"(<Object width="400" height="200"><Object )") + attributes + "/></Object>");
        auto parent = Layout::Instantiate(file, &Object::Root()), child = parent->Child(0);
        const Box bounds = child->rect.Bounds();
        const Vec2 corner = child->rect.LocalPosition() + bounds.corner;
        CHECK(corner.x + 200 == doctest::Approx(box.corner.x));
        // LocalPosition counts from the parent's middle with y up. Adding 200, or subtracting from
        // 100, turns that into distances from its upper left corner.
        CHECK(100 - corner.y - bounds.size.y == doctest::Approx(box.corner.y));
        CHECK(bounds.size == box.size);
    }
}

TEST_CASE("classes of the theme are attributes written once") {
    CHECK(Theme::Add(R"(<Theme>
        <Color name="testred" value="#FF0000"/>
        <Class name="testbase" color="testred" width="50" height="60"/>
        <Class name="testwide" class="testbase" width="90"/>
    </Theme>)",
                     "test") == std::vector<std::string>{});
    // The later class wins the width, 90 over 50, while the height of 60 comes from the base
    // alone.
    Write("class.xml", R"(<Label class="testbase testwide" color="testred 50%"/>)");
    auto label = Layout::Instantiate("class.xml", &Object::Root())->Find<Label>();
    // 50% of 255 is 127.5, which is rounded up.
    CHECK(label->color == Color{255, 0, 0, 128});
    CHECK(label->rect().Size() == Vec2{90, 60});
    // The classes added above are still in the theme, so the second testbase is a fault, told with
    // its line in this text.
    CHECK(Theme::Add("<Theme>\n<Class name=\"testbase\"/>\n</Theme>", "test") ==
          std::vector<std::string>{"test:2: a second class 'testbase'"});
}

TEST_CASE("every layout and the theme are without a fault") {
    for (const std::string& problem : Theme::Problems()) FAIL_CHECK(problem);
    std::map<std::string, std::string> byName;  // screens are shown by it
    for (const std::string& path : Layout::All()) {
        for (const std::string& problem : Layout::Check(path)) FAIL_CHECK(problem);
        // What follows the last slash is the name; a path without a slash is taken whole, as npos
        // + 1 is 0. emplace keeps the older entry, so both paths can be told.
        const auto [first, isNew] = byName.emplace(path.substr(path.rfind('/') + 1), path);
        if (!isNew) FAIL_CHECK("two layouts of one name: " << first->second << " and " << path);
    }
}
