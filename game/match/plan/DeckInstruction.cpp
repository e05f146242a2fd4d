#include "match/plan/DeckInstruction.h"

#include "data/lineup/ERole.h"
#include "data/lineup/LineUpIds.h"
#include "gameplan/screen/DeckSummary.h"
#include "match/rules/MatchDeck.h"
#include "shell/widgets/motion/PopupAnimCS.h"

COMPONENT(DeckInstruction, Component, FIELDS(summary, popupAnimCS))

// As on the game plan, a player counts for the line of his own role, wherever he stands.
static std::array<int, 4> Averages(const DeckDataMatch& deck) {
    std::vector<DeckFigures::Member> members;
    for (const MatchPlayers* list : {&deck.listMain, &deck.listSub})
        for (const auto& player : *list) members.push_back({player->id, RoleOf(player->position)});
    return DeckFigures::Averages(members);
}

void DeckInstruction::SetTotalPower() {
    const DeckDataMatch deck = MatchDeck::Get();
    const TeamStrengthLogic::Totals totals = TeamStrengthLogic::TotalsOf(deck);
    const int power = totals.strength, before = std::exchange(currentTotalPower, power);
    if (before != -1 && before != power) popupAnimCS->SetAnim(before, before < power, -std::abs(power - before), power, true);

    effectTeamRole = DeckFigures::Effects(CaptainOf(deck.listRole));
    summary->ShowTotals(totals, deck.tactic);
    summary->ShowAverages(Averages(deck));
    summary->ShowEffects(effectTeamRole);
}

std::array<int, 5> DeckInstruction::ListTacticalValue() {
    const DeckDataMatch deck = MatchDeck::Get();
    const auto [attack, defence, creativity, stamina] = Averages(deck);
    return {attack, defence, creativity, stamina, TeamStrengthLogic::TotalsOf(deck).spirit};
}
