/*
 * Lets the panels of the game plan slide in, fills the pitch and opens the screen to input. The
 * end of the left panel's fade sets isReady, on which IsFree() and with it the popups and tabs
 * depend, and starts the tutorial. Both ways out pass through Leave.
 */
#include "gameplan/screen/GamePlanScreen.h"

#include "gameplan/screen/AutoPickController.h"
#include "gameplan/screen/GamePlanTutorial.h"
#include "shell/screens/ScreenManager.h"
#include "shell/sound/SoundMaster.h"
#include "state/preferences/ProfilePreferences.h"

COMPONENT(GamePlanScreen, BaseScreen, FIELDS(objLeft, objRight, objPitch, objButtons) HANDLERS(Back, BackToHome))

constexpr double fadeTime = 1;

void GamePlanScreen::OnCreate() {
    panelGamePlan = Find<GamePlanPanel>();
    if (!ProfilePreferences::TutorialGamePlanKey.Has()) ProfilePreferences::SetTutorialGamePlan(0);
}

static Tween ComeIn(const Ref<Object>& panel, Vec2 from, double delay = 0) {
    // The place read here is the one the panel comes to rest at, so it must already stand there
    // when this is called. An offset of {-500, 0} starts it 500 to the left.
    const Vec2 place = panel->rect.Position();
    Tween::Move(panel, place, fadeTime).From(place + from).Delay(delay).Ease(Ease::OutCubic);
    return Tween::Fade(panel, 1, fadeTime).From(0).Delay(delay);
}

void GamePlanScreen::OnStart() {
    ShowAnim();
    panelGamePlan->LoadPlayByFormation();
    SetPlayerAnimation();
}

void GamePlanScreen::ShowAnim() {
    // Buttons do nothing yet. Before a lesson they don't even give way, so that nobody takes his tap for the one that it asks for.
    if (GamePlanTutorial::IsDue()) Touches::Swallow(fadeTime + 0.1);
    ComeIn(objLeft, {-500, 0}).Then([this] {
        isReady = true;
        Find<GamePlanTutorial>()->Begin();
    });
    ComeIn(objRight, {500, 0});
    ComeIn(objPitch, {0, -1000}, 0.25);
    ComeIn(objButtons, {0, 200});
}

void GamePlanScreen::SetPlayerAnimation() {
    // The delay grows before it is passed on: the first card gets 0.02, the eleventh 0.22.
    for (double delay = 0; const auto& card : panelGamePlan->pitch->Cards()) card->SetTriggerAppearance(delay += 0.02);
}

void GamePlanScreen::Leave(bool toHub) {
    SoundMaster::SoundClick(UiSound::Back);
    if (panelGamePlan->IsDragging()) return;
    AutoPickController::Instance->ResetTeamPick();  // other screens read the home cache
    if (toHub) return ScreenManager::Instance->HideAll();
    HideScreen();
}
