// A whole match, frame by frame and without drawing, and the skip to its end.
#include "match/live/SituationsManager.h"
#include "tests/bench/Bench.h"
#include "tests/fixtures/LiveMatch.h"

// Steps the match until its phase is Done. Only frames in which the match clock was running enter
// the mean, while the longest frame also covers the pauses.
static void WatchMatch() {
    double sum = 0, longest = 0;
    int frames = 0;
    while (MatchPhase() != MatchClock::Phase::Done) {
        // Read before the step, because the step itself may stop or start the clock.
        const bool isPlay = MatchTimer::Instance->Clock().IsRunning();
        const double start = Milliseconds();
        Frame::Step(1 / 60.0);
        const double took = Milliseconds() - start;
        if (MatchPhase() != MatchClock::Phase::Done) longest = std::max(longest, took);  // the last one builds the result
        sum += isPlay ? took : 0;
        frames += isPlay;
    }
    Print("A frame of play", sum / frames, "ms");
    Print("The longest frame of a match", longest, "ms");
}

static const Subject match("Match", [] {
    StartOnTheHub();
    PassMatchTutorials();
    ShowMatch();
    GoLive();
    WatchMatch();
    MatchScreen::Instance->ShowScreen();
    Pass(2);

    // The first match has been played to its end, so the skip needs a second one, brought to
    // minute 30 in coarse steps that aren't timed.
    ShowMatch();
    GoLive();
    while (MatchTimer::GetTimeMin() < 30) Frame::Step(0.1);
    Mean("The strengths for one draw (a skip needs up to six)", [] { SituationsManager::Instance->MeasureStrengths(); });
    const double start = Milliseconds();
    MatchTimer::Instance->SkipMatch();
    Print("Skipping from minute 30, with booking and paying", Milliseconds() - start, "ms");
});
