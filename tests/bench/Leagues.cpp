// A season that was missed whole.
#include "tests/bench/Bench.h"
#include "tests/fixtures/StartedGame.h"
#include "tests/leagues/Season.h"

static const Subject leagues("Leagues", [] {
    StartWith(0);
    // The clock jumps only after the game has started, so the missed days all fall to the timed
    // Load.
    SetDeviceTo(OnDay(38, 10));
    const double start = Milliseconds();
    SeasonLeagueDataManager::Instance->Load();
    Print("Catching up 38 match days", Milliseconds() - start, "ms");
});
