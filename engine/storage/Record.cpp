/*
 * Converts between the fields of records and Value, and finds fields by name or index. A
 * RecordType turns the addresses of a sample's members into offsets, with which RecordField
 * reaches the same member in any record of that type. FieldType::Get and Set then work on the bare
 * address, choosing the C++ type by kind, size and sign. Conversions don't report failure: what
 * can't be converted becomes 0 or an empty text.
 */
#include "storage/Record.h"

#include <strings.h>

#include <charconv>

#include "base/Numbers.h"

// The sizes are compared first, so that a name doesn't match a longer one that begins with it, and
// because a string_view needn't end in a null character.
static bool Same(std::string_view a, std::string_view b) { return a.size() == b.size() && strncasecmp(a.data(), b.data(), a.size()) == 0; }

template <class T>
static T Load(const void* field) {
    T value;
    std::memcpy(&value, field, sizeof value);
    return value;
}
// Saturates instead of wrapping: for an unsigned byte 300 becomes 255 and -5 becomes 0.
template <class T>
static void Store(void* field, std::int64_t value) {
    const T number = static_cast<T>(
        std::clamp<std::int64_t>(value, std::numeric_limits<T>::min(), std::min<std::uint64_t>(std::numeric_limits<T>::max(), INT64_MAX)));
    std::memcpy(field, &number, sizeof number);
}

// Reals lose their fraction, so -3.7 gives -3. The limits are tested before the cast, which is
// undefined for NaN and for values outside the range. Text is read as far as it is a number:
// "12abc" gives 12, while "abc", a leading space or a number too large for 64 bits gives 0.
static std::int64_t ToInteger(const Value& value) {
    if (const auto* number = std::get_if<std::int64_t>(&value)) return *number;
    if (const auto* real = std::get_if<double>(&value)) {
        if (std::isnan(*real)) return 0;
        if (*real >= 0x1p63) return INT64_MAX;
        return *real < -0x1p63 ? INT64_MIN : static_cast<std::int64_t>(*real);
    }
    std::int64_t number = 0;
    if (const auto* text = std::get_if<std::string>(&value)) std::from_chars(text->data(), text->data() + text->size(), number);
    return number;
}
static double ToReal(const Value& value) {
    if (const auto* real = std::get_if<double>(&value)) return *real;
    double number = 0;
    if (const auto* text = std::get_if<std::string>(&value))
        ReadNumber(*text, number);
    else
        number = static_cast<double>(ToInteger(value));
    return number;
}
static std::string ToText(const Value& value) {
    if (const auto* text = std::get_if<std::string>(&value)) return *text;
    if (const auto* number = std::get_if<std::int64_t>(&value)) return std::to_string(*number);
    if (const auto* real = std::get_if<double>(&value)) {
        // The shortest digits that read back as the same double, which fit in the buffer. A float
        // field arrives here widened, so 0.1f becomes "0.10000000149011612".
        char buffer[32];
        return {buffer, std::to_chars(buffer, std::end(buffer), *real).ptr};
    }
    return {};
}

Value FieldType::Get(const void* field) const {
    switch (kind) {
        case Kind::Flag:
            return std::int64_t{*static_cast<const bool*>(field)};
        case Kind::Text:
            return *static_cast<const std::string*>(field);
        case Kind::Real:
            return size == sizeof(float) ? double{*static_cast<const float*>(field)} : *static_cast<const double*>(field);
        case Kind::Integer:
            switch (size) {
                case 1:
                    return isSigned ? std::int64_t{Load<std::int8_t>(field)} : std::int64_t{Load<std::uint8_t>(field)};
                case 2:
                    return isSigned ? std::int64_t{Load<std::int16_t>(field)} : std::int64_t{Load<std::uint16_t>(field)};
                case 4:
                    return isSigned ? std::int64_t{Load<std::int32_t>(field)} : std::int64_t{Load<std::uint32_t>(field)};
                default:
                    // Eight-byte fields pass through the signed form here and in Set, whatever
                    // their sign, so their bits survive a round trip.
                    return Load<std::int64_t>(field);
            }
        default:
            return {};
    }
}

