#pragma once
#include "scene/Component.h"

// A star rank: its children are the stars.
class RankStars : public Component {
public:
    void Set(int count);

private:
    REFLECTED
};
