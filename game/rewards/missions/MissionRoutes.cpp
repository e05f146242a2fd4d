#include "rewards/missions/MissionRoutes.h"

#include "account/LoadDataFromServerProgress.h"
#include "base/Texts.h"
#include "data/missions/MissionNumbers.h"
#include "shell/screens/ScreenManager.h"
#include "shell/widgets/Overlay.h"
#include "shop/store/StoreScreen.h"
#include "state/preferences/ProfilePreferences.h"
#include "state/preferences/TutorialPlayerPrefef.h"
#include "state/session/HubGates.h"

namespace {
using Screen = EnumManager::EHomeScreen;
namespace Main = MainMissions;
namespace Daily = DailyMissions;

struct Route {
    Screen screen;
    std::vector<int> main, daily;  // types of missions
};
const Route routes[] = {
    {Screen::GAMEPLANSCREEN, {Main::CollectiveStrength, Main::TeamSpirit}, {Daily::AutoPicks}},
    {Screen::TRANSFERMARKETSCREEN, {Main::SquadSize, Main::CoinsSpent}, {Daily::MarketRefreshes}},
    {Screen::SQUADLISTSREEN,
     {Main::StarsOfRole, Main::TrainedPlayers, Main::Merges, Main::ExpOfSales},
     {Daily::PlayerLevels, Daily::RankUps}},
    {Screen::BUILDINGSCREEN, {Main::Stadium, Main::TacticLevel, Main::EnergyBuilding, Main::EntertainmentCentre}, {Daily::TacticLevels}},
    {Screen::CAMPAIGNSCREEN, {Main::ClubsOfLeague, Main::ChaptersFinished}, {}},
    {Screen::EXHIBITION, {Main::CupsWon}, {}},
    {Screen::NewHomeScreen, {Main::ManagerLevel, Main::Days}, {}},
    {Screen::CareerScreen,
     {Main::MatchesWon, Main::Halves},
     {Daily::RankedMatches, Daily::MatchesWon, Daily::Substitutions, Daily::Goals, Daily::CampaignMatches}},
    {Screen::GACHA_SCREEN, {Main::Scouting}, {Daily::GoldContracts}},
    {Screen::STORESCREEN, {Main::Ads, Main::GemsSpent, Main::FirstBudget}, {}},
    {Screen::STAR_PASS_SCREEN, {Main::WelcomeGift}, {}},
    {Screen::LEADERBOARD_SCREEN, {Main::LeaderboardRank}, {}}};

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
    if (isMain && type == Main::Ads) return StoreScreen::Open(StoreScreen::Ads);
    screens.ShowScreenByEnum(route->screen);
}
