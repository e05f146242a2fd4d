// What assets/frames/ScreenFrame.xml does by itself: it comes and goes, fills its top bar and leads back.
#pragma once
#include "shell/frames/Entrance.h"

class HomeTopPanel;

class ScreenFrame : public Entrance {
public:
    void LeaveScreen();  // to the screen below
    void LeaveForHome();

private:
    void OnEnable() override;
    void Enter() override;
    Ref<Object> frameBody;
    Ref<HomeTopPanel> frameTopBar;
    REFLECTED
};
