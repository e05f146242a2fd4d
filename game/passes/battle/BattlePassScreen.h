// The battle pass's level, its two tracks and the season's headline player. What is claimed is paid at once, and then revealed.
#pragma once
#include "shell/screens/BaseScreen.h"
#include "state/wallet/Purchase.h"
#include "ui/Button.h"

class BattlePassScreen : public BaseScreen {
public:
    static inline Ref<BattlePassScreen> Instance;
    void SetDataBattlePass();
    bool Reload() override;
    void OnUncovered() override { SetDataBattlePass(); }

private:
    void OnCreate() override;
    void ClaimAllCollect();
    void Reveal(const Purchase& claim);
    void InforTrelmo();  // the headline player
    void ShowPlayer(int track, int level);
    void SetDataPopupPlayerInfo(int id);

    Ref<class PassLevelPanel> levelPanel;
    Ref<class ResourceClaimStarPassHolder> tracks;
    Ref<class PlayerMonthStarPass> headline;
    Ref<class PlayerInfoPopup> inforPlayer;
    Ref<Button> claimAllButton;
    Ref<Object> objCanvas;  // tells that the track goes on
    int daysLeft = 0;
    REFLECTED
};