void FieldType::Set(void* field, const Value& value) const {
    switch (kind) {
        // Compared as a real, because a whole number would cut 0.5 down to 0 and make it false.
        case Kind::Flag:
            *static_cast<bool*>(field) = ToReal(value) != 0;
            return;
        case Kind::Text:
            *static_cast<std::string*>(field) = ToText(value);
            return;
        case Kind::Real:
            if (size == sizeof(float))
                *static_cast<float*>(field) = static_cast<float>(ToReal(value));
            else
                *static_cast<double*>(field) = ToReal(value);
            return;
        case Kind::Integer: {
            const std::int64_t number = ToInteger(value);
            switch (size) {
                case 1:
                    return isSigned ? Store<std::int8_t>(field, number) : Store<std::uint8_t>(field, number);
                case 2:
                    return isSigned ? Store<std::int16_t>(field, number) : Store<std::uint16_t>(field, number);
                case 4:
                    return isSigned ? Store<std::int32_t>(field, number) : Store<std::uint32_t>(field, number);
                default:
                    return Store<std::int64_t>(field, number);
            }
        }
        default:
            return;
    }
}

// The names are the text of the macro's arguments, in the same order as places. From "ID,
// POSITION" the first round takes "ID" and then skips the comma and the space. After the last name
// find gives npos, which min turns into the remaining length, as remove_prefix mustn't exceed it.
// Only offsets are kept, so the sample may go once this returns.
RecordType::RecordType(const void* sample, std::string_view names, std::initializer_list<Place> places, Computed last) {
    if (last) computed = last();
    for (const Place& place : places) {
        const std::size_t comma = std::min(names.find(','), names.size());
        fields.push_back({std::string(names.substr(0, comma)),
                          static_cast<std::size_t>(static_cast<const std::byte*>(place.field) - static_cast<const std::byte*>(sample)),
                          place.type});
        names.remove_prefix(comma);
        names.remove_prefix(std::min(names.find_first_not_of(", "), names.size()));
    }
}

// A base's fields keep their offsets: records have single inheritance, so a base starts where the record does.
RecordType::RecordType(const RecordType& base, const void* sample, std::string_view names, std::initializer_list<Place> places,
                       Computed last)
    : RecordType(sample, names, places, last) {
    // Being first, the base's fields keep their indexes, and Find prefers them to a field of the
    // same name in the derived record. Computed fields aren't merged: they are just those that
    // last gives.
    fields.insert(fields.begin(), base.fields.begin(), base.fields.end());
}

RecordType::~RecordType() = default;

// The pointer leads into fields, so it holds only as long as that vector isn't changed.
const RecordField* RecordType::Find(std::string_view name) const {
    const auto found = std::ranges::find_if(fields, [&](const RecordField& field) { return Same(field.name, name); });
    return found == fields.end() ? nullptr : &*found;
}

namespace Fields {
const RecordField* Find(const RecordType& type, std::string_view name) { return type.Find(name); }
const RecordField* Find(const RecordType& type, int index) {
    return index < 0 || index >= std::ssize(type.fields) ? nullptr : &type.fields[index];
}

Value Get(const RecordField* field, const void* record) { return field ? field->type->Get(field->In(record)) : Value(); }

int Integer(const RecordField* field, const void* record) {
    // Other kinds count as none even if they could be converted: a text field with "12" gives 0.
    // The clamp below matters for wide fields, where an unsigned 4000000000 gives INT_MAX.
    const Value value = field && field->type->kind == FieldType::Kind::Integer ? Get(field, record) : Value();
    return static_cast<int>(std::clamp<std::int64_t>(ToInteger(value), INT_MIN, INT_MAX));
}

void Set(const RecordField* field, void* record, const Value& value) {
    if (field) field->type->Set(field->In(record), value);
}

// Fields of the target without a namesake keep their value. There is one FieldType object for each
// C++ type, so equal pointers mean that copy may cast both sides to it; a shared_ptr copied this
// way leaves both records with the same object. Otherwise a plain source is converted, such as the
// int 300 to the text "300", and Set ignores it if the target isn't plain.
void Copy(const RecordType& fromType, const void* from, const RecordType& toType, void* to) {
    for (const RecordField& field : toType.fields) {
        const RecordField* source = fromType.Find(field.name);
        if (!source) continue;
        if (source->type == field.type)
            field.type->copy(field.In(to), source->In(from));
        else if (source->type->IsPlain())
            field.type->Set(field.In(to), source->type->Get(source->In(from)));
    }
}
}  // namespace Fields
