#pragma once
#include "scene/Component.h"

// Looks at the save before anything in the first scene reads it. One that is damaged or half gone is moved aside, and the club is put back
// from what can be read of it; the rest is as the last start found it. The player is told whether it is his club or a new one that he goes
// on with.
class SaveNotice : public Component {
public:
    void Close();

protected:
    void OnCreate() override;

private:
    Ref<Object> movedAside, repaired;
    REFLECTED
};
