/*
 * Checks a repeating date against a table of moments, comparing the results as text.
 */
#include <doctest/doctest.h>

#include "state/clock/Recurring.h"

TEST_CASE("Recurring: a date stands until it has passed, and then comes again") {
    const DateTime first(2025, 7, 31, 23, 0, 0);
    struct Case {
        Recurring::Period period;
        DateTime now, next;
    };
    using enum Recurring::Period;
    // The day comes from the first date and not from the previous one: 31 July is cut to 28
    // February 2026, yet March has its 31st again. The exact moment still counts as ahead; one
    // second later the next month is due.
    for (const Case& c : {Case{Monthly, DateTime(), first},
                          {Monthly, DateTime(2024, 5, 1), first},
                          {Monthly, first, first},
                          {Monthly, first.AddSeconds(1), DateTime(2025, 8, 31, 23)},
                          {Monthly, DateTime(2026, 2, 10), DateTime(2026, 2, 28, 23)},
                          {Monthly, DateTime(2026, 2, 28, 23, 30), DateTime(2026, 3, 31, 23)},
                          {Yearly, DateTime(2026, 1, 5), DateTime(2026, 7, 31, 23)},
                          {Yearly, DateTime(2026, 7, 31, 22), DateTime(2026, 7, 31, 23)},
                          {Yearly, DateTime(2026, 12, 26), DateTime(2027, 7, 31, 23)}})
        CHECK(Recurring::Next(first, c.period, c.now).ToText() == c.next.ToText());
}
