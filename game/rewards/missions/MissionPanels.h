// The two tabs of the missions' screen.
#pragma once
#include "rewards/missions/MissionLogic.h"
#include "scene/Component.h"

// The base panel lists the missions of its kind; the daily one changes the kind and overrides both
// virtual methods to add a countdown and the points.
class LongList;

class MissionPanel : public Component {
public:
    virtual void LoadData();
    virtual void UpdateMissionDone() {}  // after a claim
    void ScrollToTop();

protected:
    // Decides what LoadData lists, so a derived class sets it in its constructor, before the first
    // load.
    MissionKind kind = MissionKind::Main;

private:
    Ref<LongList> list;
    Ref<Object> allDone;
    std::vector<Mission> missions;
    REFLECTED
};

class MainMissionPanel : public MissionPanel {
    REFLECTED
};

class DailyMissionPanel : public MissionPanel {
public:
    DailyMissionPanel() { kind = MissionKind::Daily; }
    void LoadData() override;
    void UpdateMissionDone() override;

private:
    Ref<class Countdown> timeLeft;
    REFLECTED
};
