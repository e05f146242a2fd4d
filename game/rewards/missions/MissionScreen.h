// Main missions and missions of the day. It opens on the tab that LocalCachingHome::MissionType names.
#pragma once
#include "rewards/missions/MissionLogic.h"
#include "scene/Routine.h"
#include "shell/screens/BaseScreen.h"

class AnimClaimCoins;
class HomeTopPanel;
class MissionPanel;
class TabStrip;

class MissionScreen : public BaseScreen {
public:
    static inline Ref<MissionScreen> Instance;
    static void Open(MissionKind tab);
    bool Reload() override;
    REFLECTED
};

// The tabs, and what both show of a claim.
class MissionMidPanel : public Component {
public:
    static inline Ref<MissionMidPanel> Instance;

    void LoadData();
    void Selected(int index);
    void ShowClaim(const Mission& mission, const Object& begin);  // its coins fly from there

private:
    void OnStart() override;
    void ShowTab(int index);
    Routine Delay(double seconds);

    Ref<HomeTopPanel> topPanel;
    Ref<TabStrip> tabLeft;
    std::vector<Ref<MissionPanel>> objMissions;
    Ref<AnimClaimCoins> claimRewards;
    Ref<Object> target, delay;
    REFLECTED
};
