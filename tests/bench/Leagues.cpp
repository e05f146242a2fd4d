// A season that was missed whole, and the longest lists of both leagues.
#include "leagues/season/screen/SeasonLeagueScreen.h"
#include "shell/screens/ScreenManager.h"
#include "tests/bench/Bench.h"
#include "tests/fixtures/StartedGame.h"
#include "tests/leagues/Season.h"

static const Subject leagues("Leagues", [] {
    OpenWindow();
    StartWith(0, Play);
    SetDeviceTo(OnDay(38, 10));
    const double start = Milliseconds();
    SeasonLeagueDataManager::Instance->Load();
    Print("Catching up 38 match days", Milliseconds() - start, "ms");
    Play(0.2);
    LongestFrame("Opening the season league", [] { ScreenManager::Instance->Show("SeasonLeagueScreen"); });
    LongestFrame("  its schedule of 418 rows", [] { Object::Root().FindBelow<SeasonLeagueScreen>()->OpOpenMatchesPanel(); });
    ScreenManager::Instance->HideAll();
    Play(1);
    LongestFrame("Opening the daily league", [] { ScreenManager::Instance->Show("LeagueScreen"); });
});
