// Sounds, and the sources that play them. Without a device nothing is heard, but time passes all the same: a track ends.
//
//     Sound whistle = Sound::Load("match/whistle");        // a missing one reads as none
//     auto source = object().Add<SoundSource>();
//     source->SetSound(whistle);
//     source->Play();
//     while (source->IsPlaying()) co_await NextFrame{};    // a paused app still plays
#pragma once
#include <memory>
#include <string>
#include <string_view>

#include "scene/Component.h"

class Sound {
public:
    Sound() = default;
    // By the path below assets/sounds/, or among those that the build makes, without extension.
    static Sound Load(std::string_view path);

    explicit operator bool() const { return data != nullptr; }
    const std::string& Name() const;  // for people: the file's name with blanks for "_"; empty for none
    double Length() const;            // seconds
    friend bool operator==(const Sound&, const Sound&) = default;

private:
    friend class SoundSource;
    struct Data;
    std::shared_ptr<Data> data;
};
void BindField(Sound& field, const Binding& binding);

namespace Sounds {
// Until this is called, and where there is no device, everything is silent.
void Open();
}  // namespace Sounds

// Hiding or destroying its object stops it. Of tracks, which last over five seconds, only the last one begun is heard.
class SoundSource : public Component {
public:
    SoundSource();
    ~SoundSource() override;
    void SetSound(const Sound& value);  // stops another one that plays
    const Sound& GetSound() const { return sound; }
    void SetVolume(float value);  // held within 0 and 1
    float Volume() const { return volume; }
    void SetPitch(float value) { pitch = value; }  // 2 is an octave higher, and twice as fast; from the next Play on
    void SetLoop(bool value) { loop = value; }     // from the next Play on

    void Play();  // from the beginning
    void Stop();
    bool IsPlaying() const;

protected:
    void OnUpdate() override;
    void OnDisable() override;
    void OnPause(bool paused) override;

private:
    REFLECTED
    struct Voice;
    Sound sound;
    float volume = 1, pitch = 1;
    bool loop = false;
    std::unique_ptr<Voice> voice;  // while it plays
};
