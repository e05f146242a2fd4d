#pragma once
#include "scene/Routine.h"
#include "ui/Button.h"
#include "ui/Group.h"

// Tap to play, as a control of its own: the text breathes, and a tap opens the game a little later.
class ClickTaptoPlay : public Component {
public:
    void Clicktap();
    void ChangeScreen();
    void DestroyScreen();  // all that lies around it

private:
    void OnStart() override;
    Routine Leave();
    Ref<Group> text;
    Ref<Button> button;
    REFLECTED
};
