/*
 * Fills one cell per rank with its amount and marks the first ranksReceived of them: with 2, cells
 * 0 and 1 are marked and cell 2 isn't.
 */
#include "matchday/older/RankRewardCells.h"

#include "matchday/rules/MatchReward.h"
#include "rewards/shown/ItemRank.h"
#include "state/wallet/RewardKinds.h"

COMPONENT(RankRewardCells, Component, FIELDS(itemRw))

void RankRewardCells::Show(const RankBonus& bonus, int ranksReceived) {
    for (std::size_t rank = 0; rank < itemRw.size(); rank++) {
        // There must be an amount for each cell, or at() throws.
        itemRw[rank]->SetReward(RewardKinds::OfMatchCode(bonus.kind), bonus.amounts.at(rank));
        itemRw[rank]->SetReceived(std::cmp_less(rank, ranksReceived));
    }
}
