// How a component tells its name, the fields a layout binds and the operations it may call.
// The header of a class only says REFLECTED; its source file lists everything once:
//
//     COMPONENT(SquadListScreen, BaseScreen,
//               FIELDS(tmpNumOfPlayers, imageBtnTab)    // must be bound by the layout
//               OPTIONAL(imgTeamLogo, startPage)        // may be bound; plain fields belong here
//               HANDLERS(Back, CLickTab))
//
// A class with `static inline Ref<Class> Instance;` has it set before the create hook. With
// `static constexpr bool KeepsFirst = true;` only the first living copy is set, and with
// `static constexpr bool LivesOn = true;` the first copy stays and survives scenes; a later one vanishes unused.
#pragma once
#include <functional>
#include <map>
#include <memory>
#include <string>
#include <string_view>
#include <variant>
#include <vector>

#include "base/EnumNames.h"
#include "base/Event.h"
#include "base/ForEach.h"
#include "base/Ref.h"

class Object;
class Component;

// An object as an operation's argument: becomes the object or the component that the operation takes.
struct Target {
    Ref<Object> object;
    template <class T>
    operator Ref<T>() const;
};

// What a layout hands to an operation.
using Argument = std::variant<std::monostate, int, float, bool, std::string, Target>;

// What a layout binds to a field: an element, or an attribute's text. A call is bound to an Event field.
struct Binding {
    Object* element = nullptr;
    std::string_view text;
    std::function<void(const Argument&)> call;
};

enum class FieldShape { One, List, Plain, Event, Template };

struct BoundField {
    const char* name;
    FieldShape shape;
    bool optional;
    void (*bind)(Component&, const Binding&);
};

struct Kind {
    std::string name;
    const Kind* base = nullptr;  // the most derived class answers first
    std::shared_ptr<Component> (*make)() = nullptr;
    void (*setInstance)(Component&) = nullptr;
    Component* (*instance)() = nullptr;      // none or null if there is none
    bool (*isSecond)(Component&) = nullptr;  // a later copy of something that lives on
    bool livesOn = false;
    std::vector<BoundField> fields;
    // Without a component they only tell whether they take such an argument.
    using Operation = bool (*)(Component*, const Argument&);
    std::map<std::string, Operation, std::less<>> operations;
    void Add(const BoundField& field);
    void Add(const char* name, Operation operation);

    static Kind* Find(std::string_view name);
    static Kind& Named(const char* name);
    static const Kind* Of(const Component& component);
    static bool AnyHas(std::string_view field);
    const BoundField* FindField(std::string_view field) const;
    bool Is(const Kind& other) const;  // the same or derived from it
    bool Has(std::string_view operation) const;
    // False if no class up to the base has the operation for such an argument. Without a component nothing is called.
    bool Call(Component* component, std::string_view operation, const Argument& argument) const;
};

void RegisterKind(Kind& kind, const std::type_info& type);

// How a field takes its binding. Other kinds of field (pictures, sounds, templates) add a BindField of their own.
template <class T>
void BindField(Ref<T>& field, const Binding& binding);  // Component.h
template <class T>
void BindField(std::vector<Ref<T>>& field, const Binding& binding) {
    BindField(field.emplace_back(), binding);
}
void BindField(int& field, const Binding& binding);
void BindField(float& field, const Binding& binding);
void BindField(bool& field, const Binding& binding);
void BindField(std::string& field, const Binding& binding);
template <class T>
requires std::is_enum_v<T>
void BindField(T& field, const Binding& binding) {  // by name or by number
    if (const auto named = EnumNames::Find<T>(binding.text)) {
        field = *named;
        return;
    }
    int number = 0;
    BindField(number, binding);
    field = static_cast<T>(number);
}
template <class T>
void BindField(std::vector<T>& field, const Binding& binding) {  // "a|b|c"
    for (size_t from = 0; from <= binding.text.size();) {
        const size_t to = std::min(binding.text.find('|', from), binding.text.size());
        BindField(field.emplace_back(), Binding{binding.element, binding.text.substr(from, to - from), {}});
        from = to + 1;
    }
}
template <class... Arguments>
void BindField(Event<Arguments...>& field, const Binding& binding) {
    field.Add([call = binding.call](const Arguments&... arguments) {
        if constexpr (sizeof...(Arguments) == 1 && (std::is_constructible_v<Argument, Arguments> && ...))
            call(Argument(arguments...));
        else
            call({});
    });
}

template <class T>
inline constexpr FieldShape shapeOf = FieldShape::Plain;
template <class T>
inline constexpr FieldShape shapeOf<Ref<T>> = FieldShape::One;
template <class T>
inline constexpr FieldShape shapeOf<std::vector<Ref<T>>> = FieldShape::List;
template <class... Arguments>
inline constexpr FieldShape shapeOf<Event<Arguments...>> = FieldShape::Event;

