// What the lists of the game plan change: the saved deck.
#pragma once
#include "gameplan/lists/PlanHost.h"

// Puts the game plan's deck behind the PlanHost interface, through which lists can ask, try out
// and save. It has no data fields of its own: its getters read the shared state at each call, so
// they need no refresh after a change.
class DeckPlan : public PlanHost {
public:
    int GetFormation() const override;
    int GetTactic() const override;
    std::vector<int> GetStrategy() const override;
    std::vector<int> GetPlayStyle() const override;
    int GetStrength(int formation) const override;
    int GetTacticValue(int tactic) const override;
    std::vector<DeckFigures::Rated> GetStarters() const override;

    void Preview(int formation) override;
    void SaveFormation(int formation) override;
    void SaveTactic(int tactic) override;
    void SaveStrategy(const std::vector<int>& strategy) override;
    void SavePlayStyle(const std::vector<int>& style) override;

    void ShowNotice(const std::string& text, double delay) override;
    void ClosePopup() override;
    REFLECTED
};
