/*
 * Keeps a list of all preference keys and converts their values between C++ types and what
 * Preferences stores. Dates, records and integer arrays are stored as text; one that can't be
 * decoded leaves the caller's default in place, or returns false for a record, and is remembered
 * in unreadable. Write and DropUnreadable then hand that text to KeepUnreadable before they
 * overwrite or delete it, so noting comes first, keeping second and changing last.
 */
#include "storage/Preference.h"

#include "base/Guard.h"
#include "base/Log.h"
#include "base/Numbers.h"
#include "storage/JsonFromOutside.h"
#include "storage/PreferenceValues.h"
#include "storage/Storage.h"

template class Preference<int>;
template class Preference<float>;
template class Preference<std::string>;
template class Preference<Ints>;
template class Preference<DateTime>;
Ints MakeInts(std::initializer_list<int> elements) { return elements; }

static std::vector<const PreferenceKey*>& Rows() {
    // A local static is made at the first call, so a key that is a global of another file can
    // register before the globals of this one exist.
    static std::vector<const PreferenceKey*> rows;
    return rows;
}

const std::vector<const PreferenceKey*>& PreferenceKey::All() { return Rows(); }
const PreferenceKey* PreferenceKey::Find(std::string_view key) {
    const auto found = std::ranges::find(Rows(), key, [](const PreferenceKey* row) { return std::string_view(row->key); });
    return found == Rows().end() ? nullptr : *found;
}

PreferenceKey::PreferenceKey(const char* name, Kind form, Value value, int choice)
    : key(name), kind(form), options(choice), absent(std::move(value)) {
    if (Find(key)) {
        Log::Error("Two preferences are stored as " + key);
        std::abort();
    }
    // The list holds the address and nothing here takes it out again, so a key has to stay where
    // it was constructed for as long as the list is used.
    Rows().push_back(this);
}

void PreferenceKey::Read(int& value) const { value = Preferences::GetInt(key, value); }
void PreferenceKey::Read(float& value) const { value = Preferences::GetFloat(key, value); }
void PreferenceKey::Read(std::string& value) const { value = Preferences::GetText(key, value); }

// The texts that made no sense, by their keys. Each is kept aside before anything is stored over it.
static std::map<std::string, std::string> unreadable;

static void NoteUnreadable(const std::string& key, const std::string& message) {
    // second is true only when the key wasn't noted yet, so repeated reads of the same bad text
    // log one error. The text itself is always brought up to date.
    if (unreadable.insert_or_assign(key, Preferences::GetText(key)).second) Log::Error(message);
}

static void KeepUnreadable(const std::string& key) {
    // Taking the entry out means that a text is kept once. It is kept only if it is still what is
    // stored; if it has changed since it was noted, the entry is just dropped.
    const auto found = unreadable.extract(key);
    if (found && !found.mapped().empty() && found.mapped() == Preferences::GetText(key))
        Guard("keeping " + key, [&] { Storage::KeepAside(key, found.mapped()); });
}

void PreferenceKey::Read(DateTime& value) const {
    const std::string text = Preferences::GetText(key);
    if (text.empty()) return;
    try {
        value = DateTime::FromBinary(ToInt64(text));
    } catch (const std::logic_error& error) {
        NoteUnreadable(key, key + ": " + error.what());
    }
}

// False means either that nothing is stored or that the text is unreadable. In the second case the
// record may already hold some of the fields.
bool PreferenceKey::ReadRecord(const FieldType& type, void* record) const {
    const std::string text = Preferences::GetText(key);
    if (text.empty()) return false;
    try {
        Json::Read(text, type, record);
        return true;
    } catch (const JsonError& error) {
        NoteUnreadable(key, key + ": " + error.what());
        return false;
    }
}

void PreferenceKey::Write(const Value& value) const {
    // Has to come before the setters, since it compares the noted text with the one still stored.
    KeepUnreadable(key);
    if (const auto* number = std::get_if<std::int64_t>(&value))
        Preferences::SetInt(key, static_cast<int>(*number));
    else if (const auto* real = std::get_if<double>(&value))
        Preferences::SetFloat(key, static_cast<float>(*real));
    else if (const auto* text = std::get_if<std::string>(&value))
        Preferences::SetText(key, *text);
    else
        Preferences::Delete(key);
    if (options & flush) Preferences::Flush();
}

static constexpr std::string_view letters = "ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789+/";
static constexpr char typeOfInts = 1;

