/*
 * Steps a MatchClock once per frame and serves as its stage. The clock reports through OnCue,
 * which passes each event on to the page, the situations, the popups or the sounds, and it gets
 * clip progress, strengths and player ids from the other overrides. In the other direction,
 * buttons, popups and clips call the public methods, which hold, speed up, skip or book on the
 * clock. The clock exists from OnCreate on, and DoStart sets it going once the page has finished
 * its opening.
 */
#include "match/live/MatchTimer.h"

#include "base/Random.h"
#include "data/missions/MainMissionRepository.h"
#include "match/MatchScreen.h"
#include "match/board/ControlBoardManager.h"
#include "match/live/ClockFace.h"
#include "match/live/NewInMatchScreen.h"
#include "match/live/NoticePopup.h"
#include "match/live/SituationsManager.h"
#include "match/live/SoundMatch.h"
#include "match/popups/PopupMatchController.h"
#include "motion/Animator.h"
#include "scene/Frame.h"
#include "services/Device.h"
#include "state/session/EventHubs.h"

COMPONENT(MatchTimer, Component, FIELDS(tmpTimer, animMatch) HANDLERS(ClickSpeedUp, HoldForTutorial, StartMatchSkipInTutorial))

// Silence lasts: no next track begins by itself.
static void SetMusicPlaying(bool playing) {
    if (!SoundMaster::Instance) return;
    SoundMaster::Instance->checkMatch = playing;
    playing ? SoundMaster::Instance->PlayCurrentMusic() : SoundMaster::Instance->StopMusic();
}

void MatchTimer::OnCreate() {
    page = Find<NewInMatchScreen>();
    situations = Find<SituationsManager>();
    // Must come before ApplySpeed, which reads the clock; Clock() throws while the optional is
    // still empty.
    clock.emplace(static_cast<MatchStage&>(*this), Random("match"));
    ApplySpeed();
}

void MatchTimer::OnUpdate() {
    clock->Step(Frame::Delta());
    tmpTimer->Show(clock->Now().Text());
    Device::KeepScreenLit(clock->GetPhase() < MatchClock::Phase::HalfTime && !clock->IsHeld());
}

void MatchTimer::OnDisable() { Device::KeepScreenLit(false); }

void MatchTimer::DoStart() {
    if (SoundMaster::Instance) SoundMaster::Instance->PlayMusicMatch();
    clock->Start();
}

void MatchTimer::ClickSpeedUp() {
    // Toggles between two rates: anything below 2 becomes 2, and 2 becomes 1.5.
    clock->_speedUp = clock->_speedUp < 2 ? 2 : 1.5f;
    ApplySpeed();
}

// A clock that stands still gives speed 0, so the clip freezes where it is and goes on from there
// later.
void MatchTimer::ApplySpeed() { animMatch->SetSpeed(clock->IsRunning() ? clock->_speedUp * MatchClock::_speedScale : 0); }

void MatchTimer::SkipMatch() {
    // Closing the card also puts the time scale back to the full rate, so the skip doesn't start
    // from the crawl of a goal.
    situations->HideGoal();  // its score won't hold
    clock->SkipMatch();
}

void MatchTimer::Hold(MatchClock::Reason reason, bool held) {
    held ? clock->Hold(reason) : clock->Release(reason);
    // Asks the clock instead of using held, because a popup and the tutorial can hold it at once
    // and releasing one may leave the other. From HalfTime on the music is left alone, so closing
    // a popup in the break doesn't end the silence that came with the whistle.
    if (clock->GetPhase() < MatchClock::Phase::HalfTime) SetMusicPlaying(!clock->IsHeld());
}

void MatchTimer::ActivePlayerGoal() {
    // A goal that the clock doesn't book gets no card and no slow motion. Otherwise the clock
    // crawls at scale 1 until PlayerGoal::Close calls SetTimeScale.
    if (!clock->BookGoal()) return;
    clock->_timeScale = 1;
    situations->ActivePlayerGoal(clock->IsUsers(clock->Current()), clock->ScorerDot(), clock->Now().MinuteText(clock->IsSecondHalf()));
}

void MatchTimer::ShowPopupNotice() {
    // Fouls, corners and offsides also go into the figures; the other numbers, such as 2 for the
    // side-line, are merely shown.
    const int notice = clock->Current().TypeNotice;
    if (notice == NoticePopup::Foul) clock->BookFoul();
    if (notice == NoticePopup::CornerKick) clock->BookCorner();
    if (notice == NoticePopup::Offside) clock->BookOffside();
    situations->ActiveNoticePopup(notice);
}

