// The list of a user with more than 200 players.
#include "media/Window.h"
#include "players/squad/SquadListScreen.h"
#include "shell/screens/ScreenManager.h"
#include "tests/bench/Bench.h"
#include "tests/fixtures/StartedGame.h"
#include "ui/layout/LayoutPass.h"
#include "ui/lists/ScrollView.h"

// Valid only while the squad list screen exists; the measured calls take no captures and fetch the
// cards here each time.
static CardList& Cards() { return *SquadListScreen::Instance->listCardType1; }
// Position 0 is the end of the list at which further cards are added; the loop below relies on it.
static void ScrollCards() { Cards().Find<ScrollView>()->SetPosition(0); }

// Counts processor time of all threads and the pictures shown. The label speaks of a minute, so
// the one call passes 60.
static void Idle(double seconds) {
    const long shown = Window::Done().frames;
    const double start = Milliseconds(Of::Program);
    Play(seconds);
    Print("An idle minute on it", Milliseconds(Of::Program) - start, "ms");
    Print("  frames shown in it", static_cast<double>(Window::Done().frames - shown), "");
}

static const Subject squad("Squad", [] {
    OpenWindow();
    StartWith(180, Play);
    // With no work to do, this is the baseline to compare the other figures with.
    LongestFrame("The hub at rest", [] {});
    PrintTextures("  it has");
    LongestFrame("Opening the squad list with 200 players", [] { ScreenManager::Instance->Show("SquadListScreen"); });
    Play(1);
    Print("  calls for one frame", Window::Done().calls, "");
    LongestFrame("  the next cards", ScrollCards);
    // Stops when at most 15 cards are missing, so that the last ones are left for the timed call.
    // With 200 players it goes on at 184 cards and stops at 185.
    while (Cards().Cards().size() + 15 < SquadListScreen::Instance->listFootballer.size()) {
        ScrollCards();
        Play(0.25);
    }
    LongestFrame("  the last cards", ScrollCards);
    Mean("  a layout pass with all of them", [] {
        Frame::LayoutChanged();
        LayoutPass::Run();
    });
    PrintTextures("  it has");
    // Ten seconds pass first, so that work left from scrolling doesn't count as idling.
    Play(10);
    Idle(60);
    LongestFrame("As rows", [] { SquadListScreen::Instance->ClickType(); });
    LongestFrame("  the next rows", [] { SquadListScreen::Instance->listCardType2->Find<ScrollView>()->SetPosition(0); });
    LongestFrame("Back to the hub", [] { SquadListScreen::Instance->Back(); });
    Play(1);
    PrintTextures("  it has");
    Print("  memory", Megabytes(), "MB");
});
