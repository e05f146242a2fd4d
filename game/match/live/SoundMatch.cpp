/*
 * Turns events of the clips into sounds, and passes goals, shots, notices and the ball on to the
 * match timer or the pitch.
 */
#include "match/live/SoundMatch.h"

#include "match/live/MatchTimer.h"
#include "match/live/SituationsManager.h"

COMPONENT(SoundMatch, Component,
          HANDLERS(SoundPass, SoundGoal, SoundNotGoal, SoundFreeKick, SoundTouch, SoundShot, SoundBreak, SoundCollide, SoundPhamLoi,
                   ShowNotice, OnBall))

void SoundMatch::Play(ESoundType sound) {
    // Without a sound master nothing plays, and the handlers still do the rest of their work.
    if (SoundMaster::Instance) SoundMaster::Instance->PlaySoundByEnum(sound);
}

void SoundMatch::SoundGoal() {
    Play(ESoundType::Goal);
    MatchTimer::Instance->ActivePlayerGoal();
}

void SoundMatch::SoundShot() {
    Play(ESoundType::Shot);
    MatchTimer::Instance->BookShot();
}

void SoundMatch::ShowNotice() { MatchTimer::Instance->ShowPopupNotice(); }

void SoundMatch::OnBall(const std::string& dot) { SituationsManager::Instance->GiveBall(dot); }
