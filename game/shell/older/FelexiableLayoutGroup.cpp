/*
 * Places the active children in a grid, row by row from the top left. It first settles the number
 * of rows and columns, then the cell size, then each child's place; with no active child it leaves
 * everything as it was.
 */
#include "shell/older/FelexiableLayoutGroup.h"

COMPONENT(FelexiableLayoutGroup, Widget, OPTIONAL(fitType, rows, columns, cellSize, spacing, padding, FitX, FitY))

void FelexiableLayoutGroup::CalculateLayoutInputVertical() {
    std::vector<Object*> items;
    for (const auto& child : object().Children())
        if (child->IsActive()) items.push_back(child.get());
    if (items.empty()) return;
    const auto count = static_cast<float>(items.size());
    const auto up = [](float value) { return static_cast<int>(std::ceil(value)); };
    // These modes begin with a square that holds every item: 5 items give 3 by 3. Width then cuts
    // the rows to ceil(5 / 3) = 2, and Heigh does the same to the columns.
    if (fitType == FitType::Uniform || fitType == FitType::Width || fitType == FitType::Heigh) {
        FitX = FitY = true;
        rows = columns = up(std::sqrt(count));
    }
    // Keeps the divisions below from dividing by 0, the default of both.
    rows = std::max(rows, 1);
    columns = std::max(columns, 1);
    if (fitType == FitType::Width || fitType == FitType::FixedColum) rows = up(count / static_cast<float>(columns));
    if (fitType == FitType::Heigh || fitType == FitType::FixedRow) columns = up(count / static_cast<float>(rows));

    const Vec2 size = rect().Size();
    const auto across = static_cast<float>(columns), down = static_cast<float>(rows);
    if (FitX) cellSize.x = (size.x - 2 * spacing.x - padding.left - padding.right) / across;
    if (FitY) cellSize.y = (size.y - 2 * spacing.y - padding.top - padding.bottom) / down;
    // With 3 columns, item 4 stands in column 1 of row 1, both counted from 0.
    for (int i = 0; i < static_cast<int>(items.size()); ++i) {
        const float x = (cellSize.x + spacing.x) * static_cast<float>(i % columns) + padding.left;
        const float y = (cellSize.y + spacing.y) * static_cast<float>(i / columns) + padding.top;
        items[i]->rect.SetAnchors({0, 1}, {0, 1});
        // Anchored to the top left corner, where down is negative: a cell 100 high at y = 0
        // reaches from -100 to 0.
        items[i]->rect.SetOffsets({x, -y - cellSize.y}, {x + cellSize.x, -y});
    }
}
