// What the popups of assets/frames/ do by themselves: the cover fades in, the sheet grows into its place.
#pragma once
#include "shell/frames/Entrance.h"

class PopupFrame : public Entrance {
public:
    // Hides the popup; one that is a screen of its own is taken away by the screen manager.
    void Dismiss();

private:
    void Enter() override;
    void Exit() override;
    Ref<Object> frameSheet;
    REFLECTED
};
