/*
 * Takes in progress for the star pass's missions and pays for reached targets. The Update methods
 * go through Report, which only adds to the counts in StarPassReports; the claims go through
 * Claim, which loads the mission records, moves one on to its next target and stores it together
 * with the experience. While no pass is running, both paths do nothing.
 */
#include "passes/StarPassMissionClaimLogic.h"

#include "base/Guard.h"
#include "passes/StarPassDataManager.h"
#include "passes/StarPassReports.h"
#include "storage/Storage.h"

namespace {
using enum StarPassMissionEnum;
using enum StarPassMissionSeasonEnum;

// Whatever is wrong with the pass must not cost the user what he has just done.
void Report(std::initializer_list<StarPassMissionEnum> weekly, std::initializer_list<StarPassMissionSeasonEnum> season = {},
            int increment = 1) {
    if (!StarPassDataManager::IsRunning() || increment <= 0) return;
    Guard("star pass mission", [&] { StarPassReports::Add(weekly, season, increment); });
}

// The member pointer picks the list, because the kind alone is ambiguous: 1 is Login in the weekly
// list and Login7Day in the seasonal one.
int Claim(std::vector<MissionStarPassData> StarPassMission::*list, int kind) {
    if (!StarPassDataManager::IsRunning()) return 0;
    StarPassMission missions = StarPassDataManager::STAR_PASS_MISSION();
    const auto mission = std::ranges::find(missions.*list, kind, &MissionStarPassData::TypeMission);
    if (mission == (missions.*list).end() || !mission->IsReady()) return 0;
    // Has to come before the save. If the progress already covers the next target, the mission is
    // ready again and can be claimed once more.
    mission->PassTarget();
    // The passed target and its experience belong together: stored apart, a failure between them
    // could leave a target passed but not paid.
    Transaction transaction;
    StarPassDataManager::SaveMission(missions);
    StarPassDataManager::AddPointToPlayer(mission->ExpClaim);
    transaction.Commit();
    return mission->ExpClaim;
}
}  // namespace

int StarPassMissionClaimLogic::ClaimWeeklyMission(StarPassMissionEnum missionEnum) {
    return Claim(&StarPassMission::ListWeeklyMission, static_cast<int>(missionEnum));
}

int StarPassMissionClaimLogic::ClaimSeasonMission(StarPassMissionSeasonEnum missionEnum) {
    return Claim(&StarPassMission::ListSeasonMission, static_cast<int>(missionEnum));
}

// One login counts for four missions at once, the weekly one and all three seasonal ones.
void StarPassMissionClaimLogic::UpdateLoginMission() { Report({Login}, {Login7Day, Login15Day, Login20Day}); }
void StarPassMissionClaimLogic::UpdateExhibitionMission(StarPassMissionEnum enumExhi) { Report({enumExhi}); }
void StarPassMissionClaimLogic::UpdatePlayMatchMission() { Report({PlayMatch}); }
void StarPassMissionClaimLogic::UpdateLevelUpPlayerMission() { Report({LevelUpPlayer}); }
void StarPassMissionClaimLogic::UpdateRankUpPlayerMission() { Report({RankUpPlayer}); }
void StarPassMissionClaimLogic::UpdateUpgradeTeamRoleMission() { Report({UpgradeTeamRole}); }
void StarPassMissionClaimLogic::UpdatePlayRankMatchMission() { Report({PlayRankMatch}); }
void StarPassMissionClaimLogic::UpdateUpgradeBuildingMission() { Report({UpgradeBuilding}); }
void StarPassMissionClaimLogic::UpdateLevelUpTacticalMission() { Report({LevelUpTactical}); }
void StarPassMissionClaimLogic::UpdateClaimDailyPackMission() { Report({ClaimDaily}); }
void StarPassMissionClaimLogic::UpdateWatchAdsMission() { Report({WatchAds}); }

void StarPassMissionClaimLogic::UpdateContactPlayerMission() {
    Report({ContactPlayers}, {Contact20Players, Contact40Players, Contact60Players});
}

void StarPassMissionClaimLogic::UpdateSpendMoneyMission(int spendAmount) {
    Report({}, {Spend300kCash, Spend500kCash, Spend1000kCash, Spend2000kCash, Spend3000kCash}, spendAmount);
}
