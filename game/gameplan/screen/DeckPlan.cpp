/*
 * Answers what the lists ask about the deck and carries out their changes. Strength and tactic
 * values are worked out on a local deck, so asking for them stores nothing. The save methods write
 * to the deck's store or the competition preferences, and those for formation, tactic and play
 * style then refresh the pitch or the total.
 */
#include "gameplan/screen/DeckPlan.h"

#include "gameplan/deck/IDeckSaveLoadImpl.h"
#include "gameplan/deck/LineUpLogic.h"
#include "gameplan/screen/GamePlanPanel.h"
#include "gameplan/screen/PopUpController.h"
#include "gameplan/screen/SingleDeckInstruction.h"
#include "state/preferences/CompetitionPreferences.h"
#include "state/session/LocalCachingHome.h"
#include "strength/TeamStrengthLogic.h"

COMPONENT(DeckPlan, Component, )

int DeckPlan::GetFormation() const { return Pitch::GetIndexFormation(); }
int DeckPlan::GetTactic() const { return Pitch::GetIndexTactic(); }
std::vector<int> DeckPlan::GetStrategy() const { return LineUpLogic::Working().listStrategy; }
std::vector<int> DeckPlan::GetPlayStyle() const { return CompetitionPreferences::GetTeamPlayStyle(); }

int DeckPlan::GetStrength(int formation) const {
    // Changing the formation rearranges the deck, hence a trial one. GetTacticValue sets just one
    // number in its local deck and takes the working one.
    DeckData deck = LineUpLogic::Trial();
    LineUpLogic::ChangeFormation(deck, formation);
    return TeamStrengthLogic::TotalsOf(deck).strength;
}

int DeckPlan::GetTacticValue(int tactic) const {
    DeckData deck = LineUpLogic::Working();
    deck.tacticIndex = tactic;
    return TeamStrengthLogic::TotalsOf(deck).tactic;
}

std::vector<DeckFigures::Rated> DeckPlan::GetStarters() const {
    std::vector<DeckFigures::Rated> starters;
    // Pairs each rating with the role the player has on the pitch now.
    for (const auto& player : LocalCachingHome::ListMainFootballer) starters.push_back({player->roleInPitch, player->_attribute});
    return starters;
}

void DeckPlan::Preview(int formation) { GamePlanPanel::Instance->pitch->FillPlayerDontSave(formation); }

void DeckPlan::SaveFormation(int formation) {
    DeckData deck = LineUpLogic::Working();
    LineUpLogic::ChangeFormation(deck, formation);
    // The rearranged players go into the home cache before the formation is stored and the pitch
    // changes to it.
    LineUpLogic::LayOut(deck);
    IDeckSaveLoadImpl::saveTacticsDeckData(1, formation, GetTactic());
    GamePlanPanel::Instance->pitch->ChangeFormation(formation);
}

void DeckPlan::SaveTactic(int tactic) {
    const int formation = GetFormation();
    // Formation and tactic are stored together, so the current formation is passed along
    // unchanged.
    IDeckSaveLoadImpl::saveTacticsDeckData(1, formation, tactic);
    GamePlanPanel::Instance->pitch->ChangeFormation(formation);
}

void DeckPlan::SaveStrategy(const std::vector<int>& strategy) { IDeckSaveLoadImpl::saveStrategy(strategy); }

void DeckPlan::SavePlayStyle(const std::vector<int>& style) {
    CompetitionPreferences::SetTeamPlayStyle(style);
    // The play style is kept outside the deck, so the total has to be asked for again here.
    SingleDeckInstruction::Instance->SetTotalPower();
}

void DeckPlan::ShowNotice(const std::string& text, double delay) { PopUpController::Instance->ShowNotice(text, delay); }
void DeckPlan::ClosePopup() { Find<PlanPopups>()->DeActiveWithFade(); }
