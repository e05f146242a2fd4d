// Lengths of time as text.
#pragma once
#include "base/time/DateTime.h"

// As they are stored: [-][d.]hh:mm:ss[.fffffff]
std::string ToText(TimeSpan span);
std::optional<TimeSpan> ParseTimeSpan(std::string_view text);

// As they are shown: {d}, {h}, {m} and {s} stand for the parts, {hh}, {mm} and {ss} for the same with two digits. The largest
// part of the pattern takes in all above it; what is below the smallest is cut off. Less than nothing reads as nothing.
std::string ToText(TimeSpan span, std::string pattern);
