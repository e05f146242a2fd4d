#pragma once
#include "onboarding/older/TutorialImpl.h"

// The fades of the tutorial before a match: its arrow follows a popup that goes at once, whatever time is asked for.
class ITutorialHandleImpl : public TutorialImpl {
public:
    using TutorialImpl::ActiveTutorial;
    using TutorialImpl::CloseTutorial;
    Routine ActiveTutorial(Ref<Object> currentPopup, Ref<Object> imgArrOrText, float time) override;
    void CloseTutorial(Ref<Object> currentPopup, Ref<Object> imgArrOrText);
    REFLECTED
};
