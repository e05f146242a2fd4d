/*
 * Turns a finger's place on the track into a value and raises both events when it changes. The
 * setters only ask for a new layout; Arrange then moves the children.
 */
#include "ui/Slider.h"

#include "scene/Frame.h"

COMPONENT(Slider, Image, OPTIONAL(change, value, min, max, whole))

void Slider::SetValue(float to) {
    // The inner max keeps the bounds in order, as clamp requires. NaN comes through and is dropped
    // below.
    to = std::clamp(whole ? std::round(to) : to, min, std::max(min, max));
    if (value == to || std::isnan(to)) return;
    value = to;
    Frame::LayoutChanged();
    change.Raise(value);
    onChange.Raise(value);
}

void Slider::SetRange(float from, float to) {
    to = std::max(from, to);
    if (min == from && max == to) return;
    min = from;
    max = to;
    Frame::LayoutChanged();
    SetValue(value);
}

void Slider::Follow(const Touch& touch) {
    const Box box = rect().Bounds();
    if (box.size.x > 0) SetValue(min + (max - min) * (rect().World().Undo(touch.position).x - box.corner.x) / box.size.x);
}

void Slider::Arrange() {
    // Value 3 in 1 to 5 gives 0.5; an empty range gives 0 instead of a division by zero.
    const float share = max > min ? (value - min) / (max - min) : 0;
    for (const auto& child : object().Children()) {
        if (child->name == "fill") {
            child->rect.SetAnchors({0, 0}, {share, 1});
            child->rect.SetOffsets({}, {});
        } else if (child->name == "handle") {
            child->rect.SetAnchors({share, 0.5f}, {share, 0.5f});
            child->rect.SetPosition({});
        }
    }
}
