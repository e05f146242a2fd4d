#pragma once
#include "gameplan/deck/DeckFigures.h"
#include "scene/Component.h"

class DeckSummary;
class PopupAnimCS;

// Keeps the summary of the match's game plan up to date with the match deck.
class DeckInstruction : public Component {
public:
    static inline Ref<DeckInstruction> Instance;
    int currentTotalPower = -1;                         // before anything was shown
    std::array<DeckFigures::Effect, 3> effectTeamRole;  // cash, condition, captain

    void SetTotalPower();  // a change is announced
    // Attack, defence, creativity, stamina and team spirit.
    static std::array<int, 5> ListTacticalValue();

private:
    Ref<DeckSummary> summary;
    Ref<PopupAnimCS> popupAnimCS;
    REFLECTED
};
