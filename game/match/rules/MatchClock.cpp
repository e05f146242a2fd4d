/*
 * Runs a match as a chain of short steps, driven by Step with real time. While a clip plays, game
 * time advances; once it is over, EndSituation either ends the half or has DrawNext pick the next
 * situation after a short wait. A waiting step is a method stored by After and called by Step, and
 * Enter drops whatever was waiting, so a new phase is entered before its next step is stored.
 * Skipping books and draws situations with the same methods, but in a loop that waits for no clip.
 */
#include "match/rules/MatchClock.h"

#include "base/Random.h"
#include "state/session/LocalCachingMatch.h"

// A clip counts as over at 97 percent, so its very end need not be hit by a step.
constexpr double clipCut = 0.97;
// Bounds both skip loops, so that they end even if the clips drawn take no time.
constexpr int mostSkipped = 101;

// The minutes in which the rival acts are drawn once, one from each range; CalculateTime compares
// them with the clock.
MatchClock::MatchClock(MatchStage& stage, RandomStream& chance)
    : stage(stage),
      chance(chance),
      _situation(Situations::Opening()),
      rivalMinutes{chance.Between(25, 34), chance.Between(60, 74), chance.Between(80, 84)} {
    LocalCachingMatch::IsHome = true;
    LocalCachingMatch::scoreMatch = {};
    LocalCachingMatch::ListGoals.clear();
    LocalCachingMatch::ListPlayerGoals.clear();
    MatchFigures::Current() = {};
}

void MatchClock::After(double seconds, Action action) {
    wait = seconds;
    next = action;
}

// Running depends on phase and reasons together, so a cue goes out only if play really starts or
// stops. Entering Playing while a popup holds gives none until the release.
void MatchClock::Enter(Phase value) {
    const bool ran = IsRunning();
    phase = value;
    next = nullptr;
    if (IsRunning() != ran) stage.OnCue(ran ? Cue::Standing : Cue::Running);
}

// Reasons are bits: with Popup (1) and Tutorial (2) both set, releasing the popup leaves 2, and
// the match stays held.
void MatchClock::ChangeReasons(int value) {
    const bool ran = IsRunning();
    reasons = value;
    if (IsRunning() != ran) stage.OnCue(ran ? Cue::Standing : Cue::Running);
}
void MatchClock::Hold(Reason reason) { ChangeReasons(reasons | reason); }
void MatchClock::Release(Reason reason) { ChangeReasons(reasons & ~reason); }

void MatchClock::Start() {
    // If a step is already waiting, the whistle has blown, and a second call must not begin the
    // 1.5 seconds again.
    if (phase != Phase::BeforeKickOff || next) return;
    stage.OnCue(Cue::KickOffWhistle);
    After(1.5, &MatchClock::KickOff);
}

void MatchClock::KickOff() {
    // Sets HomeIsGreater before the first figures are drawn. The strengths themselves aren't
    // needed, as the opening situation is already there.
    MeasureSides();
    Enter(Phase::Playing);
    stage.OnCue(Cue::FirstHalf);
}

void MatchClock::Step(double seconds) {
    if (IsHeld() && phase != Phase::HalfTime && phase != Phase::FullTime) return;
    if (phase == Phase::Playing) {
        // The clip's last step still counts as game time before the situation ends, so a half that
        // runs out in this very step ends now and not one clip later.
        const bool isOver = stage.ClipProgress() >= clipCut;
        CalculateTime(seconds);
        if (isOver) EndSituation();
    } else if (next && (wait -= seconds) <= 0)
        (this->*std::exchange(next, nullptr))();
}

void MatchClock::CalculateTime(double seconds) {
    if ((sinceFigures += static_cast<float>(seconds)) >= 5) {
        sinceFigures = 0;
        StepFigures(1);
    }
    // At the default 1.5 times 45, a real second is 67.5 game seconds. Small amounts gather in Mil
    // and move to Sec once they exceed 1.
    _timer.Mil += _speedUp * static_cast<float>(seconds) * static_cast<float>(_timeScale);
    if (_timer.Mil > 1) _timer.Sec += std::exchange(_timer.Mil, 0);
    if (_timer.Sec > 59) {
        _timer.Min += 1;
        _timer.Sec = 0;
        if (std::ranges::count(rivalMinutes, _timer.Minute())) stage.OnCue(Cue::RivalActs);
        stage.OnCue(Cue::Minute);
    }
    // This only marks the half as running out. The clip plays to its end, and EndSituation then
    // acts on the mark.
    if (_timer.IsOver({IsSecondHalf() ? 90.0 : 45.0})) isEndOfPeriod = true;
}

