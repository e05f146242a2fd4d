// The list of a user with more than 200 players.
#include "players/squad/SquadListScreen.h"
#include "shell/screens/ScreenManager.h"
#include "tests/bench/Bench.h"
#include "tests/fixtures/StartedGame.h"
#include "ui/ScrollView.h"

static void ScrollCards() { SquadListScreen::Instance->listCardType1->Find<ScrollView>()->SetPosition(0); }

static const Subject squad("Squad", [] {
    OpenWindow();
    StartWith(180);
    LongestFrame("The hub at rest", [] {});
    LongestFrame("Opening the squad list with 200 players", [] { ScreenManager::Instance->Show("SquadListScreen"); });
    LongestFrame("  the next cards", ScrollCards);
    LongestFrame("  the next cards", ScrollCards);
    LongestFrame("  as rows", [] { SquadListScreen::Instance->ClickType(); });
    LongestFrame("  the next rows", [] { SquadListScreen::Instance->listCardType2->Find<ScrollView>()->SetPosition(0); });
});
