#pragma once
#include "state/preferences/TutorialPlayerPrefef.h"

// The lessons that no level opens.
inline void FinishFirstLessons(TutorialModelData& steps) {
    steps.MatchStep_1 = steps.GamePlanStep_1 = steps.MatchStep_2 = steps.Gacha_1 = steps.GamePlanStep_2 = steps.MatchStep_3 =
        steps.TrainingStep_1 = 1;
}
