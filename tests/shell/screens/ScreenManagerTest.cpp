/*
 * Runs a ScreenManager over made-up layouts and checks the order in which screens are shown,
 * hidden and reloaded. The fake screens append their calls to one shared string, +Name for a show,
 * -Name for a hide and reloadName for a reload, and Told() hands that string over and empties it.
 * Requests wait in a queue that moves on as frames pass, so the tests ask, step some frames of
 * 0.02 seconds and then compare. Some of the manager's work happens at once, and checks placed
 * before Frames() pin that down.
 */
#include <doctest/doctest.h>

#include <fstream>

#include "scene/Frame.h"
#include "shell/screens/Popup.h"
#include "shell/screens/ScreenManager.h"
#include "state/clock/ClockEvents.h"

static std::string story;
static std::string Told() { return std::exchange(story, ""); }

struct FakeScreen : BaseScreen {
    // Writes its note before it throws, so the story shows that Broken was reached. Data given to
    // Show() must be a std::string here, or any_cast throws.
    void OnShow() override {
        story += "+" + object().name + (transitionData.has_value() ? std::any_cast<std::string>(transitionData) : "") + " ";
        if (object().name == "Broken") throw std::runtime_error("on purpose");
    }
    void OnHide() override { story += "-" + object().name + " "; }
    bool Reload() override {
        story += "reload" + object().name + " ";
        return object().name == "NewHomeScreen" || showsToday;
    }
    REFLECTED
};
COMPONENT(FakeScreen, BaseScreen)

struct FakePopup : Popup {
    void OnShow() override { story += "+" + object().name + " "; }
    void OnHide() override { story += "-" + object().name + " "; }
    REFLECTED
};
COMPONENT(FakePopup, Popup)

// A manager over screens that exist only here.
static ScreenManager& Manager() {
    // The manager learns the names and files of its screens from this replaceable function. The
    // new one writes small layout files into the working directory and maps each name to an
    // absolute path.
    ScreenManager::layouts = [] {
        std::map<std::string, std::string> layouts;
        const auto write = [&](const std::string& name, const std::string& text) {
            layouts[name] = std::filesystem::absolute(name + ".xml");
            std::ofstream(name + ".xml") << text;
        };
        for (const char* name : {"One", "Two", "Broken", "NewHomeScreen"}) write(name, R"(<Screen component="FakeScreen"/>)");
        write("Above", R"(<Screen component="FakeScreen" FakeScreen._sortingOrder="5"/>)");
        write("Today", R"(<Screen component="FakeScreen" FakeScreen.showsToday="true"/>)");
        write("Replacing", R"(<Screen component="FakeScreen" FakeScreen.hideCurrent="true"/>)");
        write("Modal", R"(<Group FakeScreen.getControlOfRaycastChatching="true" component="FakeScreen"/>)");
        write("Playing", R"(<Group component="AnimatorScreen Animator" Animator.clips="shell/loading" AnimatorScreen.animationIn="Loading"
                             field="AnimatorScreen.animator"/>)");
        write("Part", "<Object/>");
        write("Growing", R"(<Group component="SimpleTweenScreen"/>)");
        write("Parts", R"(<Group component="TweenedScreen"><Object/><Object/></Group>)");
        write("Notice", R"(<Popup component="FakePopup"><Object/><Object/></Popup>)");
        return layouts;
    };
    return *Object::Create("screens", &Object::Root())->Add<ScreenManager>();
}

static void Frames(int count) {
    for (int i = 0; i < count; ++i) Frame::Step(0.02);
}

static std::string Drawn(ScreenManager& manager) {
    std::string names;
    for (const auto& child : manager.object().Children()) names += child->name + " ";
    return names;
}

TEST_CASE("a screen is there at once and shown when its turn comes") {
    ScreenManager& manager = Manager();
    const auto one = manager.Show("One", std::string("!"));
    CHECK(one->object().IsActiveInTree());
    CHECK_FALSE(one->IsShowing);
    manager.Hide("One");  // nothing of that name is showing yet
    manager.Show("Two");
    Frames(1);
    CHECK(Told() == "");
    Frames(1);
    CHECK(Told() == "+One! ");
    CHECK(manager.Current() == one);
    Frames(5);
    CHECK(Told() == "+Two ");
    manager.HideCurrent();
    manager.HideCurrent();  // names the same screen
    Frames(8);
    CHECK(Told() == "-Two reloadOne ");
    CHECK(manager.Current() == one);
    // One is already showing, so asking for it again replaces it: the old copy is hidden and
    // destroyed, which empties the reference to it.
    manager.Show("One");
    Frames(5);
    CHECK(Told() == "-One +One ");
    CHECK_FALSE(one);
    CHECK(manager.object().ChildCount() == 1);
    CHECK_THROWS_WITH(manager.Show("Nowhere"), "[ScreenManager] Could Not Find Screen With Key Nowhere");
    // Notice is found through FakePopup's base class. BaseScreen is a base of many screens here,
    // and asking for it throws.
    CHECK(manager.GetScreenByType("Popup") == "Notice");
    CHECK_THROWS(manager.GetScreenByType("BaseScreen"));
    CHECK_THROWS_WITH(manager.GetScreenByType("Nobody"), "[ScreenManager] Screen With Type Of Nobody Could Not Found");
    // Part has no screen component. The failed call must leave nothing behind, so the count of
    // children stays at one.
    CHECK_THROWS(manager.Show("Part"));
    CHECK(manager.object().ChildCount() == 1);
}

