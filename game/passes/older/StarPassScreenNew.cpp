/*
 * Shows one tab of the second star pass and passes the user's claims and purchases to its manager.
 * Reload prepares the manager and then draws; until that succeeds the loading object is left as it
 * is. Every action ends in Refresh, which builds a new strip from the stored history and hands it
 * to the panels, so no panel has to follow changes itself.
 */
#include "passes/older/StarPassScreenNew.h"

#include "base/Texts.h"
#include "passes/older/StagedMissions.h"
#include "passes/older/StarPassDataManagerNew.h"
#include "passes/shown/ExchangeGoldToExpStarPassPanel.h"
#include "passes/shown/PassLevelPanel.h"
#include "passes/shown/PlayerMonthStarPass.h"
#include "passes/shown/ResourceClaimStarPassHolder.h"
#include "passes/shown/StarPassMissionHolder.h"
#include "shell/frames/TabStrip.h"
#include "shell/sound/SoundMaster.h"
#include "shell/widgets/Overlay.h"

COMPONENT(StarPassScreenNew, BaseScreen,
          FIELDS(levelPanel, tracks, playerOfMonth, buyPanel, missions, periods, pass, loadingObject, buyLevelButton, missionPanel)
              HANDLERS(OnSelectType, OnOpenExchangePopup, OnOpenMissionPanel, OnSelectPeriod, OnClickClaim))

static StarPassDataManagerNew& Manager() { return *StarPassDataManagerNew::Instance; }

void StarPassScreenNew::OnCreate() {
    tracks->onClaim.Add(*this, [this](int track, int index) { OnClaimRewardSingle(track, index); });
    Reload();
}

bool StarPassScreenNew::Reload() {
    if (StarPassDataManagerNew::Instance) Manager().InitDataOnStart();
    // Without a manager or a synchronised clock nothing is drawn, yet the result is true; a later
    // Reload tries again.
    if (!StarPassDataManagerNew::Instance || !Manager().CompletedInit()) return true;
    pass->SetActive(true);
    loadingObject->SetActive(false);
    Refresh();
    tracks->ScrollStarPass();
    return true;
}

void StarPassScreenNew::Refresh() {
    const PassStrip strip = Manager().Strip(CurrentType);
    // The panel counts its target from the level at which it was opened, so it can't stay open
    // once that level has changed.
    buyPanel->CloseUnlessAt(strip.level);
    tracks->Show(strip);
    playerOfMonth->Show(strip, StarPassDataManagerNew::Special);
    levelPanel->Show(strip, Manager().dateChecker->REMAIN_TIME_SEASON());
    buyLevelButton->SetActive(!strip.IsAtTop());
    // Tabs count from 0 here and from 1 in the mission table. A hidden list isn't filled, so
    // whatever opens the panel must refresh afterwards.
    if (missionPanel->IsActive()) missions->Show(StagedMissions::GetListStarPassDataSorted(CurrentType + 1, periods->Chosen()));
}

void StarPassScreenNew::OnSelectType(int tab) {
    if (tab == CurrentType) return;
    SoundMaster::SoundClick();
    CurrentType = tab;
    Refresh();
    // Follows Refresh because the scroll target is worked out from the strip that the holder was
    // last given.
    tracks->ScrollStarPass();
}

void StarPassScreenNew::OnClaimRewardSingle(int track, int index) {
    SoundMaster::SoundClick();
    const Purchase claim = Manager().ClaimLevel(CurrentType, track, index);
    claim ? claim.reward.Show() : Overlay::Notice(claim.Notice());
    Refresh();
}

void StarPassScreenNew::OnOpenExchangePopup() {
    // The level is fixed on opening, but the tab is read when the user confirms. After a purchase,
    // Refresh finds a higher level and closes the panel; after a refusal it stays open.
    buyPanel->OnOpenPanel(Manager().Strip(CurrentType).level, [this](int levels) {
        const Purchase purchase = StarPassDataManagerNew::BuyLevels(CurrentType, levels);
        if (purchase) Overlay::Notice(Texts::Find("Buy Successfully"));
        Refresh();
        return purchase;
    });
}

void StarPassScreenNew::OnOpenMissionPanel() {
    // Must be active before OnSelectPeriod, or Refresh would skip the missions.
    missionPanel->SetActive(true);
    periods->Select(StagedMissions::Daily);
    OnSelectPeriod(StagedMissions::Daily);
}

// The argument isn't needed: Refresh asks the tab strip which period is chosen.
void StarPassScreenNew::OnSelectPeriod(int) {
    SoundMaster::SoundClick();
    Refresh();
    missions->ScrollToTop();
}

void StarPassScreenNew::OnClickClaim(int id) {
    Reward{.passExp = StarPassDataManagerNew::ClaimMission(id)}.Show();
    Refresh();
}
