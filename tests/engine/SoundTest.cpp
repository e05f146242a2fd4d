/*
 * Plays sounds with and without an open audio device and checks when a source counts as playing. A
 * Tone writes a silent WAV file, Sound::Load finds it by name, and a SoundSource on a fresh object
 * plays it while the test steps frames. Sounding holds the steps that both kinds of run share; its
 * argument is the real time slept before a frame. Tests with a device choose the dummy driver
 * before Sounds::Open.
 */
#include <doctest/doctest.h>
#include <unistd.h>

#include <fstream>
#include <thread>

#include "base/Assets.h"
#include "media/Sound.h"
#include "scene/Frame.h"
#include "tests/fixtures/Heap.h"

// A made sound beside the program, gone with the test.
struct Tone {
    std::filesystem::path file;
    Tone(const std::string& name, double seconds) : file(Assets::Folder().parent_path() / "made" / "sounds" / (name + ".wav")) {
        // One channel of 16-bit samples at 8000 a second takes two bytes a sample, so half a
        // second gives 4000 samples and 8000 bytes.
        const auto size = static_cast<uint32_t>(seconds * 8000) * 2;
        std::filesystem::create_directories(file.parent_path());
        std::ofstream out(file, std::ios::binary);
        // Writes the lowest bytes of the value as they lie in memory, which gives the order WAV
        // needs on a little-endian machine.
        const auto number = [&](uint32_t value, int bytes) { out.write(reinterpret_cast<const char*>(&value), bytes); };
        out << "RIFF", number(36 + size, 4), out << "WAVEfmt ", number(16, 4), number(1, 2), number(1, 2), number(8000, 4);
        number(16000, 4), number(2, 2), number(16, 2), out << "data", number(size, 4), out << std::string(size, '\0');
    }
    ~Tone() { std::filesystem::remove(file); }
};

// With a device the sleep matches the 0.1 seconds of a step, so real and stepped time stay
// together. Without one, only the steps count.
static void Sounding(std::chrono::milliseconds frame) {
    const std::string name = "test_tone_" + std::to_string(getpid());
    const Tone tone(name, 0.5);
    const Sound sound = Sound::Load(name);
    REQUIRE(sound);
    CHECK(sound.Length() == 0.5);
    CHECK(sound.Name().starts_with("test tone "));
    auto source = Object::Create("source", &Object::Root())->Add<SoundSource>();
    source->Play();
    CHECK_FALSE(source->IsPlaying());
    source->SetVolume(7);
    CHECK(source->Volume() == 1);
    source->SetSound(sound);
    source->Play();
    const auto pass = [frame](int frames) {
        for (int i = 0; i < frames; ++i) {
            std::this_thread::sleep_for(frame);
            Frame::Step(0.1);
        }
    };
    // Three steps reach 0.3 of 0.5 seconds. The five paused ones add nothing, and the next five
    // carry the track past its end.
    pass(3);
    CHECK(source->IsPlaying());
    App::Pause(true);
    pass(5);
    CHECK(source->IsPlaying());
    App::Pause(false);
    pass(5);
    CHECK_FALSE(source->IsPlaying());
    // At double pitch a round takes 0.25 seconds, so eight steps would have ended a track that
    // doesn't loop.
    source->SetLoop(true);
    source->SetPitch(2);
    source->Play();
    pass(8);
    CHECK(source->IsPlaying());
    source->object().SetActive(false);
    CHECK_FALSE(source->IsPlaying());
}

TEST_CASE("a track ends where nothing can be heard") {
    Sounding(std::chrono::milliseconds(0));
    CHECK_FALSE(Sound::Load("absent"));
    CHECK_FALSE(Sound::Load("../assets"));
}

TEST_CASE("a track ends on a device") {
    setenv("SDL_AUDIODRIVER", "dummy", 1);
    Sounds::Open();
    Sounding(std::chrono::milliseconds(100));
}

TEST_CASE("a long track is read as it plays, and gives way to the next") {
    setenv("SDL_AUDIODRIVER", "dummy", 1);
    Sounds::Open();
    const std::string name = "long_tone_" + std::to_string(getpid());
    const Tone tone(name, 30);
    const double before = AllocatedMegabytes();
    std::vector<Ref<SoundSource>> sources;
    for (int i = 0; i < 2; ++i) {
        const auto source = sources.emplace_back(Object::Create("source", &Object::Root())->Add<SoundSource>());
        source->SetSound(Sound::Load(name));
        source->Play();
        std::this_thread::sleep_for(std::chrono::milliseconds(100));
        Frame::Step(0.1);
        CHECK(source->IsPlaying());
        CHECK(AllocatedMegabytes() - before < 1);
    }
    // The first track still had most of its 30 seconds left, so it was the second Play that ended
    // it.
    CHECK_FALSE(sources[0]->IsPlaying());
    App::Pause(true);
    Frame::Step(0.1);
    CHECK(sources[1]->IsPlaying());
    sources[1]->Stop();
}

TEST_CASE("music is packed, and has its length all the same") {
    setenv("SDL_AUDIODRIVER", "dummy", 1);
    Sounds::Open();
    const Sound music = Sound::Load("music/Golden_Hour");
    REQUIRE(music);
    // The tolerance is relative, here about one and a half seconds either way.
    CHECK(music.Length() == doctest::Approx(77).epsilon(0.02));
    const auto source = Object::Create("source", &Object::Root())->Add<SoundSource>();
    source->SetSound(music);
    source->Play();
    Frame::Step(0.1);
    CHECK(source->IsPlaying());
}
