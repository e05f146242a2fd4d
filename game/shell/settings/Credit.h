#pragma once
#include "scene/Component.h"

// The credits: they scroll up through their window again and again.
class Credit : public Component {
public:
    static inline Ref<Credit> Instance;
    enum Status { Stopped, Restart, Scrolling };
    int status = Restart;

private:
    void OnUpdate() override;
    Ref<Object> credit;  // in the middle of the window
    int speed = 0;       // units per second
    REFLECTED
};
