// The game plan of a user with more than 200 players.
#include "tests/fixtures/GamePlan.h"

#include "gameplan/screen/PopUpController.h"
#include "tests/bench/Bench.h"

// Each measured call is a plain function without captures, so it reaches the screens through their
// Instance pointers.
static const Subject gamePlan("Game plan", [] {
    OpenWindow();
    StartWith(180);
    LongestFrame("Opening the game plan with 200 players", [] { ScreenManager::Instance->Show("GamePlanScreen"); });
    Play(1.5);
    LongestFrame("  the formations", [] { PopUpController::Instance->ShowFormationPopup(); });
    // The formations go before the reserves are opened, or both popups would be up while the
    // second is timed.
    PopUpController::Instance->Find<PlanPopups>()->DeActiveWithFade();
    LongestFrame("  the reserves", [] { PopUpController::Instance->ShowReservePopup(); });
});

// Without a window nothing is drawn.
static const Subject dragging("Dragging", [] {
    StartWith(180);
    OpenGamePlan();
    const auto& cards = GamePlanPanel::Instance->pitch->Cards();
    const auto moveTo = [](Vec2 point) {
        Touches::Move(0, point);
        Frame::Step(1 / 60.0);
    };
    std::size_t step = 0;
    Carry(*GamePlanPanel::Instance->Bench()[0], {0, 0});
    // The offset runs through 1 to 19 and back to 0, so the touch moves in every frame but stays
    // within 19 units of the same card's position. The step counter goes on into the next
    // measurement, which takes a different card each frame.
    Mean("A frame of dragging", [&] { moveTo(cards[0]->rect().WorldPosition() + Vec2{static_cast<float>(++step % 20), 0}); });
    Mean("  that reaches another card", [&] { moveTo(cards[++step % cards.size()]->rect().WorldPosition()); });
});
