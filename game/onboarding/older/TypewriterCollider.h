// Tells a typewriter when a body begins to overlap its label and when it has left.
#pragma once
#include "scene/Component.h"

class TypewriterCollider : public Component {
    void OnUpdate() override;

    Ref<class typewriterUI_v2> typewriter;
    Ref<Object> body;
    bool isTouched = false;
    REFLECTED
};
