// A drop-down of sort orders.
#pragma once
#include "motion/Tween.h"
#include "ui/Image.h"
#include "ui/Text.h"

class FilterPanel : public Component {
public:
    static inline Ref<FilterPanel> Instance;

    void OpenFilter();
    void CloseFilter();
    void SelectedFilter(int opinion);  // sorts the squad list, or the players to compare with
    void SelectedFilterForTraining(int opinion);

private:
    void OnCreate() override;
    void Choose(int opinion);

    Ref<Text> tmpFilter;  // the chosen order, on the closed list
    Ref<Object> listFilter, closeFilter, isOpen;
    std::vector<Ref<Text>> tmpListFilters;
    int isUpper = 1, pos = 0;  // the closed list stands so far off, up or down
    int isCompare = 0;
    REFLECTED
};
