// Types out the text of the label that it is on.
#pragma once
#include "scene/Routine.h"
#include "ui/Text.h"

class typewriterUI_v2 : public Component {
public:
    void StartTypewriter();
    bool CheckCompletedOrNot() const;  // it is worth skipping: well begun, and not nearly done
    void CompletedText();
    double Duration() const;
    // Something has begun to touch the label, or has left it.
    void OnCollisionEnter();
    void OnCollisionExit();

    std::string writer;  // the whole text; the label's own, unless another was given before it was first shown

private:
    void OnCreate() override;
    void OnEnable() override;
    void OnStart() override;
    Routine Type();

    float delayBeforeStart = 0, timeBtwChars = 0.1f;
    std::string leadingChar;  // a cursor
    bool leadingCharBeforeDelay = false, startOnShow = false, clearAtStart = false, startOnCollision = false;
    enum options : int { clear, complete } collisionExitOptions = clear;  // what becomes of the text then
    REFLECTED
};
