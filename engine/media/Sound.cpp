/*
 * Finds sounds by name, measures them and plays them through SDL_mixer. Sound::Load reads only the
 * length from a file's headers and remembers the result for each path. SoundSource::Play then
 * makes a Voice, which takes a mixer channel for a sound in memory or the one music stream for a
 * long one. A voice that got neither runs on a clock that OnUpdate advances, so IsPlaying ends at
 * the right time in silence too. Dropping the voice is what stops the sound.
 */
#include "media/Sound.h"

#include <SDL.h>
#include <SDL_mixer.h>

#include <fstream>

#include "base/Assets.h"
#include "base/Log.h"
#include "scene/Frame.h"

COMPONENT(SoundSource, Component, OPTIONAL(sound, volume, pitch, loop))

using Chunk = std::shared_ptr<Mix_Chunk>;
static constexpr size_t channels = 32;
// Seconds. Clicks and kicks stay in memory; a longer sound is held while it plays, and a track never as a whole.
static constexpr double longestKept = 0.5, longestLoaded = 5;
static bool opened = false;

// Load makes one for each path it finds and all Sounds of that path share it, so comparing Sounds
// compares pointers, and a kept chunk serves every source.
struct Sound::Data {
    std::string name;
    std::filesystem::path file;
    double length = 0;
    Chunk kept;
};

// The lengths of a file in seconds, or 0. Music is kept as Ogg Vorbis, sounds as WAV.
static double LengthOfWav(std::istream& stream) {
    char head[12];
    if (!stream.read(head, 12) || std::memcmp(head, "RIFF", 4) || std::memcmp(head + 8, "WAVE", 4)) return 0;
    uint32_t bytesEachSecond = 0, size = 0;
    char kind[4];
    while (stream.read(kind, 4) && stream.read(reinterpret_cast<char*>(&size), 4)) {
        if (!std::memcmp(kind, "data", 4)) return bytesEachSecond ? static_cast<double>(size) / bytesEachSecond : 0;
        if (!std::memcmp(kind, "fmt ", 4)) {
            // Skips the format, the channel count and the sample rate to reach the byte rate. With
            // those 4 bytes 12 are consumed, so 4 of a usual 16 are left to skip.
            stream.ignore(8);
            stream.read(reinterpret_cast<char*>(&bytesEachSecond), 4);
            size -= 12;
        }
        // Chunks of odd length are followed by a padding byte that their size doesn't count.
        stream.ignore(size + (size & 1));
    }
    return 0;
}

// The first page tells the rate, and the last one, which is never longer than 64 KB, how many samples there are until its end.
static double LengthOfOgg(std::istream& stream) {
    // The page header takes 28 bytes with its one segment entry. The packet begins with its type
    // and "vorbis", then 4 bytes of version and 1 of channels, which puts the rate at 40.
    char head[44];
    if (!stream.read(head, sizeof head) || std::memcmp(head, "OggS", 4) || std::memcmp(head + 28, "\x01vorbis", 7)) return 0;
    uint32_t rate;
    std::memcpy(&rate, head + 40, sizeof rate);
    stream.seekg(0, std::ios::end);
    stream.seekg(std::max<std::streamoff>(0, stream.tellg() - std::streamoff(66000)));
    const std::string end(std::istreambuf_iterator<char>(stream), {});
    const size_t page = end.rfind("OggS");
    // The sample count takes bytes 6 to 13 of the page, so 14 must be there. 1440000 samples at
    // 48000 a second make 30 seconds.
    if (!rate || page == end.npos || page + 14 > end.size()) return 0;
    int64_t samples;
    std::memcpy(&samples, &end[page + 6], sizeof samples);
    return static_cast<double>(samples) / rate;
}

