// Runs the match clock on the live page, and turns what it tells into sounds, notices and clips.
#pragma once
#include "match/rules/MatchClock.h"
#include "scene/Component.h"

class Animator;
class ClockFace;
class NewInMatchScreen;
class SituationsManager;
struct MatchMoment;

class MatchTimer : public Component, private MatchStage {
public:
    static inline Ref<MatchTimer> Instance;
    // Before the live page is shown it is minute 0 of the first half.
    static int GetTimeMin() { return Instance ? Instance->Clock().Now().Minute() : 0; }
    static bool IsSecondHalf() { return Instance && Instance->Clock().IsSecondHalf(); }
    static std::string GetCurrentTime() { return (Instance ? Instance->Clock().Now() : Timer()).Text(); }
    const MatchClock& Clock() const { return clock.value(); }

    void DoStart();
    void ClickSpeedUp();
    void PauseMatch() { Hold(MatchClock::Popup, true); }
    void ResumeMatch() { Hold(MatchClock::Popup, false); }
    void HoldForTutorial(bool held) { Hold(MatchClock::Tutorial, held); }
    void StartSecondHalfEvent() { clock->StartSecondHalf(); }
    void SkipMatch();
    void StartMatchSkipInTutorial() { clock->SkipFirstHalf(); }

    // What a clip calls for.
    void ActivePlayerGoal();
    void BookShot() { clock->BookShot(); }
    void ShowPopupNotice();
    void SetTimeScale() { clock->_timeScale = MatchClock::fullRate; }  // after the goal card

private:
    void OnCreate() override;
    void OnUpdate() override;
    void OnDisable() override;
    void OnCue(Cue cue) override;
    double ClipProgress() override;
    std::pair<int, int> Strengths() override;
    int PlayerOn(bool userSide, int dot) override;

    void Hold(MatchClock::Reason reason, bool held);
    void ApplySpeed();
    static void CountHalf();
    void StartFirstHalfEvent();
    void CheckStepTutorial();
    void BeginSecondHalf();
    void FinishMatchEvent();

    Ref<ClockFace> tmpTimer;
    Ref<Animator> animMatch;
    Ref<NewInMatchScreen> page;
    Ref<SituationsManager> situations;
    std::optional<MatchClock> clock;
    REFLECTED
};
