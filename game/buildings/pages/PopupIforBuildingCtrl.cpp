/*
 * Opens a building on one of its tabs and shows the page that belongs to it. Open remembers the
 * building, hides every page, sets the title and buttons, and leaves the page itself to Fill.
 * ClickTab runs the same path for the remembered building, while Refresh only fills the chosen tab
 * again.
 */
#include "buildings/pages/PopupIforBuildingCtrl.h"

#include "buildings/camps/Camp.h"
#include "buildings/camps/CampPopups.h"
#include "buildings/pages/PopuBuildingUpgrade.h"
#include "buildings/tactics/PopupBuildingTrainingTactic.h"
#include "shell/frames/TabStrip.h"
#include "shell/sound/SoundMaster.h"

COMPONENT(PopupIforBuildingCtrl, Component,
          FIELDS(lBtnCLick, title, btnEnterTab, ContainerPopupRight, popupClubAward, popupInfo, popupUpgrade, popupCamp,
                 popupTrainingHouseForTactic, btnPlayers) HANDLERS(ClickTab))

bool PopupIforBuildingCtrl::CanBeEntered(int id) {
    return id == TypeBuilding::TrainingHouse || id == TypeBuilding::ClubAward || Camp::Find(id);
}

void PopupIforBuildingCtrl::Open(int id, int tab) {
    building = id;
    // Fill only switches pages on, so the last one must be hidden first.
    for (const auto& page : ContainerPopupRight->Children()) page->SetActive(false);
    object().SetActive(true);
    btnEnterTab->SetActive(CanBeEntered(id));
    btnPlayers->SetActive(id == TypeBuilding::TrainingHouse && tab == Enter);
    // The pages with a picture name their building themselves.
    title->SetKey(tab == Enter && !Camp::Find(id) ? BuildingConfig::BuildingNames.at(id) : "Club");
    lBtnCLick->Select(tab);
    Fill(tab);
}

void PopupIforBuildingCtrl::ClickTab(int tab) {
    SoundMaster::SoundClick();
    Open(building, tab);
}

void PopupIforBuildingCtrl::Refresh() {
    // A closed frame needs no update, since Open fills the page anew.
    if (IsActive()) Fill(lBtnCLick->Chosen());
}

void PopupIforBuildingCtrl::Fill(int tab) {
    const auto shown = [](const auto& page) {
        page->object().SetActive(true);
        return page;
    };
    if (tab == Info) return shown(popupInfo)->SetBuildingInfo(building);
    if (tab == Upgrade) return shown(popupUpgrade)->SetUpgradeInfo(building);
    // Whatever is neither a camp nor ClubAward ends at the tactic page, so Enter is meant only for
    // buildings that CanBeEntered accepts.
    if (const Camp* camp = Camp::Find(building)) return shown(popupCamp)->SetCamp(*camp);
    if (building == TypeBuilding::ClubAward) return popupClubAward->SetActive(true);
    shown(popupTrainingHouseForTactic)->Refresh();
}
