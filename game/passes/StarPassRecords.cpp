/*
 * Carries a mission from progress to a ready claim and on to its next target, and cleans, orders
 * and searches the two lists.
 */
#include "passes/StarPassRecords.h"

#include "base/Saturate.h"

void MissionStarPassData::Advance(int increment) {
    Current = SaturatedSum(Current, increment);
    if (ListTarget.empty() || Current < ListTarget[0] || Completed != 0) return;
    StateMission = 1;
    if (ListTarget.size() == 1) Completed = 1;
}

void MissionStarPassData::PassTarget() {
    StateMission = 0;
    Completed = ListTarget.size() < 2;
    if (Completed) return;
    ListTarget.erase(ListTarget.begin());
    // Adding 0 tests the old progress against the new front target: with 10 done and targets 5, 10
    // and 30, passing 5 makes 10 ready at once.
    Advance(0);
}

void StarPassMission::Tidy() {
    for (auto* list : {&ListWeeklyMission, &ListSeasonMission}) {
        std::erase_if(*list, [](const MissionStarPassData& mission) { return mission.ListTarget.empty() || mission.ListTarget[0] <= 0; });
        // Must follow the erasing, because the ratio divides by the first target.
        std::ranges::stable_sort(*list, std::greater(), [](const MissionStarPassData& mission) {
            const float ratio = static_cast<float>(mission.Current) / static_cast<float>(mission.ListTarget[0]);
            return std::tuple(mission.StateMission, ratio < 1, ratio);
        });
    }
}

bool StarPassMission::HasReady() const {
    return std::ranges::any_of(ListWeeklyMission, &MissionStarPassData::IsReady) ||
           std::ranges::any_of(ListSeasonMission, &MissionStarPassData::IsReady);
}
