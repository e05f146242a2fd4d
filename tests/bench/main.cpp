/*
 * Runs the registered subjects and offers them the tools to measure with. Subject constructors
 * fill a list before main begins; main sorts it and starts the program anew for each entry,
 * handing over the name and the start time. The new process finds its subject by that name, and
 * Run gives it a save in a temporary folder, which is deleted afterwards. Work is mostly timed in
 * processor time by LongestFrame, which adds the work to the first of 30 frames and prints the
 * longest.
 */
#include <sys/resource.h>
#include <sys/wait.h>
#include <unistd.h>

#include <cstdio>
#include <fstream>
#include <thread>

#include "base/process/Memory.h"
#include "base/process/Threads.h"
#include "media/Painter.h"
#include "media/Picture.h"
#include "scene/Frame.h"
#include "storage/Storage.h"
#include "tests/bench/Bench.h"
#include "tests/fixtures/PreparedSave.h"
#include "tests/tour/BlindWindow.h"
#include "ui/Canvas.h"

// The list lives inside a function because subjects in other files register during static
// initialisation, whose order between files isn't fixed. The first call creates it, whichever file
// comes first.
static std::vector<std::pair<std::string, void (*)()>>& Subjects() {
    static std::vector<std::pair<std::string, void (*)()>> subjects;
    return subjects;
}
Subject::Subject(const char* name, void (*measure)()) { Subjects().emplace_back(name, measure); }

// Processor time of this thread or of the whole process, not time on the clock: waiting and
// sleeping don't count. 2 s and 500,000,000 ns give 2500.
double Milliseconds(Of of) {
    timespec time;
    clock_gettime(of == Of::Thread ? CLOCK_THREAD_CPUTIME_ID : CLOCK_PROCESS_CPUTIME_ID, &time);
    return static_cast<double>(time.tv_sec) * 1e3 + static_cast<double>(time.tv_nsec) / 1e6;
}

// The steady clock counts from the same point in all processes of the machine, so a time taken in
// the parent can be compared in the child.
static double Now() { return std::chrono::duration<double, std::milli>(std::chrono::steady_clock::now().time_since_epoch()).count(); }
static double started = Now();
double Elapsed() { return Now() - started; }

// Linux gives the peak in KiB. It never falls during a process, so it covers everything up to the
// call.
double PeakMegabytes() {
    rusage used;
    getrusage(RUSAGE_SELF, &used);
    return static_cast<double>(used.ru_maxrss) / 1024;
}

static double TextureMegabytes() { return static_cast<double>(Window::Done().textureBytes) / (1 << 20); }

// A graphics chip keeps textures in memory of their own: they count, but leave no gaps in the game's heap. No gap holds a block that is
// asked for so much too large.
static void* AllocateApart(std::size_t size) {
    // If the large request fails, realloc receives null and simply allocates the wanted size.
    return size < (128 << 10) ? std::malloc(size) : std::realloc(std::malloc(size + (64 << 20)), size);
}

// Gives the growth of resident memory without the textures, or 0 without a window. The environment
// variable and the memory functions must be set before the window opens, since they are to apply
// to what is loaded then. One triangle is drawn so that what the first picture needs is counted
// too.
double OpenWindow(GraphicsDevice device, Window::Options options) {
    if (device == GraphicsDevice::None) return 0;
    if (device == GraphicsDevice::Idle) setenv("GALLIUM_NOOP", "1", 1);
    if (device == GraphicsDevice::Blind) SDL_SetMemoryFunctions(AllocateApart, std::calloc, std::realloc, std::free);
    const double before = Megabytes();
    if (device == GraphicsDevice::Blind)
        OpenBlindWindow();
    else
        Window::Open(options);
    Window::Draw([](Painter& painter) {
        const Corner corners[] = {{{0, 0}, {}}, {{9, 0}, {}}, {{0, 9}, {}}};
        painter.Triangles(corners, std::array{0, 1, 2});
    });
    Window::WaitForDevice();
    return Megabytes() - before - TextureMegabytes();
}

// Draws and finishes pending pictures in turn until Draw returns false.
void FinishPicture() {
    while (Window::Draw(Canvas::DrawAll)) Pictures::Finish();
    Window::WaitForDevice();
}

double TimedFrame() {
    const long shown = Window::Done().frames;
    const double before = Milliseconds();
    Frame::Step(1 / 60.0);
    const double took = Milliseconds() - before;
    // The wait comes after the time was taken, and only if a picture was shown, so that the
    // device's backlog doesn't reach the next frame.
    if (Window::Done().frames != shown) Window::WaitForDevice();
    return took;
}

