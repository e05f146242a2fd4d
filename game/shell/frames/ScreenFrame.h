// What assets/frames/ScreenFrame.xml does by itself: it comes and goes, fills its top bar and leads back.
#pragma once
#include "shell/frames/Entrance.h"

class HomeTopPanel;

class ScreenFrame : public Entrance {
public:
    void LeaveScreen();  // to the screen below
    void LeaveForHome();
    void LeaveOutHome();  // for whoever mustn't pass by the screens below

private:
    void OnEnable() override;
    void Enter() override;
    Ref<Object> frameBody, frameHome;
    Ref<HomeTopPanel> frameTopBar;
    REFLECTED
};
