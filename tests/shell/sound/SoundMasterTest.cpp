/*
 * Drives SoundMaster with hand-stepped frames and reads its state back from the sound sources
 * below its object and from the stored preferences. Master() makes one and runs a frame; after
 * that, time passes through Frame::Step(), so fades and the ends of sounds come at known steps.
 * The music has a source of its own, while effects come and go as further ones, which lets the
 * helpers tell them apart. Tests that stop the music clear checkMatch first, because with it set
 * the master picks music by itself.
 */
#include <doctest/doctest.h>

#include "scene/Frame.h"
#include "shell/settings/AudioController.h"
#include "shell/sound/SoundMaster.h"
#include "state/session/LocalCachingMatch.h"
#include "ui/Layout.h"

static Ref<SoundSource> Music() { return SoundMaster::Instance->object().FindChild("music")->Find<SoundSource>(); }
static size_t Effects() {
    std::vector<Ref<SoundSource>> sources;
    SoundMaster::Instance->object().FindAll(sources);
    // Leaves out the one source that belongs to the music, so that one must exist.
    return sources.size() - 1;
}
static void Seconds_(double seconds) {
    for (int i = 0; i < std::lround(seconds * 10); ++i) Frame::Step(0.1);
}
static SoundMaster& Master() {
    Object::Create("sounds", &Object::Root())->Add<SoundMaster>();
    Frame::Step(0.1);
    return *SoundMaster::Instance;
}

TEST_CASE("a first run stores full levels and plays menu music without an end") {
    SoundMaster& master = Master();
    CHECK(Preferences::GetInt("mk_soundon") == 1);
    CHECK(Preferences::GetInt("mk_musicon") == 1);
    CHECK(Preferences::GetFloat("mk_soundvolume") == 1);
    CHECK(Preferences::GetFloat("mk_musicvalue") == 1);
    CHECK_FALSE(Preferences::Has("mk_vibrationon"));
    master.SetVibration(false);
    CHECK(Preferences::GetInt("mk_vibrationon", -1) == 0);
    REQUIRE(master.currentMusic);
    CHECK(master.currentMusic.Name() != "Quick Thinking");
    CHECK(Music()->Volume() == 0);
    Seconds_(1.2);
    CHECK(Music()->Volume() == doctest::Approx(0.2));
    // Waits a whole track's length longer, so the music must have gone on past its end.
    Seconds_(master.currentMusic.Length());
    CHECK(Music()->IsPlaying());

    // 15 is held to the top of the range, 1.
    master.SetMusic(15.0f);
    CHECK(Preferences::GetFloat("mk_musicvalue") == 1);
    master.checkMatch = false;
    // Switching off fades the music: after 0.5 seconds it still plays, but more quietly, and after
    // 1.5 it has stopped.
    master.SetMusic(false);
    Seconds_(0.5);
    CHECK(Music()->IsPlaying());
    CHECK(Music()->Volume() < 0.2f);
    Seconds_(1);
    CHECK_FALSE(Music()->IsPlaying());
    master.SetMusic(true);
    CHECK(Music()->IsPlaying());
    CHECK(Music()->Volume() == 0);
}

TEST_CASE("a match has its own music and the mini game only follows music that plays") {
    SoundMaster& master = Master();
    master.PlayMiniGame();
    CHECK(Music()->GetSound().Name() == "Quick Thinking");
    master.checkMatch = false;
    master.StopMusic();
    Seconds_(1.2);
    CHECK_FALSE(Music()->IsPlaying());
    master.PlayMiniGame();
    CHECK(Music()->GetSound().Name() != "Quick Thinking");

    LocalCachingMatch::InMatch = 2;
    master.StopAllClip(true);
    Seconds_(1.2);
    master.checkMatch = true;
    Seconds_(0.2);
    const std::string track = Music()->GetSound().Name();
    CHECK((track == "Home End" || track == "Under the Lights"));
}

TEST_CASE("ten effects play at once and the eleventh is dropped with its action") {
    SoundMaster& master = Master();
    int ended = 0;
    for (int i = 0; i < 11; ++i)
        master.SoundClick(
            0, [&] { ++ended; }, UiSound::Click);
    CHECK(Effects() == 10);
    Seconds_(1);
    CHECK(ended == 10);
    CHECK(Effects() == 0);
    master.SoundClick(
        0, [&] { ++ended; }, UiSound(9));  // has no sound, but an end
    // No frame has run since the call, so the action was called within SoundClick() itself.
    CHECK(ended == 11);
    master.SetVolume(0.05f);
    SoundMaster::SoundClick(UiSound::BigReward);
    CHECK(master.object().FindChild("sound")->Find<SoundSource>()->Volume() == doctest::Approx(0.5));
    master.StopAllClip(false);
    Seconds_(0.1);
    CHECK(Effects() == 0);
    master.SetSound(false);
    SoundMaster::SoundClick(UiSound::BigReward);
    CHECK(Effects() == 0);
}

TEST_CASE("a button and what it opens click once") {
    Master();
    // Three calls within one frame make one sound, and the next frame adds a second while the
    // first still plays. Below, Click and Reward are different sounds and both count, 2 + 2 = 4.
    for (const int expected : {1, 2}) {
        for (int times = 0; times < 3; ++times) SoundMaster::SoundClick();
        CHECK(Effects() == expected);
        Frame::Step(0.01);
    }
    for (const UiSound sound : {UiSound::Click, UiSound::Reward}) SoundMaster::SoundClick(sound);
    CHECK(Effects() == 4);
}

TEST_CASE("a muted channel comes back with its old level") {
    SoundMaster& master = Master();
    auto panel = Layout::Instantiate("shell/settings/AudioPanel", &Object::Root());
    const auto controller = panel->FindBelow<AudioController>();
    std::vector<Ref<Slider>> sliders;
    panel->FindAll(sliders);
    REQUIRE(sliders.size() == 2);
    sliders[0]->SetValue(0.4f);
    Seconds_(0.2);
    CHECK(master.SoundValue == 0.4f);
    controller->ClickButton(0);
    Seconds_(0.2);
    CHECK_FALSE(master.SoundOn);
    CHECK(master.SoundValue == 0);
    CHECK(sliders[0]->Value() == 0);
    // Moving the slider of a muted channel switches it on again at the remembered 0.4; the 0.9 is
    // dropped.
    sliders[0]->SetValue(0.9f);
    Seconds_(0.2);
    CHECK(master.SoundOn);
    CHECK(master.SoundValue == 0.4f);
    CHECK(sliders[0]->Value() == 0.4f);
    CHECK(master.MusicOn);

    // The old level goes with the panel. The new panel finds a muted channel at 0 and brings it
    // back at 1.
    controller->ClickButton(0);
    Seconds_(0.2);
    panel->Destroy();
    panel = Layout::Instantiate("shell/settings/AudioPanel", &Object::Root());  // as after a restart
    Seconds_(0.2);
    CHECK_FALSE(master.SoundOn);
    panel->FindBelow<AudioController>()->ClickButton(0);
    Seconds_(0.2);
    CHECK(master.SoundOn);
    CHECK(master.SoundValue == 1);
}
