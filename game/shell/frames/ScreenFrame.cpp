/*
 * Runs the frame around a screen: enabling it fills the top bar, entering it slides the body into
 * place, and its handlers close either the screen it stands in or all of them.
 */
#include "shell/frames/ScreenFrame.h"

#include "motion/Tween.h"
#include "shell/screens/ScreenManager.h"
#include "shell/sound/SoundMaster.h"
#include "shell/topbar/HomeTopPanel.h"
#include "state/session/LocalCachingHome.h"

COMPONENT(ScreenFrame, Entrance, FIELDS(frameBody) OPTIONAL(frameTopBar, frameHome) HANDLERS(LeaveScreen, LeaveForHome))

void ScreenFrame::OnEnable() {
    Entrance::OnEnable();
    // A frame may have no top bar, and without the session's instance the bar isn't loaded.
    if (frameTopBar && LocalCachingHome::Instance) frameTopBar->LoadData();
}

void ScreenFrame::Enter() {
    Entrance::Enter();
    Tween::MoveY(frameBody, 0, 0.22).From(Vec2{0, -40}).Ease(Ease::OutCubic);
}

void ScreenFrame::LeaveScreen() {
    SoundMaster::SoundClick(UiSound::Back);
    object().FindAbove<BaseScreen>()->HideScreen();
}

void ScreenFrame::LeaveForHome() {
    SoundMaster::SoundClick(UiSound::Back);
    ScreenManager::Instance->HideAll();
}

void ScreenFrame::LeaveOutHome() { frameHome->SetActive(false); }
