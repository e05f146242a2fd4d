/*
 * Fills one line for each condition of the scout's run and starts the countdown to the end of the
 * offer, whenever it is enabled.
 */
#include "transfer/scouting/LifeTransferScoutingForShop.h"

#include "shell/widgets/Countdown.h"
#include "transfer/scouting/ItemCondition.h"
#include "transfer/scouting/ScoutRunLogic.h"

COMPONENT(LifeTransferScoutingForShop, Component, FIELDS(timeCountRemaining, listCondition))

void LifeTransferScoutingForShop::OnEnable() {
    const ScoutConditions conditions = ScoutRunLogic::Conditions();
    // The lines have to stand in the order of Kind.
    for (int kind = 0; kind < ScoutConditions::Kinds; kind++) listCondition.at(kind)->Show(kind, conditions.codes[kind]);
    timeCountRemaining->Start(ScoutRunLogic::OfferEnd());
}
