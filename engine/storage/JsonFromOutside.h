// JSON that somebody else has written: an answer, another user's file.
#pragma once
#include <optional>

#include "storage/Json.h"

namespace Json {
bool IsText(const std::string& text);  // JSON of whatever shape
// Deeper or wider than any record. A few kilobytes of packed brackets would become gigabytes of lists.
bool IsTooLarge(const std::string& text, int mostValues = 500'000);

// A record, list or text. None if there is nothing, null, or something of another shape.
template <class T>
std::optional<T> TryRead(const std::string& text) try {
    if (text.find_first_of("{[\"") == text.npos || IsTooLarge(text)) return std::nullopt;
    std::optional<T> value(std::in_place);
    Fill(*value, text);
    return value;
} catch (const JsonError&) {
    return std::nullopt;
}
}  // namespace Json
