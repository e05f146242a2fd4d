#include "match/plan/DeckInstruction.h"

#include "gameplan/screen/DeckSummary.h"
#include "match/rules/MatchDeck.h"
#include "shell/widgets/motion/PopupAnimCS.h"
#include "strength/TeamStrengthLogic.h"

COMPONENT(DeckInstruction, Component, FIELDS(summary, popupAnimCS))

static std::array<int, 4> Averages(const DeckDataMatch& deck) {
    std::vector<DeckFigures::Member> members;
    for (const MatchPlayers* list : {&deck.listMain, &deck.listSub})
        for (const auto& player : *list) members.push_back({player->id, player->role});
    return DeckFigures::Averages(members);
}

void DeckInstruction::SetTotalPower() {
    const DeckDataMatch deck = MatchDeck::Get();
    const auto [power, spirit] = TeamStrengthLogic::CalculatorCollectiveStrengthMatch(MatchDeck::Placed(deck.formation));
    const int before = std::exchange(currentTotalPower, power);
    if (before != -1 && before != power) popupAnimCS->SetAnim(before, before < power, -std::abs(power - before), power, true);

    effectTeamRole = DeckFigures::Effects(TeamStrengthLogic::StartersMatch(), deck.listRole.empty() ? 0 : deck.listRole.front()->id);
    summary->ShowTotals({TeamStrengthLogic::TacticalPlayersForFormationForPrepare(deck.formation), spirit, power}, deck.tactic);
    summary->ShowAverages(Averages(deck));
    summary->ShowEffects(effectTeamRole);
}

std::array<int, 5> DeckInstruction::ListTacticalValue() {
    const DeckDataMatch deck = MatchDeck::Get();
    const auto [attack, defence, creativity, stamina] = Averages(deck);
    return {attack, defence, creativity, stamina, TeamStrengthLogic::CalculatorCollectiveStrengthMatch(deck.listMain).second};
}
