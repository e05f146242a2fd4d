// The screen of the second star pass, one tab at a time, with its missions. No button opens it.
#pragma once
#include "shell/screens/BaseScreen.h"

class StarPassScreenNew : public BaseScreen {
public:
    static inline Ref<StarPassScreenNew> Instance;
    bool Reload() override;

private:
    void OnCreate() override;
    void Refresh();
    void OnSelectType(int tab);
    void OnClaimRewardSingle(int track, int index);
    void OnOpenExchangePopup();
    void OnOpenMissionPanel();
    void OnSelectPeriod(int period);
    void OnClickClaim(int id);

    Ref<class PassLevelPanel> levelPanel;
    Ref<class ResourceClaimStarPassHolder> tracks;
    Ref<class PlayerMonthStarPass> playerOfMonth;
    Ref<class ExchangeGoldToExpStarPassPanel> buyPanel;
    Ref<class StarPassMissionHolder> missions;
    Ref<class TabStrip> periods;
    Ref<Object> pass, loadingObject, buyLevelButton, missionPanel;
    int CurrentType = 0;
    REFLECTED
};
