/*
 * Lays out small pieces of XML and compares where rows, columns, grids, scroll views, sliders and
 * input fields put their children, and what they tell their listeners. Places turns a parent's
 * active children into one string, so that a whole arrangement is compared at once. Input comes
 * through Touches, and frames are stepped by hand, because layout, dragging and coasting move on
 * with Frame::Step. Some cases change global state, such as the language or the selected field,
 * and put it back before they end.
 */
#include <doctest/doctest.h>

#include "base/Texts.h"
#include "scene/Frame.h"
#include "tests/fixtures/Inline.h"
#include "ui/InputField.h"
#include "ui/Layout.h"
#include "ui/Slider.h"
#include "ui/layout/LayoutPass.h"
#include "ui/lists/ScrollView.h"

// Where the children stand: x, y of the upper left corner from the parent's, width and height.
static std::string Places(const Ref<Object>& parent) {
    std::string all;
    const Box outer = parent->rect.Bounds();
    for (const auto& child : parent->Children()) {
        if (!child->IsActive()) continue;
        const Box box = child->rect.Bounds();
        // Bounds are measured from an object's own pivot and LocalPosition from the parent's, so
        // both corners are needed to get from the parent's edge to the child's.
        const Vec2 corner = child->rect.LocalPosition() + box.corner - outer.corner;
        // The y axis points up here, but the strings count from the top. A child 20 high whose
        // lower edge is at 8 in a row of 50 gets 50 - 8 - 20 = 22.
        for (const float number : {corner.x, outer.size.y - corner.y - box.size.y, box.size.x, box.size.y})
            all += std::to_string(std::lround(number)) + " ";
        all += "| ";
    }
    return all;
}

TEST_CASE("groups place their children") {
    // Padding goes left, top, right, bottom: with 5 6 7 8 a child of 40 x 20 at the lower right of
    // 300 x 50 stands at 300 - 7 - 40 = 253 and 50 - 8 - 20 = 22. Flex shares what is left: 300 -
    // 40 - 2 x 10 = 240 splits 1 to 3 into 60 and 180. A cell width of 0 divides the grid: (100 -
    // 10) / 2 = 45. Inactive and floating children take no room.
    struct {
        const char *group, *places;
    } cases[] = {
        {R"(<Row width="300" height="50" gap="10"><Object width="40" height="20"/><Object width="60"/></Row>)",
         "0 0 40 20 | 50 0 60 50 | "},
        {R"(<Row width="300" height="50" padding="5 6 7 8" align="right" vertical="bottom"><Object width="40" height="20"/></Row>)",
         "253 22 40 20 | "},
        {R"(<Row width="300" height="50" gap="10"><Object width="40"/><Object flex="1"/><Object flex="3"/></Row>)",
         "0 0 40 50 | 50 0 60 50 | 120 0 180 50 | "},
        {R"(<Column width="100" height="300" gap="10" align="center"><Object height="20"/><Object width="60" height="30"/></Column>)",
         "0 0 100 20 | 20 30 60 30 | "},
        {R"(<Column width="100" height="300" gap="10"><Object width="9" height="20"/><Object active="false" height="30"/><Object height="30"/></Column>)",
         "0 0 9 20 | 0 30 100 30 | "},
        {R"(<Column width="100" height="300"><Row height="40"/><Row><Object width="9" height="25"/></Row><Object height="5"/></Column>)",
         "0 0 100 40 | 0 40 100 25 | 0 65 100 5 | "},
        {R"(<Grid width="100" height="100" columns="2" gap="10 20" cell="0 30"><Object/><Object/><Object/></Grid>)",
         "0 0 45 30 | 55 0 45 30 | 0 50 45 30 | "},
        {R"(<Grid width="100" height="100" gap="10"><Object width="40" height="30"/><Object/><Object/></Grid>)",
         "0 0 40 30 | 50 0 40 30 | 0 40 40 30 | "},
        {R"(<Row width="300" height="50"><Object width="40"/><Object floats="true" right="-5" top="-5" width="9" height="9"/></Row>)",
         "0 0 40 50 | 296 -5 9 9 | "},
    };
    for (const auto& [group, places] : cases) {
        const auto made = MakeLayout(group);
        CHECK(Places(made) == places);
        made->Destroy();
    }
    const auto parent =
        MakeLayout(R"(<Object width="500" height="500"><Row right="10" top="10" width="content" height="content" padding="5" gap="1">
        <Object width="40" height="20"/><Object width="60" height="30"/></Row></Object>)");
    // Content size is 5 + 40 + 1 + 60 + 5 = 111 wide, so the left edge is at 500 - 10 - 111 = 379.
    // Without the first child it is 70 wide, and the gap goes too.
    CHECK(Places(parent) == "379 10 111 40 | ");
    parent->Child(0)->Child(0)->SetActive(false);
    // The hidden child changes the row's size only with the next frame.
    Frame::Step(0.02);
    CHECK(Places(parent) == "420 10 70 40 | ");
}

