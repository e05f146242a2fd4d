// Enumerations that screens of several subsystems share. Their values are stored and exchanged.
#pragma once
#include <string_view>

namespace EnumManager {
// Where a player card sits in a deck.
enum class EPlayer : int { NONE, PITCH, SUB, RESERVE };
// The side a panel slides in from.
enum class EAnimUx : int { Left, Right, Top, Bottom, Mid };
// The state of the scouting shop.
enum class EStateTransferScouting : int { Shop, OpenCard, Souting };
// The kind of a level-up reward.
enum class ERewardPlayerLevel : int { Energy, Coin, Gem, Tactic, Formation };

// Nothing goes by the rest any more. They keep their numbers, which are known elsewhere.
enum class EMatchScreen : int { GamePlan, Sub, Formation, Role, Reserves, TeamStyle, PlayerInfo, Tactic, Strategy };
enum class EPopupGamePlan : int { NONE, GAMEPLAN, RESERVE };
enum class ESwapPlayer : int { NONE, PTS, PTR, STR, PTP, RTR, STS, STP, RTP, RTS };
enum class ETeamInfoPopup : int { SelectItem, GamePlan, SquadList, ManagerInfo, PlayerRecords };
enum class ECoinOrGem : int { Coin, Gem };
enum class EPackScouting : int { None, Pack1, Pack2, Pack3 };
enum class EStateBattlePassItem : int { NONE, NOTRECEIVED, RECEIVED };
enum class ETextTutorial : int {
    PROFILE = 1,
    HOMETRANSFER,
    TRANSFER,
    HOMEGAMEPLAN,
    GAMEPLANSWAP,
    GAMEPLANDECK,
    HOMENEXTMATCH,
    PREPAREKICKOFF,
    HOMENEXTMATCH2,
    HOMEFINALTUT
};
}  // namespace EnumManager

enum class EStateButtonColor : int { WHITE, GREY, SELECTED };

// Nor by these: the build says what it is, and a screen is named like its layout.
enum class BuildType : int { Debug, Release };

struct BuildConfig {
    static constexpr ::BuildType BuildType = ::BuildType::Release;
};
struct ScreenConfig {
    static constexpr std::string_view SCR_TACTICS = "TacticsScreen", SCR_OVERALLRECORD = "OverallRecordScreen", SCR_SPLASH = "SplashScreen",
                                      SCR_HOME = "HomeScreen", SCR_EXHIBITION = "ExhibitionScreen", SCR_LEAGUE = "LeagueScreen",
                                      SCR_EVENT = "EventScreen", SCR_CAREER = "CareerScreen", SCR_FINANCE = "FinanceScreen",
                                      SCR_MYTEAM = "SquadListScreen", SCR_SELECTTEAM = "SelectTeamScreen",
                                      SCR_DATABASETEAMINFO = "DatabaseTeamInfoScreen", SCR_OPENCARD = "OpenCardScreen",
                                      SCR_PROFILE = "ProfileScreen", SCR_MISSION = "MissionScreen", SCR_BUILDING = "BuildingScreen",
                                      SCR_CAMPAIGN = "CampaignScreen", SCR_BUDGETREPORT = "BudgetReport",
                                      SCR_INDIVIDUALTITLES = "IndividualTitlesScreen", SCR_COMPETITIONINFO = "CompetitionInfoScreen",
                                      SCR_SELECTCOMPETITION = "SelectCompetitionInfoScreen", SCR_TRANSFERMARKETNEWS = "TransferMarketNews",
                                      SCR_EDITSQUADNUMBER = "EditSquadNumberScreen", SCR_EventNew = "EventNewScreen",
                                      RANKINGMODE_SCREEN = "RankingModeScreen";
};
