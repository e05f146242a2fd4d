/*
 * Lets callers read and write an object's values by name, as up to four numbers. Find picks an
 * entry from a fixed table, and its getter and setter translate between Numbers and the rectangle,
 * the widget or the active flag. Between blends two such values, so an animation needs no
 * knowledge of what it moves.
 */
#include "motion/Property.h"

#include "scene/Component.h"
#include "ui/Group.h"
#include "ui/Image.h"
#include "ui/Text.h"

Numbers::operator Color() const {
    // Rounds before it clamps: 254.6 becomes 255, and a blend that overshoots to -12 or 270 stops
    // at 0 or 255 instead of wrapping round in the byte.
    const auto part = [](float value) { return static_cast<uint8_t>(std::clamp(std::lround(value), 0L, 255L)); };
    return {part(v[0]), part(v[1]), part(v[2]), part(v[3])};
}

Numbers Between(const Numbers& from, const Numbers& to, float share) {
    // Gives the exact target, which the sum below could miss by a rounding error. The share isn't
    // clamped: from 0 to 10, a share of 1.1 gives 11.
    if (share == 1) return to;
    Numbers value;
    for (size_t i = 0; i < value.v.size(); ++i) value.v[i] = from.v[i] + (to.v[i] - from.v[i]) * share;
    return value;
}

// What an object shows: its group, its picture or its text.
template <class Use>
static auto WithWidget(Object& object, Use use) {
    // The first match wins, so an object with both a group and an image fades through its group.
    if (const auto group = object.Find<Group>()) return use(*group);
    if (const auto image = object.Find<Image>()) return use(*image);
    if (const auto text = object.Find<Text>()) return use(*text);
    throw std::runtime_error("'" + object.name + "' has nothing to fade");
}
template <class T>
static T& The(Object& object) {
    // FindOn throws if the component is missing, so "color" and "fill" fail on an object without
    // an image.
    return *FindOn<T>(object);
}

static constexpr Property properties[] = {
    {"position", 2, [](Object& o) -> Numbers { return o.rect.Position(); }, [](Object& o, const Numbers& n) { o.rect.SetPosition(n); }},
    {"x", 1, [](Object& o) -> Numbers { return o.rect.Position().x; },
     [](Object& o, const Numbers& n) {
         // Reads y back at each write, so something else may move y in the meantime.
         o.rect.SetPosition({n.v[0], o.rect.Position().y});
     }},
    {"y", 1, [](Object& o) -> Numbers { return o.rect.Position().y; },
     [](Object& o, const Numbers& n) {
         o.rect.SetPosition({o.rect.Position().x, n.v[0]});
     }},
    {"scale", 2, [](Object& o) -> Numbers { return o.rect.Scale(); }, [](Object& o, const Numbers& n) { o.rect.SetScale(Vec2(n)); }},
    {"rotation", 1, [](Object& o) -> Numbers { return o.rect.Rotation(); },
     [](Object& o, const Numbers& n) { o.rect.SetRotation(n.v[0]); }},
    {"size", 2, [](Object& o) -> Numbers { return o.rect.Size(); }, [](Object& o, const Numbers& n) { o.rect.SetSize(n); }},
    {"opacity", 1, [](Object& o) { return WithWidget(o, [](auto& w) -> Numbers { return w.Opacity(); }); },
     [](Object& o, const Numbers& n) { WithWidget(o, [&](auto& w) { w.SetOpacity(n.v[0]); }); }},
    {"color", 4, [](Object& o) -> Numbers { return The<Image>(o).Color(); },
     [](Object& o, const Numbers& n) { The<Image>(o).SetColor(n); }},
    {"fill", 1, [](Object& o) -> Numbers { return The<Image>(o).Fill(); },
     [](Object& o, const Numbers& n) { The<Image>(o).SetFill(n.v[0]); }},
    {"active", 1, [](Object& o) -> Numbers { return o.IsActive(); }, [](Object& o, const Numbers& n) { o.SetActive(n.v[0] != 0); }, true},
};

const Property* Property::Find(std::string_view name) {
    // Names must match exactly. The result points into the static table, so it may be kept.
    for (const Property& property : properties)
        if (name == property.name) return &property;
    return nullptr;
}
