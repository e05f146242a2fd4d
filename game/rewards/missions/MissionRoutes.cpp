#include "rewards/missions/MissionRoutes.h"

#include "account/LoadDataFromServerProgress.h"
#include "base/Texts.h"
#include "shell/hub/HubGates.h"
#include "shell/hub/NewHomeScreen.h"
#include "shell/screens/ScreenManager.h"
#include "shell/widgets/Overlay.h"
#include "shop/store/StoreScreen.h"
#include "state/preferences/ProfilePreferences.h"
#include "state/preferences/TutorialPlayerPrefef.h"

namespace {
using Screen = EnumManager::EHomeScreen;
constexpr int MissionOfAds = 18, MissionOfGoldContract = 3, GoldTab = 2;

struct Route {
    Screen screen;
    std::vector<int> main, daily;  // types of missions
};
const Route routes[] = {{Screen::GAMEPLANSCREEN, {0, 1}, {4}},
                        {Screen::TRANSFERMARKETSCREEN, {2, 12}, {5}},
                        {Screen::SQUADLISTSREEN, {3, 11, 15, 22}, {6, 13}},
                        {Screen::BUILDINGSCREEN, {4, 13, 14, 19}, {7}},
                        {Screen::CAMPAIGNSCREEN, {5, 7}, {}},
                        {Screen::EXHIBITION, {6}, {}},
                        {Screen::NewHomeScreen, {8, 9}, {}},
                        {Screen::CareerScreen, {10, 16}, {1, 2, 8, 9, 12}},
                        {Screen::GACHA_SCREEN, {17}, {3}},
                        {Screen::STORESCREEN, {MissionOfAds, 20, 23}, {}},
                        {Screen::STAR_PASS_SCREEN, {21}, {}},
                        {Screen::LEADERBOARD_SCREEN, {24}, {}}};

// Empty if the screen is open. Unlike the hub's buttons, a mission waits until the feature's tutorial is over.
std::string WhatIsMissing(Screen screen) {
    const TutorialModelData steps = TutorialPlayerPrefef::GetTutorialData();
    if (screen == Screen::TRANSFERMARKETSCREEN && steps.Transfer_1 < 2) return HubGates::Notice(HubGates::Transfers);
    if (screen == Screen::SQUADLISTSREEN && steps.SquadlistStep_1 < 3) return HubGates::Notice(HubGates::SquadList);
    if (screen == Screen::BUILDINGSCREEN && steps.ClubStep_1 < 3) return HubGates::Notice(HubGates::Club);
    if (screen != Screen::LEADERBOARD_SCREEN) return {};
    if (ProfilePreferences::GetUserIdPlayer().empty()) return Texts::Find("You need to login");
    return LoadDataFromServerProgress::isCompletedDownloadRanking ? "" : Texts::Find("Loading Leaderboard");
}
}  // namespace

void MissionRoutes::GoTo(MissionKind kind, int type) {
    const bool isMain = kind == MissionKind::Main;
    const auto route =
        std::ranges::find_if(routes, [&](const Route& r) { return std::ranges::count(isMain ? r.main : r.daily, type) > 0; });
    if (route == std::end(routes)) return;
    if (const std::string missing = WhatIsMissing(route->screen); !missing.empty()) return Overlay::Notice(missing);

    ScreenManager& screens = *ScreenManager::Instance;
    if (route->screen == Screen::NewHomeScreen) return screens.HideAll();
    if (route->screen != Screen::LEADERBOARD_SCREEN) screens.Hide("MissionScreen");
    if (isMain && type == MissionOfAds) return StoreScreen::Open(StoreScreen::Ads);
    if (!isMain && type == MissionOfGoldContract) NewHomeScreen::Instance->currentGachaIndex = GoldTab;
    screens.ShowScreenByEnum(route->screen);
}
