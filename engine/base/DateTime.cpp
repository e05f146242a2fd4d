/*
 * Keeps a time as a count of 100-nanosecond ticks from the start of year 1 and works out dates,
 * zone offsets, stored numbers and text from it on demand. A local time also carries isRepeated,
 * which marks the first pass through an hour that the clocks repeat. ToLocal and FromBinary set
 * it, and ToUtc and ToBinary need it to find the same instant again. The current time comes from
 * UtcNow, which Clock::Set can pin and Clock::Step then moves on.
 */
#include "base/DateTime.h"

#include <atomic>
#include <ctime>

#include "base/Numbers.h"
#include "scene/Frame.h"

static constexpr std::int64_t unixTicks = 621'355'968'000'000'000;  // of 1 January 1970

// Stops at the limits instead of overflowing. Only two numbers of the same sign can overflow, so
// the sign of a tells which limit it is.
static std::int64_t Sum(std::int64_t a, std::int64_t b) {
    std::int64_t sum;
    if (__builtin_add_overflow(a, b, &sum)) return a < 0 ? INT64_MIN : INT64_MAX;
    return sum;
}

static TimeSpan Span(double count, std::int64_t unit) {
    const double ticks = count * static_cast<double>(unit);
    if (std::isnan(ticks)) return {};
    // 2^63 is the first double too large for the count, and llround has no defined result for it.
    // Such spans become the longest possible, and NaN above becomes zero.
    if (std::abs(ticks) >= 0x1p63) return {ticks < 0 ? INT64_MIN : INT64_MAX};
    return {std::llround(ticks)};
}
TimeSpan TimeSpan::FromDays(double days) { return Span(days, day); }
TimeSpan TimeSpan::FromHours(double hours) { return Span(hours, hour); }
TimeSpan TimeSpan::FromMinutes(double minutes) { return Span(minutes, minute); }
TimeSpan TimeSpan::FromSeconds(double seconds) { return Span(seconds, second); }
// The lowest value has no positive counterpart, so its negation is the highest.
TimeSpan TimeSpan::operator-() const { return {ticks == INT64_MIN ? INT64_MAX : -ticks}; }
TimeSpan TimeSpan::operator+(TimeSpan other) const { return {Sum(ticks, other.ticks)}; }

static std::chrono::sys_days DayOf(std::int64_t ticks) {
    // The time of day goes first so that the division is exact. Otherwise days before 1970 would
    // round towards zero, and noon on 31 December 1969 would count as 1 January 1970.
    return std::chrono::sys_days(std::chrono::days((ticks - ticks % TimeSpan::day - unixTicks) / TimeSpan::day));
}
static std::chrono::year_month_day DateOf(std::int64_t ticks) { return DayOf(ticks); }
static std::int64_t TicksOf(std::chrono::sys_days day) { return unixTicks + day.time_since_epoch().count() * TimeSpan::day; }

// Every count is held between 0 and maximumTicks here, so sums that run over end at the first or
// last time.
DateTime::DateTime(std::int64_t count, Kind which) : ticks(std::clamp<std::int64_t>(count, 0, maximumTicks)), kind(which) {}

DateTime::DateTime(int year, int month, int day, int hour, int minute, int second, Kind which)
    : DateTime(
          TicksOf(std::chrono::year(year) / month / day) + hour * TimeSpan::hour + minute * TimeSpan::minute + second * TimeSpan::second,
          which) {}

int DateTime::Year() const { return static_cast<int>(DateOf(ticks).year()); }
int DateTime::Month() const { return static_cast<int>(static_cast<unsigned>(DateOf(ticks).month())); }
int DateTime::Day() const { return static_cast<int>(static_cast<unsigned>(DateOf(ticks).day())); }
int DateTime::DayOfYear() const {
    return static_cast<int>((DayOf(ticks) - std::chrono::sys_days(DateOf(ticks).year() / 1 / 1)).count()) + 1;
}
int DateTime::DayOfWeek() const { return static_cast<int>(std::chrono::weekday(DayOf(ticks)).c_encoding()); }

DateTime DateTime::operator+(TimeSpan span) const {
    DateTime sum(Sum(ticks, span.ticks), kind);
    // A moved time may lie outside the repeated hour, so the mark survives only an empty span.
    sum.isRepeated = isRepeated && span.ticks == 0;
    return sum;
}
DateTime DateTime::Date() const { return DateTime(ticks - ticks % TimeSpan::day, kind); }

DateTime DateTime::AddMonths(int months) const {
    const std::chrono::year_month_day date = DateOf(ticks);
    const auto month = date.year() / date.month() + std::chrono::months(months);
    // The day is cut to the length of the new month: 31 January 2023 plus one month is 28
    // February.
    const auto last = (month / std::chrono::last).day();
    return DateTime(TicksOf(month / std::min(date.day(), last)) + TimeOfDay().ticks, kind);
}

// ---- the zone

