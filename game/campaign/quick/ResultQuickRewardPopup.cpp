/*
 * Shows the paid amounts as rows that appear one by one. OnOpenPopup picks the layout by the
 * number of results, and InitUiIE then fills it.
 */
#include "campaign/quick/ResultQuickRewardPopup.h"

#include "rewards/shown/ItemRank.h"
#include "shell/sound/SoundMaster.h"

COMPONENT(HolderRewardElement, Component, FIELDS(listRewardElements))
COMPONENT(ResultQuickRewardPopup, Component, FIELDS(holderRewardPrefab, parentHolder, celebration, oneRow, manyRows) HANDLERS(OnClose))

void HolderRewardElement::SetUi(const QuickReward& amounts) {
    for (std::size_t slot = 0; slot < amounts.size(); slot++) {
        // The elements must stand in the order of `kinds`. With fewer than six, at() throws before
        // the unchecked access below is reached.
        listRewardElements.at(slot)->SetReward(GenerateRewardQuickMatch::kinds[slot], amounts[slot]);
        listRewardElements[slot]->object().SetActive(amounts[slot] > 0);
    }
}

void ResultQuickRewardPopup::OnOpenPopup(const std::vector<QuickReward>& listResult) {
    SoundMaster::SoundClick(UiSound::Reward);
    celebration->SetActive(listResult.size() == 1);
    manyRows->SetActive(listResult.size() != 1);
    InitUiIE(listResult);
}

// Takes a copy, as the routine sleeps between rows and may outlive the caller's list.
Routine ResultQuickRewardPopup::InitUiIE(std::vector<QuickReward> listResult) {
    for (const QuickReward& amounts : listResult) {
        // Relies on OnOpenPopup having switched the celebration before: it is active for exactly
        // one result, whose row then goes to oneRow.
        holderRewardPrefab.Make<HolderRewardElement>((celebration->IsActive() ? oneRow : parentHolder).Get())->SetUi(amounts);
        co_await Seconds{0.1};
    }
}

void ResultQuickRewardPopup::OnClose() {
    if (closeEvent) closeEvent();
}
