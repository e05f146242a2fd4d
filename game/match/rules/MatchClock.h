// The course of a match: its time, its situations, its goals. Game time runs only while a clip plays.
//
//     BeforeKickOff → Playing ⇄ Gap      Playing → HalfTime → Gap      Playing → FullTime → Done
//
// At most one next step waits at a time, so nothing can begin twice. The score and the list of goals go to the match cache.
#pragma once
#include "match/rules/MatchFigures.h"
#include "match/rules/Situations.h"
#include "match/rules/Timer.h"

// What the clock needs from whoever shows the match, and what it tells him.
class MatchStage {
public:
    enum class Cue {
        KickOffWhistle,
        FirstHalf,
        Running,  // play begins or goes on
        Standing,
        SituationOver,
        Drawn,       // the next clip begins in 1.5 s
        ClipBegins,  // from its start
        Minute,
        RivalActs,
        Score,
        Figures,
        BreakTime,
        BreakWhistle,
        BreakPopup,
        EndsChanged,  // the second half counts from here on, also if it is skipped
        SecondHalf,
        SecondHalfWhistle,
        FullTime,  // the result is final
        FinalWhistle,
        Done
    };
    virtual ~MatchStage() = default;
    virtual void OnCue(Cue cue) = 0;
    virtual double ClipProgress() = 0;                 // 1 at its end
    virtual std::pair<int, int> Strengths() = 0;       // of the user's side and the opponent's, now
    virtual int PlayerOn(bool userSide, int dot) = 0;  // his id
};

class MatchClock {
public:
    enum class Phase { BeforeKickOff, Playing, Gap, HalfTime, FullTime, Done };
    enum Reason { Popup = 1, Tutorial = 2 };

    // Begins the match cache's score, goals and figures anew.
    MatchClock(MatchStage& stage, RandomStream& chance);

    void Start();
    void Step(double seconds);  // of real time
    // While any reason holds, neither play nor the wait for it goes on. Half-time and full time take their course.
    void Hold(Reason reason);
    void Release(Reason reason);
    // These three do nothing in a phase where they make no sense.
    void StartSecondHalf();
    void SkipMatch();
    void SkipFirstHalf();
    // The clip's goal: false if it was counted before.
    bool BookGoal();
    // The figures are drawn, but never say less than what was seen. Corners are so few that each one seen is missed if it isn't added.
    void BookShot() { Book(&SideFigures::shots); }
    void BookCorner() { Add(IsUsers(_situation), &SideFigures::cornerKicks); }
    void BookOffside() { Add(IsUsers(_situation), &SideFigures::offsides); }
    void BookFoul() { Add(!IsUsers(_situation), &SideFigures::fouls); }  // by whoever defends

    Phase GetPhase() const { return phase; }
    bool IsHeld() const { return reasons != 0; }
    bool IsRunning() const { return phase == Phase::Playing && !IsHeld(); }
    bool IsSecondHalf() const { return _matchPeriod == MPeriod::SecondHalf; }
    bool IsUsers(const Situation& situation) const { return (situation.Type == Situation::Home) != IsSecondHalf(); }
    const Timer& Now() const { return _timer; }
    const Situation& Current() const { return _situation; }
    int ScorerDot() const { return _situation.IsScore < 0 || _situation.IsScore > 10 ? 10 : _situation.IsScore; }
    bool FollowsGoal() const { return followsGoal; }                                       // the situation drawn last
    bool IsCelebrating() const { return _start || (followsGoal && phase == Phase::Gap); }  // a goal, until the kick-off

    static constexpr int fullRate = 45;
    static constexpr float _speedScale = 2;  // clips run this much faster than the speed
    int _timeScale = fullRate;               // game seconds per second and unit of speed
    float _speedUp = 1.5f;

private:
    using Cue = MatchStage::Cue;
    using Action = void (MatchClock::*)();
    void After(double seconds, Action action);
    void Enter(Phase value);
    void ChangeReasons(int value);

    void KickOff();
    void CalculateTime(double seconds);
    void EndSituation();
    void DrawNext();
    void WhistleSecondHalf();
    void BeginClip();
    void WhistleBreak();
    void OpenBreak();
    void ChangeEnds();
    void Resume(double seconds);
    void Finish();
    void WhistleEnd();
    void End();

    void PreLoadSituation(bool home, bool start);
    std::pair<int, int> MeasureSides();
    void Book(int SideFigures::*figure);
    void Add(bool user, int SideFigures::*figure);
    void PassClip();
    void CalculateOnSkipMatchEvent();
    void StepFigures(int times);

    MatchStage& stage;
    RandomStream& chance;
    Phase phase = Phase::BeforeKickOff;
    int reasons = 0;
    Action next = nullptr;
    double wait = 0;

    Timer _timer;
    MPeriod _matchPeriod = MPeriod::FirstHalf;
    bool isEndOfPeriod = false;  // the situation in progress is the half's last
    Situation _situation;
    bool booked = false, followsGoal = false, opensHalf = false;
    bool _home = false, _start = false;  // the next draw is a kick-off, and from which list
    std::array<int, 3> rivalMinutes;
    float sinceFigures = 0;
    SideFigures usersSeen, opponentsSeen;  // in the clips
};
