/*
 * Builds the mission lists with all progress at zero. Each entry joins a kind with its targets,
 * the experience for a claim and a text, and the mission records later work through the targets
 * from the front.
 */
#include "passes/StarPassMissionInitData.h"

#include "passes/StarPassMissionEnum.h"

// The fields not named here keep their defaults, so Current, StateMission and Completed start at
// 0.
static MissionStarPassData Make(auto kind, std::vector<int> targets, int exp, const char* name) {
    return {.TypeMission = static_cast<int>(kind), .ListTarget = std::move(targets), .NameMission = name, .ExpClaim = exp};
}

std::vector<MissionStarPassData> StarPassMissionInitData::InitWeeklyDataMissionFirstTime() {
    using enum StarPassMissionEnum;
    // Targets are totals and must ascend, because Current isn't reset when one is passed. The
    // experience is paid for each target: the four of Login give 4 * 30 = 120 in all.
    return {Make(Login, {1, 2, 3, 4}, 30, "Login Day {0}/{1}"),
            Make(ExhibitionNormal, {1}, 30, "Clear Exhibition Normal"),
            Make(ExhibitionEasy, {1}, 30, "Clear Exhibition Easy"),
            Make(ExhibitionHard, {1}, 30, "Clear Exhibition Hard"),
            Make(PlayMatch, {5, 10, 30, 50, 100}, 50, "Play {0} Matches"),
            Make(LevelUpPlayer, {5}, 50, "Level Up Player 5 times"),
            Make(RankUpPlayer, {1, 2, 3}, 50, "Rank up player {0} time(s)"),
            Make(UpgradeTeamRole, {1, 2, 3}, 50, "Upgrade team role {0} time(s)"),
            Make(PlayRankMatch, {1}, 50, "Play rank match once"),
            Make(UpgradeBuilding, {1}, 100, "Upgrade any building"),
            Make(ContactPlayers, {2, 3, 8, 15, 20}, 50, "Contact {0} Players"),
            Make(LevelUpTactical, {1}, 50, "Level up any Tactical"),
            Make(WatchAds, {3, 6, 9, 12, 15, 18, 21}, 10, "Watch Ads {0} times"),
            Make(ClaimDaily, {3, 6, 7}, 30, "Claim Daily Pack Reward {0} times")};
}

std::vector<MissionStarPassData> StarPassMissionInitData::InitSeasonalDataMissionFirstTime() {
    using enum StarPassMissionSeasonEnum;
    // Each seasonal mission has a single target, so 20, 40 and 60 contacts are three missions that
    // fill side by side from the same reports, and each pays its own 350.
    return {Make(Login7Day, {7}, 350, "Login 7 Day"),
            Make(Login15Day, {15}, 350, "Login 15 Day"),
            Make(Login20Day, {20}, 350, "Login 20 Day"),
            Make(Contact20Players, {20}, 350, "Contact 20 players"),
            Make(Contact40Players, {40}, 350, "Contact 40 players"),
            Make(Contact60Players, {60}, 350, "Contact 60 players"),
            Make(Spend300kCash, {300'000}, 150, "Spend {0} Cash"),
            Make(Spend1000kCash, {1'000'000}, 250, "Spend {0} Cash"),
            Make(Spend2000kCash, {2'000'000}, 350, "Spend {0} Cash"),
            Make(Spend3000kCash, {3'000'000}, 500, "Spend {0} Cash")};
}
