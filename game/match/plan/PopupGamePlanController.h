// The lists and popups over a match's game plan, one at a time. What they change is the match deck.
#pragma once
#include "gameplan/lists/PlanHost.h"
#include "gameplan/screen/PlanPopups.h"

class ChemistryEffectCtrl;
class GamePlanInMatchPanel;
class PanelUnSub;
class PlayerInfoPopup;
class PopupAnimCS;
class PopupEffectPanel;

// Implements PlanHost, so code that holds only that interface can read the current plan through
// the getters and hand a choice back through the Save methods.
class PopupGamePlanController : public PlanHost {
public:
    bool IsFree() const;  // no popup is open, no card is being dragged, and no quick build waits for its answer
    bool AllowsDrag() const;
    // The five inline openers all go through PlanPopups, whose result is used unchecked, so one
    // must be there before any of them is called. They pass true for formation, tactic and
    // reserves, but false for strategy and team style.
    void OpenPopupFormation() { Find<PlanPopups>()->Open(objFormationPopup, true); }
    void OpenTacticPopup() { Find<PlanPopups>()->Open(objTacticPopup, true); }
    void OpenPopupStrategy() { Find<PlanPopups>()->Open(objStrategy, false); }
    void OpenTeamStyle() { Find<PlanPopups>()->Open(objTeamStyle, false); }
    void OpenReserves() { Find<PlanPopups>()->Open(objReserves, true); }
    void OpenPopupPlayerInfo(int playerId);
    void ShowEffect(int idx);
    void OpenPopupQuit(bool quitHome);
    void ClosePopupQuit();

    int GetFormation() const override;
    int GetTactic() const override;
    // Strategy and play style travel as whole lists, both here and in their Save methods, while a
    // formation or a tactic is a single number.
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

private:
    void OnCreate() override;
    void OnDisable() override;
    void ShowChemistry();
    GamePlanInMatchPanel& Panel() const;

    // The first five are what the inline openers hand to PlanPopups. objQuit is not among them,
    // since quitting has its own pair of methods to open and close.
    Ref<Object> objFormationPopup, objTacticPopup, objStrategy, objTeamStyle, objReserves, objQuit;
    Ref<PlayerInfoPopup> objPlayerInfoPopup;
    Ref<PopupEffectPanel> objEffect;
    Ref<ChemistryEffectCtrl> chemistryPopup;
    Ref<PanelUnSub> panelUnSub;
    Ref<PopupAnimCS> objNotice;
    REFLECTED
};
