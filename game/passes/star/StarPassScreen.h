// The monthly star pass: level, three tracks, all that waits to be claimed, and the ways to more levels.
#pragma once
#include "shell/screens/BaseScreen.h"
#include "state/wallet/Purchase.h"

class StarPassScreen : public BaseScreen {
public:
    static inline Ref<StarPassScreen> Instance;
    bool Reload() override;
    void OnUncovered() override { Refresh(); }

private:
    void OnCreate() override;
    void Refresh();
    void ClaimAllReward();
    void ShowClaim(const Purchase& claim);
    void OnOpenExchangePopup();
    void OnOpenStarPassQuest();

    Ref<class PassLevelPanel> levelPanel;
    Ref<class ResourceClaimStarPassHolder> tracks;
    Ref<class PlayerMonthStarPass> valuePlayer, premiumPlayer;
    Ref<class RewardCells> summary;
    Ref<class StarPassQuestPanel> starPassQuestPanel;
    Ref<class ExchangeGoldToExpStarPassPanel> exchangeGoldToExpStarPassPanel;
    Ref<Object> pass, loadingObject, nothingWaits, buyLevelButton;
    Ref<class Text> whyNothingWaits;
    Ref<class ButtonSwitch> claimAllButton;
    REFLECTED
};