static std::int64_t OffsetAt(std::int64_t utcTicks, bool* isSummer = nullptr) {
    const std::time_t seconds = (utcTicks - unixTicks) / TimeSpan::second;
    std::tm local{};
    localtime_r(&seconds, &local);
    if (isSummer) *isSummer = local.tm_isdst > 0;
    return local.tm_gmtoff * TimeSpan::second;
}

// Of the two instants that a repeated hour has, the later one, unless the time says that it is the first.
static std::int64_t OffsetOfLocal(std::int64_t localTicks, bool isFirst) {
    // The offsets a day earlier and a day later are the two candidates around a change of the
    // clocks; on ordinary days they are equal.
    const std::int64_t before = OffsetAt(localTicks - TimeSpan::day);
    const std::int64_t after = OffsetAt(localTicks + TimeSpan::day);
    const std::int64_t preferred = isFirst ? before : after;
    // The preferred offset holds if the instant it leads to really has it; otherwise the sum
    // yields the other one. If clocks go back from +2 to +1 at 03:00, 02:30 takes +1, or +2 when
    // marked as first. A time that the spring change skips, taken without the mark, moves on by an
    // hour: 02:30 becomes 03:30.
    return OffsetAt(localTicks - preferred) == preferred ? preferred : before + after - preferred;
}

// A time of unspecified kind is treated as local.
DateTime DateTime::ToUtc() const { return kind == Kind::Utc ? *this : DateTime(ticks - OffsetOfLocal(ticks, isRepeated), Kind::Utc); }

DateTime DateTime::ToLocal() const {
    if (kind == Kind::Local) return *this;
    const std::int64_t offset = OffsetAt(ticks);
    DateTime local(ticks + offset, Kind::Local);
    // If the unmarked reading would pick another offset than the true one, this is the first pass.
    local.isRepeated = OffsetOfLocal(local.ticks, false) != offset;
    return local;
}

// ---- stored and written forms

static constexpr std::int64_t wrap = std::int64_t{1} << 62;

std::int64_t DateTime::ToBinary() const {
    if (kind == Kind::Unspecified) return ticks;
    if (kind == Kind::Utc) return ticks | wrap;
    // A local time is stored as its instant, so it still means the same moment when read in
    // another zone. The top bit marks it as local, and the next one then means repeated instead of
    // UTC.
    std::int64_t instant = ticks - OffsetOfLocal(ticks, isRepeated);
    // East of Greenwich, the first hours of year 1 lie before tick 0. They wrap to the top of the
    // lower 62 bits, where FromBinary recognises them by being within a day of the end.
    if (instant < 0) instant += wrap;
    return instant | INT64_MIN | (isRepeated ? wrap : 0);
}

DateTime DateTime::FromBinary(std::int64_t binary) {
    std::int64_t instant = binary & (wrap - 1);
    if (binary >= 0) return DateTime(instant, binary & wrap ? Kind::Utc : Kind::Unspecified);
    if (instant > wrap - TimeSpan::day) instant -= wrap;
    const std::int64_t offset = OffsetAt(instant);
    DateTime local(instant + offset, Kind::Local);
    local.isRepeated = OffsetOfLocal(local.ticks, false) != offset;
    return local;
}

namespace {
struct Part {
    std::string_view mark;
    int lowest, highest;
};
// The order matters twice: PartAt takes the first mark that fits, so "fff" must stand before "ff",
// and the values in ToText and Parse are found by the same index.
constexpr Part parts[] = {{"yyyy", 1, 9999}, {"MM", 1, 12}, {"dd", 1, 31},   {"HH", 0, 23},
                          {"mm", 0, 59},     {"ss", 0, 59}, {"fff", 0, 999}, {"ff", 0, 99}};
const Part* PartAt(std::string_view pattern) {
    for (const Part& part : parts)
        if (pattern.starts_with(part.mark)) return &part;
    return nullptr;
}
std::optional<int> Digits(std::string_view& text, std::size_t count) {
    if (text.size() < count || text.substr(0, count).find_first_not_of("0123456789") != text.npos) return {};
    // Only digits get here, so signs and blanks are refused. The text moves on only after a
    // success.
    const int number = ToInt32(text.substr(0, count));
    text.remove_prefix(count);
    return number;
}
}  // namespace

std::string DateTime::ToText(std::string_view pattern) const {
    // Thousandths of a second, cut off and not rounded: 0.987 s gives "987" for "fff" and "98" for
    // "ff".
    const auto fraction = static_cast<int>(ticks % TimeSpan::second / 10000);
    const int values[] = {Year(), Month(), Day(), Hour(), Minute(), Second(), fraction, fraction / 10};
    std::string text;
    while (!pattern.empty()) {
        const Part* part = PartAt(pattern);
        if (part)
            text += Padded(values[part - parts], static_cast<int>(part->mark.size()));
        else
            text += pattern.front();
        pattern.remove_prefix(part ? part->mark.size() : 1);
    }
    return text;
}

