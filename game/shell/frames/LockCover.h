// A <Lock>: lies over an entry that isn't open yet, and says what opens it.
#pragma once
#include "ui/Text.h"

class LockCover : public Component {
public:
    // The condition as the player reads it; an empty one takes the lock away.
    void SetCondition(const std::string& condition);

private:
    Ref<Text> lockCondition;
    REFLECTED
};
