// A drop-down of sort orders.
#pragma once
#include "scene/Component.h"

class FilterPanel : public Component {
public:
    static inline Ref<FilterPanel> Instance;

    void SelectedFilter(int opinion);  // sorts the squad list, or the players to compare with
    void SelectedFilterForTraining(int opinion);

private:
    int isCompare = 0;
    REFLECTED
};
