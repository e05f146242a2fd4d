// The coach: four tabs, each made anew when it is chosen, and what opens over them.
#pragma once
#include "shell/screens/BaseScreen.h"
#include "ui/Layout.h"

class CoachManagerScreen : public BaseScreen {
public:
    static inline Ref<CoachManagerScreen> Instance;
    enum Tab { Strategy, Overview, Tactics, ChemistryTab };

    void OnOpenScreen(int index, int typeChemistry);  // leaves what lies over the tabs
    void OnClickButtonSelect(int index);
    void OnOpenUpgradePanel();
    void OnOpenChemistryPanel(int type, int id, int index);
    void OnOpenDetailAttributePanel(Vec2 newPos, int index);
    void OnOpenStatsPanel(int type);
    void OnOpenFormations();
    bool Reload() override;  // the club may have trained a tactic meanwhile

    void SetTopUiTacticBook();
    void SetTopUiTome();
    void SetTopUiBond();

private:
    void OnEnable() override;
    void BuildTab(int index, int typeChemistry);
    Ref<Object> Cover(const Template& panel);

    Ref<class TabStrip> listSelectPanelButton;
    Ref<class TopUiStrategyPanel> topUiStrategyPanel;
    Ref<class DetailStatsPopup> detailStatsPopup;
    Ref<class DetailAtributePopup> detailAtributePopup;
    Ref<class SelectTypeManagerPanel> selectTypeManagerPanel;
    Ref<Object> holderRight, holderPrepare, holderUprade;
    std::vector<Template> tabs;
    Template upgradePanel, chemistryManagement;
    int _indexPanel = Strategy;
    REFLECTED
};
