/*
 * Plays a plan as a chain of starts, each in a forked child, so that a crash or an endless loop
 * ends the child and not the caller. The child reports back through its exit status and the files
 * in one folder: the diary, the log, the tally and the save. After a sound start Play subtracts
 * the steps that the tally shows, moves the save aside and lets the next start go on from it; the
 * first fault ends the chain with a report.
 */
#include "tests/random/RandomPlayer.h"

#include <sys/resource.h>
#include <sys/wait.h>
#include <unistd.h>

#include <csignal>

#include "base/Assets.h"
#include "base/Split.h"
#include "base/Texts.h"
#include "media/Window.h"
#include "services/Settings.h"
#include "storage/Storage.h"
#include "tests/fixtures/RichClub.h"
#include "tests/random/Tally.h"
#include "tests/random/Walk.h"
#include "ui/Canvas.h"
#include "ui/Layout.h"
#include "ui/layout/LayoutFile.h"

namespace fs = std::filesystem;
using RandomPlayer::Plan;

namespace {

// From one start to the next. It leaves the seed's remainders as they are, and with them the device.
constexpr int seedStride = 12'000;

DateTime TimeOfStart(const Plan& plan) {
    // Seed 3 gives 2 * 47 = 94 days after 1 May, which is 3 August. 47 and 366 have no common
    // factor, so 366 seeds in a row give 366 different dates.
    if (plan.save.empty()) return DateTime(2024, 5, 1, 10, 0, 0).AddDays((plan.seed - 1) * 47 % 366);  // events have their seasons
    return DateTime::ParseIso(Split(Assets::Read(plan.save / "time.txt").value(), '\n').at(0)).value();
}

fs::path PlaceOfFault(const Plan& plan) { return Assets::Folder().parent_path() / ("random-player-" + std::to_string(plan.seed)); }

// One start of the game, up to its last step, a kill or a fault.
[[noreturn]] void PlayHere(const Plan& plan, const fs::path& folder) {
    // 300 steps allow 135 seconds of processor time. At the first limit the system sends SIGXCPU,
    // a second later SIGKILL.
    const rlim_t seconds = 60 + static_cast<rlim_t>(plan.steps) / 4;  // only an endless loop needs so many
    const rlimit limit{seconds, seconds + 1};
    setrlimit(RLIMIT_CPU, &limit);
    if (!std::freopen((folder / "log.txt").c_str(), "w", stderr)) _exit(1);
    // Unbuffered, because a process that is killed writes out nothing that it still holds.
    std::setbuf(stderr, nullptr);
    Walk walk(plan, folder);
    try {
        Storage::SetFolder(folder / "save");
        SetRandomSeed(static_cast<std::uint64_t>(plan.seed));
        Settings::Set("account", "random player");
        Clock::SetZone("+00:00");
        Clock::Set(TimeOfStart(plan));
        Window::Open({1920, plan.seed % 3 == 0 ? 1440 : 1080, true});
        // Play sets plan.save after the first start, so a rich club is built once; later starts
        // load LoginScene with the saved one and fill its wallet again.
        if (plan.isRich && plan.save.empty()) {
            StartRich();
        } else {
            if (plan.isRich) FillWallet();
            Scenes::Load("LoginScene");
        }
        walk.Run();
    } catch (const std::exception& fault) {
        walk.Note(std::string("FAULT: ") + fault.what());
        const fs::path picture = PlaceOfFault(plan).concat(".png");
        if (plan.keepsFaults && Canvas::Shot(picture)) walk.Note("What he saw: " + picture.string());
        _exit(1);
    }
    _exit(0);
}

std::string LastLines(const std::string& text, std::size_t count) {
    const std::vector<std::string> lines = Split(text, '\n');
    std::string last;
    // The smaller of the two is subtracted because the sizes are unsigned: 10 lines less 25 would
    // wrap around.
    for (std::size_t i = lines.size() - std::min(lines.size(), count); i < lines.size(); i++)
        if (!lines[i].empty()) last += "  " + lines[i] + "\n";
    return last;
}

std::string Describe(const Plan& plan, const fs::path& folder) {
    const std::string diary = Assets::Read(folder / "steps.txt").value_or(""), log = Assets::Read(folder / "log.txt").value_or("");
    std::string report = "The last steps:\n" + LastLines(diary, 25);
    if (diary.find("FAULT: ") == std::string::npos) report += "  FAULT: the game crashed or hung. Its log:\n" + LastLines(log, 150);

    report += "Again: SEED=" + std::to_string(plan.seed) + " STEPS=" + std::to_string(plan.steps) + " RICH=" + (plan.isRich ? "1" : "0");
    if (plan.stepsToKill > 0) report += " KILL=" + std::to_string(plan.stepsToKill);
    if (plan.save.empty() || !plan.keepsFaults) return report;
    // When the run was started from the kept folder itself, removing it would destroy the save
    // about to be copied.
    if (const fs::path kept = PlaceOfFault(plan); kept != plan.save) {
        fs::remove_all(kept);
        fs::copy(plan.save, kept, fs::copy_options::recursive);
    }
    return report + " SAVE=" + PlaceOfFault(plan).string();
}

// False after a fault.
bool PlayOnce(const Plan& plan, const fs::path& folder) {
    fs::remove_all(folder);
    fs::create_directory(folder);
    if (!plan.save.empty()) fs::copy(plan.save, folder / "save", fs::copy_options::recursive);
    std::fflush(nullptr);
    const pid_t child = fork();
    if (child == 0) PlayHere(plan, folder);
    int status = -1;
    waitpid(child, &status, 0);
    // A kill is expected only if the child has put it in the tally beforehand; a SIGKILL without
    // that entry, as from the time limit, is a fault.
    const bool isKilled = WIFSIGNALED(status) && WTERMSIG(status) == SIGKILL && Tally(folder / "tally.txt").Of("kills") > 0;
    return status == 0 || isKilled;
}

}  // namespace

std::string RandomPlayer::Play(const Plan& whole) {
    const fs::path folder = fs::absolute("random-player"), left = fs::absolute("random-player-left");
    if (whole.stepsToKill > 500) {  // read once for all his starts
        Texts::Find("OK");
        for (const std::string& path : Layout::All()) LayoutFile::Get(path);
    }
    for (Plan plan = whole; plan.steps > 0; plan.seed += seedStride) {
        const bool isSound = PlayOnce(plan, folder);
        const Tally done(folder / "tally.txt");
        if (!plan.tally.empty()) done.AddTo(plan.tally);
        if (!isSound) return Describe(plan, folder);
        plan.steps -= static_cast<int>(done.Of("steps"));
        plan.save = left;
        fs::remove_all(left);
        fs::rename(folder / "save", left);
    }
    return "";
}
