/*
 * Pins down the exact results of the helpers that turn numbers, dates and texts into each other,
 * and of the seeded random draws. The cases sit at the edges: the ends of the int range, ties in
 * rounding, input that must be refused, and empty parts. The language test selects each language
 * in turn before it formats, since the formatting functions take no language of their own.
 */
#include <doctest/doctest.h>

#include "base/Figures.h"
#include "base/Numbers.h"
#include "base/Random.h"
#include "base/Split.h"
#include "base/Texts.h"

TEST_CASE("Numbers are rounded and written the same everywhere") {
    // The fraction is cut off before the range is checked, so -2147483648.9 still fits, while a
    // whole step further, -2147483649.0, throws.
    CHECK(ToInt32(-2147483648.9) == INT_MIN);
    for (const double value : {2147483648.0, -2147483649.0, static_cast<double>(NAN)}) CHECK_THROWS_AS(ToInt32(value), std::out_of_range);
    CHECK(RoundHalfUp(2.5) == 3);
    CHECK(RoundHalfToEven(2.5) == 2);
    CHECK_THROWS_AS(Remainder(1, 0), std::domain_error);
    // INT_MIN / -1 doesn't fit into an int, which makes the plain % operator undefined here, so
    // Remainder has to answer this case itself.
    CHECK(Remainder(INT_MIN, -1) == 0);
    CHECK(ToInt32(" -12 ") == -12);
    for (const char* text : {"", "1x", "1 2", "--1"}) CHECK_THROWS_AS(ToInt32(text), std::invalid_argument);
    double real = 7;
    // A refused text must leave the variable as it was, hence the 7 that is checked after the
    // loop.
    for (const char* text : {"", "+1", " 1", "1 ", "0x1", "1,5", "inf", "nan", "1e999"}) CHECK_FALSE(ReadNumber(text, real));
    CHECK(real == 7);
    // The view ends before the x, so the reader must go by its length and not look for a
    // terminator: -1.25e+1 is -12.5.
    CHECK(ReadNumber(std::string_view("-1.25e+1x", 8), real));
    CHECK(real == -12.5);
    const std::vector<std::pair<std::int64_t, std::string>> groups = {
        {0, "0"}, {999, "999"}, {-1000, "-1,000"}, {-999, "-999"}, {1234567, "1,234,567"}};
    for (const auto& [number, text] : groups) CHECK(N0(number) == text);
    // 0.25 is an exact tie and goes up to 0.3. A negative number that rounds to zero loses its
    // minus sign.
    CHECK(Fixed(0.25, 1) == "0.3");
    CHECK(Fixed(-0.04, 1) == "0.0");
}

TEST_CASE("Numbers and dates are written as players of each language write them") {
    struct Language {
        const char *code, *number, *decimal, *percent, *date;
    };
    constexpr Language languages[]{{"ar", "-1,234,567", "3.94", "-5%", "29/11/2024"},
                                   {"en", "-1,234,567", "3.94", "-5%", "29/11/2024"},
                                   {"fr", "-1\u00A0234\u00A0567", "3,94", "-5\u00A0%", "29/11/2024"},
                                   {"pt", "-1.234.567", "3,94", "-5%", "29/11/2024"},
                                   {"es", "-1.234.567", "3,94", "-5\u00A0%", "29/11/2024"},
                                   {"tr", "-1.234.567", "3,94", "-%5", "29.11.2024"},
                                   {"vi", "-1.234.567", "3,94", "-5%", "29/11/2024"},
                                   {"ja", "-1,234,567", "3.94", "-5%", "2024/11/29"},
                                   {"ko", "-1,234,567", "3.94", "-5%", "2024.11.29"}};
    for (int place = 0; const auto& [code, number, decimal, percent, date] : languages) {
        // Languages are selected by position, so the rows above must keep the order that Texts
        // uses. The check of the code notices a shift.
        Texts::Select(place++);
        CHECK(Texts::Code() == code);
        CHECK(N0(-1234567) == number);
        CHECK(Decimal(3.94, 2) == decimal);
        CHECK(Percent(-5) == percent);
        CHECK(ShownDate({2024, 11, 29}) == date);
    }
}

TEST_CASE("Each user of chance has draws of its own that the seed fixes") {
    const auto draw = [] {
        std::vector<int> draws;
        // A new Random is made for each draw, yet the series goes on, so its state belongs to the
        // name and not to the object.
        for (int i = 0; i < 20; i++) draws.push_back(Random("market").Between(-3, 3));
        return draws;
    };
    SetRandomSeed(5);
    const std::vector<int> first = draw();
    SetRandomSeed(5);
    // A draw under another name must not shift the market's series.
    Random("match").Between(1, 100);
    CHECK(draw() == first);
    CHECK(draw() != first);
    SetRandomSeed(6);
    CHECK(draw() != first);

    std::map<int, int> counts;
    for (int i = 0; i < 60000; i++) counts[Random("dice").Between(1, 6)]++;
    CHECK(counts.size() == 6);
    // 10,000 of each side are expected with a standard deviation of about 91, so 500 leaves more
    // than five of them as room.
    for (const auto& [side, count] : counts) CHECK(std::abs(count - 10000) < 500);
    CHECK(Random("dice").Between(INT_MIN, INT_MAX) != Random("dice").Between(INT_MIN, INT_MAX));
}

TEST_CASE("Texts are parted without blanks and empty parts") {
    using Parts = std::vector<std::string>;
    for (const char* text : {"", " \t\r\n", ", ,"}) CHECK(Split(text, ',') == Parts{});
    CHECK(Split(" a b ,,c\r\n", ',') == Parts{"a b", "c"});
    CHECK(Words("\n a\tb  c ") == Parts{"a", "b", "c"});
    CHECK(Where("x.xml", LineOf("a\nb\nc", 2)) == "x.xml:2: ");
}
