/*
 * Ties the parts of the star pass screen to StarPassDataManager. Refresh takes one PassStrip from
 * the manager and hands it to the level panel, the tracks and both player panels, so that they
 * agree. Claims and level purchases go to the manager and then come back to Refresh. While no pass
 * is running, a loading object stands in for it and Refresh does nothing.
 */
#include "passes/star/StarPassScreen.h"

#include "base/Texts.h"
#include "passes/StarPassDataManager.h"
#include "passes/shown/ExchangeGoldToExpStarPassPanel.h"
#include "passes/shown/PassLevelPanel.h"
#include "passes/shown/PlayerMonthStarPass.h"
#include "passes/shown/ResourceClaimStarPassHolder.h"
#include "passes/star/StarPassQuestPanel.h"
#include "rewards/shown/RewardCells.h"
#include "shell/widgets/ButtonSwitch.h"
#include "shell/widgets/Overlay.h"

COMPONENT(StarPassScreen, BaseScreen,
          FIELDS(levelPanel, tracks, valuePlayer, premiumPlayer, summary, starPassQuestPanel, exchangeGoldToExpStarPassPanel, pass,
                 loadingObject, nothingWaits, whyNothingWaits, buyLevelButton, claimAllButton)
              HANDLERS(Refresh, ClaimAllReward, OnOpenExchangePopup, OnOpenStarPassQuest))

static StarPassDataManager& Manager() { return *StarPassDataManager::Instance; }

void StarPassScreen::OnCreate() {
    // The event tells the track first, while ClaimLevel wants the level first. It is added here
    // and not in Reload, which can run again and would add it twice.
    tracks->onClaim.Add(*this, [this](int track, int level) { ShowClaim(Manager().ClaimLevel(level, track)); });
    Reload();
}

// It may be the first day of another season, or the first that the game hears of.
bool StarPassScreen::Reload() {
    pass->SetActive(StarPassDataManager::IsRunning());
    loadingObject->SetActive(!StarPassDataManager::IsRunning());
    Refresh();
    // Scrolling comes after Refresh, because the tracks look for the first level with something
    // left in the strip they were last given.
    tracks->ScrollStarPass();
    return true;
}

void StarPassScreen::Refresh() {
    if (!StarPassDataManager::IsRunning()) return;
    const PassStrip strip = Manager().Strip();
    exchangeGoldToExpStarPassPanel->CloseUnlessAt(strip.level);
    levelPanel->Show(strip, Manager().dateChecker->REMAIN_TIME_SEASON());
    buyLevelButton->SetActive(!strip.IsAtTop());
    tracks->Show(strip);
    valuePlayer->Show(strip, StarPassDataManager::Value);
    premiumPlayer->Show(strip, StarPassDataManager::Premium);

    // Summary, notice and button colour all follow this one value, so they can't contradict each
    // other.
    const Reward waiting = strip.Waiting();
    summary->Show(waiting);
    nothingWaits->SetActive(waiting.IsEmpty());
    whyNothingWaits->SetKey(strip.IsAtTop() ? "You have reached the top." : "Finish missions to reach the next level.");
    waiting.IsEmpty() ? claimAllButton->SwitchToGray() : claimAllButton->SwitchToYellow();

    starPassQuestPanel->ReInitMissionPanel();
}

void StarPassScreen::ClaimAllReward() { ShowClaim(Manager().ClaimAll()); }

void StarPassScreen::ShowClaim(const Purchase& claim) {
    // For a claim, SoldOut means that nothing is left to take, which needs other words than a
    // shop's. Any other refusal brings its own notice.
    if (!claim) return Overlay::Notice(claim.refusal == Purchase::Refusal::SoldOut ? Texts::Find("You have no Reward") : claim.Notice());
    claim.reward.Show();
    Refresh();
}

void StarPassScreen::OnOpenExchangePopup() {
    // The level is read when the panel opens, the purchase is made when it calls back. Refresh
    // runs after a refusal too, and the panel gets the purchase back to see how it went.
    exchangeGoldToExpStarPassPanel->OnOpenPanel(Manager().Strip().level, [this](int levels) {
        const Purchase purchase = StarPassDataManager::BuyLevels(levels);
        if (purchase) Overlay::Notice(Texts::Find("Buy Level Success"));
        Refresh();
        return purchase;
    });
}

void StarPassScreen::OnOpenStarPassQuest() { starPassQuestPanel->OnOpenUi(); }
