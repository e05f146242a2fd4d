// The game's music and sounds. One track plays at a time and the next follows by itself; effects have sources of their own.
#pragma once
#include "media/Sound.h"
#include "motion/Tween.h"
#include "scene/Routine.h"
#include "storage/Preference.h"

// The sounds of a match. Whistles: kick-off, full time, half-time, the end of a situation.
enum class ESoundType {
    CoiMoMan,
    CoiEndMatch,
    Touch,
    Pass,
    Goal,
    NotGoal,
    BreakBall,
    Shot,
    Collide,
    CoiBreak,
    CoiSituation,
    PhamLoi,
    FreeKick,
    EndMatch
};

// The sounds of buttons and popups. Most buttons click.
enum class UiSound {
    Back,
    Select,
    Tab,
    Click,
    PickUp,
    Drop,
    Reward,
    BigReward,
    Upgrade,
    None,
    UpgradeDone,
    Camera,
    Training,
    CardReveal,
    CardPress,
    CardRelease,
    QuizStep,
    Wrong,
    Right
};

struct SoundPreferences {
    PREFERENCE(SoundOn, int, "mk_soundon", 1)
    PREFERENCE(MusicOn, int, "mk_musicon", 1)
    PREFERENCE(VibrationOn, int, "mk_vibrationon", 1)
    PREFERENCE(SoundVolume, float, "mk_soundvolume", 1.0f)
    PREFERENCE(MusicValue, float, "mk_musicvalue", 1.0f)
};

class SoundMaster : public Component {
public:
    using Action = std::function<void()>;
    static constexpr bool LivesOn = true;
    static inline Ref<SoundMaster> Instance;

    static void SoundClick(UiSound sound = UiSound::Click);
    // The action runs when the sound has ended; never if it wasn't played: with sound off, or ten already playing.
    void SoundClick(float playDelay, Action callBack, UiSound sound) {
        PlayClip(playDelay, listSoundGame.at(static_cast<std::size_t>(sound)), std::move(callBack));
    }
    void PlaySoundByEnum(ESoundType soundType) { SoundPlayByEnum(soundType, 0, {}); }
    void SoundPlayByEnum(ESoundType soundType, float playDelay, Action callBack);
    void SoundPlayClick(float playDelay, Action callBack) { PlayClip(playDelay, buttonClick, std::move(callBack)); }
    void PlayClip(float delay, const Sound& clip, Action completeCallBack = {}) {
        PlayClipAtPoint(delay, clip, std::move(completeCallBack));
    }
    void PlaySoundPhoto() { SoundClick(0, {}, UiSound::Camera); }

    void PlayMusicMatch();
    void PlayMiniGame();
    void SetMusicAndPlay(const Sound& clip);
    void PlayCurrentMusic();
    void StopMusic();  // fades out
    void StopAllClip(bool stopMusic);

    void SetSound(bool on);
    void SetMusic(bool on);
    void SetVibration(bool on);
    void SetVolume(float volume);  // levels are held within 0 and 1
    void SetMusic(float music);

    bool SoundOn = true, VibrationOn = true, MusicOn = true;
    float SoundValue = 0.5f, MusicValue = 0.5f;
    Event<float> ChangeVolumeEvent, ChangeMusicEvent;
    Sound currentMusic;
    bool checkMatch = true;  // the next track starts when one has ended

private:
    void OnCreate() override;
    void OnStart() override;
    void OnUpdate() override;
    Routine PlayClipAtPoint(float delay, Sound clip, Action completeCallBack);
    void DrawMenuTrack();
    void FadeMusic(float to, Action end = {});
    void StartMusic();
    float MusicLevel() const { return MusicValue * musicVolumeMult; }

    std::vector<Sound> music, bgMatch, listAudioClips, listSoundGame;
    Sound buttonClick;
    int audioSourcesMaxCount = 10;
    bool saveSettings = true;
    float musicVolumeMult = 0.2f;
    Ref<SoundSource> musicSource;
    std::vector<Ref<SoundSource>> tempAudioSources;
    Tween musicVolumeTween;
    REFLECTED
};
