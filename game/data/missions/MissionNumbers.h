// What counts for which mission, by the numbers of the stored rows. Each table takes only its own.
#pragma once

namespace MainMissions {
enum Id : int {
    CollectiveStrength,
    TeamSpirit,
    SquadSize,
    StarsOfRole,
    Stadium,
    ClubsOfLeague,
    CupsWon,
    ChaptersFinished,
    ManagerLevel,
    Days,
    MatchesWon,
    TrainedPlayers,
    CoinsSpent,
    TacticLevel,
    EnergyBuilding,
    Merges,
    Halves,
    Scouting,
    Ads,
    EntertainmentCentre,
    GemsSpent,
    WelcomeGift,
    ExpOfSales,
    FirstBudget,
    LeaderboardRank,
    RanksS = 36  // reported, though no mission asks for it
};
}

namespace DailyMissions {
enum Type : int {
    RankedMatches = 1,
    MatchesWon,
    GoldContracts,
    AutoPicks,
    MarketRefreshes,
    PlayerLevels,
    TacticLevels,
    Substitutions,
    Goals,
    LogIn = 11,
    CampaignMatches,
    RankUps
};
}

namespace DailyEventMissions {
enum Type : int { LogIn = 1, CampaignMatches, Goals, Sales, PlayerLevels, Ads };
}
