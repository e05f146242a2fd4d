// A question of the quiz. The screen makes it from its kind's layout, and destroys it before the next one.
#pragma once
#include "events/quiz/QuizCalendar.h"
#include "scene/Routine.h"

class IQuestion : public Component {
public:
    static constexpr int seconds = 15;

    // Shows the row with that id and starts the countdown, at whose end the screen judges. Throws for a row that is missing, and for a kind
    // of the other family.
    virtual void Initialize(TypeQuestionEnum /*type*/, int /*progressIndex*/) {}
    // Stops the countdown, takes the answer as final and shows the verdict. True if it is right.
    virtual bool OnConfirm() { return false; }
    virtual void OnValidate() {}  // marks the answers
    virtual void OnReset() {}     // a choice was cancelled

protected:
    Routine CountDownSubmit();
    Routine _myCountDown;
    REFLECTED
};
