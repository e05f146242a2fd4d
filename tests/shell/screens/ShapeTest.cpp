// A screen that is open while its window takes another shape: somebody unfolds his phone.
#include <doctest/doctest.h>

#include "matchday/MatchKind.h"
#include "media/Window.h"
#include "shell/screens/ScreenManager.h"
#include "tests/fixtures/LiveMatch.h"
#include "tests/fixtures/RichClub.h"

// Describes the screen as a set of lines, each a name with its position and size rounded to whole
// units, so that tiny differences between floats don't count. Widgets with equal lines merge into
// one.
static std::set<std::string> Places() {
    const Object& screen = ScreenManager::Instance->Current()->object();
    if (const auto plate = screen.FindChild("musicPlat")) plate->SetActive(false);  // it glides by
    std::vector<Ref<Widget>> all;
    screen.FindAll(all);
    std::set<std::string> places;
    for (const auto& widget : all) {
        if (!widget->IsActive()) continue;
        const Vec2 at = widget->rect().WorldPosition(), size = widget->rect().Size();
        std::string place = widget->object().name;
        for (const float number : {at.x, at.y, size.x, size.y}) place += " " + std::to_string(std::lround(number));
        places.insert(place);
    }
    return places;
}

// From another one, so that it is seen again or made anew.
static void Open(const std::string& screen) {
    ScreenManager::Instance->Show("OnlineRewardScreen");
    Pass(1);
    // HideAll() leaves the hub standing, which is why NewHomeScreen needs no further step below.
    ScreenManager::Instance->HideAll();
    Pass(1);
    if (screen == "PrepareScreen")
        MatchSource::Open(MatchKind::Daily);
    else if (screen == "MatchScreen")
        ShowMatch();
    else if (screen != "NewHomeScreen")
        ScreenManager::Instance->Show(screen);
    Pass(1.5);
}

TEST_CASE("A screen whose window takes another shape looks as if it had been opened there") {
    StartRich();
    for (const std::string screen : {"NewHomeScreen", "PrepareScreen", "MatchScreen", "CareerScreen", "ProfileScreen"})
        for (const auto& [width, height] : {std::pair{2048, 1536}, {1920, 1080}}) {
            CAPTURE(screen);
            CAPTURE(height);
            Open(screen);
            // The screen is open when the window changes, and is opened a second time in the new
            // shape for comparison. The second size runs the change the other way, from 4:3 back
            // to 16:9.
            Window::Resize(width, height);
            Pass(1.5);
            const auto changed = Places();
            Open(screen);
            const auto opened = Places();
            // Collects what stands elsewhere than on the fresh screen, so that a failure prints
            // names and numbers.
            std::string moved;
            for (const std::string& place : changed)
                if (!opened.contains(place)) moved += place + "\n";
            CHECK(moved == "");
        }
}
