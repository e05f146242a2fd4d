// The kinds of the star pass's missions. The values are stored.
#pragma once

// Numbers the weekly and the seasonal missions. Both enums start at 1, so a number identifies a
// mission only together with its list.
enum class StarPassMissionEnum : int {
    Login = 1,
    ExhibitionNormal,
    ExhibitionEasy,
    ExhibitionHard,
    PlayMatch,
    LevelUpPlayer,
    RankUpPlayer,
    UpgradeTeamRole,
    PlayRankMatch,
    UpgradeBuilding,
    ContactPlayers,
    LevelUpTactical,
    ClaimDaily,
    WatchAds
};

enum class StarPassMissionSeasonEnum : int {
    Login7Day = 1,
    Login15Day,
    Login20Day,
    Contact20Players,
    Contact40Players,
    Contact60Players,
    Spend300kCash,
    Spend500kCash,
    Spend1000kCash,
    // The explicit value leaves a gap at 10, and Spend3000kCash follows as 12.
    Spend2000kCash = 11,
    Spend3000kCash
};
