// Lets the game pick the line-up. The pick is only laid out, beside its strength; the user then keeps it or goes back to the saved deck.
#pragma once
#include "gameplan/screen/SwitchPanel.h"

class AutoPickController : public Component {
public:
    static inline Ref<AutoPickController> Instance;

    void FullAuto();
    void SaveTeamPick();
    void ResetTeamPick();
    bool HasPick() const { return hasPick; }

private:
    void Decide(bool isKept);
    Ref<SwitchPanel> switchPanel;
    Ref<Object> btnFullAuto;
    bool hasPick = false;
    REFLECTED
};
