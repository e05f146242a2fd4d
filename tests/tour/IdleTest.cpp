// A screen at rest isn't drawn again until a text changes.
#include <doctest/doctest.h>

#include <fstream>

#include "base/Log.h"
#include "motion/Tween.h"
#include "storage/SaveChanges.h"
#include "tests/fixtures/RichClub.h"
#include "tests/tour/BlindWindow.h"
#include "tests/tour/Idling.h"
#include "tests/tour/Tour.h"
#include "ui/Group.h"
#include "ui/Layout.h"

namespace {

// All that moves by itself for as long as it is seen.
const std::map<std::string, std::string> standingAnimations{
    {"NewHomeScreen", "the gift wiggles every six seconds"},
    {"Reward7DaysScreen", "the last day's player floats"},
    {"BuildingScreen", "clouds drift"},
    {"OpenCardBattlePassScreen", "the closed pack bobs"},
    {"OpenCardScreen", "the closed pack bobs"},
    {"CoachManagerScreen, style", "the arrow at the next node blinks"},
    {"StoreScreen", "the banner turns every five seconds"},
    {"MatchScreen, kick-off", "the match is played"},
};

// 65 steps of 0.1 seconds make 6.5 seconds, so even the gift that wiggles every six seconds would
// be caught once.
Idling WatchIdle() {
    return Idling::Watch(65, [] { Frame::Step(0.1); });  // longer than the longest pause of an animation
}

// Until what it shows has been drawn; the frames on the way there aren't.
void ComeToRest() {
    Hands::Wait(12);  // entrances and notices end
    // Opened only after the wait, and followed by a redraw, so that the picture of the resting
    // screen exists before anybody counts frames.
    OpenBlindWindow(320, 180);
    Frame::Redraw();
    Hands::Wait(1);
}

// Takes back what ComeToRest opened. The way to the next screen and its twelve seconds of waiting
// then run in this window, until ComeToRest opens the blind one again.
void CloseWindow() { Window::Open({320, 180, true}); }

// Walks one part of the ways, and starts from a fresh rich club, so that the tests don't depend on
// each other.
void WatchScreens(std::size_t part, std::size_t parts) {
    StartRich();
    Tour::OpenAllModes();
    for (const Tour::Way& way : Tour::PartOf(Tour::Ways(), part, parts)) {
        const std::string name = way.Name();
        CAPTURE(name);
        // Asked before the first tap, so a skipped way needs no return to the hub.
        if (standingAnimations.contains(name)) continue;
        Tour::Approach(way)();
        Tour::Arrive(way);
        ComeToRest();
        // Taken once the screen rests, so that what was saved on the way there doesn't count. From
        // 40, the 65 frames may lead to 42 but not to 43.
        const int saved = SaveChanges::count;
        const Idling idling = WatchIdle();
        CHECK(idling.withoutNewText == 0);
        CHECK(idling.askedInVain == 0);
        CHECK(SaveChanges::count <= saved + 2);  // more would have every dot ask in each frame
        CloseWindow();
        Tour::Return();
    }
    CHECK(Log::FirstError() == "");
}

}  // namespace

TEST_CASE("Idle: the first third of the screens draws nothing but new texts") { WatchScreens(0, 3); }
TEST_CASE("Idle: the second third of the screens draws nothing but new texts") { WatchScreens(1, 3); }
TEST_CASE("Idle: the last third of the screens draws nothing but new texts") { WatchScreens(2, 3); }

TEST_CASE("Idle: a standing animation waits under a popup, and goes on afterwards") {
    StartRich();
    Tour::OpenAllModes();
    std::ofstream("Scrim.xml") << R"(<Screen><Image class="scrim"/></Screen>)";
    for (const Tour::Way& way : Tour::Ways()) {
        // The names in the table include the page, while the match is left out by its screen,
        // whatever its page.
        if (!standingAnimations.contains(way.Name()) || way.screen == "MatchScreen") continue;
        CAPTURE(way.Name());
        Tour::Approach(way)();
        Tour::Arrive(way);
        // Put in before the screen comes to rest, so that the frame in which the scrim itself
        // appears is over when the watch begins.
        const auto scrim = Layout::Instantiate("Scrim.xml", &Object::Root());
        ComeToRest();
        const Idling covered = WatchIdle();
        CHECK(covered.withoutNewText + covered.askedInVain == 0);
        scrim->Destroy();
        Hands::Wait(0.3);
        bool moves = false;
        // Watches one frame at a time and stops at the first that is drawn without a new text. It
        // gives up after 65 frames, which is 6.5 seconds again.
        for (int frame = 0; frame < 65 && !moves; ++frame) moves = Idling::Watch(1, [] { Frame::Step(0.1); }).withoutNewText > 0;
        CHECK(moves);
        CloseWindow();
        Tour::Return();
    }
}

TEST_CASE("Idle: what moves unseen asks for no picture, until it is seen again") {
    std::ofstream("Page.xml") << R"(
        <Screen>
            <Image name="covered" fill="sun" width="90" height="90"/>
            <Group name="screen"><Image bleed="true" fill="pine"/></Group>
            <Group name="veil" opacity="0"><Image name="faded" fill="sun" width="90" height="90"/></Group>
            <Image name="hidden" active="false" fill="sun" width="90" height="90"/>
        </Screen>)";
    OpenBlindWindow(320, 180);
    const auto page = Layout::Instantiate("Page.xml", &Object::Root());
    // What a case shows stays shown for the cases after it.
    const std::pair<const char*, std::function<void()>> cases[]{{"hidden", [&] { page->FindChild("hidden")->SetActive(true); }},
                                                                {"faded", [&] { page->FindChild("veil")->Find<Group>()->SetOpacity(1); }},
                                                                {"covered", [&] { page->FindChild("screen")->rect.SetScale(0.1f); }}};
    for (const auto& [name, show] : cases) {
        CAPTURE(name);
        // Repeated because a case takes 0.3 + 6.5 + 6.5 = 13.3 seconds, more than the ten of a
        // single turn. Without that the second watch would run out of movement before its 65th
        // frame.
        const Tween turn = Tween::Rotate(page->FindChild(name), 360, 10).Repeat();
        Hands::Wait(0.3);
        const Idling unseen = WatchIdle();
        CHECK(unseen.drawn + unseen.askedInVain == 0);
        show();
        // The turn changes the picture in each step, so all 65 frames have to reach the window.
        CHECK(WatchIdle().drawn == 65);
        // The image is visible by now. If it went on turning, the next case would count its frames
        // as unseen ones.
        turn.Cancel();
    }
}
