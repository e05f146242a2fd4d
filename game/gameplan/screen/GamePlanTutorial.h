// The game plan's two lessons: a swap at the first visit, the automatic pick at the next. Each comes again until it was finished.
#pragma once
#include "onboarding/overlay/TutorialController.h"

class GamePlanTutorial : public Component {
public:
    static bool IsDue();
    void Begin();
    void OnCompleteTutorial();

protected:
    void OnUpdate() override;

private:
    void ChooseSwap();
    bool IsOnSwap();
    Ref<TutorialController> firstTutorial, secondTutorial;
    Ref<class PlayerFormationScript> sub, starter;  // of the swap
    int failures = 0;
    REFLECTED
};
