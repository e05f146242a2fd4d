/*
 * Checks dates as 64-bit numbers, across time zones, at the ends of their range and as text. Zone
 * and clock are shared by the whole program, so a test that depends on one sets it first.
 */
#include <doctest/doctest.h>

#include "base/time/DateTime.h"
#include "scene/Frame.h"

using Kind = DateTime::Kind;

TEST_CASE("Dates are stored as ticks with their kind") {
    Clock::SetZone("+07:00");
    const DateTime date(2025, 1, 1, 23, 30);
    CHECK(date.ToBinary() == 638713710000000000);
    const DateTime utc(date.Ticks(), Kind::Utc), local(date.Ticks(), Kind::Local);
    // The kind sits in the top two bits: UTC adds 2 to the power of 62, and local time sets the
    // sign bit.
    CHECK(utc.ToBinary() == date.ToBinary() + (std::int64_t{1} << 62));
    CHECK(local.ToBinary() < 0);
    // The last one is local time at tick 0, which lies before the first date once seven hours are
    // taken off, and must still come back.
    for (const DateTime& moment : {date, utc, local, DateTime(0, Kind::Local)}) {
        const DateTime read = DateTime::FromBinary(moment.ToBinary());
        CHECK(read == moment);
        CHECK(read.GetKind() == moment.GetKind());
    }
    CHECK(utc.ToLocal() == DateTime(2025, 1, 2, 6, 30));
    const std::int64_t stored = local.ToBinary();
    Clock::SetZone("+00:00");
    // Local dates are stored as an instant: 23:30 at +07:00 is 16:30 at +00:00.
    CHECK(DateTime::FromBinary(stored) == DateTime(2025, 1, 1, 16, 30));
}

TEST_CASE("Both runs of the hour that summer time repeats are told apart") {
    Clock::SetZone("Europe/Paris");
    // Paris goes from +2 to +1 at 1:00 UTC that night, so 0:30 and 1:30 UTC both read 2:30.
    for (const int hour : {0, 1, 2}) {  // 2:30 twice and 3:30
        const DateTime instant(2024, 10, 27, hour, 30, 0, Kind::Utc);
        const DateTime local = instant.ToLocal();
        CHECK(local.Hour() == (hour == 0 ? 2 : hour + 1));
        CHECK(local.ToUtc() == instant);
        CHECK(DateTime::FromBinary(local.ToBinary()).ToUtc() == instant);
    }
    Clock::Set(DateTime(2024, 7, 1));
    // In July Paris is two hours ahead, but the base offset leaves summer time out.
    CHECK(Clock::BaseOffset() == TimeSpan::FromHours(1));
}

TEST_CASE("Date arithmetic stays within its range") {
    const DateTime first, last(DateTime::maximumTicks);
    CHECK(first.AddDays(-1) == first);
    CHECK(last.AddDays(1e300) == last);
    // The smallest 64-bit number has no positive counterpart, so negating it must stop at the
    // largest span.
    CHECK(first + -TimeSpan{INT64_MIN} == last);
    CHECK(DateTime(2024, 1, 31).AddMonths(1) == DateTime(2024, 2, 29));
    const DateTime day = DateTime(2024, 12, 31, 13, 5, 9).AddSeconds(0.5);
    CHECK(day.DayOfYear() == 366);
    CHECK(day.DayOfWeek() == 2);
    CHECK(day.Date() == DateTime(2024, 12, 31));
    // 13 * 3600 + 5 * 60 + 9 = 47109, and the half second is kept.
    CHECK((day - day.Date()).TotalSeconds() == 47109.5);
}

TEST_CASE("Dates are read from fixed text forms only") {
    const DateTime date(2024, 5, 1, 10, 0, 7);
    CHECK(date.ToText() == "05/01/2024 10:00:07");
    CHECK(DateTime::Parse("05/01/2024 10:00:07") == date);
    CHECK(DateTime::Parse("31-08-2023", "dd-MM-yyyy") == DateTime(2023, 8, 31));
    // Missing leading zeros, a month 13, a 30th of February and a trailing space are all refused.
    for (const char* text : {"", "1/5/2024 10:00:07", "13/01/2024 10:00:07", "02/30/2024 10:00:07", "05/01/2024 10:00:07 "})
        CHECK_FALSE(DateTime::Parse(text));
    CHECK(DateTime::ParseIso("2024-05-01T10:00:07") == date);
    // The offset is taken off: 12:00:07.5 at +02:00 is 10:00:07.5 in UTC.
    CHECK(DateTime::ParseIso("2024-05-01T12:00:07.5+02:00") == date.AddSeconds(0.5));
    CHECK(DateTime::ParseIso("2024-05-01T10:00:07Z")->GetKind() == Kind::Utc);
    for (const char* text : {"", "2024-05-01T10:00", "2024-05-01T10:00:07X", "2024-05-01T10:00:07?01:00"})
        CHECK_FALSE(DateTime::ParseIso(text));
}

TEST_CASE("A set clock moves with the frames") {
    Clock::Set(DateTime(2024, 5, 1, 10));
    // The 90 seconds pass in game time, with no real waiting.
    Frame::Step(90);
    CHECK(DateTime::UtcNow() == DateTime(2024, 5, 1, 10, 1, 30));
}
