#include "motion/Property.h"

#include "scene/Object.h"

Numbers::operator Color() const {
    const auto part = [](float value) { return static_cast<uint8_t>(std::clamp(std::lround(value), 0L, 255L)); };
    return {part(v[0]), part(v[1]), part(v[2]), part(v[3])};
}

Numbers Between(const Numbers& from, const Numbers& to, float share) {
    if (share == 1) return to;
    Numbers value;
    for (size_t i = 0; i < value.v.size(); ++i) value.v[i] = from.v[i] + (to.v[i] - from.v[i]) * share;
    return value;
}

static constexpr Property properties[] = {
    {"position", 2, [](Object& o, const Numbers& n) { o.rect.SetPosition(n); }},
    {"x", 1,
     [](Object& o, const Numbers& n) {
         o.rect.SetPosition({n.v[0], o.rect.Position().y});
     }},
    {"y", 1,
     [](Object& o, const Numbers& n) {
         o.rect.SetPosition({o.rect.Position().x, n.v[0]});
     }},
    {"scale", 2, [](Object& o, const Numbers& n) { o.rect.SetScale(Vec2(n)); }},
    {"rotation", 1, [](Object& o, const Numbers& n) { o.rect.SetRotation(n.v[0]); }},
    {"size", 2, [](Object& o, const Numbers& n) { o.rect.SetSize(n); }},
    {"active", 1, [](Object& o, const Numbers& n) { o.SetActive(n.v[0] != 0); }, true},
};

const Property* Property::Find(std::string_view name) {
    for (const Property& property : properties)
        if (name == property.name) return &property;
    return nullptr;
}
