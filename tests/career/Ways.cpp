/*
 * Gets the player from screen to screen and clears away what comes up in between. Dismiss is the
 * base: going home, entering, going back and tapping through a list all call it before they go on.
 * The loops have a limit of turns and throw Stuck beyond it, so a screen that never settles ends
 * the run with a reason.
 */
#include "tests/career/Ways.h"

#include "onboarding/overlay/TutorialController.h"
#include "shop/ads/AdCover.h"
#include "shop/monthly/MonthlyPass.h"
#include "state/preferences/ProfilePreferences.h"
#include "strength/TeamStrengthLogic.h"
#include "tests/onboarding/Follower.h"

using namespace Hands;

static constexpr std::string_view hub = "NewHomeScreen";

template <class T>
static bool IsShown() {
    return !All([](Object& object) { return bool(object.Find<T>()); }).empty();
}

// Stops at the first name that could be tapped, so there is one tap at most and the order is the
// preference.
static bool TapAnyOf(std::initializer_list<std::string_view> names) { return std::ranges::any_of(names, TapIfThere); }

void Dismiss() {
    // Each turn deals with one thing and then looks again, since closing it may bring up the next.
    for (int turn = 0; turn < 200; turn++) {
        Wait(0.2);
        if (IsShown<AdCover>()) {
            Wait(1.5);
        } else if (IsOn("OpenCardBattlePassScreen") || IsOn("OpenCardScreen")) {
            Back();
        } else if (IsShown<TutorialController>()) {
            if (const std::string stuck = FollowTheGame([] { return !IsShown<TutorialController>(); }); !stuck.empty()) throw Stuck(stuck);
        } else {
            const auto isComing = [] { return !All("Continue").empty() || !All("Tap to continue").empty(); };
            // A "Continue" that takes no tap within 3 seconds counts as part of the screen, and
            // Dismiss returns without an error.
            if (!isComing() || !WaitUntil([] { return TapAnyOf({"Continue", "Tap to continue"}); }, 3)) return;
        }
    }
    throw Stuck("what comes up has no end");
}

void GoHome() {
    // The hub must be found free twice in a row; anything in between sets the count back to zero.
    for (int turn = 0, calm = 0; turn < 40; turn++) {
        Dismiss();
        if (IsOn(hub) && IsHubFree() && Find("btnPlay")) {
            if (++calm == 2) return;
            Wait(0.4);  // a new level is told a moment later
            continue;
        }
        calm = 0;
        if (IsOn("PrepareScreen") && TapIfThere("Leave")) continue;  // a ranked match's ticket is lost
        if (!IsOn(hub) || !TapAnyOf({"ClickClaimReward", "ClickClosePopup", "OnClosePopup"})) Back();
    }
    throw Stuck("the hub can't be reached");
}

void Enter(std::string_view button, std::string_view screen) {
    Tap(button);
    Expect(screen);
    Dismiss();
}

void LeaveFor(std::string_view screen) {
    // The comma makes Dismiss run before each look at the screen. Six steps back are allowed, and
    // the next turn throws.
    for (int turn = 0; Dismiss(), !IsOn(screen); turn++) {
        if (turn == 6) throw Stuck("the way back doesn't lead to " + std::string(screen));
        Back();
    }
}

void OpenStoreTab(std::string_view tab) {
    Tap(tab, Last("tabColumn"));
    Wait(0.3);
}

void OpenMarketTab(std::string_view tab) {
    Tap(tab, Last("marketTabs"));
    Wait(1);
}

int TapEach(std::string_view name, const Thing& inside) {
    for (int taps = 0; taps < 200; taps++) {
        const std::vector<Thing> all = All(name, inside);
        // The list is fetched anew for each tap, because the tap before may have changed it.
        const auto first = std::ranges::find_if(all, Invites);
        if (first == all.end()) return taps;
        // A list may be sorted anew meanwhile. One that stays out of reach belongs to a page below.
        if (!TryTap(*first) && *first && (*first)->IsActiveInTree()) return taps;
        Dismiss();
    }
    throw Stuck(std::string(name) + " goes on asking for a tap");
}

int ManagerLevel() { return ProfilePreferences::GetPlayerLevel().at(0); }
int TeamStrength() { return TeamStrengthLogic::CalculatorCollectiveStrength(); }

// From his second week he puts a little more aside each day for the silver pass, and from his second month for the golden one.
int SpareCoins() {
    const int day = Diary::Open().Today();
    // Without the silver pass, day 20 puts 130,000 aside. With it but without the golden one, day
    // 40 puts 100,000 aside, and with both nothing.
    const int saved = !MonthlyPass::Get(1).IsTaken() ? 10'000 * (day - 7) : !MonthlyPass::Get(2).IsTaken() ? 10'000 * (day - 30) : 0;
    // Before the waiting time is over the sum is negative and would otherwise add coins that he
    // doesn't have. The result itself can be below zero.
    return Held(RewardKind::Coins) - std::max(saved, 0);
}