double MatchTimer::ClipProgress() { return animMatch->NormalizedTime(); }

std::pair<int, int> MatchTimer::Strengths() { return situations->MeasureStrengths(); }

int MatchTimer::PlayerOn(bool userSide, int dot) { return situations->PlayerOn(userSide, dot).id; }

void MatchTimer::OnCue(Cue cue) {
    switch (cue) {
        case Cue::KickOffWhistle:
            SoundMatch::Play(ESoundType::CoiMoMan);
            return situations->ActiveNoticePopup(NoticePopup::Start);
        case Cue::FirstHalf:
            return StartFirstHalfEvent();
        case Cue::Running:
        case Cue::Standing:
            // Serves both cues, since ApplySpeed finds out for itself whether the clock runs.
            return ApplySpeed();
        case Cue::SituationOver:
            return SoundMatch::Play(ESoundType::CoiSituation);
        case Cue::Drawn:
            // After a goal the wipe has to start first: it hides the pitch while TakePlaces makes
            // the dots jump instead of glide.
            if (clock->FollowsGoal()) page->ShowIntro();
            return situations->TakePlaces(*animMatch->Find(clock->Current().ClipName()), clock->FollowsGoal());
        case Cue::ClipBegins:
            // Glides that are still under way would pull the dots against the clip's own
            // positions.
            situations->StopGliding();
            return animMatch->Play(clock->Current().ClipName());
        case Cue::Minute:
            situations->ShowStamina();
            return CheckStepTutorial();
        case Cue::RivalActs:
            return ControlBoardManager::Instance->ShowRandomEffectOther();
        case Cue::Score:
            return page->ShowScore();
        case Cue::Figures:
            return page->ShowFigures();
        case Cue::BreakTime:
            return page->BreakTime();
        case Cue::BreakWhistle:
            SetMusicPlaying(false);
            SoundMatch::Play(ESoundType::CoiBreak);
            return situations->ActiveNoticePopup(NoticePopup::HalfTime);
        case Cue::BreakPopup:
            return PopupMatchController::Instance->OpenBreakTime();
        case Cue::EndsChanged:
            return CountHalf();
        case Cue::SecondHalf:
            return BeginSecondHalf();
        case Cue::SecondHalfWhistle:
            return SoundMatch::Play(ESoundType::CoiMoMan);
        case Cue::FullTime:
            return FinishMatchEvent();
        case Cue::FinalWhistle:
            SetMusicPlaying(false);
            if (SoundMaster::Instance) SoundMaster::Instance->StopAllClip(true);
            SoundMatch::Play(ESoundType::CoiEndMatch);
            return situations->ActiveNoticePopup(NoticePopup::FullTime);
        case Cue::Done:
            MatchScreen::Instance->ShowScreen();
            if (MatchEventManager::Instance) MatchEventManager::Instance->EndMatch();
    }
}

// Adds one for a half: the first by way of StartFirstHalfEvent, the second on Cue::EndsChanged.
void MatchTimer::CountHalf() { MainMissionRepository::UpdateListMissionsByType(MainMissions::Halves, 1); }

void MatchTimer::StartFirstHalfEvent() {
    CountHalf();
    ControlBoardManager::Instance->ShowOnStartGame();
    MatchScreen::Instance->Teach(MatchScreen::Lesson::KickOff);
}

void MatchTimer::CheckStepTutorial() {
    if (!clock->IsSecondHalf()) return;
    // Tests for the exact minute, so a lesson comes up only if Cue::Minute arrives while the clock
    // shows 55 or 70.
    if (GetTimeMin() == 55) MatchScreen::Instance->Teach(MatchScreen::Lesson::Strategy);
    if (GetTimeMin() == 70) MatchScreen::Instance->Teach(MatchScreen::Lesson::Substitution);
}

void MatchTimer::BeginSecondHalf() {
    PopupMatchController::Instance->NextToSecondHalf();
    situations->ActiveNoticePopup(NoticePopup::SecondHalf);
    // SetStart has to precede UpdateSecondHalf. It places the dots by the lists of the first half;
    // the swap then hands the user the dots on the right. Swapped first, his team would line up on
    // the left again.
    situations->SetStart();
    situations->UpdateSecondHalf();
    page->SecondHalf();
    SetMusicPlaying(true);
}

void MatchTimer::FinishMatchEvent() {
    PopupMatchController::Instance->CloseAll();
    situations->StopGliding();
    page->EndTime();
    MatchScreen::Instance->FullTime(GetCurrentTime());
}
