/*
 * Keeps a copy of the match deck from before a quick pick, and that copy is also the sign that a
 * pick awaits its decision. The pick is stored in the match deck at once, so keeping it only drops
 * the copy, while undoing writes the copy back and reloads the page.
 */
#include "match/plan/AutoPickPanel.h"

#include "data/missions/DailyMissionRepository.h"
#include "gameplan/screen/SwitchPanel.h"
#include "match/live/MatchTimer.h"
#include "match/plan/DeckInstruction.h"
#include "match/plan/GamePlanInMatchPanel.h"
#include "match/plan/PopupGamePlanController.h"
#include "match/rules/MatchAutoPick.h"
#include "match/rules/MatchDeck.h"
#include "shell/sound/SoundMaster.h"
#include "strength/TeamStrengthLogic.h"

COMPONENT(AutoPickPanel, Component,
          FIELDS(switchPanel, objDeckPanel, objConfirm) HANDLERS(PickTeamQuickBuild, SaveTeamPickMatch, ResetAutoPick))

void AutoPickPanel::PickTeamQuickBuild() {
    if (!Find<PopupGamePlanController>()->IsFree()) return;
    SoundMaster::SoundClick(UiSound::Reward);
    // Read before the reload below, which sets currentTotalPower to the new strength.
    const int power = Find<DeckInstruction>()->currentTotalPower;
    // Has to be taken before SetLineUp changes the deck.
    before = MatchDeck::Get();
    MatchDeck::SetLineUp(AutoPitchDeckRole(*before), MatchTimer::GetTimeMin());
    Find<GamePlanInMatchPanel>()->LoadPlayByFormation();
    switchPanel->SetPower(power, TeamStrengthLogic::TotalsOf(MatchDeck::Get()).strength);
    objDeckPanel->SetActive(false);
    objConfirm->SetActive(true);
    Tween::Fade(objConfirm, 1, 0.5).From(0.0f);
}

void AutoPickPanel::SaveTeamPickMatch() {
    SoundMaster::SoundClick(UiSound::Reward);
    // Counts for the mission only while a pick is open, so a second tap adds nothing.
    if (HasPick()) DailyMissionRepository::UpdateListMissionsByType(DailyMissions::AutoPicks, 1);
    Decide();
}

void AutoPickPanel::ResetAutoPick() {
    SoundMaster::SoundClick(UiSound::Reward);
    if (!before) return;
    MatchDeck::Change([&](DeckDataMatch& deck) { deck = *before; });
    Decide();
    Find<GamePlanInMatchPanel>()->LoadPlayByFormation();
}

void AutoPickPanel::Decide() {
    before.reset();
    objConfirm->SetActive(false);
    objDeckPanel->SetActive(true);
}
