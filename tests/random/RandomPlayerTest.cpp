// The runs of the random player. To replay one, or to point him at a screen:
//
//     SEED=7 STEPS=500 SAVE=new SCREEN=StoreScreen build/check/tests -ns -tc='Random player: as told'
//
// The seed also picks the date; every third is played on a tablet.
// Each setting may be left out. In place of SCREEN, JOURNEY names a script that leads from the hub to where he should play.
#include <doctest/doctest.h>
#include <unistd.h>

#include <fstream>

#include "base/Assets.h"
#include "scene/Frame.h"
#include "shell/screens/ScreenManager.h"
#include "state/wallet/FinancePreferConfig.h"
#include "tests/random/RandomPlayer.h"
#include "ui/Button.h"
#include "ui/Layout.h"
#include "ui/Script.h"

static std::string Setting(const char* name, const char* otherwise = "") {
    const char* const value = std::getenv(name);
    return value ? value : otherwise;
}

static void Check(const RandomPlayer::Plan& plan) {
    const std::string report = RandomPlayer::Play(plan);
    if (report.empty()) return;
    std::string again = "SEED=" + std::to_string(plan.seed) + " STEPS=" + std::to_string(plan.steps) + (plan.isRich ? "" : " SAVE=new");
    for (const char* place : {"SCREEN", "JOURNEY"})
        if (plan.enter && !Setting(place).empty()) again += std::string(" ") + place + "=" + Setting(place);
    FAIL_CHECK(report << "Again: " << again << " build/check/tests -ns -tc='Random player: as told'");
}

TEST_CASE("Random player: a new game") { Check({.seed = 1, .steps = 200, .isRich = false}); }
TEST_CASE("Random player: a rich club") { Check({.seed = 2, .steps = 300}); }
TEST_CASE("Random player: a rich club on a tablet") { Check({.seed = 3, .steps = 300}); }

TEST_CASE("Random player: long" * doctest::skip()) {
    const int first = std::stoi(Setting("SEED", "11"));
    for (int seed = first; seed < first + 8; seed++)
        Check({.seed = seed, .steps = std::stoi(Setting("STEPS", "3000")), .isRich = seed % 4 != 0});
}

TEST_CASE("Random player: as told" * doctest::skip()) {
    RandomPlayer::Plan plan{std::stoi(Setting("SEED", "1")), std::stoi(Setting("STEPS", "300")), Setting("SAVE") != "new"};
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
        const std::string report = RandomPlayer::Play({.steps = 15, .enter = enter, .patience = 12, .takesPicture = false});
        CAPTURE(report);
        CHECK(report.find(fault) != std::string::npos);
        CHECK(report.find("\"Trap\" (") != std::string::npos);
    }
}
