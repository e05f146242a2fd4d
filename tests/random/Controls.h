// What a finger could touch now, found without knowing any screen.
#pragma once
#include <string>
#include <vector>

#include "ui/Widget.h"

struct Control {
    Ref<Widget> widget;
    Box box;  // on the canvas

    bool IsReachedAt(Vec2 point) const;
    bool IsYellow() const;     // the look of the next step
    std::string Name() const;  // its text or name, and its place in the layouts
};

// The topmost first, down to whatever takes all touches. Some may still lie under others: ask IsReachedAt.
std::vector<Control> FindControls();
// From where to where a lesson's hand moves, if one does.
std::optional<std::pair<Vec2, Vec2>> ShownDrag();
