/*
 * Looks up the screen for a type of mission, stops with a notice if something is missing for it,
 * and otherwise switches to it.
 */
#include "rewards/missions/MissionRoutes.h"

#include "data/missions/MissionNumbers.h"
#include "scouting/screen/GachaPlayerScreen.h"
#include "shell/screens/ScreenManager.h"
#include "shell/widgets/Overlay.h"
#include "shop/store/StoreScreen.h"

static constexpr int GoldTab = 2;  // of the scouting screen

void MissionRoutes::GoTo(MissionKind kind, int type) {
    const std::string screen = MissionConfig::ScreenOf(kind, type);
    if (screen.empty()) return;
    // Checked before anything is hidden, so the player stays on the missions when he is refused.
    if (const std::string missing = MissionLogic::WhatIsMissing(screen); !missing.empty()) return Overlay::Notice(missing);

    ScreenManager& screens = *ScreenManager::Instance;
    if (screen == "NewHomeScreen") return screens.HideAll();
    // The leaderboard is shown without closing the missions.
    if (screen != "LeaderBoardScreen") screens.Hide("MissionScreen");
    if (kind == MissionKind::Main && type == MainMissions::Ads) return StoreScreen::Open(StoreScreen::Ads);
    // Set before Show, so that the scouting screen finds the tab when it opens.
    if (kind == MissionKind::Daily && type == DailyMissions::GoldContracts) GachaPlayerScreen::currentGachaIndex = GoldTab;
    screens.Show(screen);
}