TEST_CASE("a row that is a sentence runs from the right in Arabic") {
    const auto places = [] {
        return Places(MakeLayout(
            R"(<Row sentence="true" width="300" height="50" gap="10" align="center"><Object width="40"/><Object width="60"/></Row>)"));
    };
    // The children and their gap take 110 of 300, which leaves 95 on either side. In Arabic the
    // same block is mirrored, so the first child stands at 95 + 60 + 10 = 165.
    const std::string usual = "95 0 40 50 | 145 0 60 50 | ";
    CHECK(places() == usual);
    Texts::Select(0);
    CHECK(places() == "165 0 40 50 | 95 0 60 50 | ");
    // The language is global and outlives this case, so the usual one has to come back for those
    // that follow.
    Texts::Select(1);
    CHECK(places() == usual);
}

TEST_CASE("a list fills its view batch by batch and then scrolls") {
    const auto object = MakeLayout(R"(<ScrollView width="200" height="300"><Column gap="10"/></ScrollView>)");
    const auto view = object->Find<ScrollView>();
    const auto column = object->Child(0);
    int batches = 0, events = 0;
    const auto add = [&] {
        ++batches;
        for (int i = 0; i < 3; ++i) Object::Create("item", column.Get())->rect.SetSize({100, 40});
    };
    view->onChange.Add([&](Vec2 at) {
        ++events;
        // Position 1 is the top and 0 the bottom, so this asks for more near the end. The limit on
        // batches keeps a list that never fills from growing for ever.
        if (at.y <= 0.2f && batches < 10) add();
    });
    CHECK(view->Position() == 0);
    add();
    // Three batches make the content 140, 290 and 440 high. The first two don't fill the view of
    // 300 and call for another; the third leaves the view at the top.
    for (int i = 0; i < 5; ++i) Frame::Step(0.02);
    CHECK(batches == 3);  // 9 x 50 - 10 = 440
    CHECK(view->Position() == 1);
    CHECK(Places(column).substr(0, 14) == "0 0 100 40 | 0");
    CHECK(Places(object) == "0 0 200 440 | ");

    events = 0;
    view->SetPosition(0.5f);
    CHECK(events == 1);
    // The content is 440 - 300 = 140 longer than the view, so half way is 70.
    CHECK(Places(object) == "0 -70 200 440 | ");
    view->SetPosition(0.5f);
    CHECK(events == 1);

    view->SetPosition(1);
    // Keeps the listener from adding batches of its own, so exactly the three added below refill
    // the list.
    batches = 10;
    column->DestroyChildren();
    add();
    add();
    add();
    view->SetPosition(0);  // before the new content was laid out
    Frame::Step(0.02);
    // The position asked for must hold until the layout knows the new height: 300 - 440 = -140.
    CHECK(Places(object) == "0 -140 200 440 | ");
    column->DestroyChildren();
    Frame::Step(0.02);
    CHECK(view->Position() == 0);
}

