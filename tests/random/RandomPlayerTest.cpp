// The runs of the random player. To replay one, or to point him at a screen:
//
//     SEED=7 STEPS=500 RICH=0 SCREEN=StoreScreen build/check/tests -ns -tc='Random player: as told'
//
// The seed also picks the date; every third is played on a tablet. Each setting may be left out. In place of SCREEN, JOURNEY names a script
// that leads from the hub to where he should play. SAVE, KILL and TALLY are `save`, `stepsToKill` and `tally` of RandomPlayer.h; give whole
// paths. The long run with all its settings is tools/random-player.
#include <doctest/doctest.h>
#include <unistd.h>

#include <fstream>

#include "base/Assets.h"
#include "scene/Frame.h"
#include "shell/screens/ScreenManager.h"
#include "state/wallet/FinancePreferConfig.h"
#include "tests/random/RandomPlayer.h"
#include "tests/random/Tally.h"
#include "ui/Button.h"
#include "ui/Layout.h"
#include "ui/script/Script.h"

static std::string Setting(const char* name, const char* otherwise = "") {
    const char* const value = std::getenv(name);
    return value ? value : otherwise;
}

static int Number(const char* name, const char* otherwise) { return std::stoi(Setting(name, otherwise)); }

static void Check(const RandomPlayer::Plan& plan) {
    std::string report = RandomPlayer::Play(plan);
    if (report.empty()) return;
    for (const char* place : {"SCREEN", "JOURNEY"})
        if (plan.enter && !Setting(place).empty()) report += std::string(" ") + place + "=" + Setting(place);
    FAIL_CHECK(report << " build/check/tests -ns -tc='Random player: as told'");
}

TEST_CASE("Random player: a new game") { Check({.seed = 1, .steps = 200, .isRich = false}); }
TEST_CASE("Random player: a rich club") { Check({.seed = 2, .steps = 300}); }

TEST_CASE("Random player: a rich club on a tablet, killed again and again") {
    Check({.seed = 3, .steps = 200, .stepsToKill = 50, .tally = "tally.txt"});
    const Tally tally("tally.txt");
    CHECK(tally.Of("starts") > 1);
    CHECK(tally.Of("taps") > 50);
    CHECK(tally.Of(Tally::Opening("NewHomeScreen")) > 0);
    CHECK(tally.Report().find(" of 0 ") == std::string::npos);
}

TEST_CASE("Random player: report" * doctest::skip()) { std::fputs(Tally(Setting("TALLY")).Report().c_str(), stdout); }

TEST_CASE("Random player: as told" * doctest::skip()) {
    RandomPlayer::Plan plan{.seed = Number("SEED", "1"),
                            .steps = Number("STEPS", "300"),
                            .isRich = Number("RICH", "1") != 0,
                            .save = Setting("SAVE"),
                            .stepsToKill = Number("KILL", "0"),
                            .tally = Setting("TALLY")};
    if (!Setting("SCREEN").empty()) plan.enter = [] { ScreenManager::Instance->Show(Setting("SCREEN")); };
    if (!Setting("JOURNEY").empty())
        plan.enter = [] {
            Script script(std::filesystem::canonical(Assets::Folder()).parent_path() / Setting("JOURNEY"));
            while (script.Play()) Frame::Step(1 / 30.0);
            if (!script.Failure().empty()) throw std::runtime_error(script.Failure());
        };
    Check(plan);
}

TEST_CASE("Random player: he finds each kind of fault") {
    std::ofstream("Trap.xml") << R"(<Screen><Button text="Trap" width="400" height="200"/></Screen>)";
    const std::pair<void (*)(), const char*> traps[]{{[] { throw std::runtime_error("planted"); }, "planted"},
                                                     {[] { FinancePreferConfig::StoreGems(-1); }, "a negative balance: -1 gems"},
                                                     {[] { _exit(66); }, "the game crashed"},
                                                     {[] {}, "the hub can't be reached"}};
    for (const auto& [trap, fault] : traps) {
        const auto enter = [trap] {
            const auto button = Layout::Instantiate("Trap.xml", &Object::Root())->FindBelow<Button>();
            button->onClick.Add(*button, trap);
        };
        const std::string report = RandomPlayer::Play({.steps = 15, .enter = enter, .patience = 12, .keepsFaults = false});
        CAPTURE(report);
        CHECK(report.find(fault) != std::string::npos);
        CHECK(report.find("\"Trap\" (") != std::string::npos);
    }
}
