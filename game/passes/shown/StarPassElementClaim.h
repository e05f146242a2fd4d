// One cell of a track: its reward, and whether it is locked, waits or was claimed.
#pragma once
#include "passes/PassStrip.h"
#include "ui/Button.h"

class StarPassElementClaim : public Component {
public:
    Event<> onTap;
    void SetUi(const PassCell& cell);

private:
    void Tap() { onTap.Raise(); }

    Ref<class ItemRank> reward;
    Ref<Object> frame, readyMark, lockMark;
    REFLECTED
};
