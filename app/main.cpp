/*
 * Starts the program and runs its main loop. The options are read first, then the save's folder is
 * set, and only then does Run open the window and load a layout or a scene. Each round of the loop
 * takes the input, lets the script play and steps the frame, in that order. The program ends with
 * 0, with 1 when a script failed, and with 2 when the window didn't open or an exception reached
 * main.
 */
#include <SDL.h>

#include <cstdio>
#include <iostream>

#include "app/Input.h"
#include "base/Guard.h"
#include "base/Log.h"
#include "base/Random.h"
#include "base/process/Memory.h"
#include "base/process/Threads.h"
#include "base/time/DateTime.h"
#include "media/Sound.h"
#include "media/Window.h"
#include "scene/Component.h"
#include "scene/Frame.h"
#include "scene/Scenes.h"
#include "storage/SaveHealth.h"
#include "storage/Storage.h"
#include "ui/Layout.h"
#include "ui/script/Script.h"

// An empty string means that the option wasn't given. Seed, zone and time aren't kept here,
// because Read applies them at once; of the time only the fact that it was set is needed later.
struct Options {
    std::string script, data, layout, language;
    bool hasTime = false, takesTurn = false;
    Window::Options window;
};

static const char* const usage = R"(Options:
  --headless            no window and no sound; the game's time runs as fast as it can
  --script FILE         plays the commands of a text file, one a line, and ends: 0, or 1 at the first that fails
  --data DIR            the folder of the save
  --seed N              fixes all chance
  --time 2024-05-01T10:00:00Z    the device's clock
  --zone +07:00         its time zone, also by name: Europe/Paris
  --size 2048x1536      the screen
  --language ar         in place of the stored language
  --turn                the script chooses language and size by its name, and draws no pictures: for tests
  --layout FILE         shows one layout by itself
)";

// The system would take an unknown one for UTC without a word.
static bool IsZone(const std::string& zone) {
    // An offset is known by its shape: "+07:00" has six characters, a sign in front and a colon at
    // index 3. Anything else must be a file of the system's zone database, so "Europe" alone, a
    // folder, is refused.
    const bool isOffset = zone.size() == 6 && (zone[0] == '+' || zone[0] == '-') && zone[3] == ':';
    return isOffset || std::filesystem::is_regular_file("/usr/share/zoneinfo/" + zone);
}

static Options Read(int count, char** arguments) {
    Options options;
    for (int i = 1; i < count; ++i) {
        const std::string name = arguments[i];
        if (name == "--help") {
            std::cout << usage;
            std::exit(0);
        }
        if (name == "--headless") {
            options.window.headless = true;
            continue;
        }
        if (name == "--turn") {
            options.takesTurn = true;
            continue;
        }
        // From here on each option needs a value. An unknown word at the very end also stops here,
        // before its name is compared, which is why the message speaks of both cases.
        if (i + 1 == count) throw std::runtime_error("unknown option, or one without its value: " + name);
        const std::string value = arguments[++i];
        if (name == "--script")
            options.script = value;
        else if (name == "--data")
            options.data = value;
        else if (name == "--layout")
            options.layout = value;
        else if (name == "--language")
            options.language = value;
        else if (name == "--seed") {
            // std::stoull alone would take "12abc" for 12 and accept a minus sign. A number too
            // long for it throws as well, and main reports that like the other errors.
            if (value.empty() || value.find_first_not_of("0123456789") != value.npos) throw std::runtime_error("no seed: " + value);
            SetRandomSeed(std::stoull(value));
        } else if (name == "--zone") {
            if (!IsZone(value)) throw std::runtime_error("no zone: " + value);
            Clock::SetZone(value);
        } else if (name == "--time") {
            const auto time = DateTime::ParseIso(value);
            if (!time) throw std::runtime_error("no time: " + value);
            Clock::Set(*time);
            options.hasTime = true;
        } else if (name == "--size") {
            if (std::sscanf(value.c_str(), "%dx%d", &options.window.width, &options.window.height) != 2 || options.window.width < 1 ||
                options.window.height < 1)
                throw std::runtime_error("no size: " + value);
        } else
            throw std::runtime_error("unknown option: " + name);
    }
    return options;
}

