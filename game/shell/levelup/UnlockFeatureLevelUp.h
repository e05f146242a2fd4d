#pragma once
#include "scene/Routine.h"
#include "state/preferences/TutorialPlayerPrefef.h"

// Tells after a level-up that a feature of the hub has opened.
class UnlockFeatureLevelUp : public Component {
public:
    void ShowAnim();
    void ClosePanel();
    void ClosePanelSquadListUnlock();
    void ClosePanelClubUnlock();

    // The feature can be used from now on, and its tutorial comes next.
    static void Open(int TutorialModelData::*step);

private:
    Routine Appear();
    Ref<class Animator> animator;
    REFLECTED
};
