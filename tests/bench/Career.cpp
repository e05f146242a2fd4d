// The whole game on the save of a long career (tests/tour/Tour.h): its start, every screen, and its memory.
//
// Each is measured on the devices that tell the game's own cost from the OpenGL library's (Bench.h).
#include <thread>

#include "account/LoadDataFromServerProgress.h"
#include "base/Assets.h"
#include "base/Log.h"
#include "base/Random.h"
#include "base/time/DateTime.h"
#include "media/Sound.h"
#include "media/Window.h"
#include "scene/Frame.h"
#include "scene/Scenes.h"
#include "shell/frames/TabStrip.h"
#include "tests/bench/Bench.h"
#include "tests/fixtures/Heap.h"
#include "tests/random/Controls.h"
#include "tests/tour/Idling.h"
#include "tests/tour/Tour.h"
#include "ui/Button.h"
#include "ui/Touch.h"
#include "ui/layout/LayoutFile.h"
#include "ui/script/Script.h"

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

// ONLY=Squad takes the ways whose names hold that word; WITHOUT=OpenCardBattlePass leaves out those that add cards to the squad.
static void Walk(const std::function<void(const Tour::Way&)>& visit) {
    const char* const only = std::getenv("ONLY");
    const char* const without = std::getenv("WITHOUT");
    for (const Tour::Way& way : Tour::Ways()) {
        if (only && way.Name().find(only) == std::string::npos) continue;
        if (without && way.Name().find(without) != std::string::npos) continue;
        try {
            visit(way);
        } catch (const Stuck& stuck) {
            std::printf("  %-38s NOT REACHED: %s\n", way.Name().c_str(), stuck.what());
        }
        Tour::Return();
    }
    if (!Log::FirstError().empty()) std::printf("  AN ERROR WAS LOGGED: %s\n", Log::FirstError().c_str());
}

static void StartCareer(GraphicsDevice device) {
    Tour::CopySave();
    OpenWindow(device);
    Tour::StartGame();
    Tour::OpenAllModes();
}

static double LongestAfter(const std::function<void()>& tap, int frames) {
    if (Window::IsOpen()) FinishPicture();
    const double before = Milliseconds();
    tap();
    return LongestOf(frames, Milliseconds() - before);
}

static void PrintIdling() {
    Hands::Wait(10);  // entrances and notices end
    double milliseconds = 0;
    const Idling idling = Idling::Watch(7 * 60, [&] { milliseconds += TimedFrame(); });
    std::printf(" | %4d %4d %4d %7.1f", idling.drawn, idling.withoutNewText, idling.askedInVain, milliseconds);
}

static void MeasureScreens(GraphicsDevice device) {
    StartCareer(device);
    const bool idles = device == GraphicsDevice::Idle;
    std::printf("  %-38s longest frame%s\n", "",
                idles ? " | times that a pixel is painted | 7 idle seconds: drawn, without a new text, asked for in vain, ms" : "");
    double worst = 0;
    std::vector<double> painted;
    Walk([&](const Tour::Way& way) {
        const double longest = LongestAfter(Tour::Approach(way), 90);
        Tour::Arrive(way);
        worst = std::max(worst, longest);
        std::printf("  %-38s %10.1f ms", way.Name().c_str(), longest);
        if (idles) {
            FinishPicture();
            painted.push_back(Window::TimesPainted());
            std::printf(" | %5.1f", painted.back());
            PrintIdling();
        }
        std::printf("\n");
        std::fflush(stdout);
    });
    Print("The longest of all", worst, "ms");
    if (painted.empty()) return;
    std::ranges::sort(painted);
    Print("A pixel of the median page is painted", painted[painted.size() / 2], "times");
}
static const Subject screensUndrawn("Career: screens, not drawn", [] { MeasureScreens(GraphicsDevice::None); });
static const Subject screensOwn("Career: screens", [] { MeasureScreens(GraphicsDevice::Idle); });
static const Subject screensInSoftware("Career: screens, in software", [] { MeasureScreens(GraphicsDevice::Software); });

// The first button within reach whose element of a layout wasn't tried yet. It counts as tried from now on.
static std::optional<Control> NextButton(std::set<std::string>& tried) {
    for (const Control& control : FindControls()) {
        const auto* button = dynamic_cast<Button*>(control.widget.Get());
        if (!button || !button->element || !control.IsReachedAt(control.box.Center())) continue;
        const bool isTab = bool(button->object().FindAbove<TabStrip>());
        if (tried.insert(isTab ? control.Name() : button->element->Where()).second) return control;
    }
    return {};
}

