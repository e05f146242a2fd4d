// The first day is played once, and after each tap the save is put aside as a kill would leave it. Then the game starts from each.
#include <sys/wait.h>
#include <unistd.h>

#include "base/Assets.h"
#include "base/Guard.h"
#include "base/Log.h"
#include "base/Random.h"
#include "storage/Storage.h"
#include "tests/onboarding/Beginner.h"
#include "tests/onboarding/Follower.h"
#include "ui/Touch.h"

namespace fs = std::filesystem;

// Runs the game from that folder in a process of its own. The work returns what went wrong.
static bool Succeeds(const fs::path& save, const std::function<std::string()>& work) {
    std::fflush(nullptr);
    const pid_t child = fork();
    if (child == 0) {
        SetRandomSeed(1);
        Clock::SetZone("+00:00");
        Clock::Set(DateTime(2024, 5, 1, 10, 0, 0, DateTime::Kind::Utc));
        std::string fault;
        Guard("the game", [&] {
            Storage::SetFolder(save);
            Scenes::Load("LoginScene");
            fault = work();
        });
        fault += Log::FirstError();
        if (!fault.empty()) std::printf("%s: %s\n", save.c_str(), fault.c_str());
        std::fflush(nullptr);
        _exit(!fault.empty());
    }
    int status = 0;
    return waitpid(child, &status, 0) == child && status == 0;
}

struct Trial {
    bool (*isOver)();          // of the day that is played
    std::string (*stateOf)();  // a save is put aside when this has changed
    bool (*isThere)();         // where the game must lead from each
};

static std::string PlayAndKeepSaves(const Trial& trial) {
    Script script(fs::canonical(Assets::Folder()).parent_path() / "tests/journeys/first-day.txt");
    script.TakeTurn();
    std::optional<std::string> kept;
    for (int number = 100, wasTouched = false; !trial.isOver() && script.Play(); wasTouched = !Touches::All().empty()) {
        Frame::Step(1 / 30.0);
        if (!wasTouched || !Touches::All().empty()) continue;
        const auto written = trial.stateOf();
        if (std::exchange(kept, written) != written) fs::copy("played", "ended/" + std::to_string(number++));
    }
    return script.Failure();
}

static void EndAtEveryStep(const Trial& trial) {
    fs::create_directory("ended");
    REQUIRE(Succeeds("played", [&] { return PlayAndKeepSaves(trial); }));
    const std::set<fs::path> saves(fs::directory_iterator("ended"), {});
    MESSAGE(saves.size() << " saves");
    REQUIRE(saves.size() >= 4);
    for (const fs::path& save : saves)
        CHECK_MESSAGE(Succeeds(save,
                               [&] {
                                   const std::string stuck = FollowTheGame(trial.isThere);
                                   return stuck + (CountCaptains() == 1 ? "" : " with " + std::to_string(CountCaptains()) + " captains");
                               }),
                      save);
}

TEST_CASE("Onboarding: ended at any step, it still leads to one captain") {
    const auto hasCaptain = [] { return Script::currentScreen() == "ContractScreen" || Script::currentScreen() == "NewHomeScreen"; };
    EndAtEveryStep({hasCaptain, [] { return std::to_string(FirstRun::Reached()); }, hasCaptain});
}

TEST_CASE("Onboarding: ended at any step of the first day, it still leads to a free hub" * doctest::skip()) {
    EndAtEveryStep({[] { return false; }, [] { return Assets::Read("played/game.bytes-wal").value_or(""); }, IsHubFree});
}
