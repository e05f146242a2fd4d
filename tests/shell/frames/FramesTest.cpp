/*
 * Checks the reusable frames of layouts: how they behave under taps and the back key, and how
 * faulty use of them is reported. Most behaviour is tried on a gallery laid out from the tests'
 * own folder, while the faults use small layout files written to the working directory. The tests
 * of quick taps depend on exact times, so the lengths of Pass and of the frame steps belong to
 * what they check.
 */
#include <doctest/doctest.h>

#include <fstream>

#include "base/Assets.h"
#include "shell/frames/CountBar.h"
#include "shell/frames/DropDownMenu.h"
#include "shell/frames/PriceTag.h"
#include "shell/frames/TabStrip.h"
#include "shell/screens/ScreenManager.h"
#include "shell/widgets/Overlay.h"
#include "tests/fixtures/Inline.h"
#include "tests/fixtures/Journey.h"
#include "tests/fixtures/StartedGame.h"
#include "ui/Button.h"
#include "ui/Text.h"

// Finds the layout beside the assets folder, whose path is made canonical first so that its parent
// is the real one. The layout must pass the check before it is built. The caller gets the gallery,
// not the stretched scene around it.
static Ref<Object> Gallery() {
    const auto file = std::filesystem::canonical(Assets::Folder()).parent_path() / "tests/shell/frames/gallery.xml";
    REQUIRE(Layout::Check(file.string()).empty());
    const auto scene = Object::Create("scene", &Object::Root());
    scene->rect.Stretch();
    const auto gallery = Layout::Instantiate(file.string(), scene.Get());
    Pass(0.5);
    return gallery;
}

// Press and release take one frame of 1/30 second each, so two calls in a row are over in about
// 0.13 seconds, like a hasty double tap.
static void TapAt(Vec2 point) {
    Touches::Begin(0, point);
    Frame::Step(1 / 30.0);
    Touches::End(0, point);
    Frame::Step(1 / 30.0);
}

TEST_CASE("Frames: the gallery is tapped through, and the back key closes the topmost thing") {
    const auto gallery = Gallery();
    gallery->FindChild("bar")->Find<CountBar>()->Set(2, 5);
    gallery->FindChild("darkBar")->Find<CountBar>()->Set(1240, 1800);
    gallery->FindChild("tooHigh")->Find<PriceTag>()->SetPrice(48000, false);
    std::string told;
    gallery->FindChild("across")->Find<TabStrip>()->onChange.Add([&](int tab) { told += "tab " + std::to_string(tab) + ";"; });
    gallery->FindChild("order")->Find<DropDownMenu>()->onChange.Add([&](int order) { told += "order " + std::to_string(order) + ";"; });
    CHECK(PlayJourney("shell/frames") == "");
    // Besides the journey's own result, each change must have been told exactly once, and in this
    // order.
    CHECK(told == "tab 2;order 1;");
}

TEST_CASE("Frames: an open menu goes with its screen") {
    const auto gallery = Gallery();
    const auto menu = gallery->FindChild("order")->Find<DropDownMenu>();
    menu->SetOptions({"Low", "High"});
    menu->OpenMenu();
    // The open menu's cover hangs on the root and not in the gallery, so destroying the gallery
    // doesn't take it along by itself. The menu has to clear it away.
    REQUIRE(Object::Root().FindChild("menuCover")->Parent() == &Object::Root());
    gallery->Destroy();
    Pass(0.5);
    CHECK_FALSE(Object::Root().FindChild("menuCover"));
    CHECK_FALSE(Object::Root().FindChild("afterimage"));
}

TEST_CASE("Frames: no notice stays under an opening menu") {
    const auto gallery = Gallery();
    Overlay::Notice("Too late");
    const auto toast = Overlay::Get("shell/widgets/Toast");
    REQUIRE(toast->IsActive());
    gallery->FindChild("order")->Find<DropDownMenu>()->OpenMenu();
    CHECK_FALSE(toast->IsActive());
    // The menu is still open here, and after 1.1 seconds this notice must not be on the screen
    // either.
    Overlay::Notice("Once more");
    Pass(1.1);
    CHECK_FALSE(toast->IsActive());
}

TEST_CASE("Frames: a bar starts at its value and glides to the next") {
    const auto gallery = Gallery();
    const auto bar = gallery->FindChild("bar")->Find<CountBar>();
    const auto fill = bar->object().FindChild("barFill")->Find<Image>();
    bar->Set(1, 4);
    // No time has passed since the first value was set, so the bar must stand at 1 of 4 at once.
    // The next value is only approached: 0.1 seconds later the bar is still between 0.25 and 1.
    CHECK(fill->Fill() == 0.25f);
    Pass(0.1);
    bar->Set(4, 4);
    Pass(0.1);
    CHECK(fill->Fill() > 0.25f);
    CHECK(fill->Fill() < 1);
    Pass(0.5);
    CHECK(fill->Fill() == 1);
}

