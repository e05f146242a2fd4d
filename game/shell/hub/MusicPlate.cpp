/*
 * One routine carries the plate through its pass: wait, slide in with a fade, rest, slide out,
 * hide. Show starts it unless it is running.
 */
#include "shell/hub/MusicPlate.h"

#include "motion/Tween.h"
#include "shell/sound/SoundMaster.h"

COMPONENT(MusicPlate, Component, FIELDS(musicPlat, tmpMusic))

void MusicPlate::Show() {
    if (!passing.IsRunning()) passing = PassBy();
}

Routine MusicPlate::PassBy() {
    co_await Seconds{2};
    const auto& sounds = SoundMaster::Instance;
    if (!sounds || !sounds->MusicOn || !sounds->currentMusic) co_return;
    tmpMusic->SetText(sounds->currentMusic.Name());
    musicPlat->object().SetActive(true);
    Tween::MoveX(musicPlat, place, 1).From(place - 150).Ease(Ease::OutCubic);
    Tween::Fade(musicPlat, 1, 1).From(0);
    // Counted from the start of the one-second slide, so the plate rests for about 4.5 seconds.
    co_await Seconds{5.5};
    Tween::MoveX(musicPlat, place + 150, 1).Ease(Ease::OutCubic);
    auto leaving = Tween::Fade(musicPlat, 0, 1);
    co_await leaving;
    musicPlat->object().SetActive(false);
}
