// What an element of a layout shows, how big its content is, and whether it takes touches.
//
//     class Image : public Widget {                       // Image.cpp
//         Picture picture;                                COMPONENT(Image, Widget, OPTIONAL(picture, color))
//
// The listed fields are the attributes of <Image> in layout files and in the theme's classes. They are set before the
// first hook. A setter for code compares first, then calls Frame::Redraw(), or Frame::LayoutChanged() if the size of
// the content may differ.
#pragma once
#include <optional>

#include "scene/Component.h"

class Painter;
struct LayoutNode;

// "sun", "night 78%", "#rrggbb" or "#rrggbbaa"
void BindField(Color& field, const Binding& binding);
void BindField(Vec2& field, const Binding& binding);  // "x y", or one number for both

class Widget : public Component {
public:
    // Touches end here instead of reaching what lies below.
    bool touch = false;
    // Drawn beside the canvas too.
    bool bleed = false;
    // Takes the size of its content, and keeps the edge or middle that it is anchored to.
    bool fitsWidth = false, fitsHeight = false;
    // In a row or column: its share of the room that is left. 0 = its own size, or that of its content.
    float flex = 0;
    // Keeps its own placement in a row, column or grid.
    bool floats = false;

    // Draws it in its own space (rect().Bounds()). A clip or a fade set here also holds for the children, which follow.
    virtual void Draw(Painter&) {}
    // What it needs to show all of its content, in this width if it isn't 0; none if it has no size of its own.
    virtual std::optional<Vec2> ContentSize(float /*width*/) { return {}; }
    // The same for those that place it by its content: from then on a change of the content is a change of the layout.
    Vec2 Measure(float width = 0);
    // Part of a layout pass: its own rectangle is final, and it places its children.
    virtual void Arrange() {}
    // False where neither it nor its children can be touched: outside a mask, in a faded group.
    virtual bool IsOpenAt(Vec2 /*point*/) { return true; }
    // False while touches on it and its children are caught but not answered.
    virtual bool AnswersTouches() { return true; }
    // The area that takes touches; small controls have a larger one.
    virtual Box TouchArea() { return rect().Bounds(); }

    // Sets what a class of the theme says of this widget's own attributes; the others, like sizes, stay.
    void SetAttributes(std::string_view themeClass);

    // The text that a player reads on it.
    virtual std::string ShownText() const { return {}; }

    Widget* AsWidget() override { return this; }
    const LayoutNode* element = nullptr;  // what it was made from

protected:
    bool measured = false;

private:
    REFLECTED
};
