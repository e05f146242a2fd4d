// The first day is played once, and after each tap the save is put aside as a kill would leave it. Then the game starts from each.
#include <sys/wait.h>
#include <unistd.h>

#include "base/Assets.h"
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
        Storage::SetFolder(save);
        Scenes::Load("LoginScene");
        const std::string fault = work() + Log::FirstError();
        if (!fault.empty()) std::printf("%s: %s\n", save.c_str(), fault.c_str());
        std::fflush(nullptr);
        _exit(!fault.empty());
    }
    int status = 0;
    return waitpid(child, &status, 0) == child && status == 0;
}

static std::string PlayAndKeepSaves(const std::function<bool()>& isOver) {
    Script script(fs::canonical(Assets::Folder()).parent_path() / "tests/journeys/first-day.txt");
    script.TakeTurn();
    std::optional<std::string> kept;
    for (int number = 100, wasTouched = false; !isOver() && script.Play(); wasTouched = !Touches::All().empty()) {
        Frame::Step(1 / 30.0);
        if (!wasTouched || !Touches::All().empty()) continue;
        const auto written = Assets::Read("played/game.bytes-wal");
        if (std::exchange(kept, written) != written) fs::copy("played", "ended/" + std::to_string(number++));
    }
    return script.Failure();
}

static void EndAtEveryStep(const std::function<bool()>& isOver, const std::function<bool()>& isThere) {
    fs::create_directory("ended");
    REQUIRE(Succeeds("played", [&] { return PlayAndKeepSaves(isOver); }));
    const std::set<fs::path> saves(fs::directory_iterator("ended"), {});
    MESSAGE(saves.size() << " saves");
    REQUIRE(saves.size() >= 4);
    for (const fs::path& save : saves)
        CHECK_MESSAGE(Succeeds(save,
                               [&] {
                                   const std::string stuck = FollowTheGame(isThere);
                                   return stuck + (CountCaptains() == 1 ? "" : " with " + std::to_string(CountCaptains()) + " captains");
                               }),
                      save);
}

TEST_CASE("Onboarding: ended at any step, it still leads to one captain") {
    const auto hasCaptain = [] { return Script::currentScreen() == "ContractScreen" || Script::currentScreen() == "NewHomeScreen"; };
    EndAtEveryStep(hasCaptain, hasCaptain);
}

TEST_CASE("Onboarding: ended at any step of the first day, it still leads to a free hub" * doctest::skip()) {
    EndAtEveryStep([] { return false; }, IsHubFree);
}
