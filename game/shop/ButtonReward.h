#pragma once
#include "scene/Component.h"

// The hub's button for rewards from advertisements.
class ButtonReward : public Component {
public:
    static inline Ref<ButtonReward> Instance;
    // On while one of the day's advertisements for the hub is left.
    static bool HasReward();
    void SetDotUi() { dot->SetActive(HasReward()); }
    void OnOpen();

private:
    Ref<Object> dot;
    REFLECTED
};
