#pragma once
#include "scene/Component.h"

// The hub's button for rewards from advertisements.
class ButtonReward : public Component {
public:
    static inline Ref<ButtonReward> Instance;
    // On while one of the store's advertisements is left today.
    static bool HasReward();
    void SetDotUi() { dot->SetActive(HasReward()); }

private:
    void OnCreate() override;
    Ref<Object> dot;
    REFLECTED
};
