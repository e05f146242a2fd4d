// The game plan's two lessons: the new captain comes in at the first visit, the automatic pick at the next. Each comes again until it was
// finished.
#pragma once
#include "onboarding/overlay/TutorialController.h"

class GamePlanTutorial : public Component {
public:
    static bool IsDue();
    void Begin();
    void OnCompleteTutorial();
    void PassSwapIfDone();  // the captain plays already

private:
    enum LessonPart { OpenReserves = 2, BringOn, Done };  // of the first one
    void OnUpdate() override;
    void ChooseSwap();
    Ref<TutorialController> firstTutorial, secondTutorial;
    Ref<class PlayerFormationScript> starter;  // who leaves for him
    int captain = 0;                           // whom the first lesson brings on, if anybody
    int failures = 0;                          // drags that brought him nowhere
    REFLECTED
};
