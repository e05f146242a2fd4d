/*
 * Finds the screen on which a type of mission is advanced, in a table that has one row for each
 * screen and lists the types of both kinds in it.
 */
#include "rewards/missions/MissionConfig.h"

#include "data/missions/MissionNumbers.h"

namespace {
namespace Main = MainMissions;
namespace Daily = DailyMissions;

// Types are kept apart by kind, so a number is looked up only in the list of the kind that was
// asked for.
struct Route {
    const char* screen;
    std::vector<int> main, daily;  // types of missions
};
// The first row that has the type wins, so a type belongs in one row per kind.
const Route routes[] = {
    {"GamePlanScreen", {Main::CollectiveStrength, Main::TeamSpirit}, {Daily::AutoPicks}},
    {"TransferMarketScreen", {Main::SquadSize, Main::CoinsSpent}, {Daily::MarketRefreshes}},
    {"SquadListScreen", {Main::StarsOfRole, Main::TrainedPlayers, Main::Merges, Main::ExpOfSales}, {Daily::PlayerLevels, Daily::RankUps}},
    {"BuildingScreen", {Main::Stadium, Main::TacticLevel, Main::EnergyBuilding, Main::EntertainmentCentre}, {Daily::TacticLevels}},
    {"CampaignScreen", {Main::ClubsOfLeague, Main::ChaptersFinished}, {}},
    {"ExhibitionScreen", {Main::CupsWon}, {}},
    {"NewHomeScreen", {Main::ManagerLevel, Main::Days}, {}},
    {"CareerScreen", {Main::MatchesWon, Main::Halves}, {Daily::MatchesWon, Daily::Substitutions, Daily::Goals, Daily::CampaignMatches}},
    {"RankingModeScreen", {}, {Daily::RankedMatches}},
    {"GachaScreen", {Main::Scouting}, {Daily::GoldContracts}},
    {"StoreScreen", {Main::Ads, Main::GemsSpent, Main::FirstBudget}, {}},
    {"StarPassScreen", {Main::WelcomeGift}, {}},
    {"LeaderBoardScreen", {Main::LeaderboardRank}, {}}};
}  // namespace

std::string MissionConfig::ScreenOf(MissionKind kind, int type) {
    for (const Route& route : routes)
        if (std::ranges::count(kind == MissionKind::Main ? route.main : route.daily, type) > 0) return route.screen;
    // A type that stands in no row gives an empty name. MissionRoutes::GoTo then does nothing, and
    // WhatIsMissing finds no obstacle for it.
    return {};
}
