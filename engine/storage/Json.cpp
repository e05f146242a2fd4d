/*
 * Turns values into JSON text and back, led in both directions by the FieldType that describes the
 * value. Writing appends to one string while it descends through records, lists and maps. Reading
 * has nlohmann parse the whole text first, then walks the resulting tree and the type side by side
 * and fills the value in place. Whatever goes wrong in parsing or in matching the shape leaves as
 * JsonError, and Load has the file moved aside before it passes that on.
 */
#include "storage/Json.h"

#include <charconv>
#include <nlohmann/json.hpp>

#include "storage/File.h"
#include "storage/JsonFields.h"
#include "storage/JsonFromOutside.h"
#include "storage/Storage.h"

using nlohmann::json;
using Kind = FieldType::Kind;

namespace {
// All levels of nesting share one isFirst and one depth. That is enough because Close sets isFirst
// to false: the container just closed was itself an element of its parent, so the parent's next
// element needs a comma. In [[],1] the inner bracket sets isFirst to true, its Close sets it to
// false, and Next then puts the comma before 1. Next has to run before each element or member, and
// Open and Close have to be paired.
class Writer {
public:
    Writer(bool withLines, bool withComputed) : isIndented(withLines), computes(withComputed) {}
    std::string text;

    void Write(const FieldType& type, const void* value) {
        switch (type.kind) {
            case Kind::Flag:
                text += *static_cast<const bool*>(value) ? "true" : "false";
                return;
            case Kind::Integer:
                text += std::to_string(std::get<std::int64_t>(type.Get(value)));
                return;
            case Kind::Real:
                return WriteReal(type, value);
            case Kind::Text:
                return WriteText(*static_cast<const std::string*>(value));
            case Kind::Record:
                return WriteRecord(type.record(), value);
            case Kind::List:
                return WriteAll(type, value, '[', ']');
            case Kind::Map:
                return WriteAll(type, value, '{', '}');
            case Kind::Optional: {
                // Whatever Write handles adds at least one character, so an unchanged length means
                // that the optional held nothing.
                const std::size_t before = text.size();
                type.each(value, [&](const std::string&, const void* element) { Write(*type.element, element); });
                if (text.size() == before) text += "null";
            }
        }
    }

private:
    // The shortest form that reads back to the same number, with a decimal.
    void WriteReal(const FieldType& type, const void* value) {
        const double number = std::get<double>(type.Get(value));
        if (!std::isfinite(number)) {
            text += "null";
            return;
        }
        // Fixed notation is kept to this range so that the digits fit the buffer; 1e300 written
        // out would need 301 characters.
        const bool isPlain = number == 0 || (std::abs(number) >= 1e-5 && std::abs(number) < 1e15);
        const auto format = isPlain ? std::chars_format::fixed : std::chars_format::scientific;
        char buffer[64];
        // A float has to be formatted as a float: 0.1f gives 0.1, but widened to double it would
        // give 0.10000000149011612.
        const char* end = type.size == sizeof(float) ? std::to_chars(buffer, std::end(buffer), static_cast<float>(number), format).ptr
                                                     : std::to_chars(buffer, std::end(buffer), number, format).ptr;
        const std::string_view digits(buffer, end);
        text += digits;
        // A whole number such as 3 comes out without a point and becomes 3.0. Scientific forms
        // such as 1e+20 stay as they are.
        if (digits.find_first_of(".e") == digits.npos) text += ".0";
    }

    // Most are names of members, with nothing to escape or to check.
    void WriteText(const std::string& value) {
        // Bytes of UTF-8 beyond ASCII fail this test whether char is signed or not. Such texts go
        // to the library, which leaves valid UTF-8 unescaped and replaces invalid bytes instead of
        // throwing.
        const auto isPlain = [](char sign) { return sign >= ' ' && sign <= '~' && sign != '"' && sign != '\\'; };
        if (std::ranges::all_of(value, isPlain))
            text.append(1, '"').append(value).append(1, '"');
        else
            text += json(value).dump(-1, ' ', false, json::error_handler_t::replace);
    }

    void WriteRecord(const RecordType& type, const void* record) {
        Open('{');
        for (const RecordField& field : type.fields) WriteMember(field.name, *field.type, field.In(record));
        if (computes)
            for (const ComputedField& field : type.computed)
                field.compute(record, [&](const FieldType& valueType, const void* value) { WriteMember(field.name, valueType, value); });
        Close('}');
    }

    void WriteAll(const FieldType& type, const void* container, char open, char close) {
        Open(open);
        type.each(container, [&](const std::string& key, const void* element) {
            if (type.kind == Kind::Map) return WriteMember(key, *type.element, element);
            Next();
            Write(*type.element, element);
        });
        Close(close);
    }

