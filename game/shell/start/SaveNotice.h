#pragma once
#include "scene/Component.h"

// Looks at the save before anything in the first scene reads it. One that is damaged or half gone has been moved aside by then, and the
// player is told that this is a new game.
class SaveNotice : public Component {
public:
    void Close();

protected:
    void OnCreate() override;

private:
    Ref<Object> movedAside;
    REFLECTED
};
