/*
 * Brings in a notice and, on closing, lets the hub's tutorial go on before the notice is
 * destroyed.
 */
#include "shell/levelup/UnlockFeatureLevelUp.h"

#include "motion/Animator.h"
#include "shell/hub/NewHomeScreen.h"
#include "shell/sound/SoundMaster.h"

COMPONENT(UnlockFeatureLevelUp, Component, FIELDS(animator) HANDLERS(ClosePanel, ClosePanelSquadListUnlock, ClosePanelClubUnlock))

void UnlockFeatureLevelUp::ShowAnim() {
    object().SetActive(true);
    Appear();
}

Routine UnlockFeatureLevelUp::Appear() {
    co_await Seconds{0.25};
    animator->object().Find<Group>()->SetOpacity(1);
    animator->Trigger("ShowAnim");
}

// The pointer to member picks which step to change. It is raised to at least 2 and never lowered:
// 0 becomes 2, 5 stays 5, so calling this again for the same feature does no harm.
void UnlockFeatureLevelUp::Open(int TutorialModelData::*step) {
    TutorialModelData steps = TutorialPlayerPrefef::GetTutorialData();
    steps.*step = std::max(steps.*step, 2);
    TutorialPlayerPrefef::SaveTutorialData(steps);
}

void UnlockFeatureLevelUp::ClosePanel() {
    SoundMaster::SoundClick();
    if (NewHomeScreen::Instance) NewHomeScreen::Instance->SetProgressTutorial();
    object().Destroy();
}

void UnlockFeatureLevelUp::ClosePanelSquadListUnlock() {
    // Saved before ClosePanel, which sets the hub's tutorial going.
    Open(&TutorialModelData::SquadlistStep_1);
    ClosePanel();
}

void UnlockFeatureLevelUp::ClosePanelClubUnlock() {
    Open(&TutorialModelData::ClubStep_1);
    ClosePanel();
}
