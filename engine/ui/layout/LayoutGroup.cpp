/*
 * Computes the places of a group's children as a row, column or grid. ContentSize and Arrange both
 * collect fresh Items and run them through Plan, so measuring and placing follow the same rules;
 * only Arrange writes the result to the children. Plan takes off the padding and leaves the rest
 * to PlanLine or PlanGrid, which count from the upper left inside it. Widths are settled before
 * heights, because a height is measured for a given width.
 */
#include "ui/layout/LayoutGroup.h"

#include "base/Texts.h"
#include "scene/Frame.h"

COMPONENT(LayoutGroup, Image, OPTIONAL(direction, gap, padding, align, vertical, columns, cell, squeezes, sentence))

void BindField(LayoutGroup::Direction& field, const Binding& binding) {
    // The result is cast, so the names must stand in the order of the enum's values.
    field = LayoutGroup::Direction(ReadName(binding.text, {"row", "column", "grid"}));
}

void LayoutGroup::SetColumns(int value) {
    if (columns == value) return;
    columns = value;
    Frame::LayoutChanged();
}

// Only a size that nobody gave is measured; without a widget there is nothing to measure and it is
// 0.
float LayoutGroup::Item::Width() const { return fillsWidth ? (widget ? widget->Measure().x : 0) : object->rect.Width(); }
float LayoutGroup::Item::Height(float width) const { return fillsHeight ? (widget ? widget->Measure(width).y : 0) : object->rect.Height(); }

// The items point to the children and hold for one pass only. Anchors that lie apart mark a size
// as not given, which is why Arrange must leave them alone.
std::vector<LayoutGroup::Item> LayoutGroup::Items() const {
    std::vector<Item> items;
    items.reserve(object().Children().size());
    for (const auto& child : object().Children()) {
        if (!child->IsActive()) continue;
        Widget* const widget = child->Components().empty() ? nullptr : child->Components()[0]->AsWidget();
        if (widget && widget->floats) continue;
        const Vec2 from = child->rect.AnchorMin(), to = child->rect.AnchorMax();
        items.push_back({child.get(), widget, from.x != to.x, from.y != to.y, {}, {}});
    }
    return items;
}

// The values 0, 1 and 2 become 0, 0.5 and 1 of the spare room.
static float Share(Align align) { return static_cast<float>(align) / 2; }
static float Share(Vertical vertical) { return static_cast<float>(vertical) / 2; }

// First adds up the gaps and fixed sizes, then shares out what is left. In a row 500 wide with gap
// 10, a child of 100 and two with flex 1 and 3, `used` is 120 and the 380 left are split into 95
// and 285. Where the room along the line is unknown, flex children get 0.
Vec2 LayoutGroup::PlanLine(std::vector<Item>& items, Vec2 room) const {
    const bool isRow = direction == Direction::Row;
    const auto flex = [](const Item& item) { return item.widget ? item.widget->flex : 0; };
    float flexes = 0, used = items.empty() ? 0 : (isRow ? gap.x : gap.y) * static_cast<float>(items.size() - 1);
    for (Item& item : items) {
        flexes += flex(item);
        if (!isRow) item.size.x = item.fillsWidth && room.x > 0 ? room.x : item.Width();
        if (flex(item) > 0) continue;
        if (isRow)
            used += item.size.x = item.Width();
        else
            used += item.size.y = item.Height(item.size.x);
    }
    if (squeezes && isRow && room.x > 0)
        for (Item& item : items) {
            if (used <= room.x || !item.fillsWidth || !item.widget || item.widget->ShownText().empty()) continue;
            // Earlier texts give way first, each by half its width at most. With room for 300 and
            // 400 used, texts of 160 and 100 give 80 and 20.
            const float less = std::min(used - room.x, item.size.x / 2);
            item.size.x -= less;
            used -= less;
        }
    const float left = std::max(0.0f, (isRow ? room.x : room.y) - used);
    Vec2 all;
    // Flex children use up the spare room, so there is none left to align with.
    float at = flexes > 0 ? 0 : left * (isRow ? Share(align) : Share(vertical));
    for (Item& item : items) {
        if (flex(item) > 0) (isRow ? item.size.x : item.size.y) = left * flex(item) / flexes;
        if (isRow) {
            // Measured only now, as squeezing and flex may have changed the width.
            item.size.y = item.fillsHeight && room.y > 0 ? room.y : item.Height(item.size.x);
            item.corner = {at, std::max(0.0f, room.y - item.size.y) * Share(vertical)};
            at += item.size.x + gap.x;
        } else {
            item.corner = {std::max(0.0f, room.x - item.size.x) * Share(align), at};
            at += item.size.y + gap.y;
        }
        all = {std::max(all.x, item.size.x), std::max(all.y, item.size.y)};
    }
    if (flexes > 0) used += left;
    return isRow ? Vec2{used, all.y} : Vec2{all.x, used};
}

