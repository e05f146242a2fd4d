/*
 * Offers an automatic line-up as a trial. FullAuto puts it into the working line-up and shows it,
 * and hasPick then stays set until the user saves or resets. Saving stores the line-up, resetting
 * lays the saved deck out again, and both bring the deck panel back through Decide.
 */
#include "gameplan/screen/AutoPickController.h"

#include "data/missions/DailyMissionRepository.h"
#include "gameplan/FormationLogic.h"
#include "gameplan/deck/IDeckSaveLoadImpl.h"
#include "gameplan/deck/IPitchFormationHandleImpl.h"
#include "gameplan/deck/LineUpLogic.h"
#include "gameplan/screen/GamePlanScreen.h"
#include "gameplan/screen/PopUpController.h"
#include "gameplan/screen/SingleDeckInstruction.h"
#include "shell/sound/SoundMaster.h"
#include "storage/Storage.h"
#include "strength/TeamStrengthLogic.h"

COMPONENT(AutoPickController, Component, FIELDS(switchPanel, btnFullAuto) HANDLERS(FullAuto, SaveTeamPick, ResetTeamPick))

void AutoPickController::FullAuto() {
    const auto screen = GamePlanScreen::Instance;
    // A second pick can't start while the first awaits its decision.
    if (hasPick || !screen->IsFree()) return;
    SoundMaster::SoundClick();
    Find<PlanPopups>()->DeActiveWithFade();
    // Without a full line-up hasPick stays false, so saving and resetting do nothing.
    if (!IPitchFormationHandleImpl::AutoPickDeckRole(FormationLogic::GetFormation(Pitch::GetIndexFormation()))) return;
    hasPick = true;
    screen->panelGamePlan->pitch->FillWorking();
    screen->panelGamePlan->LoadSub();
    screen->SetPlayerAnimation();
    switchPanel->SetPower(SingleDeckInstruction::Instance->currentTotalPower, TeamStrengthLogic::TotalsOf(LineUpLogic::Working()).strength);
    PopUpController::Instance->HideDeckPanel();
}

void AutoPickController::SaveTeamPick() {
    if (!hasPick) return;
    // The line-up and the mission's progress are stored in one transaction, committed before the
    // pick counts as decided.
    Transaction transaction;
    IDeckSaveLoadImpl::SaveLineUp();
    DailyMissionRepository::UpdateListMissionsByType(DailyMissions::AutoPicks, 1);
    transaction.Commit();
    Decide(true);
}

void AutoPickController::ResetTeamPick() {
    if (!hasPick) return;
    GamePlanPanel::Instance->LoadPlayByFormation();
    GamePlanScreen::Instance->SetPlayerAnimation();
    Decide(false);
}

void AutoPickController::Decide(bool isKept) {
    // Cleared first, so that HasPick already answers false while the panel comes back.
    hasPick = false;
    PopUpController::Instance->ShowDeckPanel(isKept);
}
