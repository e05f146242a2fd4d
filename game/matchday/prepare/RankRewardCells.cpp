/*
 * Fills a row of reward cells, one per rank, and marks those already received. Both ways in end in
 * the same loop: a bonus is first turned into a preview.
 */
#include "matchday/prepare/RankRewardCells.h"

#include "matchday/rules/MatchPreparation.h"
#include "matchday/rules/MatchReward.h"
#include "rewards/shown/ItemRank.h"
#include "state/wallet/RewardKinds.h"

COMPONENT(RankRewardCells, Component, FIELDS(itemRw))

void RankRewardCells::Show(const MatchPreview& preview) {
    for (std::size_t rank = 0; rank < itemRw.size(); rank++) {
        // The cell's position is the rank, and at() throws if there are more cells than amounts.
        itemRw[rank]->SetReward(RewardKinds::OfMatchCode(preview.rewardKind), preview.rankAmounts.at(rank));
        // With ranksReceived at 2, cells 0 and 1 are marked. std::cmp_less keeps a negative count
        // from turning into a huge unsigned one.
        itemRw[rank]->SetReceived(std::cmp_less(rank, preview.ranksReceived));
    }
}

void RankRewardCells::Show(const RankBonus& bonus, int ranksReceived) {
    MatchPreview preview;
    preview.rewardKind = bonus.kind;
    preview.ranksReceived = ranksReceived;
    // Nothing checks the target's size here: the bonus may not have more amounts than rankAmounts
    // has places.
    std::ranges::transform(bonus.amounts, preview.rankAmounts.begin(), [](int amount) { return std::to_string(amount); });
    Show(preview);
}
