/*
 * Plays one live match for each row of a table and compares how far the missions for halves,
 * substitutions and automatic picks have moved. PlayUntil steps frames up to a phase, Open builds
 * on it to bring up a popup during play, and the swap and pick helpers then work on the panel
 * inside. For each row the loop resets the daily missions, shows a match, runs the row's steps,
 * quits and only then reads the counts. The rows run one after another on the same save, so
 * progress that isn't reset carries over to the next row.
 */
#include <doctest/doctest.h>

#include "data/missions/DailyMissionRepository.h"
#include "data/missions/MainMissionRepository.h"
#include "match/plan/AutoPickPanel.h"
#include "match/plan/GamePlanInMatchPanel.h"
#include "match/plan/GamePlanMatch.h"
#include "match/popups/PopupMatchController.h"
#include "match/popups/SubsPanel.h"
#include "tests/fixtures/LiveMatch.h"

namespace {

using Phase = MatchClock::Phase;

// Returns at once if the phase is already there. The number of frames has no limit, so a phase
// that can't come any more keeps the loop going.
void PlayUntil(Phase phase) {
    while (MatchPhase() != phase) Frame::Step(0.1);
}

void Open(const char* popup) {
    PlayUntil(Phase::Playing);
    PopupMatchController::Instance->OpenPopup(popup);
}

// On the game plan: card i of the bench comes on for starter 1.
void SwapOnPlan(int i) {
    GamePlanInMatchPanel& plan = *GamePlanInMatchPanel::Instance;
    plan.SwapPlayer(*plan.object().FindBelow<BenchMatch>()->Cards().at(i), *plan.pitch->Cards()[1]);
}

// Starter 1 is the target both times. With the first card of the bench this is a substitution;
// with starter 2 the same eleven stay on, and the mission must stay at 0.
void Substitute(bool fromBench) {
    Open("PopupSubs");
    SubsPanel& panel = *MatchScreen::Instance->FindBelow<SubsPanel>();
    const MatchCards pitch = panel.object().FindBelow<PitchMatch>()->Cards(), bench = panel.object().FindBelow<BenchMatch>()->Cards();
    panel.SwapPlayer(*(fromBench ? bench[0] : pitch[2]), *pitch[1]);
    panel.SaveSwapSub();
}

// The answer is a member of AutoPickPanel, called after the pick has been made: saving it must
// count 1, resetting it 0.
void AutoPick(void (AutoPickPanel::*answer)()) {
    Open("GamePlanMatch");
    const auto panel = MatchScreen::Instance->FindBelow<AutoPickPanel>();
    panel->PickTeamQuickBuild();
    ((*panel).*answer)();
}

int CompletedToday(DailyMissions::Type type) {
    const auto missions = DailyMissionRepository::GetAllDailyMissions();
    // The result of the search is used without a test, so the type has to be among the daily
    // missions.
    return std::ranges::find(missions, static_cast<int>(type), &DailyMission::TYPE)->COMPLETED;
}

}  // namespace

TEST_CASE("Match missions: each counts the deed that it names") {
    StartOnTheHub();
    PassMatchTutorials();
    const struct {
        const char* name;
        std::function<void()> play;
        // A row that ends after its halves expects no substitution and no pick.
        int halves, substitutions = 0, picks = 0;
    } cases[]{{"left on the plan", [] {}, 0},
              {"left in the first half", [] { GoLive(), PlayUntil(Phase::Playing); }, 1},
              {"watched into the second half",
               [] {
                   GoLive();
                   MatchTimer::Instance->ClickSpeedUp();
                   PlayUntil(Phase::HalfTime);
                   Pass(4);
                   MatchTimer::Instance->StartSecondHalfEvent();
                   // The second half has only just begun when this row ends, and it already
                   // counts: 2 halves are expected.
                   PlayUntil(Phase::Playing);
               },
               2},
              {"skipped", [] { GoLive(), PlayUntil(Phase::Playing), MatchTimer::Instance->SkipMatch(); }, 2},
              {"the plan opened and closed", [] { GoLive(), Open("GamePlanMatch"), MatchScreen::Instance->Ready(); }, 1},
              {"a substitution", [] { GoLive(), Substitute(true); }, 1, 1},
              {"two starters change places", [] { GoLive(), Substitute(false); }, 1},
              {"a substitution on the plan",
               [] { GoLive(), Open("GamePlanMatch"), SwapOnPlan(0), PopupMatchController::Instance->ClosePopup(); }, 1, 1},
              {"one that is taken back",
               [] { GoLive(), Open("GamePlanMatch"), SwapOnPlan(0), SwapOnPlan(0), PopupMatchController::Instance->ClosePopup(); }, 1},
              {"a substitution at half-time",
               [] {
                   GoLive();
                   MatchTimer::Instance->ClickSpeedUp();
                   PlayUntil(Phase::HalfTime);
                   Pass(4);
                   // Open would first step on to the Playing phase and so leave the break; the
                   // plan is opened here by the call for half-time instead.
                   GamePlanMatch::Instance->OnOpenGamePlaneBreakTime();
                   SwapOnPlan(0);
                   GamePlanMatch::Instance->ClickMain();
               },
               1, 1},
              {"a change before the kick-off", [] { SwapOnPlan(0), GoLive(), PlayUntil(Phase::Playing); }, 1},
              {"an automatic pick", [] { GoLive(), AutoPick(&AutoPickPanel::SaveTeamPickMatch); }, 1, 0, 1},
              {"one that is undone", [] { GoLive(), AutoPick(&AutoPickPanel::ResetAutoPick); }, 1}};
    for (const auto& c : cases) {
        INFO(std::string(c.name));
        // The halves add up from row to row, so only the growth since before is compared. The
        // daily counts are reset for each row and compared as they stand.
        const auto halves = [] { return MainMissionRepository::GetMainMissionByID(MainMissions::Halves)->COMPLETED; };
        const int before = halves();
        DailyMissionRepository::ResetAllMissions();
        ShowMatch();
        c.play();
        MatchScreen::Instance->QuitGame();
        Pass(1);
        CHECK(halves() - before == c.halves);
        CHECK(CompletedToday(DailyMissions::Substitutions) == c.substitutions);
        CHECK(CompletedToday(DailyMissions::AutoPicks) == c.picks);
    }
}