void MatchClock::EndSituation() {
    if (isEndOfPeriod && IsSecondHalf()) return Finish();
    if (isEndOfPeriod) {
        Enter(Phase::HalfTime);
        stage.OnCue(Cue::BreakTime);
        return After(1, &MatchClock::WhistleBreak);
    }
    Enter(Phase::Gap);
    stage.OnCue(Cue::SituationOver);
    After(_situation.IsGoal() ? 1.75 : 0.25, &MatchClock::DrawNext);
}

void MatchClock::DrawNext() {
    // Has to be read before the draw replaces the situation. The kick-off of the second half
    // follows no goal, even if the first half ended with one.
    followsGoal = _situation.IsGoal() && !opensHalf;
    PreLoadSituation(std::exchange(_home, false), std::exchange(_start, false));
    stage.OnCue(Cue::Drawn);
    After(1.5, std::exchange(opensHalf, false) ? &MatchClock::WhistleSecondHalf : &MatchClock::BeginClip);
}

void MatchClock::PreLoadSituation(bool home, bool start) {
    booked = false;
    if (start) {
        _situation = Situations::KickOff(home, chance);
        return;
    }
    // Strengths are asked anew for each draw, so a change in the line-up counts from the next
    // situation on.
    const auto [user, opponent] = MeasureSides();
    _situation = Situations::Draw(user, opponent, !IsSecondHalf(), chance);
}

// The stronger one gets the better figures from now on.
std::pair<int, int> MatchClock::MeasureSides() {
    const auto strengths = stage.Strengths();
    LocalCachingMatch::HomeIsGreater = strengths.first >= strengths.second;
    return strengths;
}

void MatchClock::WhistleSecondHalf() {
    stage.OnCue(Cue::SecondHalfWhistle);
    After(1.5, &MatchClock::BeginClip);
}

void MatchClock::BeginClip() {
    stage.OnCue(Cue::ClipBegins);
    Enter(Phase::Playing);
}

static SideFigures& FiguresOf(bool user) { return user ? MatchFigures::Current().home : MatchFigures::Current().away; }

bool MatchClock::BookGoal() {
    if (std::exchange(booked, true)) return false;
    const bool user = IsUsers(_situation);
    const int goals = ++(user ? LocalCachingMatch::scoreMatch.homeScore : LocalCachingMatch::scoreMatch.awayScore);
    SideFigures& figures = FiguresOf(user);
    // A goal is also a shot on target and a shot: if 2 of them are shown when the third goal
    // falls, the figure rises to 3.
    figures.shotsOnTarget = std::max(figures.shotsOnTarget, goals);
    figures.shots = std::max(figures.shots, goals);
    LocalCachingMatch::ListGoals.push_back({_timer.MinuteText(IsSecondHalf()), stage.PlayerOn(user, ScorerDot()), user});
    _home = _situation.Type != Situation::Home;  // whoever conceded kicks off
    _start = true;
    stage.OnCue(Cue::Score);
    stage.OnCue(Cue::Figures);
    return true;
}

void MatchClock::Book(int SideFigures::*figure) {
    const bool user = IsUsers(_situation);
    SideFigures &shown = FiguresOf(user), &seen = user ? usersSeen : opponentsSeen;
    seen.*figure += 1;
    // With 4 shots shown, the third one seen changes nothing, while the fifth raises the figure to
    // 5.
    shown.*figure = std::max(shown.*figure, seen.*figure);
    stage.OnCue(Cue::Figures);
}

void MatchClock::Add(bool user, int SideFigures::*figure) {
    FiguresOf(user).*figure += 1;
    stage.OnCue(Cue::Figures);
}

void MatchClock::WhistleBreak() {
    stage.OnCue(Cue::BreakWhistle);
    After(2, &MatchClock::OpenBreak);
}

void MatchClock::OpenBreak() { stage.OnCue(Cue::BreakPopup); }

void MatchClock::StartSecondHalf() {
    // Until the break popup has been cued a step is still waiting, and the call is ignored.
    if (phase == Phase::HalfTime && !next) Resume(0.25);
}

