// Records: plain structs whose fields are known by name, so that a table row or a JSON text can fill them.
//
//   struct Footballer {
//       int ID = 0;
//       std::string POSITION;
//       std::vector<std::shared_ptr<Other>> others;      // lists, maps and nested records: JSON only
//       int Points() const;
//       RECORD(Footballer, ID, POSITION, others)
//       COMPUTED(Footballer, Points)                     // optional: written to JSON, after the fields, and never read
//   };
//   struct Captain : Footballer { int armband = 0; RECORD_EXTENDS(Captain, Footballer, armband) };
//
//   Fields::Set(footballer, "position", "GK");           // by name, whatever its case, or by index
//   int id = Fields::Integer(footballer, 0);
#pragma once
#include <cstdint>
#include <functional>
#include <map>
#include <memory>
#include <optional>
#include <string>
#include <string_view>
#include <unordered_map>
#include <variant>
#include <vector>

#include "base/ForEach.h"

class RecordType;

// What a plain field, a parameter or a database column holds.
using Value = std::variant<std::monostate, std::int64_t, double, std::string>;

// How to read and write fields of one C++ type. There is one for each type, shared by all records.
struct FieldType {
    enum class Kind : std::uint8_t { Integer, Flag, Real, Text, Record, Optional, List, Map };
    using Use = std::function<void(const std::string& key, const void* element)>;
    using Fill = std::function<void(void* element)>;

    Kind kind;
    std::uint8_t size = 0;  // of a number
    bool isSigned = false;
    void (*copy)(void* to, const void* from) = nullptr;
    const RecordType& (*record)() = nullptr;
    // An optional value or shared record is a container of at most one element. Keys are empty except in maps.
    const FieldType* element = nullptr;
    void (*clear)(void* container) = nullptr;
    void (*each)(const void* container, const Use& use) = nullptr;
    void (*add)(void* container, const std::string& key, const Fill& fill) = nullptr;

    bool IsPlain() const { return kind <= Kind::Text; }
    Value Get(const void* field) const;               // none for what isn't plain
    void Set(void* field, const Value& value) const;  // numbers convert and saturate; none is 0 or empty
};

struct RecordField {
    std::string name;
    std::size_t offset;
    const FieldType* type;

    void* In(void* record) const { return static_cast<std::byte*>(record) + offset; }
    const void* In(const void* record) const { return static_cast<const std::byte*>(record) + offset; }
};

struct ComputedField {
    const char* name;
    void (*compute)(const void* record, const std::function<void(const FieldType& type, const void* value)>& use);
};

class RecordType {
public:
    struct Place {
        const void* field;
        const FieldType* type;
    };
    using Computed = std::vector<ComputedField> (*)();  // null if there are none
    RecordType(const void* sample, std::string_view names, std::initializer_list<Place> places, Computed computed);
    RecordType(const RecordType& base, const void* sample, std::string_view names, std::initializer_list<Place> places, Computed computed);
    ~RecordType();

    const RecordField* Find(std::string_view name) const;  // null when there is none; case doesn't matter

    std::vector<RecordField> fields;  // in declared order
    std::vector<ComputedField> computed;
};

template <class T>
concept IsRecord = requires {
    T::Description();
};

namespace Fields {
// A name that no field has, or an index out of range: Find gives null, the others read as none and write nothing.
const RecordField* Find(const RecordType& type, std::string_view name);
const RecordField* Find(const RecordType& type, int index);
Value Get(const RecordField* field, const void* record);
int Integer(const RecordField* field, const void* record);  // 0 for what isn't a whole number
void Set(const RecordField* field, void* record, const Value& value);
void Copy(const RecordType& fromType, const void* from, const RecordType& toType, void* to);

Value Get(const IsRecord auto& record, const auto& which) { return Get(Find(record.Description(), which), &record); }
int Integer(const IsRecord auto& record, const auto& which) { return Integer(Find(record.Description(), which), &record); }
void Set(IsRecord auto& record, const auto& which, const Value& value) { Set(Find(record.Description(), which), &record, value); }

// Copies every field that both have under one name: plain ones convert, others must be of the same type.
void Copy(const IsRecord auto& from, IsRecord auto& to) { Copy(from.Description(), &from, to.Description(), &to); }
}  // namespace Fields

