/*
 * Fills the bar for a tapped building and passes its buttons on to UpgradeBuilding as a page and a
 * tab. ChangeStatus must have run before a button is used, as it remembers the building that Open
 * and Refresh work with.
 */
#include "buildings/ground/PopupButton.h"

#include "base/Texts.h"
#include "buildings/BuildingLogic.h"
#include "buildings/UpgradeBuilding.h"
#include "buildings/ground/BuildingMidPanel.h"
#include "buildings/pages/PopupIforBuildingCtrl.h"
#include "motion/Tween.h"
#include "shell/sound/SoundMaster.h"

COMPONENT(PopupButton, Component,
          FIELDS(txtName, txtLevel, btnEnter, objBtnUpgrade, objBtnSPeedUp, bar) HANDLERS(OpenInfo, OpenUpgrade, OpenEnter, OffInfor))

void PopupButton::OnEnable() { Tween::Scale(bar, 1, 0.16).From(0.9f).Ease(Ease::OutCubic); }

void PopupButton::ChangeStatus(int index) {
    _currentIndex = index;
    const bool isRunning = BuildingLogic::StatusOf(index) == BuildingLogic::Status::Running;
    txtName->SetKey(BuildingConfig::BuildingNames.at(index));
    txtLevel->SetText(Texts::Format("Level {0}", BuildingLogic::Level(index)));
    // Upgrade and speed-up are never offered together; a building at its top level with nothing
    // running shows neither.
    objBtnUpgrade->SetActive(!isRunning && !BuildingLogic::IsAtTop(index));
    objBtnSPeedUp->SetActive(isRunning);
    btnEnter->SetActive(PopupIforBuildingCtrl::CanBeEntered(index));
}

void PopupButton::OpenInfo() { Open(PopupIforBuildingCtrl::Info); }
void PopupButton::OpenUpgrade() { Open(PopupIforBuildingCtrl::Upgrade); }
void PopupButton::OpenEnter() { Open(PopupIforBuildingCtrl::Enter); }

void PopupButton::Open(int tab) {
    SoundMaster::SoundClick();
    UpgradeBuilding::Instance->OpenPage(_currentIndex, tab);
}

void PopupButton::OffInfor() {
    // Closing the bar has to put out the light as well, since the panel keeps its lit building
    // until told otherwise.
    BuildingMidPanel::Instance->TurnOffLight();
    object().SetActive(false);
}