// A failed search is remembered as well, as null data, so a missing file isn't looked for again.
Sound Sound::Load(std::string_view path) {
    static std::map<std::string, std::shared_ptr<Data>, std::less<>> loaded;
    const auto found = loaded.find(path);
    Sound sound;
    if (found != loaded.end()) {
        sound.data = found->second;
        return sound;
    }
    if (Assets::IsName(path))
        for (const auto& folder : {Assets::Folder() / "sounds", Assets::Folder().parent_path() / "made" / "sounds"}) {
            auto file = folder / (std::string(path) + ".wav");
            std::ifstream wav(file, std::ios::binary);
            double length = LengthOfWav(wav);
            if (!wav.is_open()) {
                // This changes `file` itself, so the data below names the file that was measured.
                std::ifstream ogg(file.replace_extension("ogg"), std::ios::binary);
                length = LengthOfOgg(ogg);
            }
            if (length <= 0) continue;
            sound.data = std::make_shared<Data>();
            sound.data->file = file;
            sound.data->length = length;
            sound.data->name = file.stem();
            std::replace(sound.data->name.begin(), sound.data->name.end(), '_', ' ');
            break;
        }
    loaded.emplace(path, sound.data);
    return sound;
}

const std::string& Sound::Name() const {
    static const std::string none;
    return data ? data->name : none;
}
double Sound::Length() const { return data ? data->length : 0; }

void BindField(Sound& field, const Binding& binding) {
    field = Sound::Load(binding.text);
    if (!field) throw std::runtime_error("no sound '" + std::string(binding.text) + "'");
}

void Sounds::Open() {
    if (opened) return;
    // The rate of the game's own sounds: they are played as they are.
    if (SDL_InitSubSystem(SDL_INIT_AUDIO) != 0 || Mix_OpenAudio(32000, AUDIO_S16SYS, 2, 1024) != 0)
        return Log::Info(std::string("no sound: ") + SDL_GetError());
    // Voice::owners has a place for each of these and is indexed by channel.
    Mix_AllocateChannels(channels);
    opened = true;
}

static void WarnOfSilence(const std::filesystem::path& file) { Log::Warning("can't play " + file.string() + ": " + SDL_GetError()); }

static Chunk LoadChunk(const std::filesystem::path& file) {
    // A shared_ptr calls its deleter for a null pointer too, hence the check.
    Chunk chunk(Mix_LoadWAV(file.c_str()), [](Mix_Chunk* loaded) {
        if (loaded) Mix_FreeChunk(loaded);
    });
    if (!chunk) WarnOfSilence(file);
    return chunk;
}

// The same, played faster or slower.
static Chunk Pitched(const Chunk& chunk, float pitch) {
    int rate = 0, sides = 0;
    uint16_t format = 0;
    SDL_AudioCVT change;
    if (!chunk || pitch == 1 || pitch <= 0 || !Mix_QuerySpec(&rate, &format, &sides) ||
        SDL_BuildAudioCVT(&change, format, static_cast<uint8_t>(sides), static_cast<int>(static_cast<float>(rate) * pitch), format,
                          static_cast<uint8_t>(sides), rate) <= 0)
        return chunk;
    // SDL converts in place and may need len_mult times the space on the way. Working on a copy
    // also leaves a kept chunk unchanged.
    auto samples = std::make_shared<std::vector<uint8_t>>(static_cast<size_t>(chunk->alen) * static_cast<size_t>(change.len_mult));
    std::memcpy(samples->data(), chunk->abuf, chunk->alen);
    change.buf = samples->data();
    change.len = static_cast<int>(chunk->alen);
    SDL_ConvertAudio(&change);
    // The mixer's chunk only points into the samples, so the deleter holds them for as long as the
    // chunk lives.
    return Chunk(Mix_QuickLoad_RAW(samples->data(), static_cast<uint32_t>(change.len_cvt)), [samples](Mix_Chunk* made) {
        if (made) Mix_FreeChunk(made);
    });
}

// What the device plays of a source: a short sound from memory, or a track that it reads from its file as it goes.
struct SoundSource::Voice {
    static inline std::array<const Voice*, channels> owners{};  // a channel that fell silent goes to the next who plays
    static inline const Voice* ownerOfTrack = nullptr;          // there is one track at a time
    double played = 0;                                          // counts where nothing is heard
    bool paused = false;
    Chunk chunk;
    int channel = -1;
    Mix_Music* track = nullptr;

