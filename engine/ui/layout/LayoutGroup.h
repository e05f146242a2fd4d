// Places its children side by side. In a layout it is one of
//
//     <Row gap="12" padding="24" vertical="middle"> ...     <Column width="content"> ...
//     <Grid columns="5" gap="20 30" cell="244 336"> ...
//
// A child keeps the width and height that it was given; without one it takes its content's, or with flex="1" a share of
// the room that is left. Across the direction it fills the room. Hidden children take no room.
// A row with squeezes="true" takes the room that it lacks from its texts, which then shrink.
// One with sentence="true" is read as one line: in Arabic its parts follow each other from the right.
// A grid's cell is as large as its first child where it isn't given, or else shares the width; without `columns`
// there are as many as fit.
#pragma once
#include "ui/Group.h"
#include "ui/Image.h"

class LayoutGroup : public Image {
public:
    enum class Direction { Row, Column, Grid };
    Vec2 Gap() const { return gap; }
    void SetColumns(int value);

    std::optional<Vec2> ContentSize(float width) override;
    void Arrange() override;

private:
    REFLECTED
    struct Item {
        Object* object;
        Widget* widget;
        bool fillsWidth, fillsHeight;  // nobody said how large it is
        Vec2 size;
        Vec2 corner;  // from the upper left, y down

        float Width() const;
        float Height(float width) const;
    };
    std::vector<Item> Items() const;
    // Gives every item its size and place, and returns the size of all. 0 stands for a size that isn't known.
    Vec2 Plan(std::vector<Item>& items, Vec2 room) const;
    Vec2 PlanLine(std::vector<Item>& items, Vec2 room) const;
    Vec2 PlanGrid(std::vector<Item>& items, Vec2 room) const;

    Direction direction = Direction::Row;
    Vec2 gap;
    Insets padding;
    Align align = Align::Left;
    Vertical vertical = Vertical::Top;
    bool squeezes = false, sentence = false;
    int columns = 0;
    Vec2 cell;
};
void BindField(LayoutGroup::Direction& field, const Binding& binding);
