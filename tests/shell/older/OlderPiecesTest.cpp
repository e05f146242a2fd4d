// The small pieces of the shell that no screen uses any more.
#include <doctest/doctest.h>

#include "base/Texts.h"
#include "media/Window.h"
#include "shell/hub/HomeMidPanel.h"
#include "shell/hub/older/HomeScreen.h"
#include "shell/levelup/PopupLevelUpController.h"
#include "shell/older/FelexiableLayoutGroup.h"
#include "shell/older/ScreenScalers.h"
#include "shell/older/TextWriter.h"
#include "shell/older/UniqueID.h"
#include "shell/start/older/ClickTaptoPlay.h"
#include "shell/widgets/SpeedUpNotcePopup.h"
#include "state/session/LocalCachingHome.h"
#include "tests/fixtures/Inline.h"
#include "tests/fixtures/LookAt.h"
#include "tests/fixtures/OnScreen.h"
#include "tests/fixtures/OnTheHub.h"

// Twelve seconds pass in steps of 0.05, and the newest child's text is noted when it differs from
// the last one noted. Two texts take turns, so the third is the first again.
TEST_CASE("Older shell: a ticker shows its texts in turn with a pause between") {
    const auto ticker = Layout::Instantiate("shell/older/Ticker", &Object::Root());
    std::vector<std::string> shown;
    for (double time = 0; time < 12; time += 0.05) {
        Frame::Step(0.05);
        CHECK(ticker->ChildCount() <= 2);  // an item is gone when it has crossed the ticker
        // In the pause the ticker is empty, and back() on an empty list would be undefined.
        if (ticker->ChildCount() == 0) continue;
        const std::string& newest = ticker->Children().back()->Find<Text>()->GetText();
        if (shown.empty() || shown.back() != newest) shown.push_back(newest);
    }
    REQUIRE(shown.size() >= 3);
    CHECK(shown[0] == Texts::Find("With a monthly pass a reward waits for you every day."));
    CHECK(shown[2] == shown[0]);
    CHECK(LookAt("older-ticker", *ticker) == "");
}

// Each tile is looked at while the finger is down and again after it has lifted. The picture
// imageObject is shared, so the two tiles that scale must leave it dark.
TEST_CASE("Older shell: a tile grows, shrinks or lights up only while it is pressed") {
    const auto tiles = Layout::Instantiate("shell/older/PressedTiles", &Object::Root());
    Pass(0.1);
    CHECK(LookAt("older-tiles", *tiles) == "");
    const auto light = tiles->FindChild("imageObject");
    for (const auto& [name, scale, isLit] : {std::tuple{"grows", 1.15f, false}, {"shrinks", 0.9f, false}, {"lights", 1.0f, true}}) {
        CAPTURE(name);
        const Rectangle& tile = tiles->FindChild(name)->rect;
        Touches::Begin(0, tile.WorldPosition());
        Pass(0.1);
        CHECK(tile.Scale().x == doctest::Approx(scale));
        CHECK(light->IsActive() == isLit);
        Touches::End(0, tile.WorldPosition());
        Pass(0.1);
        CHECK(tile.Scale().x == 1);
        CHECK_FALSE(light->IsActive());
    }

    // The window is now 4:3. A width of 1920 goes with a height of 1920 x 1536 / 2048 = 1440
    // there, so the pitch must be stretched by 1440 / 1080, about 1.33.
    Window::Resize(2048, 1536);
    Pass(0.1);
    CHECK(tiles->FindChild("pitch")->rect.Scale().y == doctest::Approx(1440.0 / 1080));
}

TEST_CASE("Older shell: a fitting grid shares its space") {
    struct Case {
        int fitType, columns, rows, children;
        int expectedColumns, expectedRows;
        float width;
    };
    // The expected numbers follow from rounding up: five children need ceil(sqrt 5) = 3 columns of
    // 900 / 3 = 300, ten in 4 columns need 3 rows, seven in 2 rows need 4 columns, and six need 3
    // columns and 6 / 3 = 2 rows.
    for (const Case& c :
         {Case{0, 0, 0, 5, 3, 3, 300}, Case{4, 4, 0, 10, 4, 3, 225}, Case{3, 0, 2, 7, 4, 2, 225}, Case{1, 0, 0, 6, 3, 2, 300}}) {
        auto object = Object::Create("grid", &Object::Root());
        object->rect.SetSize({900, 600});
        const auto grid = object->Add<FelexiableLayoutGroup>();
        const auto set = [&](const char* field, int value) {
            Kind::Of(*grid)->FindField(field)->bind(*grid, {nullptr, std::to_string(value), {}});
        };
        set("fitType", c.fitType), set("columns", c.columns), set("rows", c.rows);
        if (c.fitType > 2) grid->cellSize = {225, 100};
        for (int i = 0; i < c.children; ++i) Object::Create("item", object.Get());
        grid->CalculateLayoutInputVertical();
        CHECK(grid->columns == c.expectedColumns);
        CHECK(grid->rows == c.expectedRows);
        const Rectangle& second = object->Child(1)->rect;
        CHECK(second.Width() == doctest::Approx(c.width));
        CHECK(second.OffsetMin().x == doctest::Approx(c.width));
    }
}

