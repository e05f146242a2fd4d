// A quick match: energy for a match's reward, without playing it.
#pragma once
#include <array>
#include <functional>

#include "state/wallet/Purchase.h"

struct MatchExhibition;

// The amounts of one match, in the order of `kinds`.
using QuickReward = std::array<int, 6>;

struct GenerateRewardQuickMatch {
    static constexpr std::array kinds{RewardKind::ManagerExp, RewardKind::Coins, RewardKind::FW,
                                      RewardKind::MF,         RewardKind::DF,    RewardKind::GK};

    static QuickReward GenerateReward(int idOp);  // of a campaign club; stores nothing
    // Of a cup's tie, which it books as won.
    static QuickReward GetNumberRewardCash(const MatchExhibition& tie, int otherId);
    static void UpdateResultMatch(int otherId);  // raises an error, before it stores anything, if the user has no such tie

    struct Settlement {
        Purchase purchase;
        std::vector<QuickReward> listResult;
    };
    // Takes the energy of so many matches, calls `match` for each and pays what it returns. All or nothing.
    static Settlement SaveReward(int totalQuick, int energyOfOne, const std::function<QuickReward()>& match);
};
