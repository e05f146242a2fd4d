// Moments and lengths of time, counted in ticks of 100 nanoseconds. Arithmetic saturates at both ends instead of failing.
#pragma once
#include <compare>
#include <cstdint>
#include <optional>
#include <string>
#include <string_view>

struct TimeSpan {
    static constexpr std::int64_t second = 10'000'000;
    static constexpr std::int64_t minute = 60 * second;
    static constexpr std::int64_t hour = 60 * minute;
    static constexpr std::int64_t day = 24 * hour;

    std::int64_t ticks = 0;

    static TimeSpan FromDays(double days);
    static TimeSpan FromHours(double hours);
    static TimeSpan FromMinutes(double minutes);
    static TimeSpan FromSeconds(double seconds);

    // The parts, as a clock shows them, and the whole length in one unit.
    int Days() const { return static_cast<int>(ticks / day); }
    int Hours() const { return static_cast<int>(ticks / hour % 24); }
    int Minutes() const { return static_cast<int>(ticks / minute % 60); }
    int Seconds() const { return static_cast<int>(ticks / second % 60); }
    double TotalHours() const { return static_cast<double>(ticks) / hour; }
    double TotalMinutes() const { return static_cast<double>(ticks) / minute; }
    double TotalSeconds() const { return static_cast<double>(ticks) / second; }

    TimeSpan operator-() const;
    TimeSpan operator+(TimeSpan other) const;
    TimeSpan operator-(TimeSpan other) const { return *this + -other; }
    auto operator<=>(const TimeSpan&) const = default;
};

class DateTime {
public:
    enum class Kind { Unspecified, Utc, Local };
    static constexpr std::int64_t maximumTicks = 3'155'378'975'999'999'999;
    // Month, day, year and time: the one form of dates in stored texts.
    static constexpr std::string_view general = "MM/dd/yyyy HH:mm:ss";

    DateTime() = default;  // 1 January of year 1
    explicit DateTime(std::int64_t ticks, Kind kind = Kind::Unspecified);
    DateTime(int year, int month, int day, int hour = 0, int minute = 0, int second = 0, Kind kind = Kind::Unspecified);

    static DateTime Now();  // the device's clock, in its zone
    static DateTime UtcNow();

    std::int64_t Ticks() const { return ticks; }
    Kind GetKind() const { return kind; }
    int Year() const;
    int Month() const;
    int Day() const;
    int Hour() const { return TimeOfDay().Hours(); }
    int Minute() const { return TimeOfDay().Minutes(); }
    int Second() const { return TimeOfDay().Seconds(); }
    int DayOfYear() const;  // from 1
    int DayOfWeek() const;  // 0 is Sunday
    DateTime Date() const;  // its midnight
    TimeSpan TimeOfDay() const { return {ticks % TimeSpan::day}; }

    DateTime AddDays(double days) const { return *this + TimeSpan::FromDays(days); }
    DateTime AddHours(double hours) const { return *this + TimeSpan::FromHours(hours); }
    DateTime AddMinutes(double minutes) const { return *this + TimeSpan::FromMinutes(minutes); }
    DateTime AddSeconds(double seconds) const { return *this + TimeSpan::FromSeconds(seconds); }
    DateTime AddMonths(int months) const;  // the 31st becomes the last of a shorter month
    DateTime operator+(TimeSpan span) const;
    DateTime operator-(TimeSpan span) const { return *this + -span; }
    TimeSpan operator-(const DateTime& other) const { return {ticks - other.ticks}; }

    // Only the ticks count, whatever the kinds.
    bool operator==(const DateTime& other) const { return ticks == other.ticks; }
    auto operator<=>(const DateTime& other) const { return ticks <=> other.ticks; }

    // An unspecified time is taken as local to make it UTC, and as UTC to make it local.
    DateTime ToUtc() const;
    DateTime ToLocal() const;

    // Ticks and kind in one number, as dates are stored. Local times are stored as their instant.
    std::int64_t ToBinary() const;
    static DateTime FromBinary(std::int64_t binary);

    // yyyy, MM, dd, HH, mm, ss, ff (hundredths) and fff stand for the parts, anything else for itself.
    std::string ToText(std::string_view pattern = general) const;
    static std::optional<DateTime> Parse(std::string_view text, std::string_view pattern = general);
    // "2024-05-01T10:00:00.5Z": Z or an offset gives UTC, neither an unspecified time.
    static std::optional<DateTime> ParseIso(std::string_view text);

private:
    std::int64_t ticks = 0;
    Kind kind = Kind::Unspecified;
    bool isRepeated = false;  // local, in the first run of the hour that the end of summer time repeats
};

// The device's clock and zone. Both can be set; a set clock moves with the frame loop only.
namespace Clock {
void Set(DateTime utc);
void Step(double seconds);
void SetZone(const std::string& zone);  // "+07:00" or a name such as "Europe/Paris"
TimeSpan BaseOffset();                  // of the zone, without summer time
}  // namespace Clock