std::optional<DateTime> DateTime::Parse(std::string_view text, std::string_view pattern) {
    // Parts that the pattern lacks keep these values, so "HH:mm" alone gives a time on the first
    // day of year 1, whose ticks are just the time of day. ParseIso reads zone offsets that way.
    int values[] = {1, 1, 1, 0, 0, 0, 0, 0};
    while (!pattern.empty()) {
        if (const Part* part = PartAt(pattern)) {
            const std::optional<int> number = Digits(text, part->mark.size());
            if (!number || *number < part->lowest || *number > part->highest) return {};
            values[part - parts] = *number;
            pattern.remove_prefix(part->mark.size());
        } else {
            if (!text.starts_with(pattern.front())) return {};
            text.remove_prefix(1);
            pattern.remove_prefix(1);
        }
    }
    const auto [year, month, day, hour, minute, second, thousandths, hundredths] = values;
    // The ranges of the parts allow 31 in any month; this refuses days such as 30 February, and
    // text left over.
    if (!text.empty() || !(std::chrono::year(year) / month / day).ok()) return {};
    return DateTime(year, month, day, hour, minute, second) + TimeSpan{(thousandths + hundredths * 10) * std::int64_t{10000}};
}

std::optional<DateTime> DateTime::ParseIso(std::string_view text) {
    const std::string_view dateTime = "yyyy-MM-ddTHH:mm:ss";
    std::optional<DateTime> parsed = Parse(text.substr(0, dateTime.size()), dateTime);
    if (!parsed) return text.size() == 10 ? Parse(text, "yyyy-MM-dd") : parsed;
    text.remove_prefix(dateTime.size());
    if (text.starts_with('.')) {
        text.remove_prefix(1);
        // The unit starts at a tenth of a second, so ".5" adds 5,000,000 ticks. After seven digits
        // it is 0, and further ones are read but add nothing.
        for (std::int64_t unit = TimeSpan::second / 10; !text.empty() && text.front() >= '0' && text.front() <= '9'; unit /= 10) {
            parsed->ticks += unit * (text.front() - '0');
            text.remove_prefix(1);
        }
    }
    if (text.empty()) return parsed;
    std::int64_t offset = 0;
    if (text != "Z") {
        const std::optional<DateTime> zone = Parse(text.substr(1), "HH:mm");
        if (!zone || (text.front() != '+' && text.front() != '-')) return {};
        offset = text.front() == '+' ? zone->ticks : -zone->ticks;
    }
    // An offset says how far the written time is ahead of UTC, so it is taken off: 12:00+02:00 is
    // 10:00 UTC. Text without a zone has returned above, unconverted.
    return DateTime(parsed->ticks - offset, Kind::Utc);
}

// ---- the clock

static constexpr std::int64_t unset = -1;
static std::atomic<std::int64_t> setTicks = unset;  // the built-in back end reads it on its own thread

DateTime DateTime::UtcNow() {
    // A set time can't be negative, since the constructor clamps it, so -1 is free to mean that
    // the system's clock counts. The value is loaded once, so a change from another thread can't
    // fall between test and use.
    if (const std::int64_t set = setTicks; set != unset) return DateTime(set, Kind::Utc);
    const auto now = std::chrono::system_clock::now().time_since_epoch();
    return DateTime(unixTicks + std::chrono::duration_cast<std::chrono::nanoseconds>(now).count() / 100, Kind::Utc);
}
DateTime DateTime::Now() { return UtcNow().ToLocal(); }

namespace Clock {
// The ticks are taken as they are, without conversion, so the time passed must already be UTC.
void Set(DateTime utc) { setTicks = utc.Ticks(); }

void Step(double seconds) {
    if (setTicks != unset) Set(DateTime::UtcNow().AddSeconds(seconds));
}
// The initialiser is there for its effect: it hands the step to the input stage. While no time is
// set, the step does nothing.
static const bool isStepped = Frame::Add(Frame::Stage::Input, [] { Step(Frame::RealDelta()); });

void SetZone(const std::string& zone) {
    // The system writes offsets the other way round: what it calls -07 is seven hours ahead.
    const bool isOffset = zone.size() == 6 && (zone[0] == '+' || zone[0] == '-');
    // "+07:00" becomes "<+0700>-07:00", the name in angle brackets and then the turned offset.
    // Anything else is passed on as the name of a zone.
    const std::string value =
        isOffset ? "<" + zone.substr(0, 3) + zone.substr(4) + ">" + (zone[0] == '+' ? "-" : "+") + zone.substr(1) : zone;
    setenv("TZ", value.c_str(), 1);
    // localtime_r need not look at TZ again by itself, so the change is announced here.
    tzset();
}

TimeSpan BaseOffset() {
    const DateTime now = DateTime::UtcNow();
    bool isSummer = false;
    const std::int64_t offset = OffsetAt(now.Ticks(), &isSummer);
    if (!isSummer) return {offset};
    // Summer time is never on all year round.
    for (int months = 1; months < 12 && isSummer; months++) {
        // Looks ahead month by month for the first time outside summer time. From 15 July, with
        // summer time ending in late October, that is 15 November.
        const std::int64_t other = OffsetAt(now.AddMonths(months).Ticks(), &isSummer);
        if (!isSummer) return {other};
    }
    return {offset};
}
}  // namespace Clock
