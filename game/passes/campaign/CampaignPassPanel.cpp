#include "passes/campaign/CampaignPassPanel.h"

#include "passes/campaign/CampaignPassLogic.h"
#include "passes/campaign/ItemCampaignPass.h"
#include "shell/sound/SoundMaster.h"
#include "state/preferences/CompetitionPreferences.h"
#include "ui/LongList.h"

COMPONENT(CampaignPassPanel, Component, FIELDS(list, txtNameMatchCurrent, txtNameLeagueCurrent) HANDLERS(ClickType))

void CampaignPassPanel::OnEnable() {
    ItemCampaignPass::ShowMatch(CompetitionPreferences::GetLeagueCampaign(), CompetitionPreferences::GetIndexInLeague(),
                                *txtNameMatchCurrent, *txtNameLeagueCurrent);
    SetDataType(_type);
}

void CampaignPassPanel::ClickType(int type) {
    SoundMaster::SoundClick(3);
    if (type != _type) SetDataType(type);
}

void CampaignPassPanel::SetDataType(int type) {
    _type = type;
    list->Clear();
    list->Show<ItemCampaignPass>(StoreConfig::rows,
                                 [type](ItemCampaignPass& item, int row) { item.SetData(StoreConfig::ListCampaignPasses(type).at(row)); });
    list->ScrollTo(CampaignPassLogic::CountClaimed(type));
}

void CampaignPassPanel::Refresh() {
    for (const auto& item : list->Items<ItemCampaignPass>()) item->ShowState();
}
