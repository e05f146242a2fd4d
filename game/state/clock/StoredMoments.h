// A device may run with a wrong date for a while: after a flat battery, or because somebody moved it. What was stored then would be
// believed until that date comes. So every stored moment is held against the clock before anybody hears of a new day.
//
// Preferences that hold a date are known, as days that have begun. Whatever else a moment is, its owner says:
//
//     static const bool isKnown = StoredMoments::Add(PlayerPreferConfigNew::TimeExhibitionKey, TimeSpan{5 * TimeSpan::day});
#pragma once
#include <functional>

#include "storage/Preference.h"

namespace StoredMoments {
// How far ahead a moment can lie. None: a day that has begun, maybe in another time zone.
using Length = std::optional<TimeSpan>;
constexpr TimeSpan start{};  // of what takes its time

bool Add(const Preference<DateTime>& key, Length length = {});
bool Add(const Preference<std::string>& key, Length length = {});
bool Add(const std::string& name, std::function<std::optional<DateTime>()> read, std::function<void(DateTime)> write, Length length = {});

// One that lies too far ahead becomes yesterday, or as far ahead as it can be. A local time goes by the device's clock.
void CheckAll();
}  // namespace StoredMoments