TEST_CASE("Frames: what doesn't fit a frame is a fault of the layout") {
    const std::pair<const char*, const char*> cases[]{{R"(<ListRow><Text slot="buttons"/></ListRow>)", "no slot 'buttons'"},
                                                      {R"(<Bar><Text/></Bar>)", "takes no elements"},
                                                      {R"(<PopupFrame titel="Sell"/>)", "titel"},
                                                      {R"(<PopupFrame close="Nothing"/>)", "no operation 'Nothing'"}};
    int number = 0;
    for (const auto& [xml, fault] : cases) {
        const std::string file = "wrong" + std::to_string(++number) + ".xml";
        // The element is written on the second line, which is why the fault must be reported at
        // ":2:". The stream is a temporary and closes at the end of this statement, so the check
        // reads a complete file.
        std::ofstream(file) << "<Object>\n" << xml << "</Object>";
        const auto problems = Layout::Check(file);
        REQUIRE(problems.size() == 1);
        CHECK(problems[0].starts_with(file + ":2:"));
        CHECK(problems[0].find(fault) != std::string::npos);
    }
}

TEST_CASE("Frames: a layout's own frame serves there, and nowhere else") {
    // "Result" hands its home on as the goals of the first "Score", so the 3 arrives in that text.
    // The second "Score" is given nothing and falls back to its default of 0.
    std::ofstream("own.xml") << R"(<Object>
        <Frame element="Score" goals="0"><Text text="$goals"/></Frame>
        <Frame element="Result" home=""><Row><Score goals="$home"/><Score/></Row></Frame>
        <Result name="result" home="3"/>
    </Object>)";
    std::ofstream("other.xml") << "<Object><Score/></Object>";
    REQUIRE(Layout::Check("own.xml").empty());
    const auto page = Layout::Instantiate("own.xml", &Object::Root());
    // The two definitions create no objects of their own; only the result counts as a child.
    REQUIRE(page->ChildCount() == 1);
    CHECK(page->FindChild("result")->Child(0)->Find<Text>()->GetText() == "3");
    CHECK(page->FindChild("result")->Child(1)->Find<Text>()->GetText() == "0");
    CHECK(Layout::Check("other.xml").size() == 1);
}

TEST_CASE("Frames: the second of two taps on a close button hits nothing") {
    StartWith(8);
    // The banners' buttons lie one on the other.
    const auto hub = ScreenManager::Instance->Current();
    const auto first = hub->object().FindChild("popupBannerMonthlyPass"), second = hub->object().FindChild("popupOpenGacha");
    // Taken before the first tap, as all three taps go to this same point, where the second
    // banner's button lies too.
    const Vec2 cross = first->FindChild("close")->rect.WorldPosition();
    TapAt(cross);
    TapAt(cross);
    CHECK_FALSE(first->IsActive());
    CHECK(second->IsActive());
    // After this pause the same tap counts again, so the block after a closing is only a short
    // one.
    Pass(0.3);
    TapAt(cross);
    CHECK_FALSE(second->IsActive());
}

TEST_CASE("Frames: no tap pays a price that has just come under the finger") {
    const auto button = MakeLayout(R"(<PriceButton icon="icons/coin" width="400"/>)");
    const auto tag = button->Find<PriceTag>();
    int price = 10, paid = 0;
    // Each payment changes the button under the finger: 10 becomes 20 in the same coin, 20 becomes
    // 30 in gems, and 30 stays.
    button->Find<Button>()->onClick.Add([&] {
        paid += price;
        if (price == 20) tag->SetIcon("icons/gem");
        if (price < 30) tag->SetPrice(price += 10);
    });
    const auto tapFor = [&](double seconds) {  // five times a second
        for (double passed = 0; passed < seconds; passed += 0.2) {
            TapOn(button);
            Pass(0.16);
        }
    };
    tag->SetPrice(10);
    // Two taps: the first pays 10, the second comes 0.2 seconds after the new price and pays
    // nothing.
    tapFor(0.3);
    CHECK(paid == 10);
    Pass(0.3);
    // Five taps: the first pays 20 and turns the coin into gems, the other four pay nothing, which
    // makes 30.
    tapFor(1);  // to another price in the same coin he may go on, not to one in gems
    CHECK(paid == 30);
    Pass(0.3);
    // After a pause the gems are accepted. Three taps at an unchanged price of 30 add 90, which
    // makes 120.
    tapFor(0.5);
    CHECK(paid == 120);
}

TEST_CASE("Frames: the back key leads from a popup over a popup to the hub") {
    StartWith(8);
    CHECK(PlayJourney("shell/back-key") == "");
}
