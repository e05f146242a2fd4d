#include "passes/StarPassMissionClaimLogic.h"

#include "base/Guard.h"
#include "base/Pending.h"

namespace {
using enum StarPassMissionEnum;
using enum StarPassMissionSeasonEnum;
using Weekly = std::vector<StarPassMissionEnum>;
using Season = std::vector<StarPassMissionSeasonEnum>;

void Advance(const Weekly&, const Season&, int) { PENDING(void(), "star pass: progress of the missions"); }

// Whatever is wrong with the pass must not cost the user what he has just done.
void Report(const Weekly& weekly, const Season& season = {}, int increment = 1) {
    Guard("star pass mission", [&] { Advance(weekly, season, increment); });
}
}  // namespace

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
