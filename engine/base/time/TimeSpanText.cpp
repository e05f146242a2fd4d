/*
 * Writes lengths of time in the stored form, reads that form back, and fills patterns for show.
 * The stored form goes down to single ticks, the shown one to the smallest unit of its pattern.
 */
#include "base/time/TimeSpanText.h"

#include "base/Numbers.h"

std::string ToText(TimeSpan span) {
    const TimeSpan length = span.ticks < 0 ? -span : span;
    std::string text = span.ticks < 0 ? "-" : "";
    if (length.Days() > 0) text += std::to_string(length.Days()) + ".";
    text += Padded(length.Hours(), 2) + ":" + Padded(length.Minutes(), 2) + ":" + Padded(length.Seconds(), 2);
    // A tick is a ten-millionth of a second, hence seven digits: half a second gives ".5000000", a
    // whole one nothing.
    if (const auto fraction = length.ticks % TimeSpan::second) text += "." + Padded(fraction, 7);
    return text;
}

static bool IsDigits(std::string_view text, std::size_t most) {
    return !text.empty() && text.size() <= most && text.find_first_not_of("0123456789") == text.npos;
}

std::optional<TimeSpan> ParseTimeSpan(std::string_view text) {
    const bool isNegative = text.starts_with('-');
    if (isNegative) text.remove_prefix(1);
    TimeSpan span;
    // A dot before the colon ends the days, as in "1.02:00:00.5". In "02:00:00.5" the colon comes
    // first, and the dot is left for the fraction.
    if (const std::size_t dot = text.find('.'); dot < text.find(':')) {
        // Seven digits keep the product within 64 bits: 9,999,999 days are about 8.6e18 ticks.
        if (!IsDigits(text.substr(0, dot), 7)) return {};
        span.ticks = ToInt64(text.substr(0, dot)) * TimeSpan::day;
        text.remove_prefix(dot + 1);
    }
    if (const std::size_t dot = text.find('.'); dot != text.npos) {
        std::string fraction(text.substr(dot + 1));
        if (!IsDigits(fraction, 7)) return {};
        // ".5" means 5,000,000 ticks, not 5.
        fraction.resize(7, '0');
        span.ticks += ToInt64(fraction);
        text = text.substr(0, dot);
    }
    const auto time = DateTime::Parse(text, "HH:mm:ss");
    if (!time) return {};
    span = span + time->TimeOfDay();
    return isNegative ? -span : span;
}

std::string ToText(TimeSpan span, std::string pattern) {
    constexpr std::pair<char, std::int64_t> units[] = {
        {'d', TimeSpan::day}, {'h', TimeSpan::hour}, {'m', TimeSpan::minute}, {'s', TimeSpan::second}};
    std::int64_t rest = std::max<std::int64_t>(0, span.ticks);
    // From the largest unit down, a unit in the pattern takes its share and leaves the remainder.
    // Without {d} nothing takes the days out, so "{h}:{mm}" shows 26 hours and 5 minutes as 26:05.
    for (const auto& [letter, ticks] : units)
        for (const int digits : {1, 2}) {
            const std::string mark = "{" + std::string(static_cast<std::size_t>(digits), letter) + "}";
            const std::size_t at = pattern.find(mark);
            if (at == pattern.npos) continue;
            pattern.replace(at, mark.size(), Padded(rest / ticks, digits));
            rest %= ticks;
        }
    return pattern;
}
