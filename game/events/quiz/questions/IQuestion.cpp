/*
 * Counts down a question's time on the screen: 14 shows after one second, 0 after fifteen, and the
 * screen then judges.
 */
#include "events/quiz/questions/IQuestion.h"

#include "events/quiz/MiniGameScreen.h"

COMPONENT(IQuestion, Component)

Routine IQuestion::CountDownSubmit() {
    for (int left = seconds - 1; left >= 0; left--) {
        co_await Seconds{1};
        MiniGameScreen::Instance->SetTextForTimeCountDown(left);
    }
    MiniGameScreen::Instance->OnValidateAnswer();
}
