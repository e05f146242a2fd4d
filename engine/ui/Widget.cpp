/*
 * Gives widgets their common attributes and the operations that show and hide objects, and turns
 * the text of attributes and theme classes into values of fields.
 */
#include "ui/Widget.h"

#include "scene/Frame.h"
#include "ui/layout/Placing.h"
#include "ui/layout/Theme.h"

COMPONENT(Widget, Component, OPTIONAL(touch, bleed, flex, floats))

// Every element answers click="HideObject(#name)" and click="ShowObject(#name)".
template <bool shown>
static bool SetShown(Component* caller, const Argument& argument) {
    // Without a caller it changes nothing and only tells whether the argument fits; the layout
    // reader checks calls this way.
    const auto* target = std::get_if<Target>(&argument);
    if (caller && target) target->object->SetActive(shown);
    return target != nullptr;
}
static const bool showsAndHides = [] {
    Kind::Named("Widget").Add("ShowObject", SetShown<true>);
    Kind::Named("Widget").Add("HideObject", SetShown<false>);
    return true;
}();

Vec2 Widget::Measure(float width) {
    measured = true;
    return ContentSize(width).value_or(Vec2{});
}

void Widget::SetAttributes(std::string_view themeClass) {
    const Attributes* attributes = Theme::Find(themeClass);
    if (!attributes) throw std::runtime_error("no class '" + std::string(themeClass) + "' in the theme");
    const Kind* kind = Kind::Of(*this);
    // Names that this kind has no field for are passed over, since one class may serve several
    // kinds of widget.
    for (const auto& [name, value] : *attributes)
        if (const BoundField* field = kind->FindField(name))
            field->bind(*this, Binding{nullptr, SplitByShape(value).On(WindowShape()), {}});
    Frame::LayoutChanged();
}

void BindField(Color& field, const Binding& binding) { field = Theme::ReadColor(binding.text); }

void BindField(Vec2& field, const Binding& binding) {
    // "4 8" sets both to 4 and then y to 8. Without a space substr takes the whole text, and y
    // keeps the copy of x.
    const size_t space = binding.text.find(' ');
    BindField(field.x, Binding{nullptr, binding.text.substr(0, space), {}});
    field.y = field.x;
    if (space != binding.text.npos) BindField(field.y, Binding{nullptr, binding.text.substr(space + 1), {}});
}
