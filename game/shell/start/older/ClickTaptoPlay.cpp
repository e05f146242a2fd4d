/*
 * Fades the text in and out from the start. A tap on the button sets the opacity of the parent's
 * group to zero, and three seconds later the click sounds and the Home scene is loaded.
 */
#include "shell/start/older/ClickTaptoPlay.h"

#include "motion/Tween.h"
#include "scene/Scenes.h"
#include "shell/sound/SoundMaster.h"

COMPONENT(ClickTaptoPlay, Component, FIELDS(text, button) HANDLERS(Clicktap, DestroyScreen))

void ClickTaptoPlay::OnStart() {
    Tween::Fade(text, 0, 1).BackAndForth();
    button->onClick.Add(*this, [this] { Clicktap(); });
}

void ClickTaptoPlay::Clicktap() {
    object().Parent()->Find<Group>()->SetOpacity(0);
    Leave();
}

Routine ClickTaptoPlay::Leave() {
    co_await Seconds{3};
    ChangeScreen();
}

void ClickTaptoPlay::ChangeScreen() {
    SoundMaster::SoundClick();
    Scenes::Load("Home");
}

void ClickTaptoPlay::DestroyScreen() { object().Parent()->Destroy(); }
