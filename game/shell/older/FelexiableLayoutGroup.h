// A grid whose cells share its space.
#pragma once
#include "ui/Group.h"

class FelexiableLayoutGroup : public Widget {
public:
    enum class FitType { Uniform, Width, Heigh, FixedRow, FixedColum };
    void CalculateLayoutInputVertical();  // the whole layout pass

    int rows = 0, columns = 0;
    Vec2 cellSize;

private:
    void Arrange() override { CalculateLayoutInputVertical(); }
    FitType fitType = FitType::Uniform;
    Vec2 spacing;
    Insets padding;
    bool FitX = false, FitY = false;
    REFLECTED
};
