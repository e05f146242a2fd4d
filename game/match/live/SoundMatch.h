/*
 * The plain handlers only hand their sound to Play. A goal and a shot also tell the match timer,
 * and the last two handlers make no sound.
 */
#pragma once
#include "scene/Component.h"
#include "shell/sound/SoundMaster.h"

// What the events of the pitch's clips call.
class SoundMatch : public Component {
public:
    void SoundPass() { Play(ESoundType::Pass); }
    void SoundGoal();
    void SoundNotGoal() { Play(ESoundType::NotGoal); }
    void SoundFreeKick() { Play(ESoundType::FreeKick); }
    void SoundTouch() { Play(ESoundType::Touch); }
    void SoundShot();
    void SoundBreak() { Play(ESoundType::BreakBall); }
    void SoundCollide() { Play(ESoundType::Collide); }
    void SoundPhamLoi() { Play(ESoundType::PhamLoi); }
    void ShowNotice();
    void OnBall(const std::string& dot);

    // Static, so a match sound can be played without a SoundMatch at hand.
    static void Play(ESoundType sound);
    REFLECTED
};