Vec2 LayoutGroup::PlanGrid(std::vector<Item>& items, Vec2 room) const {
    if (items.empty()) return {};
    Vec2 size = cell;
    if (size.x <= 0 && !items[0].fillsWidth) size.x = items[0].Width();
    int count = columns;
    // The last column needs no gap after it, hence the gap added to the room: cells of 244 with
    // gap 20 fit five times into 1300, 1320 / 264. The 0.01 keeps rounding from losing a column
    // that fits exactly.
    if (count <= 0) count = size.x > 0 && room.x > 0 ? std::max(1, static_cast<int>((room.x + gap.x + 0.01f) / (size.x + gap.x))) : 1;
    const auto number = static_cast<float>(count);
    if (size.x <= 0) size.x = std::max(0.0f, (room.x - gap.x * (number - 1)) / number);
    if (size.y <= 0) size.y = items[0].Height(size.x);
    // Rows are rounded up: 7 items in 3 columns make 3. A single row that isn't full counts only
    // its own items, so that these are aligned and not the empty cells.
    const int rows = (static_cast<int>(items.size()) + count - 1) / count, inRow = std::min(count, static_cast<int>(items.size()));
    const Vec2 all{size.x * static_cast<float>(inRow) + gap.x * static_cast<float>(inRow - 1),
                   size.y * static_cast<float>(rows) + gap.y * static_cast<float>(rows - 1)};
    const Vec2 start{std::max(0.0f, room.x - all.x) * Share(align), std::max(0.0f, room.y - all.y) * Share(vertical)};
    for (size_t i = 0; i < items.size(); ++i) {
        Item& item = items[i];
        const auto column = static_cast<float>(i % static_cast<size_t>(count)), row = static_cast<float>(i / static_cast<size_t>(count));
        item.size = {item.fillsWidth ? size.x : item.Width(), item.fillsHeight ? size.y : item.Height(size.x)};
        // Centred in its cell; an item larger than the cell sticks out equally on both sides.
        item.corner = start + (size + gap) * Vec2{column, row} + (size - item.size) * 0.5f;
    }
    return all;
}

Vec2 LayoutGroup::Plan(std::vector<Item>& items, Vec2 room) const {
    const Vec2 around{padding.left + padding.right, padding.top + padding.bottom};
    // Room smaller than the padding becomes 0 and so counts as unknown.
    const Vec2 inside{std::max(0.0f, room.x - around.x), std::max(0.0f, room.y - around.y)};
    return (direction == Direction::Grid ? PlanGrid(items, inside) : PlanLine(items, inside)) + around;
}

std::optional<Vec2> LayoutGroup::ContentSize(float width) {
    auto items = Items();
    return Plan(items, {width, 0});
}

void LayoutGroup::Arrange() {
    const Vec2 size = rect().Size();
    auto items = Items();
    Plan(items, size);
    if (sentence && !items.empty() && Texts::Code() == "ar") {
        // Mirrors the line within the stretch it occupies. Items of 100 and 50 at 20 and 130 give
        // `ends` 200 and move to 80 and 20, still between 20 and 180.
        const float ends = items.front().corner.x + items.back().corner.x + items.back().size.x;
        for (Item& item : items) item.corner.x = ends - item.corner.x - item.size.x;
    }
    for (const Item& item : items) {
        Rectangle& rect = item.object->rect;
        // Turns y around, from down to up: in a group 200 high with 10 padding, an item 50 high at
        // 20 has its lower edge at 120.
        const Vec2 low{padding.left + item.corner.x, size.y - padding.top - item.corner.y - item.size.y};
        // The anchors stay: they tell which sizes were given.
        rect.SetOffsets(low - size * rect.AnchorMin(), low + item.size - size * rect.AnchorMax());
    }
}