    void WriteMember(const std::string& name, const FieldType& type, const void* value) {
        Next();
        WriteText(name);
        text += isIndented ? ": " : ":";
        Write(type, value);
    }

    void Open(char bracket) {
        text += bracket;
        depth++;
        isFirst = true;
    }
    void Next() {
        if (!isFirst) text += ',';
        isFirst = false;
        BreakLine();
    }
    void Close(char bracket) {
        depth--;
        // An empty container has had no Next, so its brackets stay together even in the indented
        // form.
        if (!isFirst) BreakLine();
        text += bracket;
        isFirst = false;
    }
    void BreakLine() {
        if (isIndented) text += '\n' + std::string(depth * 2, ' ');
    }

    bool isIndented, computes;
    bool isFirst = true;
    std::size_t depth = 0;
};

Value Plain(const json& source) {
    if (source.is_boolean()) return std::int64_t{source.get<bool>()};
    // Tested before the integer case, which is true for unsigned numbers as well and would turn
    // one above INT64_MAX negative.
    if (source.is_number_unsigned() && source.get<std::uint64_t>() > INT64_MAX) return source.get<double>();
    if (source.is_number_integer()) return source.get<std::int64_t>();
    if (source.is_number()) return source.get<double>();
    if (source.is_string()) return source.get<std::string>();
    if (source.is_null()) return {};
    throw JsonError("a plain value expected");
}

// Fills the value as it goes, so a JsonError halfway leaves it partly filled. A record is merged:
// members that are absent, or a null in place of the whole record, leave its fields alone. Lists,
// maps and optionals are emptied first and hold only what the source has.
void ReadValue(const json& source, const FieldType& type, void* value) {
    if (type.IsPlain()) return type.Set(value, Plain(source));
    if (type.kind == Kind::Record) {
        if (source.is_null()) return;
        if (!source.is_object()) throw JsonError("an object expected");
        for (const RecordField& field : type.record().fields)
            if (const auto found = source.find(field.name); found != source.end()) ReadValue(*found, *field.type, field.In(value));
        return;
    }
    // Comes before the test for null, so that null empties the container and doesn't keep its old
    // elements.
    type.clear(value);
    if (source.is_null()) return;
    if (type.kind == Kind::Optional) {
        type.add(value, {}, [&](void* element) { ReadValue(source, *type.element, element); });
        return;
    }
    if (type.kind == Kind::Map ? !source.is_object() : !source.is_array())
        throw JsonError(type.kind == Kind::Map ? "an object expected" : "a list expected");
    for (const auto& [key, member] : source.items())
        type.add(value, key, [&, &from = member](void* element) { ReadValue(from, *type.element, element); });
}
}  // namespace

namespace Json {
std::string Write(const FieldType& type, const void* value, Form form) {
    Writer writer(form == Form::Indented, true);
    writer.Write(type, value);
    return std::move(writer.text);
}

std::string WriteFields(const FieldType& type, const void* value) {
    Writer writer(false, false);
    writer.Write(type, value);
    return std::move(writer.text);
}

void Read(const std::string& text, const FieldType& type, void* value) {
    try {
        ReadValue(json::parse(text), type, value);
    } catch (const json::exception& error) {
        // The JsonError that ReadValue throws is a runtime_error, not a logic_error, so it passes
        // both handlers unchanged.
        throw JsonError(error.what());
    } catch (const std::logic_error& error) {  // a map's key that is no number
        throw JsonError(error.what());
    }
}

bool IsText(const std::string& text) { return json::accept(text); }

// Scans the raw text without building anything, and stops as soon as a limit is passed. Each
// opening bracket and each comma counts as a value: [[1,2],3] has two of each, so 4 values at a
// depth of 2. Brackets and commas inside quoted texts don't count, and a backslash there skips the
// next character, so that an escaped quote doesn't end the text.
bool IsTooLarge(const std::string& text, int mostValues) {
    constexpr int deepest = 50;
    int depth = 0, values = 0;
    bool isInText = false;
    for (std::size_t i = 0; i < text.size() && depth <= deepest && values <= mostValues; i++) {
        const char sign = text[i];
        if (sign == '"') isInText = !isInText;
        if (isInText)
            i += sign == '\\';
        else if (sign == '[' || sign == '{')
            depth++, values++;
        else if (sign == ']' || sign == '}')
            depth--;
        else if (sign == ',')
            values++;
    }
    return depth > deepest || values > mostValues;
}

void Save(const std::filesystem::path& file, const std::string& text) { File::Replace(file, text); }

void Load(const std::filesystem::path& file, const FieldType& type, void* value) {
    // Read outside the try: a file that can't be read raises std::system_error and is not moved
    // aside.
    const std::string text = File::Read(file);
    try {
        Read(text, type, value);
    } catch (const JsonError&) {
        Storage::MoveAside(file);
        throw;
    }
}
}  // namespace Json
