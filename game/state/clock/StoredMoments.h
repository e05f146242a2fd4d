// A device may run with a wrong date for a while: after a flat battery, or because somebody moved it. What was stored then would be
// believed until that date comes. So every stored moment is held against the clock before anybody hears of a new day.
//
// Preferences that hold a date are known, as days that have begun. Whatever else a moment is, its owner says:
//
//     static const bool isKnown = StoredMoments::Add(PlayerPreferConfigNew::TimeExhibitionKey, TimeSpan{5 * TimeSpan::day});
#pragma once
#include <functional>

#include "base/Event.h"
#include "storage/Preference.h"

namespace StoredMoments {
// Before the moments are checked: whoever knows better what a wrong date has done undoes it here.
inline Event<> OnCheck;

// How far ahead a moment can lie. None: a day that has begun, maybe in another time zone.
using Length = std::optional<TimeSpan>;
constexpr TimeSpan start{};  // of what takes its time

bool Add(const Preference<DateTime>& key, Length length = {});
bool Add(const Preference<std::string>& key, Length length = {});
bool Add(const std::string& name, std::function<std::optional<DateTime>()> read, std::function<void(DateTime)> write, Length length = {});

void CheckAll();
// What a moment counts as: one that lies too far ahead is yesterday, or as far ahead as it can be. Should its date come after all it counts
// again, for then the clock was right, and has been slow since. A local time goes by the device's clock.
DateTime Checked(const std::string& name, DateTime moment, Length length = {});
}  // namespace StoredMoments
