/*
 * Serves all preferences from a map that the first access fills from the Preference table. Reads
 * touch only that map, while every set or delete goes through Put, which also notes the value it
 * replaced. That list of changes tells Write which keys to store and lets Restore step back to an
 * earlier Count. Write leaves the list as it is, so Forget has to follow once the changes are
 * final.
 */
#include "storage/Preferences.h"

#include "storage/Connection.h"
#include "storage/Database.h"
#include "storage/PreferenceValues.h"
#include "storage/SaveChanges.h"

namespace {
using Stored = std::variant<std::monostate, int, float, std::string>;  // the first is damage: nobody stores it
using Values = std::unordered_map<std::string, Stored>;

// An empty before means that the key didn't exist, so undoing the change erases it. That differs
// from a before that holds damage, which is put back as it was.
struct Change {
    std::string key;
    std::optional<Stored> before;
};
std::vector<Change> changes;
std::chrono::steady_clock::time_point firstChange;
bool isFlushWanted = false;
std::optional<Values> loaded;

// Without a type of its own the column keeps each value's: whole number, real or text.
constexpr const char* createTable = "CREATE TABLE IF NOT EXISTS Preference (Key TEXT PRIMARY KEY, Value) WITHOUT ROWID";

Values& All() {
    if (loaded) return *loaded;
    Values values;
    if (Database::TableExists("Preference")) {
        Database::Run("SELECT Key, Value FROM Preference", {}, [&](std::span<const Value> row) {
            if (!std::holds_alternative<std::string>(row[0])) return;
            // The entry is made before the value is looked at, so a row with an unusable value
            // still counts for Has. A whole number of 3000000000 doesn't fit an int: it stays
            // damage and reads as the default.
            Stored& stored = values[std::get<std::string>(row[0])];
            if (const auto* number = std::get_if<std::int64_t>(&row[1]); number && std::in_range<int>(*number))
                stored = static_cast<int>(*number);
            else if (const auto* real = std::get_if<double>(&row[1]); real && std::isfinite(*real))
                stored = static_cast<float>(*real);
            else if (const auto* text = std::get_if<std::string>(&row[1]))
                stored = *text;
        });
    }
    return loaded.emplace(std::move(values));
}

// An empty value deletes. Setting what is already there returns early and leaves no change; so
// does deleting an absent key, which is why erase never gets the end iterator. The kind is part of
// the comparison: replacing the int 5 by the float 5 is a change.
void Put(const std::string& key, std::optional<Stored> value) {
    Values& values = All();
    const auto found = values.find(key);
    std::optional<Stored> before;
    if (found != values.end()) before = found->second;
    if (before == value) return;
    if (changes.empty()) firstChange = std::chrono::steady_clock::now();
    changes.push_back({key, std::move(before)});
    SaveChanges::count++;
    if (value)
        values.insert_or_assign(key, std::move(*value));
    else
        values.erase(found);
}

template <class T>
T Get(const std::string& key, const T& absent) {
    const Values& values = All();
    const auto found = values.find(key);
    const T* value = found == values.end() ? nullptr : std::get_if<T>(&found->second);
    return value ? *value : absent;
}
}  // namespace

namespace Preferences {
int GetInt(const std::string& key, int absent) { return Get(key, absent); }
float GetFloat(const std::string& key, float absent) { return Get(key, absent); }
std::string GetText(const std::string& key, const std::string& absent) { return Get(key, absent); }
void SetInt(const std::string& key, int value) { Put(key, value); }
void SetFloat(const std::string& key, float value) { Put(key, value); }
void SetText(const std::string& key, const std::string& value) { Put(key, value); }

bool Has(const std::string& key) { return All().contains(key); }
void Delete(const std::string& key) { Put(key, {}); }
void DeleteAll() {
    std::vector<std::string> keys;
    for (const auto& [key, value] : All()) keys.push_back(key);
    // The keys were copied first because Delete erases from the map, which would break a loop
    // running over it.
    for (const std::string& key : keys) Delete(key);
}
void Flush() { isFlushWanted = true; }
}  // namespace Preferences

PreferenceValues PreferenceValues::Stored(const Choice& isWanted) {
    PreferenceValues values;
    for (const auto& [key, value] : All()) {
        if (!isWanted(key)) continue;
        if (const auto* number = std::get_if<int>(&value)) values.ints[key] = *number;
        if (const auto* real = std::get_if<float>(&value)) values.floats[key] = *real;
        if (const auto* text = std::get_if<std::string>(&value)) values.texts[key] = *text;
    }
    return values;
}

// Adds and overwrites, but deletes nothing. A key found in more than one map ends with the value
// stored last, texts after floats after ints.
void PreferenceValues::Store(const Choice& isWanted) const {
    const auto store = [&](const auto& values) {
        for (const auto& [key, value] : values)
            if (isWanted(key)) Put(key, value);
    };
    store(ints);
    store(floats);
    store(texts);
}

namespace PreferenceChanges {
std::size_t Count() { return changes.size(); }

// The three seconds run from the oldest change in the list, so a steady stream of sets can't put
// off the write.
bool AreDue() { return !changes.empty() && (isFlushWanted || std::chrono::steady_clock::now() - firstChange > std::chrono::seconds(3)); }

void Write() {
    if (changes.empty()) return;
    // A key changed many times is written once, with its present value, or deleted if it's gone
    // from the map.
    std::set<std::string> keys;
    for (const Change& change : changes) keys.insert(change.key);
    Database::Execute(createTable);
    for (const std::string& key : keys) {
        const auto found = All().find(key);
        if (found == All().end()) {
            Database::Execute("DELETE FROM Preference WHERE Key = ?", key);
        } else {
            const Value value = std::visit([](const auto& stored) { return Database::ToValue(stored); }, found->second);
            Database::Execute("INSERT OR REPLACE INTO Preference VALUES (?, ?)", key, value);
        }
    }
}

void Forget() {
    changes.clear();
    isFlushWanted = false;
}

void Restore(std::size_t count) {
    // Newest first, so a key that went from 1 to 2 to 3 passes through 2 and ends at 1. The map is
    // changed directly, since Put would add to the list being emptied.
    for (; changes.size() > count; changes.pop_back()) {
        Change& change = changes.back();
        if (change.before)
            loaded->insert_or_assign(change.key, std::move(*change.before));
        else
            loaded->erase(change.key);
    }
}

void Close() {
    Forget();
    loaded.reset();
}
}  // namespace PreferenceChanges
