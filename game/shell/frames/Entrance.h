// How a screen or popup comes and goes; it stands on a Group. It stays unseen until it has been filled, and no touch is answered
// while it moves, so that the second of two taps hits nothing that the player hasn't seen.
#pragma once
#include "scene/Routine.h"
#include "ui/Group.h"

// By itself it is a plain fade.
class Entrance : public Component {
protected:
    void OnEnable() override;
    void OnDisable() override;
    virtual void Enter();
    virtual void Exit();

private:
    Routine EnterWhenFilled();
    bool entered = false;
    REFLECTED
};
