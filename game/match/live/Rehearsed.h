// A group that must be there in the very frame in which it is wanted. After it was filled it is drawn for a moment, too faintly to be
// seen, so that its texts and pictures become textures then, and not in the middle of play.
#pragma once
#include "scene/Component.h"
#include "scene/Routine.h"

class Rehearsed : public Component {
public:
    void Rehearse();
    void Show(bool value);
    bool IsShown() const { return isShown; }

private:
    Routine DrawUnseen();
    void Apply();

    Routine rehearsal;
    bool isShown = false, isRehearsing = false;
    REFLECTED
};
