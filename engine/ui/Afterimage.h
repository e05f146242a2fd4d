// A still copy of something that is being hidden or destroyed, which fades where that stood. The thing itself is gone at once, so
// that no code has to wait for its exit.
#pragma once
#include "motion/Ease.h"
#include "ui/Group.h"

class Afterimage : public Group {
public:
    // From the disable hook of a component on `leaving`.
    static void Leave(Object& leaving, double seconds, Ease ease);
    void Draw(Painter& painter) override;

private:
    void OnDestroy() override;
    Ref<Object> copy;  // in no scene: nobody finds, lays out or touches it
};
