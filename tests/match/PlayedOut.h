// A match played out without a screen: the real clips' lengths and goals, on a stage that only counts.
#pragma once
#include "match/rules/LiveStrength.h"
#include "match/rules/MatchClock.h"
#include "match/rules/MatchDeck.h"
#include "matchday/rules/MatchPreparation.h"
#include "motion/Clip.h"

// The clock calls back into this stage for cues, progress and strengths, while Step moves the
// clip's time first and the clock after it.
struct BareStage : MatchStage {
    // Start waits for the body, when the members declared after clock have their values too and a
    // cue can write to them. A virtual call made while this constructor runs reaches the versions
    // here, not those of ClubsStage.
    explicit BareStage(RandomStream& chance, int gap = 0) : clock(*this, chance), gap(gap) { clock.Start(); }

    void OnCue(Cue cue) override {
        cues[static_cast<std::size_t>(cue)]++;
        if (cue == Cue::ClipBegins) Begin(clock.Current().ClipName());
        if (cue == Cue::FirstHalf) Begin("opening");
    }
    double ClipProgress() override { return time / length; }
    std::pair<int, int> Strengths() override { return {2000 + gap, 2000}; }
    // The opponents are numbered from 100, so dot 3 is 3 on one side and 103 on the other.
    int PlayerOn(bool userSide, int dot) override { return userSide ? dot : 100 + dot; }

    void Begin(const std::string& name) {
        const Clip& clip = *Clips::Load("match/pitch")->Find(name);
        const auto goal = std::ranges::find(clip.events, "SoundGoal", &Clip::Event::operation);
        // 1e9 means no goal ahead, a time that no clip gets to.
        goalAt = goal == clip.events.end() ? 1e9 : goal->at;
        length = clip.length;
        time = 0;
    }
    void Step(double seconds) {
        if (clock.IsRunning()) time += seconds * clock._speedUp * MatchClock::_speedScale;
        // Tested before clock.Step, because a cue raised in there can begin the next clip and
        // overwrite goalAt. Setting goalAt to 1e9 books the goal once per clip.
        if (time >= goalAt) {
            goalAt = 1e9;
            goalsSeen += clock.BookGoal();
            card = 2.75;
        }
        // The card runs in unscaled seconds: with frames of 0.1, a goal holds the time scale at 1
        // for 27 frames, and the 28th brings the full rate back.
        card -= seconds;
        clock._timeScale = card > 0 ? 1 : MatchClock::fullRate;
        clock.Step(seconds);
    }
    void PlayOut(double frame) {
        while (clock.GetPhase() != MatchClock::Phase::Done) {
            Step(frame);
            clock.StartSecondHalf();
        }
    }
    void PlayUntil(int minute) {
        // A stopped clock keeps the loop going whatever the minute, so it ends with the clock
        // running or the match done, not in the break.
        while (clock.GetPhase() != MatchClock::Phase::Done && (clock.Now().Minute() < minute || !clock.IsRunning())) {
            Step(0.1);
            clock.StartSecondHalf();
        }
    }
    int Count(Cue cue) const { return cues[static_cast<std::size_t>(cue)]; }

    MatchClock clock;
    int gap, goalsSeen = 0;
    // Sized by Cue::Done, which therefore has to stay the last cue.
    std::array<int, static_cast<std::size_t>(Cue::Done) + 1> cues{};
    double time = 0, length = 1, goalAt = 1e9, card = 0;
};

// With the strengths of the chosen match, as they fall minute by minute.
struct ClubsStage : BareStage {
    explicit ClubsStage(RandomStream& chance) : BareStage(chance) {
        MatchPreparation::SetPreDataMatch();
        MatchDeck::KickOff();
        // Comes after the deck is prepared and kicked off, and after the base has already started
        // the clock.
        strength.Begin();
    }
    std::pair<int, int> Strengths() override { return strength.At({clock.Now().Minute(), clock.IsSecondHalf()}); }
    LiveStrength strength;
};