#define RECORD_PLACE_(name) {&sample.name, &fieldType<decltype(sample.name)>},
#define RECORD(Type, ...)                                                                                         \
    static const RecordType& Description() {                                                                      \
        static const RecordType type = [] {                                                                       \
            const Type sample{};                                                                                  \
            return RecordType(&sample, #__VA_ARGS__, {FOR_EACH(RECORD_PLACE_, __VA_ARGS__)}, ComputedOf<Type>()); \
        }();                                                                                                      \
        return type;                                                                                              \
    }
// The base's fields come first.
#define RECORD_EXTENDS(Type, Base, ...)                                                                                                \
    static const RecordType& Description() {                                                                                           \
        static const RecordType type = [] {                                                                                            \
            const Type sample{};                                                                                                       \
            static_assert(std::is_base_of_v<Base, Type>);                                                                              \
            return RecordType(Base::Description(), &sample, #__VA_ARGS__, {FOR_EACH(RECORD_PLACE_, __VA_ARGS__)}, ComputedOf<Type>()); \
        }();                                                                                                                           \
        return type;                                                                                                                   \
    }
// Names operations without arguments, whose results are written under these names.
#define COMPUTED_FIELD_(name)                                                                       \
    {#name, [](const void* record, const std::function<void(const FieldType&, const void*)>& use) { \
         const auto value = static_cast<const Self*>(record)->name();                               \
         use(fieldType<std::remove_const_t<decltype(value)>>, &value);                              \
     }},
#define COMPUTED(Type, ...)                              \
    static std::vector<ComputedField> Computed() {       \
        using Self = Type;                               \
        return {FOR_EACH(COMPUTED_FIELD_, __VA_ARGS__)}; \
    }

template <class T>
constexpr RecordType::Computed ComputedOf() {
    if constexpr (requires { T::Computed(); }) return &T::Computed;
    return nullptr;
}

template <class T>
constexpr FieldType MakeFieldType();
template <class T>
inline constexpr FieldType fieldType = MakeFieldType<T>();

template <class T>
struct FieldContainer {};  // what a type holds, if it is one of these
template <class T>
struct FieldContainer<std::optional<T>> {
    using Element = T;
    static constexpr FieldType::Kind kind = FieldType::Kind::Optional;
    static void Each(const std::optional<T>& value, const FieldType::Use& use) {
        if (value) use({}, &*value);
    }
    static void Add(std::optional<T>& value, const std::string&, const FieldType::Fill& fill) { fill(&value.emplace()); }
};
template <class T>
struct FieldContainer<std::shared_ptr<T>> {
    using Element = T;
    static constexpr FieldType::Kind kind = FieldType::Kind::Optional;
    static void Each(const std::shared_ptr<T>& value, const FieldType::Use& use) {
        if (value) use({}, value.get());
    }
    static void Add(std::shared_ptr<T>& value, const std::string&, const FieldType::Fill& fill) {
        value = std::make_shared<T>();
        fill(value.get());
    }
};
template <class T>
struct FieldContainer<std::vector<T>> {
    using Element = T;
    static constexpr FieldType::Kind kind = FieldType::Kind::List;
    static void Each(const std::vector<T>& list, const FieldType::Use& use) {
        for (const T& element : list) use({}, &element);
    }
    static void Add(std::vector<T>& list, const std::string&, const FieldType::Fill& fill) {
        T element{};
        fill(&element);
        list.push_back(std::move(element));
    }
};
template <class Map, class Key, class T>
struct FieldMapContainer {
    using Element = T;
    static constexpr FieldType::Kind kind = FieldType::Kind::Map;
    static void Each(const Map& map, const FieldType::Use& use) {
        for (const auto& [key, element] : map) {
            if constexpr (std::is_same_v<Key, std::string>)
                use(key, &element);
            else
                use(std::to_string(static_cast<std::int64_t>(key)), &element);
        }
    }
    static void Add(Map& map, const std::string& key, const FieldType::Fill& fill) {
        if constexpr (std::is_same_v<Key, std::string>)
            fill(&map[key]);
        else
            fill(&map[static_cast<Key>(std::stoll(key))]);
    }
};
template <class Key, class T>
struct FieldContainer<std::map<Key, T>> : FieldMapContainer<std::map<Key, T>, Key, T> {};
template <class Key, class T>
struct FieldContainer<std::unordered_map<Key, T>> : FieldMapContainer<std::unordered_map<Key, T>, Key, T> {};

template <class T>
constexpr FieldType MakeFieldType() {
    using enum FieldType::Kind;
    FieldType type{};
    type.copy = [](void* to, const void* from) { *static_cast<T*>(to) = *static_cast<const T*>(from); };
    if constexpr (std::is_same_v<T, bool>) {
        type.kind = Flag;
    } else if constexpr (std::is_integral_v<T> || std::is_enum_v<T>) {
        type.kind = Integer;
        type.size = sizeof(T);
        type.isSigned = static_cast<T>(-1) < static_cast<T>(0);
    } else if constexpr (std::is_floating_point_v<T>) {
        type.kind = Real;
        type.size = sizeof(T);
    } else if constexpr (std::is_same_v<T, std::string>) {
        type.kind = Text;
    } else if constexpr (IsRecord<T>) {
        type.kind = Record;
        type.record = &T::Description;
    } else {
        using Of = FieldContainer<T>;  // an error here: a field of a type that records don't know
        type.kind = Of::kind;
        type.element = &fieldType<typename Of::Element>;
        type.clear = [](void* container) { *static_cast<T*>(container) = T(); };
        type.each = [](const void* container, const FieldType::Use& use) { Of::Each(*static_cast<const T*>(container), use); };
        type.add = [](void* container, const std::string& key, const FieldType::Fill& fill) {
            Of::Add(*static_cast<T*>(container), key, fill);
        };
    }
    return type;
}
