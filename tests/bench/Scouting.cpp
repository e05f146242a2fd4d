// The scouting screen, from the loading of its data to a draw of ten.
#include "scouting/data/GachaDataManager.h"
#include "scouting/screen/GachaPlayerScreen.h"
#include "scouting/screen/UiGachaMainPanel.h"
#include "shell/hub/NewHomeScreen.h"
#include "state/wallet/Reward.h"
#include "tests/bench/Bench.h"
#include "tests/fixtures/StartedGame.h"

static const Subject scouting("Scouting", [] {
    OpenWindow();
    StartWith(0, Play);
    // Mean calls this repeatedly, so the loading has to bear being run again on data that is
    // already there.
    Mean("Its data at the game's start", [] { GachaDataManager::Instance->InitOnStartGame(); });
    LongestFrame("Opening the screen", [] { NewHomeScreen::Instance->OnOpenGachaScreen(0); });
    Play(1);
    // Paid between two measurements, so its cost is in neither, and ahead of the draw of ten
    // below.
    Reward{.standard = 9}.Pay();
    LongestFrame("  its details", [] { GachaPlayerScreen::Instance->Find<UiGachaMainPanel>()->OnOpenBannerDeatailPanel(); });
    LongestFrame("  ten players", [] { GachaPlayerScreen::Instance->OnScoutX10(); });
});
