// Holds back the button of a bubble until its text could be read. An earlier tap shows the whole text, and shortens the wait.
#pragma once
#include "onboarding/overlay/typewriterUI_v2.h"
#include "ui/Button.h"

class TutorialTabEvent : public Component, public TouchHandler {
public:
    // For its next showing: the wait is as long as the typing. A button that isn't asked for takes no touches.
    void Prepare(const std::string& message, bool asksForTap);
    void SkipTextWriterDuration();
    void TurnOffNoticeObject();

private:
    void OnCreate() override;
    void OnEnable() override;
    void OnTap(const Touch&) override { SkipTextWriterDuration(); }
    Routine GetReady();

    Ref<Object> noticeObject;  // shown when the button can be used
    Ref<typewriterUI_v2> typewriterUIV2;
    float timeWait = 1;
    REFLECTED
};