void Print(const char* what, double number, const char* unit) {
    // Figures below 1 get four decimals, others one: 0.25 prints as 0.2500 and 12.34 as 12.3.
    // Flushing keeps the printed figures if the process dies later.
    std::printf("  %-60s %10.*f %s\n", what, number < 1 ? 4 : 1, number, unit);
    std::fflush(stdout);
}

void Play(double seconds) {
    // Counts frames of game time without sleeping: 0.25 seconds are 15 frames, 1.5 are 90.
    for (int frame = 0; frame < seconds * 60; ++frame) TimedFrame();
}

void PrintTextures(const char* what) { Print(what, TextureMegabytes(), "MB of textures"); }

// statm gives its figures in pages; reading column + 1 numbers leaves the wanted one. Column 1 is
// resident memory, column 2 the shared part of it. The result is 0 if nothing can be read.
static double MegabytesInColumn(int column) {
    std::ifstream figures("/proc/self/statm");
    long pages = 0;
    for (int i = 0; i <= column; ++i) figures >> pages;
    return static_cast<double>(pages * sysconf(_SC_PAGESIZE)) / (1 << 20);
}
double Megabytes() { return MegabytesInColumn(1); }
double MappedMegabytes() { return MegabytesInColumn(2); }

// The time already spent belongs to the first frame alone, as exchange sets it to 0: 40 ms of work
// and a frame of 5 ms count as 45. Frames start at least 16 ms apart, which gives other threads
// time to work as in a running game.
double LongestOf(int frames, double spent) {
    const bool wasPatient = Frame::IsPatient();
    Frame::SetPatient(false);
    double longest = 0;
    for (int frame = 0; frame < frames; ++frame) {
        const auto next = std::chrono::steady_clock::now() + std::chrono::milliseconds(16);
        const double took = std::exchange(spent, 0) + TimedFrame();
        if (std::getenv("FRAMES") && took > 2) std::printf("      frame %d: %.1f ms\n", frame + 1, took);
        longest = std::max(longest, took);
        std::this_thread::sleep_until(next);
    }
    Frame::SetPatient(wasPatient);
    return longest;
}

void LongestFrame(const char* what, void (*work)()) {
    // Patience is switched off here already, because the work runs before LongestOf does the same
    // for the frames.
    const bool wasPatient = Frame::IsPatient();
    Frame::SetPatient(false);
    const double before = Milliseconds();
    work();
    Print(what, LongestOf(30, Milliseconds() - before), "ms in the longest of 30 frames");
    Frame::SetPatient(wasPatient);
}

// The log goes on standard error: `bench 2>/dev/null` prints the figures alone.
static void Run(const std::string& name, void (*measure)()) {
    setenv("SDL_VIDEODRIVER", "offscreen", 1);
    setenv("SDL_AUDIODRIVER", "dummy", 1);
    // mkdtemp writes the folder's name over the X's, so this must be an array that can be changed.
    char folder[] = "/tmp/football-bench-XXXXXX";
    if (!mkdtemp(folder)) throw std::runtime_error("no folder for the save");
    std::printf("%s\n", name.c_str());
    Storage::SetFolder(folder);
    Frame::SetPatient(true);  // except for the frames that are timed
    // An error ends only the measuring; the memory is still printed and the folder removed.
    try {
        measure();
    } catch (const std::exception& fault) {
        std::printf("  FAILED: %s\n", fault.what());
    }
    Print("Most memory", PeakMegabytes(), "MB");
    Storage::Close();
    std::filesystem::remove_all(folder);
}

int main(int count, char** arguments) {
    PrepareMemory();
    const Threads::Scope threads;
    if (count == 2 && arguments[1] == std::string_view("--prepare-save")) return MakePreparedSave();
    std::sort(Subjects().begin(), Subjects().end());
    for (const auto& [name, measure] : Subjects()) {
        // A third argument is the parent's clock at the start of this process; Elapsed then counts
        // from there.
        if (count > 2) started = std::stod(arguments[2]);
        // An exact name runs in this process. A name such as "A" also selects all subjects that
        // begin with "A: ", each in a child, and without a name all of them run.
        if (count > 1 && name == arguments[1]) return Run(name, measure), 0;
        if (count > 1 && !name.starts_with(arguments[1] + std::string(": "))) continue;
        if (const pid_t child = fork(); child == 0) {
            // Only returns if it fails; _exit then ends the child without running the exit
            // handlers it shares with the parent.
            execl("/proc/self/exe", arguments[0], name.c_str(), std::to_string(Now()).c_str(), nullptr);
            _exit(1);
        } else {
            // Waits for each child, so that no two subjects compete for the processor.
            waitpid(child, nullptr, 0);
        }
    }
}
