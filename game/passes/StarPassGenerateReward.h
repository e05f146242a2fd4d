// From the shipped tracks of a star pass and the user's claims to what each level pays.
#pragma once
#include "passes/PassStrip.h"
#include "passes/StarPassRecords.h"
#include "passes/StarPassRewards.h"

struct StarPassGenerateReward {
    static RewardStarPassTypePack ReadTrack(const std::string& name, int season);
    // Raises std::out_of_range for a number that is no kind.
    static std::optional<RewardKind> KindOf(int typeReward);

    // Without tracks yet.
    static PassStrip StripOf(int totalExp, int firstLevel);
    static void AddTrack(PassStrip& strip, std::string name, const RewardStarPassTypePack& rewards, const HistoryClaimPackStarPass& claims);
};
