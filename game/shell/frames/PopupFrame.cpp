/*
 * Gives popups their own entrance and exit, and a way to close them.
 */
#include "shell/frames/PopupFrame.h"

#include "motion/Tween.h"
#include "shell/screens/BaseScreen.h"
#include "shell/sound/SoundMaster.h"
#include "ui/Afterimage.h"

COMPONENT(PopupFrame, Entrance, FIELDS(frameSheet) HANDLERS(Dismiss))

void PopupFrame::Enter() {
    Tween::Fade(Find<Group>(), 1, 0.18);
    // OutBack grows the sheet slightly past its full size before it settles.
    Tween::Scale(frameSheet, 1, 0.26).From(0.85f).Ease(Ease::OutBack);
}

void PopupFrame::Exit() { Afterimage::Leave(object(), 0.16, Ease::InQuad); }

void PopupFrame::Dismiss() {
    SoundMaster::SoundClick();
    // A screen is closed through HideScreen, not just switched off.
    if (const auto screen = Find<BaseScreen>())
        screen->HideScreen();
    else
        object().SetActive(false);
}
