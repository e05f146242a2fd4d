/*
 * Fills the three cells for a first win, hides books and bond where there are none, and gives all
 * cells the same received mark.
 */
#include "matchday/prepare/FirstWin.h"

#include "matchday/rules/MatchReward.h"

void ShowFirstWin(const std::vector<Ref<ItemRank>>& cells, const RankBonus& bonus, bool isReceived) {
    // The last amount is the one for the highest rank, so amounts must not be empty.
    cells.at(0)->SetReward(RewardKinds::OfMatchCode(bonus.kind), bonus.amounts.back());
    cells.at(1)->SetReward(RewardKind::TacticBooks, bonus.books);
    cells.at(1)->object().SetActive(MatchReward::IsOffered(bonus.books));
    cells.at(2)->SetReward(RewardKind::Bond, bonus.bond);
    cells.at(2)->object().SetActive(bonus.bond != 0);
    for (const auto& cell : cells) cell->SetReceived(isReceived);
}
