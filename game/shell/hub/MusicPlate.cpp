#include "shell/hub/MusicPlate.h"

#include "motion/Tween.h"
#include "shell/sound/SoundMaster.h"

COMPONENT(MusicPlate, Component, FIELDS(musicPlat, tmpMusic))

Routine MusicPlate::Show() {
    co_await Seconds{2};
    if (!SoundMaster::Instance || !SoundMaster::Instance->currentMusic) co_return;
    tmpMusic->SetText(SoundMaster::Instance->currentMusic.Name());
    musicPlat->object().SetActive(true);
    const float place = musicPlat->rect().Position().x;
    Tween::MoveX(musicPlat, place, 1).From(place - 150).Ease(Ease::OutCubic);
    Tween::Fade(musicPlat, 1, 1).From(0);
    co_await Seconds{5.5};
    Tween::MoveX(musicPlat, place + 150, 1).Ease(Ease::OutCubic);
    auto leaving = Tween::Fade(musicPlat, 0, 1);
    co_await leaving;
    musicPlat->object().SetActive(false);
    musicPlat->rect().SetPosition({place, musicPlat->rect().Position().y});
}
