/*
 * Translates a scene and a screen's number within it into the screen's name. The numbers start
 * again in each scene, so a number means nothing without its scene: 1 is "ExhibitionScreen" in
 * HOME but "SquadListScreen" in MARKET. The reverse isn't unique either, as "SquadListScreen" is
 * also number 9 in HOME.
 */
#include "shell/ScreenNumbers.h"

using EnumManager::EScene;

const std::string& ScreenName(EScene scene, int number) {
    // Built once, at the first call, and kept until the program ends, so the returned reference
    // stays valid. The numbers have gaps, such as 6 and 19 in HOME and 5 in GAMEPLAN, so the maps
    // can't be replaced by plain lists without shifting later names.
    static const std::map<EScene, std::map<int, std::string>> names{
        {EScene::HOME,
         {{0, "HomeScreen"}, {1, "ExhibitionScreen"}, {2, "MyTeamInfoScreen"}, {3, "ForwardTimeScreen"}, {4, "ScheduleScreen"}, {5, "SplashScreen"}, {7, "SelectTeamScreen"}, {8, "ClubRankingScreen"}, {9, "SquadListScreen"}, {10, "TeamRoleScreen"}, {11, "BudgetReport"}, {12, "TransferMarketScreen"}, {13, "DatabaseTeamInfoScreen"}, {14, "IndividualTitlesScreen"}, {15, "CompetitionInfoScreen"}, {16, "SelectCompetitionInfoScreen"}, {17, "OverallRecordScreen"}, {18, "EditSquadNumberScreen"}, {20, "OpenCardScreen"}, {21, "PrepareScreen"}, {22, "MissionScreen"}, {23, "ProfileScreen"}, {24, "TrainingScreen"}, {25, "DetailScreen"}, {26, "StoreScreen"}, {27, "BuildingScreen"}, {28, "CampaignScreen"}, {29, "BattlePassScreen"}, {30, "OpenCardBattlePassScreen"}, {31, "LeagueScreen"}, {32, "MatchScreen"}, {33, "GamePlanScreen"}, {34, "EventScreen"}, {35, "LoginScreen"}, {36, "ContractScreen"}, {37, "CareerScreen"}, {38, "NewHomeScreen"}, {39, "DailyLoginScreen"}, {40, "StarterScreen"}, {41, "EuroPackScreen"}, {42, "NewScreenGetInformation"}, {43, "TeamOfTheSeasonScreen"}, {44, "SeasonLeagueScreen"}, {45, "LeaderBoardScreen"}, {46, "DailyRewardScreen"}, {47, "GachaScreen"}, {48, "StarPassScreen"}, {49, "MiniGameScreen"}, {50, "EventNewScreen"}, {51, "CoachManagerScreen"}, {52, "RankingModeScreen"}, {53, "OnlineRewardScreen"}, {54, "StarPassScreenNew"}}},
        {EScene::GAMEPLAN,
         {{0, "RolesScreen"}, {1, "InstructionScreen"}, {2, "GamePlanScreen"}, {3, "FormationScreen"}, {4, "TacticsScreen"}, {6, "AttackingScreen"}, {7, "DefensiveScreen"}, {8, "PopupScreen"}, {9, "PopupSetPieceScreen"}, {10, "PopupSetPieceDetail"}}},
        {EScene::MARKET,
         {{0, "TransferMarketScreen"}, {1, "SquadListScreen"}, {2, "InProgressScreen"}, {3, "AdvancedSearchScreen"}, {4, "AdvancedSearchResultScreen"}, {5, "NegotiationScreen"}, {6, "ScoutingScreen"}}},
        {EScene::FINANCE,
         {{0, "Overview"}, {1, "BroadCastingRightsFee"}, {2, "SponsorShop"}, {3, "FamClubIncome"}, {4, "Merchandise"}, {5, "GateReceipts"}, {6, "CompetitionPrizes"}, {7, "TransferFee"}, {8, "AnnualSalary"}, {9, "BudgetReport"}}},
    };
    // Both at() calls throw std::out_of_range, for a scene without an entry here as well as for a
    // number in one of the gaps.
    return names.at(scene).at(number);
}
