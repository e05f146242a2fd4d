/*
 * Exercises the list that makes its rows in batches, the pager, and some behaviour of sliders and
 * buttons. ListOf builds a list of square items, upright or sideways, in a view of 600 x 600; the
 * cases then scroll, jump or swipe and let time pass, because rows are made and glides run over
 * frames. Positions are compared from the middle of the view. Most lists are destroyed when their
 * case or round is over, so that the next one starts without them.
 */
#include "tests/fixtures/Inline.h"
#include "tests/fixtures/Pass.h"
#include "ui/Button.h"
#include "ui/Slider.h"
#include "ui/Text.h"
#include "ui/lists/LongList.h"
#include "ui/lists/Pager.h"
#include "ui/lists/ScrollView.h"

static Ref<LongList> ListOf(int count, bool sideways) {
    // The piece ends the ScrollView's opening tag and starts that of its container, which is why
    // it begins with attributes or with the closing bracket. The field attribute appended after it
    // belongs to the container.
    const std::string view = sideways ? R"(horizontal="true" vertical="false"><Row)" : "><Column";
    const auto list = MakeLayout(R"(<ScrollView component="LongList" LongList.batch="8" width="600" height="600" )" + view +
                                 R"( field="container"/><Template field="item"><Text width="100" height="100"/></Template></ScrollView>)")
                          ->Find<LongList>();
    list->Show<Text>(count, [](Text& text, int i) { text.SetText(i); });
    return list;
}

TEST_CASE("Widgets: a list of 400 rows is full after two frames, and grows only as it is scrolled") {
    for (const bool sideways : {false, true}) {
        CAPTURE(sideways);
        const auto list = ListOf(400, sideways);
        const auto view = list->Find<ScrollView>();
        Frame::Step(0.02);
        Frame::Step(0.02);
        // One batch of 8 rows is 800 long and fills the view of 600, so no second one may follow
        // until something is scrolled.
        CHECK(list->Made() == 8);
        CHECK(view->Remaining() == 1);
        Pass(1);
        CHECK(list->Made() == 8);
        // 400 rows in batches of 8 need 50 rounds, so 60 leave some to spare. The position is set
        // again in each one, as new rows move the end away.
        for (int i = 0; i < 60; i++) {
            view->SetPosition(sideways ? 1 : 0);
            Pass(0.1);
        }
        CHECK(list->Made() == 400);
        CHECK(list->Items<Text>().back()->GetText() == "399");

        // A second Show replaces the content: surplus rows go, and those that stay are filled by
        // the new function.
        list->Show<Text>(3, [](Text& text, int i) { text.SetText(-i); });
        CHECK(view->object().Child(0)->ChildCount() == 3);
        CHECK(list->Items<Text>().back()->GetText() == "-2");
        list->object().Destroy();
    }
}

TEST_CASE("Widgets: a list's batch ends with a whole row, however many fit into one") {
    // A row takes 5, 6 or 8 items of width 100. The batch of 8 is rounded up to whole rows, which
    // gives 10, 12 and 8; the height of 50 is filled by the first row.
    for (const auto& [width, made] : {std::pair{500, 10}, {600, 12}, {800, 8}}) {
        const auto list =
            MakeLayout(R"(<ScrollView component="LongList" LongList.batch="8" height="50" width=")" + std::to_string(width) +
                       R"("><Grid field="container"/><Template field="item"><Text width="100" height="100"/></Template>)" + "</ScrollView>")
                ->Find<LongList>();
        list->Show<Text>(400, [](Text& text, int i) { text.SetText(i); });
        Pass(0.1);
        CHECK(list->Made() == made);
        list->object().Destroy();
    }
}

TEST_CASE("Widgets: a list opens at any row") {
    for (const bool sideways : {false, true})
        for (const auto& [row, fromMiddle] : {std::pair{200, 0.0f}, {0, 250.0f}, {399, -250.0f}}) {
            const auto list = ListOf(400, sideways);
            list->ScrollTo(row);
            Pass(0.5);
            const Vec2 at = list->Items<Object>().at(row)->rect.WorldPosition();
            // Row 200 comes to the middle, but the ends can't: the first row's centre stays at 300
            // - 50 = 250 and the last one's at -250. Sideways the list starts at the left, where x
            // is negative, hence the sign.
            CHECK((sideways ? -at.x : at.y) == doctest::Approx(fromMiddle).epsilon(0.01));
            list->object().Destroy();
        }
}

TEST_CASE("Widgets: what a list jumped over is made once the view comes near it") {
    const auto list = ListOf(400, false);
    list->ScrollTo(399);
    Pass(0.1);
    // The jump to the end must not make all the rows on the way.
    CHECK(list->Items<Text>().size() < 40);
    for (const float position : {0.5f, 1.0f, 0.9f}) {
        list->Find<ScrollView>()->SetPosition(position);
        Pass(0.1);
        // Items<Object> can be indexed by row number even where no text was made yet. The bound of
        // 350 below is half the view plus half a row, so it covers each row that shows at all.
        const auto rows = list->Items<Object>();
        for (int row = 0; row < std::ssize(rows); row++)
            if (std::abs(rows[row]->rect.WorldPosition().y) < 350) CHECK(rows[row]->Find<Text>()->GetText() == std::to_string(row));
    }
    list->object().Destroy();
}

