// The screens that a player opens every day.
#include "shell/screens/ScreenManager.h"
#include "tests/bench/Bench.h"
#include "tests/fixtures/StartedGame.h"

// The three screens open in one process, one after the other, so a later one can profit from what
// an earlier one loaded; changing their order can change the figures.
static const Subject rewards("Rewards", [] {
    OpenWindow();
    StartWith(0, Play);
    LongestFrame("Opening the missions", [] { ScreenManager::Instance->Show("MissionScreen"); });
    LongestFrame("Opening the login calendar", [] { ScreenManager::Instance->Show("DailyRewardScreen"); });
    LongestFrame("Opening the seven days", [] { ScreenManager::Instance->Show("Reward7DaysScreen"); });
});
