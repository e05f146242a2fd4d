#include "rewards/missions/MissionConfig.h"

#include "data/missions/MissionNumbers.h"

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
}  // namespace

std::optional<Screen> MissionConfig::ScreenOf(MissionKind kind, int type) {
    for (const Route& route : routes)
        if (std::ranges::count(kind == MissionKind::Main ? route.main : route.daily, type) > 0) return route.screen;
    return std::nullopt;
}
