/*
 * Works out the strength, spirit, averages and team effects of the working line-up and passes them
 * on. One call updates the home cache, the stored preferences, the missions and the summary, in
 * that order, and then animates the change in strength if asked to. It runs on the current
 * line-up, so changes must have reached the home cache before.
 */
#include "gameplan/screen/SingleDeckInstruction.h"

#include "data/lineup/LineUpIds.h"
#include "data/missions/MainMissionRepository.h"
#include "gameplan/deck/LineUpLogic.h"
#include "gameplan/screen/PopUpController.h"
#include "state/preferences/CompetitionPreferences.h"
#include "state/session/EventHubs.h"
#include "state/session/LocalCachingHome.h"
#include "state/session/TacticalPlayerObject.h"
#include "storage/Json.h"

COMPONENT(SingleDeckInstruction, Component, FIELDS(summary, popupAnimCS))

void SingleDeckInstruction::OnCreate() {
    if (const auto hub = TeamEventManager::Instance) hub->OnUpdatePitch.Add(*this, [this](const DeckPlayers&) { SetTotalPower(); });
    summary->onEffect.Add(*this, [](int idx) { PopUpController::Instance->OpenPopup(idx); });
}

void SingleDeckInstruction::SetCollectiveStrengthAndTeamSpirit(bool isActiveCS) {
    const DeckData deck = LineUpLogic::Working();
    const TeamStrengthLogic::Totals totals = TeamStrengthLogic::TotalsOf(deck);
    const std::array<int, 4> averages = DeckFigures::Averages(deck.ListMain, deck.ListSub);
    // Kept as a member because a tap on an effect looks up its level and player here by index.
    listTeamRole = DeckFigures::Effects(CaptainOf(deck.ListRole), IdsOf(deck.ListMain, deck.ListSub));

    LocalCachingHome::ListTacticalValue = {averages[0], averages[1], averages[2], averages[3], totals.spirit};
    CompetitionPreferences::SetListTacticalValue(Json::Write(TacticalPlayerObject{LocalCachingHome::ListTacticalValue}));
    MainMissionRepository::UpdateListMissionsByType(MainMissions::CollectiveStrength, totals.strength);
    MainMissionRepository::UpdateListMissionsByType(MainMissions::TeamSpirit, totals.spirit);

    summary->ShowTotals(totals, deck.tacticIndex);
    summary->ShowAverages(averages);
    summary->ShowEffects(listTeamRole);
    // The old total is swapped out even when nothing is animated, so the next change counts from
    // this one. From 500 to 520 the animation gets 500, true, 20 and 520; a previous total of -1
    // gives none.
    const int before = std::exchange(currentTotalPower, totals.strength), change = totals.strength - before;
    if (isActiveCS && before != -1 && change != 0) popupAnimCS->StartDeactivation(before, change > 0, std::abs(change), totals.strength);
}
