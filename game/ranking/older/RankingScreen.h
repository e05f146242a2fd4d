// The older daily ladder on three tabs: list, rewards, the day's matches. It is no screen of the manager: it is switched on and off.
#pragma once
#include "scene/Routine.h"

class PopupCtrlRanking;
class PopupMatchRanking;
class PopupRanking;
class PopupRewardRanking;
class TabStrip;

class RankingScreen : public Component {
public:
    enum Tab { Ranks, Rewards, Matches };

    void ActiveRanking();  // only once the ladder has been loaded
    void BacktoHome();
    void ShowTab(int tab);

    // On the first day of a month: pays for the user's present place, once.
    void CheckIfFirstDayOfMonth();
    void ReveivePackFirstMonth(int rankMy);  // from 0

private:
    void OnEnable() override { Open(); }
    void OnStart() override { LoadStart(); }
    Routine Open();
    void DoOnEnable();
    void LoadStart();
    void CheckFirstRank();

    Ref<Object> loading;
    Ref<TabStrip> tabs;
    Ref<PopupRanking> popupRanking;
    Ref<PopupRewardRanking> popupRewards;
    Ref<PopupMatchRanking> popupMatch;
    Ref<PopupCtrlRanking> popups;
    REFLECTED
};
