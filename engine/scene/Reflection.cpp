/*
 * Holds the registry of component kinds, by name and by C++ type, and answers lookups of fields
 * and operations along the chain of base kinds. The COMPONENT macro fills it during static
 * initialisation through Named, Add and RegisterKind; Find, Of, FindField and Call read it later.
 * The BindField overloads at the end turn a layout's text into plain values and throw when it
 * doesn't fit.
 */
#include "scene/Reflection.h"

#include <typeindex>
#include <unordered_set>

#include "base/Numbers.h"
#include "scene/Component.h"

// Created on first use, as registration runs from static initialisers in no fixed order. Map nodes
// don't move, so the Kind pointers kept as base and in KindsByType stay valid while kinds are
// added.
static std::map<std::string, Kind, std::less<>>& Kinds() {
    static std::map<std::string, Kind, std::less<>> kinds;
    return kinds;
}
static std::unordered_map<std::type_index, Kind*>& KindsByType() {
    static std::unordered_map<std::type_index, Kind*> kinds;
    return kinds;
}

static std::unordered_set<std::string_view>& NamesOfFields() {
    static std::unordered_set<std::string_view> names;
    return names;
}

Kind& Kind::Named(const char* name) {
    // Makes an empty entry if there is none, so a class can name its base before the base has
    // registered; the base fills the same entry later.
    Kind& kind = Kinds()[name];
    kind.name = name;
    return kind;
}
Kind* Kind::Find(std::string_view name) {
    const auto found = Kinds().find(name);
    return found == Kinds().end() ? nullptr : &found->second;
}
const Kind* Kind::Of(const Component& component) {
    // Matches the exact dynamic type: a derived class that isn't registered gives null, not its
    // base's kind.
    const auto found = KindsByType().find(typeid(component));
    return found == KindsByType().end() ? nullptr : found->second;
}
bool Kind::AnyHas(std::string_view field) { return NamesOfFields().contains(field); }
void RegisterKind(Kind& kind, const std::type_info& type) { KindsByType()[type] = &kind; }

void Kind::Add(const BoundField& field) {
    // May move the fields, so pointers from FindField hold only once the listing is complete. The
    // name set stores views, so field.name must outlive it.
    fields.push_back(field);
    NamesOfFields().insert(field.name);
}
void Kind::Add(const char* operation, Operation call) { operations[operation] = call; }

const BoundField* Kind::FindField(std::string_view field) const {
    // Starts at the most derived kind, so its field hides one of the same name in a base.
    for (const Kind* kind = this; kind; kind = kind->base)
        for (const BoundField& candidate : kind->fields)
            if (candidate.name == field) return &candidate;
    return nullptr;
}

bool Kind::Is(const Kind& other) const { return this == &other || (base && base->Is(other)); }
bool Kind::Has(std::string_view operation) const { return operations.contains(operation) || (base && base->Has(operation)); }

bool Kind::Call(Component* component, std::string_view operation, const Argument& argument) const {
    const auto found = operations.find(operation);
    // An operation that doesn't take this argument returns false, and the base gets its turn: if
    // the derived one takes nothing and the base one an int, a call with 5 reaches the base. The
    // first that accepts ends the search.
    if (found != operations.end() && found->second(component, argument)) return true;
    return base && base->Call(component, operation, argument);
}

template <class Number>
static void BindNumber(Number& field, std::string_view text) {
    if (!ReadNumber(text, field)) throw std::runtime_error("'" + std::string(text) + "' is not a number");
}
void BindField(int& field, const Binding& binding) { BindNumber(field, binding.text); }
void BindField(float& field, const Binding& binding) { BindNumber(field, binding.text); }
void BindField(bool& field, const Binding& binding) {
    // Only these exact spellings count; "True" or "1" throws.
    if (binding.text != "true" && binding.text != "false")
        throw std::runtime_error("'" + std::string(binding.text) + "' is neither true nor false");
    field = binding.text == "true";
}
void BindField(std::string& field, const Binding& binding) { field = binding.text; }