// Popups and tabs: each button of each screen is tapped once. Of every screen the slowest is printed, and all that are over the limit or
// wait for the disk in a frame that follows at once.
static void MeasureButtons(GraphicsDevice device, double limit) {
    StartCareer(device);
    std::set<std::string> tried;
    double worst = 0;
    int waiting = 0;
    Walk([&](const Tour::Way& way) {
        std::pair<double, std::string> slowest;
        for (;; Tour::Return()) {
            Tour::Approach(way)();
            Hands::Wait(2);
            Tour::Arrive(way);
            const auto button = NextButton(tried);
            if (!button) break;
            const std::string name = button->Name();
            Touches::Begin(0, button->box.Center());
            Frame::Step(1 / 60.0);
            const int waited = DiskWaits();
            const double longest = LongestAfter([&] { Touches::End(0, button->box.Center()); }, 20);
            if (const int waits = DiskWaits() - waited; waits > 0) {
                std::printf("      waits for the disk: %d %s\n", waits, name.c_str());
                ++waiting;
            }
            if (longest > limit) std::printf("      over the limit: %.1f ms %s\n", longest, name.c_str());
            slowest = std::max(slowest, {longest, name});
        }
        worst = std::max(worst, slowest.first);
        std::printf("  %-38s %10.1f ms  %s\n", way.Name().c_str(), slowest.first, slowest.second.c_str());
        std::fflush(stdout);
    });
    Print(("The longest frame after " + std::to_string(tried.size()) + " buttons").c_str(), worst, "ms");
    Print("  those that made the player wait for the disk", waiting, "");
}
static const Subject buttonsUndrawn("Career: buttons, not drawn", [] { MeasureButtons(GraphicsDevice::None, 8); });
static const Subject buttonsOwn("Career: buttons", [] { MeasureButtons(GraphicsDevice::Idle, 33); });

// A new player's first day, from an empty folder: the onboarding, two matches with their results, the first card and the lessons.
static void MeasureFirstDay(GraphicsDevice device) {
    setenv("JOURNEY_LANGUAGE", "en", 0);
    setenv("JOURNEY_SIZE", "1920x1080", 0);
    SetRandomSeed(1);
    Clock::SetZone("+00:00");
    Clock::Set(DateTime(2024, 5, 1, 10, 0, 0, DateTime::Kind::Utc));
    OpenWindow(device);
    Script script(std::filesystem::canonical(Assets::Folder()).parent_path() / "tests/journeys/first-day.txt");
    script.TakeTurn();
    Scenes::Load("LoginScene");
    std::vector<std::pair<std::string, double>> visits;
    Frame::SetPatient(false);
    while (script.Play()) {
        const double before = Milliseconds();
        Frame::Step(1 / 30.0);  // as journeys are played, but with the time that pictures and answers need
        const double took = Milliseconds() - before;
        std::this_thread::sleep_for(std::chrono::milliseconds(10));
        if (visits.empty() || visits.back().first != Script::currentScreen()) visits.emplace_back(Script::currentScreen(), 0);
        visits.back().second = std::max(visits.back().second, took);
    }
    for (const auto& [screen, longest] : visits) Print(screen.empty() ? "No screen" : screen.c_str(), longest, "ms in its longest frame");
    if (!script.Failure().empty()) throw std::runtime_error(script.Failure());
}
static const Subject firstDayUndrawn("Career: first day, not drawn", [] { MeasureFirstDay(GraphicsDevice::None); });
static const Subject firstDayOwn("Career: first day", [] { MeasureFirstDay(GraphicsDevice::Idle); });

// In the blind window every frame is drawn, and all that the program holds is the game's own: code, fonts, heap, sounds and textures.
// In software each screen is drawn once at each visit, and what the library grows by with its work counts as the game's.
static void MeasureMemory(GraphicsDevice device) {
    Tour::CopySave();
    const double filesBefore = MappedMegabytes();
    const double library = OpenWindow(device, {.headless = true});
    const double filesOfLibrary = MappedMegabytes() - filesBefore;
    Sounds::Open();
    Tour::StartGame();
    Tour::OpenAllModes();
    Print("An empty window, with the OpenGL library", library, "MB");
    const auto own = [&] { return Megabytes() - library; };
    const auto draw = [device] {
        if (device != GraphicsDevice::None) FinishPicture();
    };
    const int rounds = std::getenv("ROUNDS") ? std::atoi(std::getenv("ROUNDS")) : 20;
    std::pair<double, std::string> most;
    for (int round = 1; round <= rounds; ++round) {
        Walk([&](const Tour::Way& way) {
            Tour::Approach(way)();
            Hands::Wait(1.5);
            Tour::Arrive(way);
            draw();
            most = std::max(most, {own(), way.Name()});
        });
        draw();
        if (round != 2 && round % 10 != 0) continue;
        Print(("Without it, after every screen was opened " + std::to_string(round) + " times").c_str(), own(), "MB");
        Print("  of it files that the system maps: code and fonts", MappedMegabytes() - filesOfLibrary, "MB");
        PrintTextures("  of it");
        Print("  in use on the heap, with all that the library has there", AllocatedMegabytes(), "MB");
        Print(("  the most on a screen so far: " + most.second).c_str(), most.first, "MB");
    }
}
static const Subject memoryUndrawn("Career: memory, not drawn", [] { MeasureMemory(GraphicsDevice::None); });
static const Subject memoryOwn("Career: memory", [] { MeasureMemory(GraphicsDevice::Blind); });
static const Subject memoryInSoftware("Career: memory, in software", [] { MeasureMemory(GraphicsDevice::Software); });

// A signed-in user's start downloads his save, gathers and uploads the device's, and fetches the ranking.
static const Subject cloud("Career: cloud", [] {
    StartCareer(GraphicsDevice::None);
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
