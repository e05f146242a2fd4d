/*
 * Plays the game through its touch layer, one action a turn, until a given condition holds.
 * FollowTheGame lets frames pass, asks the condition and otherwise calls Act, which obeys a shown
 * drag first and then taps the control with the highest Appeal. Turns without an action add up
 * until it goes back a screen. IsHubFree can serve as the condition.
 */
#include "tests/onboarding/Follower.h"

#include "onboarding/overlay/TutorialController.h"
#include "onboarding/overlay/TutorialOverlay.h"
#include "scene/Frame.h"
#include "shell/frames/PopupFrame.h"
#include "shell/hub/NewHomeScreen.h"
#include "shell/levelup/PopupLevelUpController.h"
#include "shell/levelup/UnlockFeatureLevelUp.h"
#include "tests/fixtures/Inline.h"
#include "tests/random/Controls.h"
#include "ui/Layout.h"
#include "ui/script/Script.h"

namespace {

// Searches from the back, so of several active ones the last found is returned, and null if none
// is active.
template <class T>
Ref<T> Shown(Object& below) {
    std::vector<Ref<T>> all;
    below.FindAll(all);
    const auto last = std::find_if(all.rbegin(), all.rend(), [](const auto& one) { return one->IsActive(); });
    return last == all.rend() ? nullptr : *last;
}

void Wait(int frames) {
    for (int frame = 0; frame < frames; frame++) Frame::Step(0.1);
}

// How much a button asks to be tapped; 0 is not at all.
int Appeal(const Control& control, const Ref<Object>& pointedAt) {
    const auto button = control.widget->Find<Button>();
    // A button covered by something else cannot be reached at its centre and drops out here.
    if (!button || !button->IsResponsive() || !control.IsReachedAt(control.box.Center())) return 0;
    // The target itself is not compared: while an overlay points, every button that can still be
    // reached ranks equally.
    if (pointedAt) return 3;
    if (control.IsYellow()) return 3;
    // A surface as wide as the screen ranks below a yellow button, so it is tapped only when no
    // such button is there.
    if (control.box.size.x >= 1920) return 2;
    const auto calls = [&](const char* operation) { return Layout::HasOperation(*button, operation); };
    return std::ranges::any_of(std::array{"RandomInformation", "SetAns", "NextToBreakingNew"}, calls) ||
           button->object().name == "LeagueTile";
}

// What he did; nothing if he found nothing to do.
std::string Act() {
    const auto screen = Script::currentScreen();
    if (const auto way = ShownDrag()) {
        Swipe(way->first, way->second - way->first, 4);
        return "drag on " + screen;
    }
    Ref<Object> pointedAt;
    std::vector<Ref<TutorialOverlay>> overlays;
    Object::Root().FindAll(overlays);
    for (const auto& overlay : overlays) {
        // Overlays of other screens may still exist, and their targets must not steer this one.
        if (!overlay->cover->IsActive() || overlay->object().FindAbove<BaseScreen>()->object().name != screen) continue;
        pointedAt = overlay->cover->Target();
    }
    const std::vector<Control> controls = FindControls();
    const auto best = std::ranges::max_element(controls, {}, [&](const Control& control) { return Appeal(control, pointedAt); });
    if (best == controls.end() || Appeal(*best, pointedAt) == 0) return "";
    // Where nobody points, the hub's and the campaign's yellow buttons would lead from match to match for ever.
    const bool isOwnButton = !best->widget->object().FindAbove<TutorialController>() && best->box.size.x < 1920;
    const bool isLeftAlone =
        screen == "CampaignScreen" || screen == "GamePlanScreen" || screen == "SquadListScreen" || screen == "GachaScreen";
    if (!pointedAt && isOwnButton && isLeftAlone && !best->widget->object().FindAbove<PopupFrame>()) return "";
    // Read before the tap, which may change the screen the button belongs to.
    const std::string name = best->Name();
    Touches::Begin(0, best->box.Center());
    Touches::End(0, best->box.Center());
    return "tap " + name;
}

}  // namespace

bool IsHubFree() {
    if (Script::currentScreen() != "NewHomeScreen") return false;
    // The screen is checked first, so the hub's instance is used only while it is the current
    // screen.
    Object& hub = NewHomeScreen::Instance->object();
    return !Shown<TutorialController>(hub) && !Shown<PopupLevelUpController>(hub) && !Shown<UnlockFeatureLevelUp>(hub);
}

std::string FollowTheGame(const std::function<bool()>& isThere) {
    // 2500 turns of five 0.1 steps are 1250 seconds of game time; the ninth idle turn in a row
    // goes back.
    constexpr int turns = 2500, patience = 8;
    std::deque<std::string> done;
    for (int turn = 0, idle = 0, there = 0; turn < turns; turn++) {
        Wait(5);
        there = isThere() ? there + 1 : 0;
        // The condition must hold for three turns running, and meanwhile nothing is tapped.
        if (there > 2) return "";  // and nothing has come up since
        if (there > 0) continue;
        std::string act = Act();
        idle = act.empty() ? idle + 1 : 0;
        // A match offers nothing to tap for long stretches, so idling there is no reason to leave.
        if (idle > patience && Script::currentScreen() != "MatchScreen") {
            Touches::Back();
            act = "back on " + Script::currentScreen();
            idle = 0;
        }
        if (!act.empty()) done.push_back(act);
        if (done.size() > 20) done.pop_front();
    }
    std::string report = "stuck on " + Script::currentScreen();
    for (const std::string& act : done) report += "\n    " + act;
    return report;
}
