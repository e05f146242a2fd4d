#pragma once
#include "scene/Component.h"

// The sheet of a popup: it grows into its place each time it is shown.
class PopIn : public Component {
protected:
    void OnEnable() override;
    REFLECTED
};
