#include "match/live/SoundMatch.h"

#include "match/live/MatchTimer.h"

COMPONENT(SoundMatch, Component,
          HANDLERS(SoundPass, SoundGoal, SoundNotGoal, SoundFreeKick, SoundTouch, SoundShot, SoundBreak, SoundCollide, SoundPhamLoi,
                   ShowNotice))

void SoundMatch::Play(ESoundType sound) {
    if (SoundMaster::Instance) SoundMaster::Instance->PlaySoundByEnum(sound);
}

void SoundMatch::SoundGoal() {
    Play(ESoundType::Goal);
    MatchTimer::Instance->ActivePlayerGoal();
}

void SoundMatch::ShowNotice() { MatchTimer::Instance->ShowPopupNotice(); }
