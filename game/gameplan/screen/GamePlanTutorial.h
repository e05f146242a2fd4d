// The game plan's two lessons: a swap at the first visit, the automatic pick at the next. Each comes again until it was finished.
#pragma once
#include "onboarding/overlay/TutorialController.h"

class GamePlanTutorial : public Component {
public:
    static bool IsDue();
    void Begin();
    void OnCompleteTutorial();

private:
    void ChooseSwap();
    Ref<TutorialController> firstTutorial, secondTutorial;
    REFLECTED
};
