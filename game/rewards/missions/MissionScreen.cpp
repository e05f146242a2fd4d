/*
 * Opens the missions' screen, switches its tabs and plays what follows a claim. Open leaves the
 * wanted tab in LocalCachingHome, and MissionMidPanel reads it when it starts, then loads the
 * lists. Reload only loads the lists again and leaves the tab as it is. A claimed row calls
 * ShowClaim, which starts the coins, the counter and the reward animation, and blocks taps for a
 * while.
 */
#include "rewards/missions/MissionScreen.h"

#include "rewards/missions/AnimClaimCoins.h"
#include "rewards/missions/MissionPanels.h"
#include "rewards/shown/ClaimRewardAnimCtrl.h"
#include "shell/frames/TabStrip.h"
#include "shell/screens/ScreenManager.h"
#include "shell/sound/SoundMaster.h"
#include "shell/topbar/HomeTopPanel.h"
#include "state/session/LocalCachingHome.h"

COMPONENT(MissionScreen, BaseScreen)
COMPONENT(MissionMidPanel, Component, FIELDS(topPanel, tabLeft, objMissions, claimRewards, target, delay) HANDLERS(Selected))

void MissionScreen::Open(MissionKind tab) {
    SoundMaster::SoundClick();
    // Must be written before Show, since MissionMidPanel::OnStart selects this tab.
    LocalCachingHome::MissionType = static_cast<int>(tab);
    ScreenManager::Instance->Show("MissionScreen");
}

bool MissionScreen::Reload() {
    MissionMidPanel::Instance->LoadData();
    return true;
}

void MissionMidPanel::OnStart() {
    ShowTab(LocalCachingHome::MissionType);
    LoadData();
}

void MissionMidPanel::LoadData() {
    // Hidden tabs are loaded too, so changing the tab needs no new reading.
    for (const auto& panel : objMissions) panel->LoadData();
}

void MissionMidPanel::Selected(int index) {
    SoundMaster::SoundClick(UiSound::Select);
    ShowTab(index);
}

void MissionMidPanel::ShowTab(int index) {
    tabLeft->Select(index);
    for (int tab = 0; tab < std::ssize(objMissions); tab++) objMissions[tab]->object().SetActive(tab == index);
    objMissions.at(index)->ScrollToTop();
}

void MissionMidPanel::ShowClaim(const Mission& mission, const Object& begin) {
    claimRewards->ShowAnimClaim(begin, *target);
    topPanel->CountUpCoins(mission.reward.coins);
    ClaimRewardAnimCtrl::Shared()->SetAnimReward(mission.reward, mission.points);
    // Must outlast the fade in MissionItem::HideItem, which takes 0.5 s for a daily mission and
    // 0.2 s for a main one.
    Delay(mission.kind == MissionKind::Daily ? 0.8 : 0.4);
}

// While the row fades and another takes its place, nothing can be tapped.
Routine MissionMidPanel::Delay(double seconds) {
    delay->SetActive(true);
    co_await Seconds{seconds};
    delay->SetActive(false);
}
