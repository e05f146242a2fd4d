// The whole game on the save of a long career (Tour.h): its start, every screen, and its memory.
//
// Each is measured on the devices that tell the game's own cost from the OpenGL library's (Bench.h).
#include "account/LoadDataFromServerProgress.h"
#include "base/Log.h"
#include "media/Sound.h"
#include "media/Window.h"
#include "scene/Frame.h"
#include "scene/Scenes.h"
#include "tests/bench/Bench.h"
#include "tests/bench/Tour.h"
#include "ui/Seen.h"
#include "ui/Touch.h"

// The frames of the intro and of the login scene are played but not drawn: their number depends on the player.
static void MeasureStart(GraphicsDevice device) {
    const double loaded = Milliseconds(Of::Program);
    Tour::CopySave();
    const double copied = Milliseconds(Of::Program);
    OpenWindow(device, {.headless = true});
    const double opened = Milliseconds(Of::Program), ownBefore = Milliseconds();
    Tour::StartGame();
    const double atHub = Milliseconds(Of::Program), ownAtHub = Milliseconds();
    if (device != GraphicsDevice::None) FinishPicture();
    const double drawn = Milliseconds(Of::Program);
    Print("Loading the program", loaded, "ms");
    Print("From there to the hub", atHub - opened, "ms");
    Print("  of it on the main thread", ownAtHub - ownBefore, "ms");
    Print("The hub's whole picture", drawn - atHub, "ms");
    Print("  of it on the main thread", Milliseconds() - ownAtHub, "ms");
    Print("Together, on all threads", loaded + drawn - opened, "ms");
    Print("Besides: starting the OpenGL library", opened - copied, "ms");
}
static const Subject startOwn("Career: start", [] { MeasureStart(GraphicsDevice::Idle); });
static const Subject startInSoftware("Career: start, in software", [] { MeasureStart(GraphicsDevice::Software); });

static std::string ShownTexts() {
    std::string texts;
    Seen::EachBelow(Object::Root(), [&](const Object& object) {
        if (const Widget* const widget = Seen::WidgetOf(object)) texts += widget->ShownText();
    });
    return texts;
}

struct Idling {
    int drawn = 0, withoutNewText = 0;
    double milliseconds = 0;
};
static Idling Idle(int seconds) {
    for (int frame = 0; frame < 100; ++frame) Frame::Step(0.1);  // entrances and notices end
    Idling idling;
    std::string texts = ShownTexts();
    for (int frame = 0; frame < seconds * 60; ++frame) {
        const long before = Window::Done().frames;
        idling.milliseconds += TimedFrame();
        if (Window::Done().frames == before) continue;
        ++idling.drawn;
        idling.withoutNewText += std::exchange(texts, ShownTexts()) == texts;
    }
    return idling;
}

// ONLY=Squad takes the ways whose names hold that word.
static void Walk(const std::function<void(const Tour::Way&)>& visit) {
    const char* const only = std::getenv("ONLY");
    for (const Tour::Way& way : Tour::Ways()) {
        if (only && way.Name().find(only) == std::string::npos) continue;
        try {
            const Vec2 point = Tour::Approach(way);
            if (Window::IsOpen()) FinishPicture();
            Touches::Begin(0, point);
            Frame::Step(1 / 60.0);
            Touches::End(0, point);
            visit(way);
        } catch (const Stuck& stuck) {
            std::printf("  %-38s NOT REACHED: %s\n", way.Name().c_str(), stuck.what());
        }
        Tour::Return();
    }
    if (!Log::FirstError().empty()) std::printf("  AN ERROR WAS LOGGED: %s\n", Log::FirstError().c_str());
}

static void MeasureScreens(GraphicsDevice device) {
    Tour::CopySave();
    OpenWindow(device);
    Tour::StartGame();
    Tour::OpenAllModes();
    const bool idles = device == GraphicsDevice::Idle;
    std::printf("  %-38s longest frame%s\n", "", idles ? " | 5 idle seconds: drawn, without a new text, ms" : "");
    double worst = 0;
    Walk([&](const Tour::Way& way) {
        const double longest = LongestOf(90);
        Tour::Arrive(way);
        worst = std::max(worst, longest);
        std::printf("  %-38s %10.1f ms", way.Name().c_str(), longest);
        if (idles) {
            const Idling idling = Idle(5);
            std::printf(" | %4d %4d %7.1f", idling.drawn, idling.withoutNewText, idling.milliseconds);
        }
        std::printf("\n");
        std::fflush(stdout);
    });
    Print("The longest of all", worst, "ms");
}
static const Subject screensUndrawn("Career: screens, not drawn", [] { MeasureScreens(GraphicsDevice::None); });
static const Subject screensOwn("Career: screens", [] { MeasureScreens(GraphicsDevice::Idle); });
static const Subject screensInSoftware("Career: screens, in software", [] { MeasureScreens(GraphicsDevice::Software); });

// Every screen is drawn whole at each visit, the frames between them are not. The library grows with its work, which counts as the game's
// here: what the game itself keeps shows where nothing is drawn.
static void MeasureMemory(GraphicsDevice device) {
    Tour::CopySave();
    const double filesBefore = MappedMegabytes();
    const double library = OpenWindow(device, {.headless = true}), filesOfLibrary = MappedMegabytes() - filesBefore;
    Sounds::Open();
    Tour::StartGame();
    Tour::OpenAllModes();
    Print("The OpenGL library with an empty window", library, "MB");
    const auto draw = [device] {
        if (device != GraphicsDevice::None) FinishPicture();
    };
    for (int round = 1; round <= 20; ++round) {
        Walk([&](const Tour::Way& way) {
            Hands::Wait(1.5);
            Tour::Arrive(way);
            draw();
        });
        draw();
        if (round != 2 && round % 10 != 0) continue;
        Print(("Without it, after every screen was opened " + std::to_string(round) + " times").c_str(), Megabytes() - library, "MB");
        Print("  of it files that the system maps: code and fonts", MappedMegabytes() - filesOfLibrary, "MB");
        PrintTextures("  of it");
        Print("  in use on the heap, with all that the library has there", AllocatedMegabytes(), "MB");
    }
}
static const Subject memoryUndrawn("Career: memory, not drawn", [] { MeasureMemory(GraphicsDevice::None); });
static const Subject memoryInSoftware("Career: memory, in software", [] { MeasureMemory(GraphicsDevice::Software); });

// A signed-in user's start downloads his save, gathers and uploads the device's, and fetches the ranking.
static const Subject cloud("Career: cloud", [] {
    Tour::CopySave();
    Tour::StartGame();
    Tour::OpenAllModes();
    for (const char* start : {"A start with an upload", "The next, with a download too"}) {
        LoadDataFromServerProgress::ForgetLeaderboard();
        Scenes::Load("LoginScene");
        Hands::Wait(3.5);  // the intro
        double longest = 0;
        for (int frame = 0; frame < 1200 && !LoadDataFromServerProgress::isCompletedDownloadRanking; ++frame)
            longest = std::max(longest, LongestOf(1));
        if (!LoadDataFromServerProgress::isCompletedDownloadRanking) throw std::runtime_error("the cloud doesn't answer");
        Print(start, std::max(longest, LongestOf(30)), "ms in its longest frame");
    }
});
