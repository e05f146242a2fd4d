/*
 * Fills one tab of the campaign pass at a time and glides to the row whose number is the tab's
 * count of claimed rows. Enabling settles the tab and passes it to SetDataType, which rebuilds the
 * list and starts the glide. A claim rebuilds nothing: its row calls Refresh, and the rows already
 * made read their state again.
 */
#include "passes/campaign/CampaignPassPanel.h"

#include "campaign/ladder/CampaignPosition.h"
#include "passes/campaign/CampaignPassLogic.h"
#include "passes/campaign/ItemCampaignPass.h"
#include "shell/frames/TabStrip.h"
#include "shell/sound/SoundMaster.h"
#include "ui/lists/LongList.h"
#include "ui/lists/ScrollView.h"

COMPONENT(CampaignPassPanel, Component, FIELDS(tabs, list, nextMatch, txtNameMatchCurrent, txtNameLeagueCurrent) HANDLERS(ClickType))

void CampaignPassPanel::OnCreate() { _type = CampaignPosition::Now().Type(); }

void CampaignPassPanel::OnEnable() {
    const CampaignPosition now = CampaignPosition::Now();
    for (const auto& part : nextMatch) part->SetActive(!now.isFinished);
    if (now.isFinished)
        txtNameMatchCurrent->SetText(now.Progress());
    else
        ItemCampaignPass::ShowMatch(now.opponent, *txtNameMatchCurrent, *txtNameLeagueCurrent);
    // The current tab stays if it has a reward; otherwise the first tab with one is taken, and if
    // there is none _type keeps its value.
    for (int type = 0; type < StoreConfig::types && !CampaignPassLogic::HasReward(_type); type++)
        if (CampaignPassLogic::HasReward(type)) _type = type;
    tabs->Select(_type);
    SetDataType(_type);
}

void CampaignPassPanel::ClickType(int type) {
    SoundMaster::SoundClick();
    if (type != _type) SetDataType(type);
}

void CampaignPassPanel::SetDataType(int type) {
    _type = type;
    list->Clear();
    list->Show<ItemCampaignPass>(StoreConfig::rows,
                                 [type](ItemCampaignPass& item, int row) { item.SetData(StoreConfig::ListCampaignPasses(type).at(row)); });
    GlideTo(CampaignPassLogic::CountClaimed(type));
}

void CampaignPassPanel::GlideTo(int row) {
    glide.Cancel();
    while (list->Made() < std::min(2 * row, list->Count())) list->AddBatch();  // one that came on the way would move the goal
    // 1 is the top and 0 the bottom. For row 10 with 20 rows made, the goal is 1 - 10/19, about
    // 0.47, and the glide starts at 0.67.
    const float goal = std::max(0.0f, 1 - static_cast<float>(row) / static_cast<float>(list->Made() - 1));
    list->ScrollToTop();
    if (row > 0) glide = Tween::Scroll(list->Find<ScrollView>(), goal, 0.5).From(std::min(1.0f, goal + 0.2f)).Ease(Ease::Linear);
}

void CampaignPassPanel::Refresh() {
    for (const auto& item : list->Items<ItemCampaignPass>()) item->ShowState();
}
