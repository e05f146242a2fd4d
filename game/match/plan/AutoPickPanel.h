#pragma once
#include "scene/Component.h"
#include "state/session/DeckRecords.h"

class SwitchPanel;

// The quick build: the game picks the line-up, and shows its strength beside the old one until the user keeps or undoes it.
class AutoPickPanel : public Component {
public:
    void PickTeamQuickBuild();
    void SaveTeamPickMatch();
    void ResetAutoPick();
    bool HasPick() const { return before.has_value(); }

private:
    void OnDisable() override { Decide(); }  // leaving the page keeps it
    void Decide();

    Ref<SwitchPanel> switchPanel;
    Ref<Object> objDeckPanel, objConfirm;
    std::optional<DeckDataMatch> before;
    REFLECTED
};