    // Halts only a channel that is still its own, not one that another voice has taken over since.
    // The chunk is freed after this body, when the mixer no longer reads it.
    ~Voice() {
        if (track)
            Mix_FreeMusic(track);  // which halts it
        else if (IsHeard())
            Mix_HaltChannel(channel);
    }
    bool IsOnDevice() const { return track || channel >= 0; }
    // A paused sound still counts as heard, since the mixer reports it as playing.
    bool IsHeard() const {
        if (track) return ownerOfTrack == this && Mix_PlayingMusic();
        return channel >= 0 && owners.at(channel) == this && Mix_Playing(channel);
    }
    void SetVolume(float volume) const {
        const int level = static_cast<int>(std::lround(volume * MIX_MAX_VOLUME));
        if (IsHeard()) track ? Mix_VolumeMusic(level) : Mix_Volume(channel, level);
    }
    void Pause(bool value) {
        paused = value;
        if (!IsHeard()) return;
        if (track) return paused ? Mix_PauseMusic() : Mix_ResumeMusic();
        paused ? Mix_Pause(channel) : Mix_Resume(channel);
    }
    void Start(const Chunk& loaded, const SoundSource& source) {
        chunk = Pitched(loaded, source.pitch);
        if (!chunk) return;
        channel = Mix_PlayChannel(-1, chunk.get(), source.loop ? -1 : 0);
        // No channel was free: the voice stays off the device and just counts its time.
        if (channel < 0) return;
        owners.at(channel) = this;
        SetVolume(source.volume);
    }
    void StartTrack(const std::filesystem::path& file, const SoundSource& source) {
        track = Mix_LoadMUS(file.c_str());
        if (!track) return WarnOfSilence(file);
        ownerOfTrack = this;
        Mix_VolumeMusic(0);  // not a moment at the level of the last one
        Mix_PlayMusic(track, source.loop ? -1 : 0);
        // Works only now, because SetVolume does nothing until this voice owns the music and it
        // plays.
        SetVolume(source.volume);
    }
};

// Defined here, where Voice is complete, as unique_ptr needs that to delete it.
SoundSource::SoundSource() = default;
SoundSource::~SoundSource() = default;

void SoundSource::SetSound(const Sound& value) {
    if (sound == value) return;
    Stop();
    sound = value;
}

void SoundSource::SetVolume(float value) {
    value = std::clamp(value, 0.0f, 1.0f);
    if (volume == value) return;
    volume = value;
    if (voice) voice->SetVolume(volume);
}

void SoundSource::Play() {
    Stop();
    if (!sound) return;
    // Made before the device is checked, so that time passes without one.
    voice = std::make_unique<Voice>();
    if (!opened) return;
    Sound::Data& data = *sound.data;
    // At another pitch even a long sound is loaded as a whole, because Pitched needs its samples
    // in memory.
    if (data.length > longestLoaded && pitch == 1) return voice->StartTrack(data.file, *this);
    const Chunk chunk = data.kept ? data.kept : LoadChunk(data.file);
    if (data.length <= longestKept) data.kept = chunk;
    voice->Start(chunk, *this);
}
void SoundSource::Stop() { voice.reset(); }

bool SoundSource::IsPlaying() const {
    if (!voice) return false;
    if (voice->IsOnDevice()) return voice->IsHeard();
    // A sound of 3 seconds at pitch 2 ends after 1.5.
    return loop || voice->played < sound.Length() / pitch;
}

void SoundSource::OnUpdate() {
    if (!voice) return;
    // A long hitch counts as a tenth of a second at most.
    if (!voice->paused) voice->played += std::min(Frame::RealDelta(), 0.1);
    if (!IsPlaying()) Stop();
}
void SoundSource::OnDisable() { Stop(); }
void SoundSource::OnPause(bool paused) {
    if (voice) voice->Pause(paused);
}
