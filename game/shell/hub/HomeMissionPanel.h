// The day's missions on the hub.
#pragma once
#include "shell/frames/CountBar.h"
#include "ui/Layout.h"
#include "ui/Text.h"

class HomeMissionPanel : public Component {
public:
    static inline Ref<HomeMissionPanel> Instance;

    // Shows those that are open.
    void SetHomeMissions();

private:
    void OpenMissions();

    Ref<Text> tmpPoints;
    Ref<CountBar> pointsBar;
    Template pbMission;
    Ref<Object> listMissions;
    REFLECTED
};
