#pragma once
#include "ui/Text.h"

// A value after a training, and by how much it grew.
class MetricsLine : public Component {
public:
    void SetValue(const std::string& title, int oldValue, int newValue);

private:
    Ref<Object> imgBonus;
    Ref<Text> tmpBonus, tmpMetricsValue, tmpTitle;
    REFLECTED
};