TEST_CASE("a dragged list coasts on and springs back") {
    const auto object = MakeLayout(R"(<ScrollView width="200" height="300"><Object height="2300"/></ScrollView>)");
    const auto view = object->Find<ScrollView>();
    const auto drag = [&](float by, int holds) {
        Touches::Begin(0, {0, 0});
        Frame::Step(0.02);
        for (int i = 1; i <= 5; ++i) {
            Touches::Move(0, {0, by * static_cast<float>(i) / 5});
            Frame::Step(0.02);
        }
        // Frames with a resting finger take the speed out of the drag. With no holds the list
        // coasts on after the finger is lifted.
        for (int i = 0; i < holds; ++i) Frame::Step(0.02);
        Touches::End(0, {0, by});
        Frame::Step(0.02);
    };
    drag(200, 50);
    CHECK(view->Position() == doctest::Approx(1 - 160.0 / 2000));  // the drag began after 40
    drag(200, 0);
    const float now = view->Position();
    for (int i = 0; i < 200; ++i) Frame::Step(0.02);
    // A tenth of the 2000 units that can be scrolled is 200, as much as the finger itself moved.
    CHECK(view->Position() < now - 0.1f);
    const float rest = view->Position();
    Frame::Step(0.02);
    // Compared exactly, since a list that only creeps slower and slower would never come to rest.
    CHECK(view->Position() == rest);

    view->SetPosition(1);
    drag(-200, 50);
    // Past the top the position exceeds 1 while the list is pulled, and the spring must bring it
    // to exactly 1.
    CHECK(view->Position() > 1);
    for (int i = 0; i < 100; ++i) Frame::Step(0.02);
    CHECK(view->Position() == 1);
    Touches::Wheel({0, 0}, {0, -100});
    Frame::Step(0.02);
    CHECK(view->Position() == doctest::Approx(0.95));
}

TEST_CASE("a slider follows the finger and tells each new value once") {
    const auto object = MakeLayout(R"(<Slider width="200" height="20" max="4" whole="true"><Image name="fill"/></Slider>)");
    const auto slider = object->Find<Slider>();
    std::string told;
    slider->onChange.Add([&](float value) { told += std::to_string(static_cast<int>(value)) + " "; });
    Touches::Begin(0, {10, 30});  // beside the track, but within a finger's reach
    Frame::Step(0.02);
    Touches::Move(0, {40, 0});
    Frame::Step(0.02);
    Touches::Move(0, {900, 0});
    Frame::Step(0.02);
    slider->SetValue(4);
    slider->SetValue(1);
    // The slider is centred at 0, so x = 10 is 110 / 200 of 4 = 2.2 and gives 2; x = 40 gives 2.8
    // and so 3; 900 is held at 4. Setting 4 again tells nothing, while 1 is told though no finger
    // set it.
    CHECK(told == "2 3 4 1 ");
    Frame::Step(0.02);
    CHECK(Places(object) == "0 0 50 20 | ");
}

TEST_CASE("an input field counts like the stored limits and tells changes once") {
    const auto field = MakeLayout(R"(<InputField width="300" height="90" most="5" text="ab"/>)")->Find<InputField>();
    std::string told;
    field->onChange.Add([&](const std::string& text) { told += text + "|"; });
    field->onEndEdit.Add([&](const std::string& text) { told += "end " + text; });
    Touches::Begin(0, {0, 0});
    Touches::End(0, {0, 0});
    Frame::Step(0.02);
    Frame::Step(0.02);
    // Typing needs a selected field, so nothing below would mean anything without this.
    REQUIRE(InputField::Selected() == field);
    // Counted in UTF-16 units, ab and é take three and the emoji two, which fills the limit of 5,
    // so the x is dropped.
    field->Type("é😀x");
    field->SetText("abé😀");
    // Takes away the whole emoji, not half of its pair.
    field->Erase();
    CHECK(told == "abé😀|abé|");
    // Hiding the field ends the editing: the end is told once and nothing stays selected.
    field->object().SetActive(false);
    CHECK(told == "abé😀|abé|end abé");
    CHECK_FALSE(InputField::Selected());
}
