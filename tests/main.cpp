// Every test case runs in a process of its own, in an empty folder that is gone afterwards. Chance and the clock begin the
// same way each time, so that none passes or fails by luck or by the hour.
#define DOCTEST_CONFIG_IMPLEMENT
#include <doctest/doctest.h>
#include <unistd.h>

#include "base/Random.h"
#include "base/process/Threads.h"
#include "base/time/DateTime.h"
#include "media/Window.h"
#include "scene/Frame.h"
#include "tests/fixtures/PreparedSave.h"
#include "ui/script/Script.h"

int main(int count, char** arguments) {
    const Threads::Scope threads;
    if (count == 2 && arguments[1] == std::string_view("--prepare-save")) return MakePreparedSave();
    std::string folder = std::filesystem::temp_directory_path() / "football-test-XXXXXX";
    const std::filesystem::path home = std::filesystem::current_path();
    if (!mkdtemp(folder.data())) return 1;
    std::filesystem::current_path(folder);
    Frame::SetPatient(true);
    Window::Open({.headless = true});  // only pictures that are asked for are drawn
    SetRandomSeed(1);
    Clock::SetZone("+00:00");
    Clock::Set(DateTime(2024, 5, 1, 10, 0, 0, DateTime::Kind::Utc));
    Script::TakeChosenTurn();
    const int result = doctest::Context(count, arguments).run();
    std::filesystem::current_path(home);
    std::filesystem::remove_all(folder);
    return result;
}