void MatchClock::ChangeEnds() {
    // From here on IsUsers reads the types the other way round: a Home situation is now the
    // opponent's.
    _matchPeriod = MPeriod::SecondHalf;
    LocalCachingMatch::IsHome = false;
    isEndOfPeriod = false;
    stage.OnCue(Cue::EndsChanged);
}

void MatchClock::Resume(double seconds) {
    ChangeEnds();
    _timer = {45};
    // The first draw is a kick-off from the Home list, which belongs to the opponent after the
    // change of ends.
    _home = _start = opensHalf = true;
    Enter(Phase::Gap);
    stage.OnCue(Cue::SecondHalf);
    After(seconds, &MatchClock::DrawNext);
}

void MatchClock::Finish() {
    LocalCachingMatch::IsHome = true;
    Enter(Phase::FullTime);
    After(2, &MatchClock::WhistleEnd);
    stage.OnCue(Cue::FullTime);
}

void MatchClock::WhistleEnd() {
    After(3, &MatchClock::End);
    stage.OnCue(Cue::FinalWhistle);
}

void MatchClock::End() {
    Enter(Phase::Done);
    stage.OnCue(Cue::Done);
}

void MatchClock::StepFigures(int times) {
    for (int i = 0; i < times; i++) MatchFigures::Current().Step(LocalCachingMatch::HomeIsGreater, chance);
    stage.OnCue(Cue::Figures);
}

// A clip that isn't watched takes half its length in minutes, more than on the pitch.
void MatchClock::PassClip() {
    const float minutes = _situation.Time / _speedScale;
    // A Time of 7 gives 3.5 minutes: 30 seconds are added here and 3 minutes below.
    _timer.Sec += std::floor((minutes - std::floor(minutes)) * 60);
    if (_timer.Sec >= 60) {
        _timer.Min += 1;
        _timer.Sec -= 60;
    }
    _timer.Min += std::floor(minutes);
}

void MatchClock::CalculateOnSkipMatchEvent() {
    const bool isGoal = _situation.IsGoal();
    // BookGoal ignores a goal that was already counted while the clip was watched.
    if (isGoal) BookGoal();
    PreLoadSituation(false, isGoal);
}

void MatchClock::SkipMatch() {
    if (phase != Phase::Playing && phase != Phase::Gap) return;
    // Minutes still to play, for the figures below. In the added time of the first half the whole
    // second half is left, hence 45.
    const double left = !IsSecondHalf() && _timer.Min >= 45 ? 45 : 90 - _timer.Min;
    double share = phase == Phase::Playing ? std::max(clipCut - stage.ClipProgress(), 0.0) : clipCut;  // of the clip, still to come
    int passed = 0;
    for (; passed < mostSkipped; passed++, share = clipCut) {
        // When the clip would end if watched. From 89:00 with a Time of 7 that is 0.97 * 157.5 s
        // later, about 91:32, while PassClip goes to 92:30; the earlier one becomes the final
        // time.
        const double end = _timer.Seconds() + share * _situation.Time * fullRate / _speedScale;
        PassClip();
        if (_timer.Min > 45 && !IsSecondHalf()) {
            ChangeEnds();
            // The lists change hands with the ends; a goal on its way stays with the side that attacked.
            if (_situation.IsGoal()) _situation.Type = _situation.Type == Situation::Home ? Situation::Away : Situation::Home;
        }
        if (_timer.Min >= 90) {  // no later than if this one were watched
            _timer = Timer::At(std::clamp(end, 90.0 * 60, _timer.Seconds()));
            break;
        }
        CalculateOnSkipMatchEvent();
    }
    // From minute 30 with 20 clips passed, this gives (12 + 4) / 2 = 8 rounds of figures.
    StepFigures(static_cast<int>(std::ceil((std::floor(left / 5) + passed / 5.0) / 2)));
    Finish();
}

void MatchClock::SkipFirstHalf() {
    if (IsSecondHalf() || (phase != Phase::Playing && phase != Phase::Gap)) return;
    int passed = 0;
    do {
        CalculateOnSkipMatchEvent();
        PassClip();
    } while (_timer.Min < 45 && ++passed < mostSkipped);
    // Rounds up: 9 clips give 3 rounds. Resume then sets the clock to 45, however far the last
    // clip went beyond it.
    StepFigures((passed + 3) / 4);
    Resume(1);
}
