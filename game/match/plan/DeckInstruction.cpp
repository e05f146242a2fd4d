/*
 * Reads the match deck anew on each call, works out totals, averages and role effects, and hands
 * them to the summary. The last strength and the effects stay in public fields, where the quick
 * pick and the effect popup read them.
 */
#include "match/plan/DeckInstruction.h"

#include "data/lineup/LineUpIds.h"
#include "gameplan/screen/DeckSummary.h"
#include "match/rules/MatchDeck.h"
#include "match/rules/MatchSides.h"
#include "shell/widgets/motion/PopupAnimCS.h"

COMPONENT(DeckInstruction, Component, FIELDS(summary, popupAnimCS))

void DeckInstruction::SetTotalPower() {
    const DeckDataMatch deck = MatchDeck::Get();
    const TeamStrengthLogic::Totals totals = TeamStrengthLogic::TotalsOf(deck);
    const int power = totals.strength, before = std::exchange(currentTotalPower, power);
    // The first total isn't announced, since before is still -1 then, and neither is one equal to
    // the last.
    if (before != -1 && before != power) popupAnimCS->SetAnim(before, before < power, -std::abs(power - before), power, true);

    effectTeamRole = DeckFigures::Effects(CaptainOf(deck.listRole), IdsOf(deck.listMain, deck.listSub));
    if (MatchSides::IsRanking()) effectTeamRole.front() = {};  // which pays no coins
    summary->ShowTotals(totals, deck.tactic);
    summary->ShowAverages(DeckFigures::Averages(deck.listMain, deck.listSub));
    summary->ShowEffects(effectTeamRole);
}

std::array<int, 5> DeckInstruction::ListTacticalValue() {
    const DeckDataMatch deck = MatchDeck::Get();
    const auto [attack, defence, creativity, stamina] = DeckFigures::Averages(deck.listMain, deck.listSub);
    return {attack, defence, creativity, stamina, TeamStrengthLogic::TotalsOf(deck).spirit};
}
