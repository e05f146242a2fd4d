// The numbers by which code asks for a screen. Which list a number belongs to depends on the manager's scene.
#pragma once
#include <string>

#include "state/common/EnumManager.h"

namespace EnumManager {
enum class EHomeScreen : int {
    HOMESCREEN,
    EXHIBITION,
    MYTEAMINFOSCREEN,
    FORWARDTIMESCREEN,
    SCHEDULESCREEN,
    SPLASHSCREEN,
    SELECTTEAM = 7,
    CLUBRANKING,
    SQUADLISTSREEN,
    TEAMROLESCREEN,
    BUDGETREPORT,
    TRANSFERMARKETSCREEN,
    TEAMINFO,
    INDIVIDUALTITLES,
    COMPETITIONINFO,
    SELECTCOMPETITION,
    OVERALLRECORDS,
    EDITSQUADNUMBER,
    OPENCARDSCREEN = 20,
    PREPAREMATCH,
    MISSION,
    PROFILE,
    TRAININGSCREEN,
    DETAILSCREEN,
    STORESCREEN,
    BUILDINGSCREEN,
    CAMPAIGNSCREEN,
    BATTLEPASSSCREEN,
    OPENCARDBATTLEREWARD,
    LeagueScreen,
    MATCHSCREEN,
    GAMEPLANSCREEN,
    EventScreen,
    LoginScreen,
    ContractScreen,
    CareerScreen,
    NewHomeScreen,
    DailyLoginScreen,
    StarterPackScreen,
    EuroPackScreen,
    SCREEN_GET_PLAYER_INFORMATION,
    TeamOfTheSeasonScreen,
    SEASON_LEAGUE_SCREEN,
    LEADERBOARD_SCREEN,
    DAILY_REWARD_SCREEN,
    GACHA_SCREEN,
    STAR_PASS_SCREEN,
    MINI_GAME_EVENT_SCREEN,
    EventNewScreen,
    COACH_MANAGER_SCREEN,
    RANKINGMODE_SCREEN,
    ONLINEREWARDSCREEN,
    STARPASSSCREENNEW,
};
enum class EGamePlanScreen : int {
    ROLESSCREEN,
    INSTRUCTIONSCREEN,
    GAMEPLANSCREEN,
    FORMATIONSCREEN,
    TACTICSCREEN,
    ATTACKINGSCREEN = 6,
    DEFENSIVESCREEN,
    POPUPSCREEN,
    POPUPSETPIECESCREEN,
    POPUPSETPIECEDETAIL,
};
enum class EMarketScreen : int {
    TRANSFERMARKETSCREEN,
    SQUADLISTSCREEN,
    INPROGRESSSCREEN,
    ADVANCEDSEARCHMARKETSCREEN,
    ADVANCEDSEARCHRESULTMARKETSCREEN,
    NEGOTIATIONSCREEN,
    SCOUTINGMARKETSCREEN,
};
using EFinanceScreen = EFinanceScreenButtonPanel;  // each screen has the number of its button
}  // namespace EnumManager

// Throws std::out_of_range for a scene without a list or a number without a screen.
const std::string& ScreenName(EnumManager::EScene scene, int number);
