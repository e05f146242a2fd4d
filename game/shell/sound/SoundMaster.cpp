/*
 * Plays music through one lasting source and effects through short-lived ones. A request for music
 * sets currentMusic and goes through PlayCurrentMusic, which starts, swaps or fades; OnUpdate
 * picks the next track when the source falls silent. Effects end in PlayClipAtPoint, which keeps
 * its source in tempAudioSources until the sound is over. OnCreate must fill the lists before
 * OnStart draws from them, and the setters store their values only with saveSettings.
 */
#include "shell/sound/SoundMaster.h"

#include "base/Random.h"
#include "scene/Frame.h"
#include "state/session/LocalCachingMatch.h"

COMPONENT(SoundMaster, Component,
          OPTIONAL(music, bgMatch, listAudioClips, listSoundGame, buttonClick, audioSourcesMaxCount, saveSettings, musicVolumeMult,
                   checkMatch))

static std::vector<Sound> Load(const std::string& folder, std::initializer_list<const char*> names) {
    std::vector<Sound> sounds;
    for (const char* name : names) sounds.push_back(Sound::Load(folder + name));
    return sounds;
}

void SoundMaster::OnCreate() {
    // The last of the music belongs to the mini game, the others to the menus.
    if (music.empty())
        music = Load("music/", {"Golden_Hour", "Floodlights", "Beach_Pitch", "Away_Day", "Cup_Fever", "Night_Bus", "Quick_Thinking"});
    if (bgMatch.empty()) bgMatch = Load("music/", {"Home_End", "Under_the_Lights"});
    // The names here and in the list below stand in the order of ESoundType and UiSound, whose
    // values are the index: UiSound::Click is 3, and so is the place of "click". A new sound needs
    // the same place in both.
    if (listAudioClips.empty())
        listAudioClips = Load("match/", {"kick_off", "full_time", "touch", "pass", "goal", "no_goal", "tackle", "shot", "collide",
                                         "half_time", "whistle", "foul", "free_kick", "match_end"});
    if (listSoundGame.empty())
        listSoundGame =
            Load("ui/", {"back", "select", "tab", "click", "pick_up", "drop", "reward", "big_reward", "upgrade", "", "upgrade_done",
                         "camera", "training", "card_reveal", "card_press", "card_release", "quiz_step", "wrong", "right"});
    if (!buttonClick) buttonClick = listSoundGame.at(3);
    musicVolumeMult = std::clamp(musicVolumeMult, 0.0f, 1.0f);
}

void SoundMaster::OnStart() {
    if (saveSettings) {
        const auto read = [](const auto& key) {
            // Stores the default on the first start, so that the key exists from then on.
            if (!key.Has()) key.Set(key.Get());
            return key.Get();
        };
        SoundOn = read(SoundPreferences::SoundOnKey) > 0;
        MusicOn = read(SoundPreferences::MusicOnKey) > 0;
        ChangeVolumeEvent.Raise(SoundValue = read(SoundPreferences::SoundVolumeKey));
        ChangeMusicEvent.Raise(MusicValue = read(SoundPreferences::MusicValueKey));
    }
    musicSource = Object::Create("music", &object())->Add<SoundSource>();
    // Needed before PlayCurrentMusic, which returns at once without a track.
    DrawMenuTrack();
    musicSource->SetVolume(MusicLevel());
    PlayCurrentMusic();
}

// Both -1 and 0 stand for no match.
static bool IsInMatch() { return LocalCachingMatch::InMatch != -1 && LocalCachingMatch::InMatch != 0; }

void SoundMaster::OnUpdate() {
    if (!musicSource || musicSource->IsPlaying() || !checkMatch) return;
    // The source is already silent here, so this only completes a fade that is still under way.
    StopMusic();
    if (IsInMatch()) return PlayMusicMatch();
    DrawMenuTrack();
    PlayCurrentMusic();
}

// Draws from places 0 to 5, and place 6 is the mini game's. A list that was set beforehand needs
// seven tracks too, or at() throws.
void SoundMaster::DrawMenuTrack() { currentMusic = music.at(Random("music").Below(6)); }
void SoundMaster::PlayMusicMatch() { SetMusicAndPlay(Random("music").Pick(bgMatch)); }
void SoundMaster::PlayMiniGame() { SetMusicAndPlay(music.at(6)); }
void SoundMaster::SetMusicAndPlay(const Sound& clip) {
    if (!clip) return;
    currentMusic = clip;
    PlayCurrentMusic();
}

// Starts from the present volume. The tween is kept so that the next change of music can complete
// it first.
void SoundMaster::FadeMusic(float to, Action end) {
    musicVolumeTween =
        Tween::Number(*this, musicSource->Volume(), to, 1, [this](float level) { musicSource->SetVolume(level); }).Then(std::move(end));
}