TEST_CASE("Widgets: a list moves just far enough to show a whole row") {
    const auto list = ListOf(400, false);
    list->ScrollTo(200);
    Pass(0.5);
    const auto rows = list->Items<Object>();
    for (const auto& [row, fromMiddle] : {std::pair{220, -250.0f}, {219, -250.0f}, {180, 250.0f}}) {
        list->Find<ScrollView>()->Reveal(*rows.at(row));
        // Row 220 is below the view and comes up to its lower edge. Row 219 then shows whole
        // already, so nothing may move, and row 220 is measured again. Row 180 comes down to the
        // upper edge.
        CHECK(rows.at(row == 219 ? 220 : row)->rect.WorldPosition().y == doctest::Approx(fromMiddle).epsilon(0.01));
    }
    list->object().Destroy();
}

TEST_CASE("Widgets: a finger that stops a coasting list taps nothing on it") {
    const auto list = ListOf(400, false);
    int taps = 0;
    list->Show<Text>(400, [&](Text& text, int) {
        // The function can meet a text that has its button already; a second listener would count
        // each tap twice.
        if (text.Find<Button>()) return;
        text.touch = true;
        text.object().Add<Button>()->onClick.Add([&] { taps++; });
    });
    Pass(0.1);
    const Vec2 row{list->Items<Object>().front()->rect.WorldPosition().x, 0};
    Swipe(row, {0, 200}, 5);
    Pass(0.1);
    // A swipe without a way is a tap. The first one only stops the coasting list, and the next one
    // reaches the button.
    Swipe(row);
    CHECK(taps == 0);
    const float still = list->Find<ScrollView>()->Position();
    Pass(0.1);
    CHECK(list->Find<ScrollView>()->Position() == still);
    Swipe(row);
    CHECK(taps == 1);

    Swipe(row, {0, 200}, 5);
    Pass(2);  // it all but stands
    Swipe(row);
    CHECK(taps == 2);
}

TEST_CASE("Widgets: a pager glides to the next page after a far or fast drag, and always tells") {
    const auto pager =
        MakeLayout(R"(<Pager width="1000" height="400"><Object/><Object active="false"/><Object name="second"/><Object/></Pager>)")
            ->Find<Pager>();
    std::string told;
    pager->onGlide.Add([&](int from, int to) { told += std::to_string(from) + ">" + std::to_string(to); });
    // The width is 1000 and the inactive child is no page, so the pages are 0 to 2. A slow drag of
    // 300 turns the page and one of 100 falls back, but 100 within 3 frames is fast enough. At
    // either end the page stays and is told all the same. A mainly upright swipe isn't the pager's
    // and tells nothing.
    struct {
        int page;
        Vec2 way;
        int frames;
        const char* told;
    } cases[] = {{0, {-300, 0}, 60, "0>1"}, {1, {300, 0}, 60, "1>0"}, {1, {-100, 0}, 60, "1>1"}, {1, {-100, 0}, 3, "1>2"},
                 {0, {400, 0}, 3, "0>0"},   {2, {-400, 0}, 3, "2>2"}, {1, {-20, 150}, 3, ""}};
    for (const auto& one : cases) {
        pager->SetPage(one.page);
        Swipe({}, one.way, one.frames);
        Pass(0.5);
        CHECK(std::exchange(told, "") == one.told);
        CHECK(pager->object().FindChild("second")->rect.WorldPosition().x == doctest::Approx(1000 * (1 - pager->Page())));
    }
    pager->SetPage(0);
    pager->ScrollToPage(1);
    Pass(0.1);
    // Takes the place of the glide under way, so only one is told, from the page where it all
    // began. Page 7 is held at the last one, 2.
    pager->ScrollToPage(7);
    Pass(0.5);
    CHECK(told == "0>2");
}

TEST_CASE("Widgets: a slider's new range brings its value inside") {
    const auto slider = MakeLayout(R"(<Slider whole="true" max="10" value="8" width="400" height="20"/>)")->Find<Slider>();
    std::vector<float> told;
    slider->onChange.Add([&](float value) { told.push_back(value); });
    slider->SetRange(1, 20);
    slider->SetRange(1, 5);
    slider->SetRange(1, 0);
    slider->SetRange(0, 0);
    // 8 lies within 1 to 20, so the first range tells nothing. The next holds it at 5. In the
    // third the upper end is below the lower one, and the lower one counts.
    CHECK(told == std::vector<float>{5, 1, 0});
}

TEST_CASE("Widgets: a button shows and hides objects without any code") {
    // The longer delimiter is needed because the click attribute itself contains a bracket
    // followed by a quote.
    const auto root = MakeLayout(R"xml(<Object><Button name="a" width="99" height="99" click="HideObject(this); ShowObject(#b)"/>
                                               <Object name="b" active="false"/></Object>)xml");
    TapOn(root->FindChild("a"));
    CHECK(!root->FindChild("a")->IsActive());
    CHECK(root->FindChild("b")->IsActive());
}
