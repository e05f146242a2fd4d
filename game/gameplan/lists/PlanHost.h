// The page on which formation, tactic, strategy and play style are chosen: the game plan for the saved deck, a match for its own. The
// lists know neither; they find their host above them.
//
//     <Object component="DeckPlan"> <Include src="gameplan/lists/FormationList" active="false"/> </Object>
#pragma once
#include "gameplan/deck/DeckFigures.h"
#include "scene/Component.h"

class PlanHost : public Component {
public:
    static PlanHost& Of(const Component& list) { return *list.object().FindAbove<PlanHost>(); }

    // As they are saved.
    virtual int GetFormation() const = 0;
    virtual int GetTactic() const = 0;
    virtual std::vector<int> GetStrategy() const = 0;
    virtual std::vector<int> GetPlayStyle() const = 0;
    // As they would be.
    virtual int GetStrength(int formation) const = 0;
    virtual int GetTacticValue(int tactic) const = 0;
    virtual std::vector<DeckFigures::Rated> GetStarters() const = 0;  // by the roles of their slots

    virtual void Preview(int formation) = 0;  // on the pitch, until the list is closed
    virtual void SaveFormation(int formation) = 0;
    virtual void SaveTactic(int tactic) = 0;
    virtual void SaveStrategy(const std::vector<int>& strategy) = 0;
    virtual void SavePlayStyle(const std::vector<int>& style) = 0;

    virtual void ShowNotice(const std::string& text, double delay = 0) = 0;
    virtual void ClosePopup() = 0;
};

// Lets a list's close button reach the host.
class PlanPopup : public Component {
public:
    void ClosePopup();
    REFLECTED
};
