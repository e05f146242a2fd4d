/*
 * Ties the sound and music sliders and their icons to SoundMaster. Sound and Music bundle one
 * channel's widgets and fields, so that Follow, Mute and Unmute serve both and write through to
 * the members. OnCreate takes the levels from SoundMaster; after that each update reads the
 * sliders and writes the levels back.
 */
#include "shell/settings/AudioController.h"

#include "shell/sound/SoundMaster.h"

COMPONENT(AudioController, Component,
          FIELDS(imgSound, imgMusic, soundOn, soundOff, musicOn, musicOff, sound, music)
              HANDLERS(ClickButton, MuteSound, SoundOn, MuteMusic, MusicOn))

AudioController::Channel AudioController::Sound() {
    return {*imgSound,   soundOn,        soundOff,     *sound,
            _soundValue, _preSoundValue, _soundActive, [](bool on) { SoundMaster::Instance->SetSound(on); }};
}
AudioController::Channel AudioController::Music() {
    return {*imgMusic,   musicOn,        musicOff,     *music,
            _musicValue, _preMusicValue, _musicActive, [](bool on) { SoundMaster::Instance->SetMusic(on); }};
}

void AudioController::OnCreate() {
    _soundValue = SoundMaster::Instance->SoundValue;
    _musicValue = SoundMaster::Instance->MusicValue;
    sound->SetValue(_soundValue);
    music->SetValue(_musicValue);
}

void AudioController::OnUpdate() {
    Follow(Sound());
    SoundMaster::Instance->SetVolume(_soundValue);
    Follow(Music());
    SoundMaster::Instance->SetMusic(_musicValue);
}

void AudioController::Follow(const Channel& channel) {
    // An active slider at 0 shows the off icon but is still followed. A muted channel has slider
    // and value at 0, so a drag to 0.3 exceeds the tolerance and unmutes it.
    if (channel.active) {
        channel.value = channel.slider.Value();
        channel.icon.SetPicture(channel.value != 0 ? channel.on : channel.off);
        channel.turn(channel.value != 0);
    } else if (std::abs(channel.slider.Value() - channel.value) > 0.000001f)
        Unmute(channel);  // to the level from before, not to where it was dragged
}

void AudioController::Mute(const Channel& channel) {
    // Kept before the value is zeroed, since Unmute returns to it.
    channel.valueBefore = channel.value;
    channel.value = 0;
    channel.active = false;
    channel.slider.SetValue(0);
    channel.icon.SetPicture(channel.off);
    channel.turn(false);
}
void AudioController::Unmute(const Channel& channel) {
    channel.value = channel.valueBefore > 0 ? channel.valueBefore : 1;  // after a restart nobody knows the level from before
    channel.active = true;
    channel.slider.SetValue(channel.value);
    channel.icon.SetPicture(channel.on);
    channel.turn(true);
}

void AudioController::ClickButton(int i) {
    const Channel channel = i == 0 ? Sound() : Music();
    // Goes by the level, not by active: a slider dragged to 0 counts as off, and a click on it
    // unmutes.
    channel.value > 0 ? Mute(channel) : Unmute(channel);
    SoundMaster::SoundClick();
}
