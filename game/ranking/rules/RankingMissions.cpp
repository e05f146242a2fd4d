/*
 * Looks up the matching star pass mission at the moment of a report and adds one to its progress;
 * without such a mission nothing happens.
 */
#include "ranking/rules/RankingMissions.h"

#include "data/missions/StarPassMissionRepository.h"
#include "passes/older/StagedMissions.h"

namespace {
// Two names share the value 2. The period that goes with them, weekly or monthly, keeps them
// apart.
enum StagedKind { PlayRankingMode = 2, Ranking1StPlatinum = 2, Ranking1StDiamond, Ranking1StGrandMaster };

std::optional<MissionStarPass> PremiumMission(StagedMissions::Period period, StagedKind kind) {
    return StarPassMissionRepository::GetMissionByInformation(2, period, kind);
}
}  // namespace

void RankingMissions::ReportMatch() {
    if (const auto mission = PremiumMission(StagedMissions::Weekly, PlayRankingMode))
        StarPassMissionRepository::UpdateProgressMission(mission->ID, 1);
}

void RankingMissions::ReportPlace(const DataUser& own) {
    static const std::map<int, StagedKind> byArena{{3, Ranking1StPlatinum}, {4, Ranking1StDiamond}, {5, Ranking1StGrandMaster}};
    if (own.Ranking != 1 || !byArena.contains(own.Rank)) return;
    const auto mission = PremiumMission(StagedMissions::Monthly, byArena.at(own.Rank));
    // Each successful table download that holds the user reports his place again, so progress
    // already made blocks a second count.
    if (mission && mission->Progress == 0) StarPassMissionRepository::UpdateProgressMission(mission->ID, 1);
}
