// Lets one of a screen's notices fade in, stay and fade out, two seconds in all. It stands on the screen's root.
#pragma once
#include "scene/Routine.h"

class FadingNotices : public Component {
public:
    void Show(Ref<Object> notice);  // in place of the one before
    void Hide();

private:
    Routine DeactivateNotPopup();

    Ref<Object> shown;
    Routine deactivationRoutine;
    REFLECTED
};
