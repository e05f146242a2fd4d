// What opens from the details of a player for sale. A team role's effect needs no host: it has its own bubble.
#pragma once
#include "scene/Component.h"

class PopuplayerInforTransfer : public Component {
public:
    void OpenPopupCompare();

private:
    Ref<class ComparePlayerPanel> objPopupCompare;
    REFLECTED
};
