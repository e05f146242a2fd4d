/*
 * Lays out pages for a 1920 by 1080 window and a 1920 by 1440 one, and compares where the objects
 * end up. After a resize LayoutPass::Run has to come before the rectangles are read. The page is
 * kept through all the sizes, so the same objects must follow the window both ways.
 */
#include "media/Window.h"
#include "tests/fixtures/Inline.h"
#include "ui/Text.h"

// The canvas grows from 1080 to 1440, and the band from 200 to 800 takes all 360, a factor of 1.6.
// The picture fills 200 to 500 and grows from 300 to 480. The button keeps its height, but its
// middle goes from 500 to 200 + 300 * 1.6 = 680, so its top is 630. What lies below the band moves
// down by 360.
TEST_CASE("Tablet: a band takes the added height, pairs choose by shape, and both follow the window") {
    const auto page = MakeLayout(R"(
        <Object stretch="200 800">
            <Object name="above" top="20" height="160"/>
            <Object name="panel" top="100" height="800">
                <Object name="head" top="0" height="60"/>
                <Object name="picture" top="100" height="300"/>
                <Object name="button" top="350" height="100"/>
                <Object name="card" top="250" height="300" scale="1 ~ 1.5"/>
                <Column top="700" height="100"><Object name="row" height="50"/></Column>
            </Object>
            <Object name="below" top="900" height="60"/>
            <Object name="foot" bottom="0" height="200"/>
            <Text name="own" top="500 ~ 510" height="40 ~ 50" text="small ~ large"/>
        </Object>)");
    struct Case {
        const char* name;
        Vec2 phone, tablet;  // upper edge and height
    };
    const Case cases[]{{"above", {20, 160}, {20, 160}},     {"panel", {100, 800}, {100, 1160}}, {"head", {100, 60}, {100, 60}},
                       {"picture", {200, 300}, {200, 480}}, {"button", {450, 100}, {630, 100}}, {"card", {350, 300}, {455, 450}},
                       {"row", {800, 50}, {1160, 50}},      {"below", {900, 60}, {1260, 60}},   {"foot", {880, 200}, {1240, 200}},
                       {"own", {500, 40}, {510, 50}}};
    // The second turn on the phone shows that nothing of the tablet's layout stays behind.
    for (const bool isTablet : {false, true, false}) {
        Window::Resize(1920, isTablet ? 1440 : 1080);
        LayoutPass::Run();
        for (const Case& one : cases) {
            INFO(std::string(one.name), " on a tablet: ", isTablet);
            const Rectangle& rect = page->FindChild(one.name)->rect;
            // World positions count upwards from the middle of the canvas, tops downwards from its
            // upper edge. A middle at 440 with height 160 on a canvas of 1080 gives 540 - 440 - 80
            // = 20.
            const float height = rect.Height() * rect.Scale().y, top = Window::Canvas().y / 2 - rect.WorldPosition().y - height / 2;
            CHECK(top == (isTablet ? one.tablet : one.phone).x);
            CHECK(height == (isTablet ? one.tablet : one.phone).y);
        }
        CHECK(page->FindChild("own")->Find<Text>()->GetText() == (isTablet ? "large" : "small"));
    }
}

TEST_CASE("Tablet: what code has moved stays there when only its size differs") {
    const auto card =
        MakeLayout(R"(<Screen><Object name="card" center="0 0" width="132 ~ 156" height="154 ~ 182"/></Screen>)")->FindChild("card");
    card->rect.SetLocalPosition({200, -50});
    for (const bool isTablet : {true, false}) {
        Window::Resize(1920, isTablet ? 1440 : 1080);
        LayoutPass::Run();
        CHECK(card->rect.LocalPosition() == Vec2{200, -50});
        CHECK(card->rect.Width() == (isTablet ? 156 : 132));
    }
}
