// One line for each stored key: it declares both accessors and the row that the cloud save and the tests of defaults read.
//
//   struct ClubPreferences {
//       PREFERENCE(Energy, int, "Football_Energy", 30)                      // GetEnergy(), SetEnergy(value), EnergyKey
//       PREFERENCE(TeamName, std::string, "Football_TeamName", "MyTeam")
//       PREFERENCE(RewardEvent, Ints, "RewardEvent", Zeros(9), emptyIsAbsent)
//       PREFERENCE(LeagueDay, DateTime, "LeagueDay", DateTime())
//       PREFERENCE(TutorialData, TutorialRecord, "Tutorial", {}, flush)     // a record, as JSON
//       PREFERENCE(DeckData, std::shared_ptr<Deck>, "Deck", nullptr)        // the same, none when absent
//       PREFERENCE_AS(TeamID, LoadTeamIDPrefers, SaveTeamID, int, "Football_TeamId", 1)
//   };
//
// Options: flush (a set asks for the disk at the end of the frame), emptyIsAbsent (an empty array reads as the default), padded (an array
// shorter than the default is lengthened with the default's elements).
// A key that no accessor fits can still be listed: PREFERENCE_KEY(Coins, int, "Football_Coin", 1) declares only the member Coins,
// with Coins.Get() and Coins.Set(value).
// A text that can't be read as its kind counts as absent. Naming a key twice ends the program at its start.
#pragma once
#include "base/time/DateTime.h"
#include "storage/Json.h"
#include "storage/Preferences.h"

using Ints = std::vector<int>;
inline Ints Zeros(int count) { return Ints(static_cast<std::size_t>(count)); }
Ints MakeInts(std::initializer_list<int> elements);
template <class... T>
Ints IntsOf(T... elements) {
    return MakeInts({elements...});
}

class PreferenceKey {
public:
    enum Option { flush = 1, emptyIsAbsent = 2, padded = 4 };
    enum class Kind { Int, Float, Text, Ints, Date, Json };

    const std::string key;
    const Kind kind;
    const int options;
    const Value absent;  // the default as it would be stored; none where there is no default record or date

    bool Has() const { return Preferences::Has(key); }
    void Delete() const { Preferences::Delete(key); }

    static const std::vector<const PreferenceKey*>& All();
    static const PreferenceKey* Find(std::string_view key);

protected:
    PreferenceKey(const char* key, Kind kind, Value absent, int options);
    void Read(int& value) const;
    void Read(float& value) const;
    void Read(std::string& value) const;
    void Read(Ints& value) const;
    void Read(DateTime& value) const;
    bool ReadRecord(const FieldType& type, void* record) const;
    void Write(const Value& value) const;
};

// The stored text of an array: Base64 of the type byte 1 and the elements, 32 bits each, least significant byte first.
std::string ToBase64(const Ints& array);

template <class T>
class Preference : public PreferenceKey {
public:
    Preference(const char* name, T value, int choice = 0)
        : PreferenceKey(name, KindOf(), Stored(value), choice), initial(std::move(value)) {}
    Preference(const char* name, std::nullptr_t, int choice = 0) requires requires {
        typename T::element_type;
    } : PreferenceKey(name, KindOf(), Value(), choice) {
    }

    T Get() const {
        T value = initial;
        if constexpr (IsRecord<T>) {
            if (T record{}; ReadRecord(fieldType<T>, &record)) return record;
        } else if constexpr (requires { typename T::element_type; }) {
            if (auto record = std::make_shared<typename T::element_type>(); ReadRecord(fieldType<typename T::element_type>, record.get()))
                return record;
        } else {
            Read(value);
        }
        return value;
    }
    void Set(const T& value) const { Write(Stored(value)); }
    const T& Default() const { return initial; }

private:
    static constexpr Kind KindOf() {
        if constexpr (std::is_same_v<T, int>)
            return Kind::Int;
        else if constexpr (std::is_same_v<T, float>)
            return Kind::Float;
        else if constexpr (std::is_same_v<T, std::string>)
            return Kind::Text;
        else if constexpr (std::is_same_v<T, Ints>)
            return Kind::Ints;
        else if constexpr (std::is_same_v<T, DateTime>)
            return Kind::Date;
        else
            return Kind::Json;
    }
    static Value Stored(const T& value) {
        if constexpr (std::is_same_v<T, int>)
            return std::int64_t{value};
        else if constexpr (std::is_same_v<T, float>)
            return double{value};
        else if constexpr (std::is_same_v<T, std::string>)
            return value;
        else if constexpr (std::is_same_v<T, Ints>)
            return ToBase64(value);
        else if constexpr (std::is_same_v<T, DateTime>)
            return std::to_string(value.ToBinary());
        else if constexpr (IsRecord<T>)
            return Json::Write(value);
        else
            return value ? Value(Json::Write(*value)) : Value();
    }
    const T initial{};
};
// Compiled once instead of in every file that includes a list of keys.
extern template class Preference<int>;
extern template class Preference<float>;
extern template class Preference<std::string>;
extern template class Preference<Ints>;
extern template class Preference<DateTime>;

#define PREFERENCE_OPTION_(name) | PreferenceKey::name
#define PREFERENCE_KEY(name, type, key, absent, ...) \
    static inline const Preference<type> name{key, absent, 0 FOR_EACH(PREFERENCE_OPTION_, __VA_ARGS__)};
#define PREFERENCE_AS(name, getter, setter, type, key, absent, ...)         \
    PREFERENCE_KEY(name##Key, type, key, absent __VA_OPT__(, ) __VA_ARGS__) \
    static type getter() { return name##Key.Get(); }                        \
    static void setter(const type& value) { name##Key.Set(value); }
#define PREFERENCE(name, type, key, absent, ...) PREFERENCE_AS(name, Get##name, Set##name, type, key, absent __VA_OPT__(, ) __VA_ARGS__)
