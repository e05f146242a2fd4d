// The daily match's condition, in green with a mark once the line-up meets it.
#pragma once
#include "ui/Text.h"

class MatchCondition : public Component {
public:
    void SetCondition(int index);

private:
    Ref<Object> objQualified;
    Ref<Text> tmpCondition;
    REFLECTED
};
