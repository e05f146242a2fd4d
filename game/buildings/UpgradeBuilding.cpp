/*
 * Decides which popup of the club is on show. A building leads through ActivePopup either to the
 * bar of buttons or straight to its page; OpenPage puts the bar away. The quick earn and reward
 * popups call HideAll first, so that they replace what was open among the popups. The notices at
 * the end give the reasons why something can't be done.
 */
#include "buildings/UpgradeBuilding.h"

#include "base/Texts.h"
#include "buildings/BuildingScreen.h"
#include "buildings/camps/Camp.h"
#include "buildings/camps/CampPopups.h"
#include "buildings/ground/BuildingItem.h"
#include "buildings/ground/BuildingMidPanel.h"
#include "buildings/ground/PopupButton.h"
#include "buildings/house/PopupBuilldingTrainingHouse.h"
#include "buildings/pages/PopupIforBuildingCtrl.h"
#include "coach/CoachManagerScreen.h"
#include "shell/screens/ScreenManager.h"
#include "shell/sound/SoundMaster.h"
#include "shell/widgets/Overlay.h"
#include "state/session/Dots.h"

COMPONENT(UpgradeBuilding, Component,
          FIELDS(popupButton, popupIforBuildingCtrl, popupQuickEarn, popupRewardErn, popups, popupAnnouncement, players, txtAnnouncement)
              HANDLERS(CloseBar, DeActivePopup, ShowPopupPlayers, CloseNotEnough, GotoStore, ShowDontUpgrade))

void UpgradeBuilding::HideAll() {
    // Goes through the children, so a popup added under this parent is hidden too, including the
    // players' popup made later.
    for (const auto& popup : popups->Children()) popup->SetActive(false);
}

void UpgradeBuilding::ActivePopup(int ind) {
    // A camp with something to collect skips the bar and goes to its page, and so does a building
    // whose step has a lit dot.
    if (const Camp* camp = Camp::Find(ind); camp && camp->Amount() > 0) return OpenPage(ind, PopupIforBuildingCtrl::Enter);
    if (Dots::IsLit(BuildingItem::StepTo(ind))) return OpenPage(ind, PopupIforBuildingCtrl::Enter);
    popupButton->object().SetActive(true);
    popupButton->ChangeStatus(ind);
}

void UpgradeBuilding::CloseBar() { popupButton->OffInfor(); }

void UpgradeBuilding::OpenPage(int ind, int tab) {
    popupButton->object().SetActive(false);
    popupIforBuildingCtrl->Open(ind, tab);
}

bool UpgradeBuilding::IsPageOpen() const { return popupIforBuildingCtrl->IsActive(); }

void UpgradeBuilding::ShowPopupQuickEarn() {
    HideAll();
    popupQuickEarn->object().SetActive(true);
    popupQuickEarn->SetReward();
}

void UpgradeBuilding::ShowPopupRewardEarn(RewardKind type, int numberReward) {
    HideAll();
    popupRewardErn->object().SetActive(true);
    popupRewardErn->SetReward(type, numberReward);
    // The arguments don't say which camp the reward came from, so the buildings of all camps are
    // checked again.
    for (const Camp& camp : Camp::All()) BuildingMidPanel::Instance->Item(camp.id).CheckCamp();
}

void UpgradeBuilding::ShowPopupPlayers() {
    SoundMaster::SoundClick();
    // Made at the first call and kept; later calls only show it again.
    if (!popupPlayers) popupPlayers = players.Instantiate(popups.Get());
    popupPlayers->SetActive(true);
}

void UpgradeBuilding::Refresh() {
    if (popupButton->IsActive()) popupButton->Refresh();
    popupIforBuildingCtrl->Refresh();
    // The players' popup may not have been made yet, and a hidden one is left alone.
    if (popupPlayers && popupPlayers->IsActive()) popupPlayers->Find<PopupBuilldingTrainingHouse>()->OpenPlaces();
}

void UpgradeBuilding::DeActivePopup() {
    // While the coach's screen exists, closing leaves the club altogether, and nothing below is
    // run.
    if (CoachManagerScreen::Instance) return BuildingScreen::Instance->BackToHome();
    SoundMaster::SoundClick();
    BuildingMidPanel::Instance->TurnOffLight();
    HideAll();
}

void UpgradeBuilding::NotEnough(RewardKind lacking) {
    popupAnnouncement->SetActive(true);
    // Kinds other than Gems get the text about cash.
    txtAnnouncement->SetKey(lacking == RewardKind::Gems ? "Not enough Gold" : "Not enough cash");
}

void UpgradeBuilding::CloseNotEnough() { popupAnnouncement->SetActive(false); }

void UpgradeBuilding::GotoStore() {
    // Closed first, so that the announcement isn't still open on return from the store.
    CloseNotEnough();
    ScreenManager::Instance->Show("StoreScreen");
}

// Fits BuildingLogic's Busy when another building is being upgraded.
void UpgradeBuilding::ShowDontUpgrade() {
    Overlay::Notice(Texts::Find("You can't upgrade because you have another building being upgraded"));
}
void UpgradeBuilding::ShowDonCollectReward() { Overlay::Notice(Texts::Find("You have no rewards to claim")); }
// Fits the refusal AboveStadium from BuildingLogic::Start.
void UpgradeBuilding::ShowDonLevelUp() {
    Overlay::Notice(Texts::Find("You cannot upgrade this building level higher than the Stadium building level"));
}
// The language table is asked for the pattern and txt is put into it: "Stadium" gives "Stadium +1
// Proficiency" in English.
void UpgradeBuilding::ShowUpgradeComPlete(const std::string& txt) { Overlay::Notice(Texts::Format("{0} +1 Proficiency", txt)); }
