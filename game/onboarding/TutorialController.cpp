/*
 * Marks parts of the hub's tutorial as learned in the stored record and hides the tutorial's
 * object.
 */
#include "onboarding/TutorialController.h"

#include "base/Pending.h"
#include "state/preferences/TutorialPlayerPrefef.h"

COMPONENT(TutorialController, Component)

void TutorialController::InitTutorialOnStart(int part) { PENDING(PassOver(part), "tutorial of the hub"); }

void TutorialController::SetMessage(int, int) { PENDING(void(), "tutorial of the hub"); }

// Everything that the part would have taught counts as learned.
void TutorialController::PassOver(int part) {
    // The whole record is loaded, changed and saved, so the steps of other parts keep their
    // values. Parts other than 6 and 7 share the last branch.
    TutorialModelData steps = TutorialPlayerPrefef::GetTutorialData();
    if (part == 6)
        steps.SquadlistStep_1 = 3;
    else if (part == 7)
        steps.ClubStep_1 = 3;
    else
        steps.MatchStep_1 = steps.GamePlanStep_1 = steps.MatchStep_2 = steps.Gacha_1 = steps.GamePlanStep_2 = 1;
    TutorialPlayerPrefef::SaveTutorialData(steps);
    object().SetActive(false);
}