template <class T>
struct Reflection;
struct NothingListed {
    static void ListFields(Kind&) {}
    static void ListOptional(Kind&) {}
    static void ListHandlers(Kind&) {}
};
#define REFLECTED    \
    template <class> \
    friend struct Reflection;

// A number where an operation takes an enumeration.
struct EnumValue {
    int number;
    template <class T>
    requires std::is_enum_v<T>
    operator T() const { return static_cast<T>(number); }
};

// Plain branches instead of std::visit: this is compiled for every operation there is.
template <class Self, class Operation>
bool CallWith(Self* self, Operation operation, const Argument& argument) {
#define CALL_WITH_(...)                                                              \
    if constexpr (requires(Self & s) { operation(s __VA_OPT__(, ) __VA_ARGS__); }) { \
        if (self) operation(*self __VA_OPT__(, ) __VA_ARGS__);                       \
        return true;                                                                 \
    }
    if (argument.index() == 0) {
        CALL_WITH_()
    } else if (const auto* number = std::get_if<int>(&argument)) {
        CALL_WITH_(*number)
        else CALL_WITH_(EnumValue{*number})
    } else if (const auto* real = std::get_if<float>(&argument)) {
        CALL_WITH_(*real)
    } else if (const auto* flag = std::get_if<bool>(&argument)) {
        CALL_WITH_(*flag)
    } else if (const auto* text = std::get_if<std::string>(&argument)) {
        CALL_WITH_(*text)
    } else if (const auto* target = std::get_if<Target>(&argument)) {
        CALL_WITH_(*target)
    }
#undef CALL_WITH_
    return false;
}

#define FIELD_AS_(field, isOptional)                              \
    kind.Add({#field, shapeOf<decltype(Self::field)>, isOptional, \
              [](Component& c, const Binding& binding) { BindField(static_cast<Self&>(c).field, binding); }});
#define FIELD_(field) FIELD_AS_(field, false)
#define OPTIONAL_(field) FIELD_AS_(field, true)
#define HANDLER_(name)                                                                                                           \
    kind.Add(#name, [](Component* c, const Argument& argument) {                                                                 \
        return CallWith(                                                                                                         \
            static_cast<Self*>(c),                                                                                               \
            [](auto& self, const auto&... value) requires requires { self.name(value...); } { self.name(value...); }, argument); \
    });
#define FIELDS(...) \
    static void ListFields([[maybe_unused]] Kind& kind) { FOR_EACH(FIELD_, __VA_ARGS__) }
#define OPTIONAL(...) \
    static void ListOptional([[maybe_unused]] Kind& kind) { FOR_EACH(OPTIONAL_, __VA_ARGS__) }
#define HANDLERS(...) \
    static void ListHandlers([[maybe_unused]] Kind& kind) { FOR_EACH(HANDLER_, __VA_ARGS__) }

template <class Self>
void SetInstance(Component& component) {
    if constexpr (requires { Self::KeepsFirst; })
        if (Self::Instance) return;
    if constexpr (requires { Self::Instance; }) Self::Instance = static_cast<Self&>(component);
}
template <class Self>
Component* GetInstance() {
    if constexpr (requires { Self::Instance; })
        return Self::Instance.Get();
    else
        return nullptr;
}
template <class Self>
inline constexpr bool livesOn = requires {
    Self::LivesOn;
};
template <class Self>
bool IsSecond([[maybe_unused]] Component& component) {
    if constexpr (livesOn<Self>)
        return Self::Instance && Self::Instance.Get() != &component;
    else
        return false;
}

#define COMPONENT(Class, Base, ...)                                                                   \
    template <>                                                                                       \
    struct Reflection<Class> : NothingListed {                                                        \
        using Self = Class;                                                                           \
        __VA_ARGS__                                                                                   \
        static inline const bool listed = [] {                                                        \
            Kind& kind = Kind::Named(#Class);                                                         \
            kind.base = &Kind::Named(#Base);                                                          \
            if constexpr (!std::is_abstract_v<Class>)                                                 \
                kind.make = []() -> std::shared_ptr<Component> { return std::make_shared<Class>(); }; \
            kind.setInstance = &SetInstance<Class>;                                                   \
            kind.instance = &GetInstance<Class>;                                                      \
            kind.isSecond = &IsSecond<Class>;                                                         \
            kind.livesOn = livesOn<Class>;                                                            \
            ListFields(kind);                                                                         \
            ListOptional(kind);                                                                       \
            ListHandlers(kind);                                                                       \
            RegisterKind(kind, typeid(Class));                                                        \
            return true;                                                                              \
        }();                                                                                          \
    };
