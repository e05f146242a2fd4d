// The popup in which a player is picked for a slot of the wishlist. It is made for one choice, and stores nothing itself.
#pragma once
#include "base/Event.h"
#include "scene/Component.h"
#include "scouting/data/GachaPools.h"

class LeftUiController;
class RightUiController;

class SelectPlayerGachaManager : public Component {
public:
    Event<int> closeEvent;  // he was picked
    Event<> clearEvent;

    void Open(PlayerPool candidates);
    void OnConfirmSelect();
    void OnResetSelection();
    void OnClosePopup();

private:
    Ref<LeftUiController> leftUiController;
    Ref<RightUiController> rightUiController;
    REFLECTED
};
