// A whole match, frame by frame and without drawing, and the skip to its end.
#include <sqlite3.h>

#include "match/live/SituationsManager.h"
#include "media/Sheets.h"
#include "tests/bench/Bench.h"
#include "tests/fixtures/LiveMatch.h"

static void WatchMatch() {
    double sum = 0, longest = 0;
    int frames = 0;
    while (MatchPhase() != MatchClock::Phase::Done) {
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

static long statements = 0;

// Called for each database that is opened.
static int CountStatements(sqlite3* database, char**, const sqlite3_api_routines*) {
    return sqlite3_trace_v2(
        database, SQLITE_TRACE_STMT, [](unsigned, void*, void*, void*) { return statements++, 0; }, nullptr);
}

static const Subject drawn("Match frames", [] {
    sqlite3_auto_extension(reinterpret_cast<void (*)()>(CountStatements));
    StartOnTheHub();
    PassMatchTutorials();
    ShowMatch();
    GoLive();
    while (MatchTimer::GetTimeMin() < 20) Frame::Step(0.1);
    OpenWindow();
    Pass(0.5);
    constexpr int frames = 300;
    int reading = 0, painting = 0;
    for (int frame = 0; frame < frames; frame++) {
        const long read = statements, painted = Sheets::Changes();
        Frame::Step(1 / 60.0);
        reading += statements != read;
        painting += Sheets::Changes() != painted;
    }
    Print("Frames of a match that use the database", 100.0 * reading / frames, "%");
    Print("Frames of a match that make a texture", 100.0 * painting / frames, "%");
});

static const Subject match("Match", [] {
    StartOnTheHub();
    PassMatchTutorials();
    ShowMatch();
    GoLive();
    WatchMatch();
    MatchScreen::Instance->ShowScreen();
    Pass(2);

    ShowMatch();
    GoLive();
    while (MatchTimer::GetTimeMin() < 30) Frame::Step(0.1);
    Mean("The strengths for one draw (a skip needs up to six)", [] { SituationsManager::Instance->MeasureStrengths(); });
    const double start = Milliseconds();
    MatchTimer::Instance->SkipMatch();
    Print("Skipping from minute 30, with booking and paying", Milliseconds() - start, "ms");
});
