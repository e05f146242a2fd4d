#include "rewards/missions/MissionRoutes.h"

#include "data/missions/MissionNumbers.h"
#include "scouting/screen/GachaPlayerScreen.h"
#include "shell/screens/ScreenManager.h"
#include "shell/widgets/Overlay.h"
#include "shop/store/StoreScreen.h"

using Screen = EnumManager::EHomeScreen;
static constexpr int GoldTab = 2;  // of the scouting screen

void MissionRoutes::GoTo(MissionKind kind, int type) {
    const auto screen = MissionConfig::ScreenOf(kind, type);
    if (!screen) return;
    if (const std::string missing = MissionLogic::WhatIsMissing(*screen); !missing.empty()) return Overlay::Notice(missing);

    ScreenManager& screens = *ScreenManager::Instance;
    if (*screen == Screen::NewHomeScreen) return screens.HideAll();
    if (*screen != Screen::LEADERBOARD_SCREEN) screens.Hide("MissionScreen");
    if (kind == MissionKind::Main && type == MainMissions::Ads) return StoreScreen::Open(StoreScreen::Ads);
    if (kind == MissionKind::Daily && type == DailyMissions::GoldContracts) GachaPlayerScreen::currentGachaIndex = GoldTab;
    screens.ShowScreenByEnum(*screen);
}