TEST_CASE("Older shell: scale by the screen follows the side that lacks more") {
    // Measured against 1920 x 1080, the first screen lacks a third both ways: 1280 / 1920 = 720 /
    // 1080 = 2/3. The second is wider but no higher, so the height decides and the scale stays 1.
    CHECK(ScaleByAspectRatio::ScaleFor({1280, 720}) == doctest::Approx(2.0 / 3));
    CHECK(ScaleByAspectRatio::ScaleFor({2400, 1080}) == 1);
}

TEST_CASE("Older shell: a text is written in whole letters, or at once") {
    const auto text = MakeLayout(R"(<Text class="text"/>)")->Find<Text>();
    // A letter takes 0.25 seconds, so one second writes four. The é is two bytes in UTF-8, and a
    // writer that counted bytes would stop in the middle of it.
    TextWriter writer(text, "Café!", 0.25f);
    writer.Update(1);
    CHECK(text->GetText() == "Café");
    CHECK_FALSE(writer.IsDone());
    writer.Done();
    writer.Update(1);
    CHECK(text->GetText() == "Café!");
    CHECK(writer.IsDone());
}

TEST_CASE("Older shell: each type counts its own ids") {
    // The braces fix the calls from left to right, so int gives 1 and 2 while char starts again at
    // 1. The numbers hold only if nothing in the process has drawn an id for these types before.
    CHECK(std::array{UniqueID<int>::NextUID(), UniqueID<int>::NextUID(), UniqueID<char>::NextUID()} == std::array{1, 2, 1});
}

TEST_CASE("Older shell: three seconds after the tap to play the game opens, however often it was tapped") {
    OpenPreparedSave(Pass);
    const auto control = Layout::Instantiate("shell/start/older/TapToPlay", &Object::Root());
    Pass(0.1);
    CHECK(LookAt("older-tap-to-play") == "");
    TapOn(control);
    TapOn(control);
    CHECK(control->Find<Group>()->Opacity() == 0);
    // 2.8 seconds lies just short of the three, so no hub may exist yet. The next 1.5 seconds
    // cover the rest of the wait and the loading of the hub.
    Pass(2.8);
    CHECK_FALSE(ScreenManager::Instance);
    Pass(1.5);
    CHECK(CurrentScreen() == "NewHomeScreen");
}

TEST_CASE("Older shell: a shortcut hides screens and shows others, by layout or by class") {
    StartOnTheHub();
    const auto shortcuts = Layout::Instantiate("shell/older/Shortcuts", &Object::Root());
    Pass(0.1);
    CHECK(LookAt("older-shortcuts", *shortcuts) == "");
    Pass(0.1);  // the window has its own size again
    // The first button comes up again at the end, so a screen that a shortcut has hidden must be
    // able to come back.
    for (const auto& [button, shown, hidden] : {std::tuple{0, "SquadListScreen", "MailBoxScreen"},
                                                {1, "MailBoxScreen", "SquadListScreen"},
                                                {0, "SquadListScreen", "MailBoxScreen"}}) {
        TapOn(shortcuts->Child(button));
        Pass(1.2);
        CHECK(CurrentScreen() == shown);
        CHECK_FALSE(ScreenManager::Instance->IsShowingScreen(hidden));
    }
}

TEST_CASE("Older shell: the older home screen marks missions, and tells of them and of a level after a wait") {
    StartWith(0);
    ScreenManager::Instance->HideAllHome();
    Pass(0.3);
    Object& home = ScreenManager::Instance->Show("HomeScreen")->object();
    Pass(1.5);
    CHECK(home.FindChild("dot:MissionScreen")->IsActiveInTree());  // he has logged in

    LocalCachingHome::ListMissionDone = {{1, "A mission"}};
    HomeScreen::Instance->NoticeMission();
    HomeScreen::Instance->LevelUpShow(5);
    const auto shown = [&] {
        return std::pair(home.FindBelow<PopupLevelUpController>()->IsActive(), home.FindChild("noticePanel")->IsActive());
    };
    // Looks after 0.8, 1.6 and 2.4 seconds: at first neither is there, then the level-up popup,
    // then the mission notice as well, although the mission was asked for first.
    for (const auto& expected : {std::pair(false, false), {true, false}, {true, true}}) {
        Pass(0.8);
        CHECK(shown() == expected);
    }
}

TEST_CASE("Older shell: a rising toast fades, and is whole again for the next text") {
    const auto toast = Layout::Instantiate("shell/widgets/Toast", &Object::Root());
    const auto box = toast->FindChild("objBox")->Find<Group>();
    toast->Find<SpeedUpNotcePopup>()->OnClickShowScale("Up");
    CHECK(box->rect().LocalPosition() == Vec2{0, -200});
    Pass(0.9);
    CHECK(box->rect().Position().y > 50);
    CHECK(box->Opacity() < 1);
    Pass(0.3);
    CHECK_FALSE(toast->IsActive());
    // The fade must be undone when the toast goes, or the next text would rise unseen.
    CHECK(box->Opacity() == 1);
}
