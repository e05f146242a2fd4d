#pragma once
#include "ui/Text.h"

// A trained ability: its name, and its value before and after.
class TrainingAbility : public Component {
public:
    Ref<Text> tmpAbility, tmpCurrent, tmpAfter;
    REFLECTED
};
