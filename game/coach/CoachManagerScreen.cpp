/*
 * Frames the coach's screen. A tab's panel is built anew in holderRight whenever it is opened,
 * while the upgrade and chemistry panels go into holderUprade and hide the tabs behind them.
 * OnOpenScreen lifts such a cover and builds a tab; a tap on a tab button only builds.
 */
#include "coach/CoachManagerScreen.h"

#include "coach/CoachManagerDataManager.h"
#include "coach/MainManagerPanel.h"
#include "coach/TopUiStrategyPanel.h"
#include "coach/style/RightPrerapreStrategyPanel.h"
#include "coach/style/StylePopups.h"
#include "coach/tactics/TacticCoachManagerPanels.h"
#include "shell/sound/SoundMaster.h"
#include "strength/ChemistryManagement.h"
#include "strength/ChemistryPanel.h"

COMPONENT(CoachManagerScreen, BaseScreen,
          FIELDS(listSelectPanelButton, topUiStrategyPanel, detailStatsPopup, detailAtributePopup, selectTypeManagerPanel, holderRight,
                 holderPrepare, holderUprade, tabs, upgradePanel, chemistryManagement) HANDLERS(OnClickButtonSelect, OnOpenFormations))

void CoachManagerScreen::OnEnable() {
    // The tabs read the coach's record, so it has to be loaded before the first is built. Once
    // that is done, the call returns at once.
    CoachManagerDataManager::Instance->InitDataManager();
    OnOpenScreen(Strategy, Chemistry::Club);
}

bool CoachManagerScreen::Reload() {
    // The tactics panel exists only while its tab is built, so finding none is normal; the top bar
    // is refreshed either way.
    if (const auto tactics = holderRight->FindBelow<MiddleTacticCoachManagerPanel>(); tactics && tactics->IsActive()) tactics->Refresh();
    topUiStrategyPanel->Refresh();
    return true;
}

void CoachManagerScreen::OnOpenScreen(int index, int typeChemistry) {
    holderUprade->SetActive(false);
    holderPrepare->SetActive(true);
    listSelectPanelButton->Select(index);
    // Builds even if this tab was open already, unlike a tap, so that the requested chemistry type
    // takes effect.
    BuildTab(index, typeChemistry);
}

void CoachManagerScreen::OnClickButtonSelect(int index) {
    SoundMaster::SoundClick();
    // A tap on the open tab leaves its panel, and whatever state it has, as it is.
    if (index != _indexPanel) BuildTab(index, Chemistry::Club);
}

// The index is noted first, for the comparison in OnClickButtonSelect. Each tab then needs its own
// call to fill the new panel, so a new tab needs a line here besides its template in `tabs`, whose
// order must match the indices.
void CoachManagerScreen::BuildTab(int index, int typeChemistry) {
    _indexPanel = index;
    holderRight->DestroyChildren();
    const Ref<Object> panel = tabs.at(index).Instantiate(holderRight.Get());
    if (index == Strategy) FindOn<MainManagerPanel>(*panel)->ShowPage(MainManagerPanel::Strategy);
    if (index == Overview) FindOn<RightPrerapreStrategyPanel>(*panel)->SetUi();
    if (index == Tactics) FindOn<MiddleTacticCoachManagerPanel>(*panel)->OnOpenPanel();
    if (index == ChemistryTab) FindOn<ChemistryPanel>(*panel)->InitData(typeChemistry);
    SetTopUiTacticBook();
}

// Clears the holder first, so one cover replaces another instead of piling up. The new panel is
// returned for the caller to fill. The tabs are only hidden, not destroyed.
Ref<Object> CoachManagerScreen::Cover(const Template& panel) {
    SoundMaster::SoundClick();
    holderPrepare->SetActive(false);
    holderUprade->DestroyChildren();
    holderUprade->SetActive(true);
    return panel.Instantiate(holderUprade.Get());
}

void CoachManagerScreen::OnOpenUpgradePanel() { Cover(upgradePanel); }

void CoachManagerScreen::OnOpenChemistryPanel(int type, int id, int /*index*/) {
    FindOn<ChemistryManagement>(*Cover(chemistryManagement))->InitData(type, id);
}

void CoachManagerScreen::OnOpenDetailAttributePanel(Vec2 newPos, int index) { detailAtributePopup->SetUiOnOpen(newPos, index); }
void CoachManagerScreen::OnOpenStatsPanel(int type) { detailStatsPopup->OnOpenUi(type); }

void CoachManagerScreen::OnOpenFormations() {
    SoundMaster::SoundClick();
    selectTypeManagerPanel->OnOpenPanel();
}

// BuildTab calls this one for every tab it builds; nothing in the screen's own flow calls the two
// below.
void CoachManagerScreen::SetTopUiTacticBook() { topUiStrategyPanel->SetUiTacticBook(); }
void CoachManagerScreen::SetTopUiTome() { topUiStrategyPanel->SetUiTome(); }
void CoachManagerScreen::SetTopUiBond() { topUiStrategyPanel->UpdateUIBond(); }
