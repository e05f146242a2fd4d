/*
 * Runs half-time: a countdown that raises an event when it ends, and the popup's two buttons.
 * Opening the game plan stops the countdown, while closing the popup starts the second half at
 * once.
 */
#include "match/popups/BreakTimeScreen.h"

#include "base/Numbers.h"
#include "base/Texts.h"
#include "match/MatchScreen.h"
#include "match/live/MatchTimer.h"
#include "match/plan/GamePlanMatch.h"
#include "scene/Frame.h"
#include "shell/sound/SoundMaster.h"

COMPONENT(TimeToSecondHalf, Component, OPTIONAL(eventNext2Nd))
COMPONENT(BreakTimeScreen, Component, FIELDS(timeToSecondHalf) HANDLERS(OnOpenGamePlan, OnCloseBreakTimePopup))

void TimeToSecondHalf::OnUpdate() {
    if (_time <= 0) {
        // Hiding the object comes first, which stops further updates, so the event is raised once
        // and not on each frame after.
        Continue();
        return eventNext2Nd.Raise();
    }
    // The fraction is cut off: 1.9 seconds read as 1 and take the singular, and 0.4 read as 0.
    const int left = static_cast<int>(_time);
    Find<Text>()->SetText(
        Texts::Format(left > 1 ? "Second half will start in {0} seconds" : "Second half will start in {0} second", Padded(left, 2)));
    _time -= Frame::Delta();
}

void BreakTimeScreen::OnOpenGamePlan() {
    SoundMaster::SoundClick();
    // Without this the second half could begin by itself while the user is still busy with the
    // plan.
    timeToSecondHalf->Continue();
    GamePlanMatch::Instance->OnOpenGamePlaneBreakTime();
}

void BreakTimeScreen::OnCloseBreakTimePopup() {
    SoundMaster::SoundClick();
    MatchScreen::Instance->Teach(MatchScreen::Lesson::SecondHalf);
    MatchTimer::Instance->StartSecondHalfEvent();
}
