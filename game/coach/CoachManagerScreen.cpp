#include "coach/CoachManagerScreen.h"

#include "base/Numbers.h"
#include "base/Pending.h"
#include "shell/sound/SoundMaster.h"
#include "state/wallet/FinancePreferConfig.h"
#include "strength/ChemistryManagement.h"
#include "strength/ChemistryPanel.h"

COMPONENT(CoachManagerScreen, BaseScreen,
          FIELDS(prepareHolder, upgradeHolder, chemistryPanel, chemistryManagement, txtBond, popupAnimCs) HANDLERS(Back))

namespace {
constexpr int ChemistryTab = 3;
}

void CoachManagerScreen::OnStart() {
    OnOpenScreen(ChemistryTab, Chemistry::Club);
    SetTopUiBond();
}

void CoachManagerScreen::SetTopUiBond() { txtBond->SetText(N0(FinancePreferConfig::GetBondChemistry())); }

void CoachManagerScreen::OnOpenScreen(int index, int typeChemistry) {
    upgradeHolder->SetActive(false);
    prepareHolder->SetActive(true);
    prepareHolder->DestroyChildren();
    if (index != ChemistryTab) return PENDING(void(), "the other tabs of the coach manager");
    chemistryPanel.Make<ChemistryPanel>(prepareHolder.Get())->InitData(typeChemistry);
}

void CoachManagerScreen::OnOpenChemistryPanel(int type, int id, int /*index*/) {
    SoundMaster::SoundClick(3);
    prepareHolder->SetActive(false);
    upgradeHolder->SetActive(true);
    upgradeHolder->DestroyChildren();
    chemistryManagement.Make<ChemistryManagement>(upgradeHolder.Get())->InitData(type, id);
}

void CoachManagerScreen::Back() {
    SoundMaster::SoundClick(0);
    HideScreen();
}