static std::filesystem::path DataFolder(const Options& options) {
    if (!options.data.empty()) return options.data;
    // SDL hands over the memory of this string, and it has to go back through SDL_free; the path
    // returned below is a copy.
    const std::unique_ptr<char, void (*)(void*)> folder(SDL_GetPrefPath("football", "football"), SDL_free);
    if (!folder) throw std::runtime_error(std::string("no folder for the save: ") + SDL_GetError());
    return folder.get();
}

// Real time goes by. What isn't needed of a frame is slept away; showing a picture waits for the screen by itself. A still game only looks
// for countdowns and the like, until it is touched.
static double WaitForFrame(double last) {
    constexpr int longestSleep = 80;  // milliseconds: a frame may last 0.1 s before the game's time falls behind
    // The event that ends the wait stays in the queue, and the next Input::Take handles it.
    if (Frame::IsStill()) SDL_WaitEventTimeout(nullptr, longestSleep);
    const auto now = [] { return std::chrono::duration<double>(std::chrono::steady_clock::now().time_since_epoch()).count(); };
    constexpr double frame = 1 / 60.0;
    // On the first call last is 0, so this is far below zero and nothing is slept. Otherwise the
    // rest is cut to whole milliseconds: 0.0123 s left gives a delay of 12.
    const double left = last + frame - now();
    if (left > 0.001) SDL_Delay(static_cast<Uint32>(left * 1000));
    return now();
}

static int Run(const Options& options) {
    if (!Window::Open(options.window)) return 2;
    if (!options.window.headless) Sounds::Open();
    std::optional<Script> script;
    if (!options.script.empty()) script.emplace(options.script);
    if (script && options.takesTurn) script->TakeTurn();
    if (!options.language.empty()) Script::speak(options.language);
    if (!options.layout.empty())
        Layout::Instantiate(options.layout, &Object::Root());
    else if (SaveHealth::Current() == SaveHealth::Trouble::None)  // otherwise the first frame says what is wrong
        Scenes::Load("LoginScene");

    // Without a window, a script's frames each last exactly 1/30 s of the game's time, however
    // long they take to compute. Runs with a window, or without a script, follow the real clock.
    const bool stepped = options.window.headless && script;
    if (stepped && !options.hasTime) Clock::Set(DateTime::UtcNow());  // from here on it goes with the game's time
    Frame::SetPatient(stepped);
    constexpr double step = 1 / 30.0;
    double last = 0;
    while (!App::IsQuitting()) {
        Input::Take();
        if (script && !script->Play()) break;
        if (stepped) {
            Frame::Step(step);
            continue;
        }
        const double now = WaitForFrame(last);
        // The first frame has no earlier one to measure from and counts as one step.
        Frame::Step(last > 0 ? now - last : step);
        last = now;
    }
    // A script that is over leaves the loop without anybody having asked to quit, so this is said
    // here for both ways out, before the storage is closed.
    App::Quit();
    Storage::Close();
    if (!script || script->Failure().empty()) return 0;
    std::cout << script->Failure() << std::endl;
    return 1;
}

int main(int count, char** arguments) {
    PrepareMemory();
    // Declared outside the try, so that it outlives everything made in Run and still exists while
    // an error is logged.
    const Threads::Scope threads;
    try {
        const Options options = Read(count, arguments);
        const std::filesystem::path folder = DataFolder(options);
        Guard("opening the save", [&] { Storage::SetFolder(folder); });
        if (SaveHealth::Current() != SaveHealth::Trouble::InUse) Log::KeepIn(folder);  // it is the other run's
        return Run(options);
    } catch (const std::exception& error) {
        Log::Error(error.what());
        return 2;
    }
}
