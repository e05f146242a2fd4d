/*
 * Fills a cup mode's reward cells, where amount, cell and reward kind go together by index. An
 * amount of 0 hides its cell.
 */
#include "campaign/cups/CupRewardCells.h"

#include "campaign/cups/ExhibitionLogic.h"
#include "data/tables/ExhibitionConfig.h"
#include "rewards/shown/ItemRank.h"

COMPONENT(CupRewardCells, Component, FIELDS(listobjFirstRanked))

void CupRewardCells::SetReward(int indexMode) {
    const bool isReceived = ExhibitionLogic::IsCompleted(indexMode) && ExhibitionLogic::IsClaimed(indexMode);
    for (std::size_t k = 0; const int amount : ExhibitionConfig::listRewardEndMode.at(indexMode)) {
        ItemRank& cell = *listobjFirstRanked.at(k);
        cell.object().SetActive(amount > 0);
        // The index rises only here, after the cell was taken with the same one.
        cell.SetReward(ExhibitionLogic::rewardKinds.at(k++), amount);
        cell.SetReceived(isReceived);
    }
}
