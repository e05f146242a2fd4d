#pragma once
#include "scene/Component.h"

// The older course of a match, on the pages of the match screen: no game plan before it, and always the hub after it.
class MatchManager : public Component {
    void OnCreate() override;
    REFLECTED
};