void SoundMaster::StartMusic() {
    musicSource->SetSound(currentMusic);
    musicSource->Play();
}

void SoundMaster::PlayCurrentMusic() {
    if (!musicSource || !currentMusic) return;
    // An old fade must be over first, or its steps and the stop after a fade-out would hit the
    // track started below.
    musicVolumeTween.Complete();
    musicSource->SetPitch(1);
    if (!MusicOn) return StopMusic();
    if (musicSource->IsPlaying()) {
        // A track that is already playing goes on without a restart; a different one takes over at
        // the present volume.
        if (musicSource->GetSound() != currentMusic) StartMusic();
    } else {
        // Between matches whatever was asked for gives way to the menus' music.
        if (!IsInMatch()) DrawMenuTrack();
        musicSource->SetVolume(0);
        StartMusic();
    }
    // After a fresh start the volume is 0, so this fades in: with MusicValue 0.5 and
    // musicVolumeMult 0.2, up to 0.1. At level 0 there is nothing to fade.
    if (musicSource->Volume() != MusicLevel()) FadeMusic(MusicLevel());
}

void SoundMaster::StopMusic() {
    musicVolumeTween.Complete();
    if (!musicSource || !musicSource->IsPlaying()) return;
    // FadeMusic begins at the present volume, so this makes the fade-out start from the full
    // level.
    musicSource->SetVolume(MusicLevel());
    FadeMusic(0, [this] { musicSource->Stop(); });
}

void SoundMaster::StopAllClip(bool stopMusic) {
    if (stopMusic) StopMusic();
    // The list stays as it is: the routine of a playing source notices the stop, removes the
    // source and still runs its action.
    for (const auto& source : tempAudioSources) source->Stop();
}

// A button and what it opens may both ask for it: it begins once in a frame.
void SoundMaster::SoundClick(UiSound sound) {
    static long frame = -1;
    static std::set<UiSound> begun;
    // The first call in a new frame forgets the sounds of the last one. Two different sounds in
    // one frame both play.
    if (std::exchange(frame, Frame::Number()) != Frame::Number()) begun.clear();
    if (Instance && begun.insert(sound).second) Instance->SoundClick(0, {}, sound);
}
void SoundMaster::SoundPlayByEnum(ESoundType soundType, float playDelay, Action callBack) {
    PlayClip(playDelay, listAudioClips.at(static_cast<std::size_t>(soundType)), std::move(callBack));
}

Routine SoundMaster::PlayClipAtPoint(float delay, Sound clip, Action completeCallBack) {
    // Sources still waiting out their delay count towards the limit too, as they are listed before
    // the wait.
    if (!SoundOn || static_cast<int>(tempAudioSources.size()) >= audioSourcesMaxCount) co_return;
    const Ref<SoundSource> source = Object::Create("sound", &object())->Add<SoundSource>();
    tempAudioSources.push_back(source);
    source->SetVolume(SoundValue * 10);  // all but the lowest settings play at full level
    for (double waited = 0; waited < delay; waited += Frame::Delta()) co_await EndOfFrame{};
    // Without a clip the source never plays, so the wait below ends at once and the action still
    // runs.
    if (clip) {
        source->SetSound(clip);
        source->Play();
    }
    while (source->IsPlaying()) co_await EndOfFrame{};
    // Leaves the list before the action runs, so a sound started by the action finds this place
    // free.
    std::erase(tempAudioSources, source);
    source->object().Destroy();
    if (completeCallBack) completeCallBack();
}

void SoundMaster::SetSound(bool on) {
    // Sounds already playing carry on; PlayClipAtPoint only turns down new ones.
    SoundOn = on;
    if (saveSettings) SoundPreferences::SetSoundOn(on);
}
void SoundMaster::SetMusic(bool on) {
    MusicOn = on;
    if (saveSettings) SoundPreferences::SetMusicOn(on);
    // Also handles switching off: PlayCurrentMusic then fades the track out.
    PlayCurrentMusic();
}
void SoundMaster::SetVibration(bool on) {
    VibrationOn = on;
    if (saveSettings) SoundPreferences::SetVibrationOn(on);
}
void SoundMaster::SetVolume(float volume) {
    SoundValue = std::clamp(volume, 0.0f, 1.0f);
    if (saveSettings) SoundPreferences::SetSoundVolume(SoundValue);
    ChangeVolumeEvent.Raise(SoundValue);
}
// The argument's type picks the overload: a bool switches the music, a float sets its level. A
// plain int is ambiguous and won't compile.
void SoundMaster::SetMusic(float level) {
    MusicValue = std::clamp(level, 0.0f, 1.0f);
    if (saveSettings) SoundPreferences::SetMusicValue(MusicValue);
    if (musicSource) musicSource->SetVolume(MusicLevel());
    ChangeMusicEvent.Raise(MusicValue);
}