TEST_CASE("a failing screen does not stop the queue") {
    ScreenManager& manager = Manager();
    manager.Show("Broken");
    manager.Show("Two");
    Frames(10);
    CHECK(Told() == "+Broken +Two ");
    // A throw in OnShow() doesn't undo the showing, so Broken can still be hidden by name.
    manager.Hide("Broken");
    Frames(5);
    CHECK(Told() == "-Broken ");
}

TEST_CASE("others wait for a popup to grow and two copies may show") {
    ScreenManager& manager = Manager();
    manager.Show("Notice");
    manager.Show("One");
    // Twenty frames are 0.4 seconds, in which the popup still holds up the queue; after 32 frames,
    // 0.64 seconds, One has had its turn.
    Frames(20);
    CHECK(Told() == "+Notice ");
    Frames(12);
    CHECK(Told() == "+One ");
    manager.Show("Notice");
    Frames(5);
    CHECK(Drawn(manager) == "Notice One Notice ");
    manager.HideCurrent();
    Frames(20);
    CHECK(Told() == "+Notice ");
    Frames(12);
    CHECK(Told() == "-Notice reloadOne ");
}

TEST_CASE("drawing order follows the sorting order and the top one may claim all touches") {
    ScreenManager& manager = Manager();
    manager.Show("Above");
    manager.Show("One");
    const auto modal = manager.Show("Modal");
    Frames(12);
    CHECK(Drawn(manager) == "One Modal Above ");
    CHECK(manager.Current()->object().name == "Above");
    // Modal isn't on top while Above is there, so it takes no touches until Above has gone.
    CHECK_FALSE(modal->canvasGroup->accepts);
    manager.HideCurrent();
    Frames(5);
    CHECK(modal->canvasGroup->accepts);
    // hideCurrent takes away Modal, the current screen, but leaves One below it.
    manager.Show("Replacing");
    Frames(5);
    CHECK(Drawn(manager) == "One Replacing ");
    manager.GetScreenByName("One")->SetSortingOrder(1);
    CHECK(Drawn(manager) == "Replacing One ");
}

TEST_CASE("a screen is told when it is seen again, once, and not on the way to another one") {
    ScreenManager& manager = Manager();
    for (const char* name : {"NewHomeScreen", "One", "Two"}) manager.Show(name);
    Frames(12);
    CHECK(Told() == "+NewHomeScreen +One +Two ");
    manager.HideCurrent();
    manager.HideCurrent();  // a double tap
    Frames(12);
    CHECK(Told() == "-Two reloadOne ");
    manager.HideCurrent();
    // The hide is followed by another show, so the hub, uncovered only in passing, isn't told to
    // reload.
    manager.Show("Two");
    Frames(12);
    CHECK(Told() == "-One +Two ");
    manager.HideCurrent();
    Frames(12);
    CHECK(Told() == "-Two reloadNewHomeScreen ");
    manager.Show("One");
    Frames(12);
    manager.HideCurrent();
    manager.ReloadScreen();  // as after a match: the hub is shown afresh
    Frames(20);
    CHECK(Told() == "+One -One -NewHomeScreen +NewHomeScreen ");
}

TEST_CASE("a screen that was just opening when the day began shows the new one") {
    ScreenManager& manager = Manager();
    manager.Show("Today");
    // The day begins while Today still waits in the queue; it is shown first and reloaded after.
    ClockEvents::OnDayRenewed.Raise();
    Frames(12);
    CHECK(Told() == "+Today reloadToday ");
}

TEST_CASE("hiding all keeps the hub and loads it at once") {
    ScreenManager& manager = Manager();
    for (const char* name : {"NewHomeScreen", "One", "Two"}) manager.Show(name);
    Frames(12);
    Told();
    // This hide still waits in the queue when HideAll() comes, which must cancel it, as the hub
    // stays. The reload is in the story before a frame has run.
    manager.Hide("NewHomeScreen");
    manager.HideAll();
    CHECK(Told() == "reloadNewHomeScreen ");
    Frames(12);
    CHECK(Told() == "-One -Two ");
    manager.ReloadScreen();
    Frames(15);
    CHECK(Told() == "-NewHomeScreen +NewHomeScreen ");
    manager.HideAllHome();
    Frames(5);
    CHECK(Told() == "-NewHomeScreen ");
    CHECK_FALSE(manager.Current());
}

TEST_CASE("an animated screen is done in time for the next one") {
    ScreenManager& manager = Manager();
    for (const char* name : {"Playing", "Growing", "Parts"}) {
        CAPTURE(name);
        manager.Show(name);
        // Six frames are 0.12 seconds, in the middle of the animation; 41 frames, 0.82 seconds,
        // are past its end.
        Frames(6);
        REQUIRE(manager.Current()->object().name == name);
        CHECK(manager.Current()->IsTransitioning());
        Frames(35);
        CHECK_FALSE(manager.Current()->IsTransitioning());
    }
    CHECK(manager.Current()->object().Child(1)->rect.Scale() == Vec2{1, 1});
}

TEST_CASE("the loading cover lies over the screens until it is taken away") {
    ScreenManager& manager = Manager();
    manager.ShowLoading();
    // Asking twice doesn't count up: one HideLoading() removes the cover.
    manager.ShowLoading();
    Frames(20);
    CHECK(manager.object().Child(0)->Find<Group>()->Opacity() == 1);
    manager.HideLoading();
    CHECK(manager.object().Children().empty());
}
