// A club on the hub on Wednesday 1 May 2024, and its star pass.
#pragma once
#include "passes/StarPassDataManager.h"
#include "passes/StarPassMissionClaimLogic.h"
#include "tests/fixtures/Claims.h"
#include "tests/fixtures/OnTheHub.h"

// The clock is set before the game starts, so the pass begins its season in May and not in the
// month of an earlier test.
inline void StartInMay() {
    WakeAt(DateTime(2024, 5, 1, 10));
    StartOnTheHub();
}

inline StarPassDataManager& StarPass() { return *StarPassDataManager::Instance; }
inline int PassExp() { return StarPassDataManager::HISTORY_CLAIM_STAR_PASS_SEASON().totalExp; }

// Returns a copy, which does not follow later progress: ask again after each step. The list must
// match the enum of the kind, as just the number is compared.
inline MissionStarPassData MissionIn(const std::vector<MissionStarPassData>& list, auto kind) {
    const auto found = std::ranges::find(list, static_cast<int>(kind), &MissionStarPassData::TypeMission);
    REQUIRE(found != list.end());
    return *found;
}
inline MissionStarPassData MissionOf(StarPassMissionEnum kind) {
    return MissionIn(StarPassDataManager::STAR_PASS_MISSION().ListWeeklyMission, kind);
}
inline MissionStarPassData MissionOf(StarPassMissionSeasonEnum kind) {
    return MissionIn(StarPassDataManager::STAR_PASS_MISSION().ListSeasonMission, kind);
}