// The bytes are the type mark and then four for each element, lowest first. The array {1} gives 01
// 01 00 00 00, which is AQEAAAA= as text: the second group has only two bytes, so its last letter
// becomes the padding sign.
std::string ToBase64(const Ints& array) {
    std::string bytes(1, typeOfInts);
    for (const int element : array)
        for (int shift = 0; shift < 32; shift += 8) bytes += static_cast<char>(static_cast<unsigned>(element) >> shift);
    std::string text;
    for (std::size_t i = 0; i < bytes.size(); i += 3) {
        unsigned group = 0;
        for (std::size_t j = i; j < i + 3; j++) group = group << 8 | (j < bytes.size() ? static_cast<unsigned char>(bytes[j]) : 0u);
        for (std::size_t j = 0; j < 4; j++) text += i + j <= bytes.size() ? letters[group >> (18 - 6 * j) & 63] : '=';
    }
    return text;
}

static std::optional<std::string> FromBase64(std::string_view text) {
    while (text.ends_with('=')) text.remove_suffix(1);
    std::string bytes;
    unsigned group = 0;
    int bits = 0;
    for (const char letter : text) {
        const std::size_t value = letters.find(letter);
        if (value == letters.npos) return {};
        // Old bits run out at the top of group, and only the lowest ones, counted by bits, are
        // still to be used. Seven letters carry 42 bits: five bytes, and two bits that are
        // dropped.
        group = group << 6 | static_cast<unsigned>(value);
        bits += 6;
        if (bits < 8) continue;
        bits -= 8;
        bytes += static_cast<char>(group >> bits);
    }
    return bytes;
}

void PreferenceKey::Read(Ints& value) const {
    if (!Has()) return;
    const std::optional<std::string> bytes = FromBase64(Preferences::GetText(key));
    Ints stored;
    bool isReadable = false;
    // Without any bytes the unsigned size wraps round, and the remainder is 3. An empty text
    // therefore counts as corrupt, and front is never called on an empty string.
    if (!bytes || (bytes->size() - 1) % 4 != 0)
        NoteUnreadable(key, "Corrupt preference file for " + key);
    else if (bytes->front() != typeOfInts)
        NoteUnreadable(key, key + " is not a Int32 array");
    else
        isReadable = true;
    for (std::size_t i = 1; isReadable && i < bytes->size(); i += 4) {
        unsigned element = 0;
        for (std::size_t j = 4; j > 0; j--) element = element << 8 | static_cast<unsigned char>((*bytes)[i + j - 1]);
        stored.push_back(static_cast<int>(element));
    }
    if (!isReadable || (stored.empty() && options & emptyIsAbsent)) return;
    // Fills up a shorter stored array from the end of the default: 7, 8 over a default of 0, 1, 2,
    // 3 gives 7, 8, 2, 3.
    if (options & padded && stored.size() < value.size()) stored.insert(stored.end(), value.begin() + std::ssize(stored), value.end());
    value = std::move(stored);
}

static bool IsReadable(const PreferenceKey& row, const PreferenceValues& stored) {
    using Kind = PreferenceKey::Kind;
    // A number has to be stored as the key's own type; a text under the key of an integer counts
    // as unreadable.
    if (row.kind == Kind::Int) return stored.ints.contains(row.key);
    if (row.kind == Kind::Float) return stored.floats.contains(row.key);
    const auto text = stored.texts.find(row.key);
    if (text == stored.texts.end()) return false;
    if (row.kind == Kind::Text) return true;
    if (row.kind == Kind::Json) return Json::IsText(text->second);
    // The result is dropped. The call is there so that a text that can't be decoded is in
    // unreadable when the last line looks.
    if (row.kind == Kind::Ints) static_cast<const Preference<Ints>&>(row).Get();
    if (row.kind == Kind::Date) static_cast<const Preference<DateTime>&>(row).Get();
    return !text->second.empty() && !unreadable.contains(row.key);
}

std::vector<std::string> DropUnreadable() {
    const PreferenceValues stored = PreferenceValues::Stored([](const std::string&) { return true; });
    std::vector<std::string> keys;
    for (const PreferenceKey* row : Rows()) {
        if (!row->Has() || IsReadable(*row, stored)) continue;
        // IsReadable notes nothing for JSON that doesn't parse, so the text is noted here;
        // otherwise KeepUnreadable would find no entry and Delete would lose it.
        NoteUnreadable(row->key, row->key + " makes no sense");
        KeepUnreadable(row->key);
        row->Delete();
        keys.push_back(row->key);
    }
    return keys;
}
