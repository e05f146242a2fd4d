// The page of the settings for sound and music: a slider and a mute button each.
#pragma once
#include "media/Picture.h"
#include "ui/Image.h"
#include "ui/Slider.h"

class AudioController : public Component {
public:
    void ClickButton(int i);  // 0 mutes the sound or brings it back, any other the music
    void MuteSound() { Mute(Sound()); }
    void SoundOn() { Unmute(Sound()); }
    void MuteMusic() { Mute(Music()); }
    void MusicOn() { Unmute(Music()); }

private:
    void OnCreate() override;
    void OnUpdate() override;

    struct Channel {
        Image& icon;
        const Picture &on, &off;
        Slider& slider;
        float &value, &valueBefore;
        bool& active;
        void (*turn)(bool on);
    };
    Channel Sound();
    Channel Music();
    static void Follow(const Channel& channel);
    static void Mute(const Channel& channel);
    static void Unmute(const Channel& channel);

    Ref<Image> imgSound, imgMusic;
    Picture soundOn, soundOff, musicOn, musicOff;
    Ref<Slider> sound, music;
    float _soundValue = 0, _musicValue = 0, _preSoundValue = 0, _preMusicValue = 0;
    bool _soundActive = true, _musicActive = true;  // not muted here
    REFLECTED
};
