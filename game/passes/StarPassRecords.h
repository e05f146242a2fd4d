// What the star pass stores of a season: the claims, and the missions.
#pragma once
#include "storage/Record.h"

struct HistoryClaimPackStarPass {
    static constexpr int entries = 101;
    int State = 1;
    std::vector<int> ListClaim = std::vector<int>(entries);  // 1: claimed
    RECORD(HistoryClaimPackStarPass, State, ListClaim)
};

struct HistoryClaimStarPassSeason {
    int totalExp = 0;
    HistoryClaimPackStarPass RegularHistory, ValueHistory, PremiumHistory;
    int currentMonth = 10;  // 0 is January
    RECORD(HistoryClaimStarPassSeason, totalExp, RegularHistory, ValueHistory, PremiumHistory, currentMonth)

    std::array<HistoryClaimPackStarPass*, 3> Packs() { return {&RegularHistory, &ValueHistory, &PremiumHistory}; }
};

struct MissionStarPassData {
    int TypeMission = 0;  // a StarPassMissionEnum or a StarPassMissionSeasonEnum, by its list
    int Current = 0;
    std::vector<int> ListTarget;  // the first is the active one; the last always stays
    std::string NameMission;
    int ExpClaim = 0;
    int StateMission = 0;  // 1: a claim is ready
    int Completed = 0;     // 1: the last target was reached
    RECORD(MissionStarPassData, TypeMission, Current, ListTarget, NameMission, ExpClaim, StateMission, Completed)

    bool IsReady() const { return StateMission == 1; }
    void Advance(int increment);
    void PassTarget();  // after its claim
};

struct StarPassMission {
    std::vector<MissionStarPassData> ListWeeklyMission, ListSeasonMission;
    RECORD(StarPassMission, ListWeeklyMission, ListSeasonMission)

    bool HasReady() const;
    // Drops what has no target to reach, and orders the rest: ready, open, finished, and in each group the farthest first.
    void Tidy();
};
