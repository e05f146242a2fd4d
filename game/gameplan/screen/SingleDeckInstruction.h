// Keeps the summary of the game plan up to date with the line-up of the home cache, and hands its figures on to the missions and to the
// screens that read them later.
#pragma once
#include "gameplan/screen/DeckSummary.h"
#include "shell/widgets/motion/PopupAnimCS.h"

class SingleDeckInstruction : public Component {
public:
    static inline Ref<SingleDeckInstruction> Instance;
    int currentTotalPower = -1;  // before anything was shown
    std::array<DeckFigures::Effect, 3> listTeamRole;

    void SetTotalPower() { SetCollectiveStrengthAndTeamSpirit(true); }
    // With isActiveCS a change of the strength is announced.
    void SetCollectiveStrengthAndTeamSpirit(bool isActiveCS);

private:
    void OnCreate() override;
    Ref<DeckSummary> summary;
    Ref<PopupAnimCS> popupAnimCS;
    REFLECTED
};
