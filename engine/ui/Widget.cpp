#include "ui/Widget.h"

#include "ui/Theme.h"

COMPONENT(Widget, Component, OPTIONAL(touch, bleed))

void BindField(Color& field, const Binding& binding) { field = Theme::ReadColor(binding.text); }

void BindField(Vec2& field, const Binding& binding) {
    const size_t space = binding.text.find(' ');
    BindField(field.x, Binding{nullptr, binding.text.substr(0, space), {}});
    field.y = field.x;
    if (space != binding.text.npos) BindField(field.y, Binding{nullptr, binding.text.substr(space + 1), {}});
}
