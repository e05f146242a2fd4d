/*
 * Converts between numbers and text and rounds with checked results. The readers come in two
 * kinds: ToInt32 and ToInt64 forgive outer spaces and a plus and throw on failure, while
 * ReadNumber takes the bare number only and reports failure by its result. Of the writers, only N0
 * asks the language table.
 */
#include "base/Numbers.h"

#include <charconv>

#include "base/Texts.h"

int ToInt32(double value) {
    // The bounds lie one beyond the int range because the fraction is cut off: 2147483647.9 still
    // fits. NaN fails both comparisons, and the negation makes it throw too.
    if (!(value > -2147483649.0 && value < 2147483648.0)) throw std::out_of_range("number too large: " + std::to_string(value));
    return static_cast<int>(value);
}

int RoundHalfUp(double value) {
    const int whole = ToInt32(value);
    // 2.5 becomes 3, but -2.5 is cut to -2, differs by -0.5 and stays -2.
    return value - whole >= 0.5 ? whole + 1 : whole;
}

// The tie rule comes from the default floating-point rounding mode: 2.5 gives 2 and 3.5 gives 4.
int RoundHalfToEven(double value) { return ToInt32(std::nearbyint(value)); }

int Remainder(int value, int divisor) {
    if (divisor == 0) throw std::domain_error("division by zero");
    // Done in 64 bits, as the smallest int by -1 overflows in 32. The result has the sign of
    // value: -7 by 3 is -1.
    return static_cast<int>(std::int64_t{value} % divisor);
}

template <class T>
static T Parse(std::string_view text) {
    std::string_view rest = text;
    while (!rest.empty() && rest.front() == ' ') rest.remove_prefix(1);
    while (!rest.empty() && rest.back() == ' ') rest.remove_suffix(1);
    // std::from_chars accepts no plus sign.
    if (rest.starts_with('+')) rest.remove_prefix(1);
    T value{};
    const auto [end, error] = std::from_chars(rest.data(), rest.data() + rest.size(), value);
    if (error == std::errc::result_out_of_range) throw std::out_of_range("number too large: " + std::string(text));
    if (error != std::errc() || end != rest.data() + rest.size()) throw std::invalid_argument("not a number: " + std::string(text));
    return value;
}
int ToInt32(std::string_view text) { return Parse<int>(text); }
std::int64_t ToInt64(std::string_view text) { return Parse<std::int64_t>(text); }

bool ReadNumber(std::string_view text, int& number) {
    int value{};
    const auto [end, error] = std::from_chars(text.data(), text.data() + text.size(), value);
    if (error != std::errc() || end != text.data() + text.size()) return false;
    number = value;
    return true;
}

// The phones' standard library has no std::from_chars for these.
template <class T>
static bool Read(std::string_view text, T& number, T (*parse)(const char*, char**)) {
    // The C parsers would also take leading spaces, "inf", "nan" and hexadecimal, so other
    // characters are refused first.
    if (text.empty() || text.front() == '+' || text.find_first_not_of("0123456789.eE+-") != text.npos) return false;
    // The parser needs a terminating zero, which a string_view doesn't promise.
    const std::string ended(text);
    char* end;
    const T value = parse(ended.c_str(), &end);
    // "1e999" parses to infinity and is refused here.
    if (end != ended.c_str() + ended.size() || !std::isfinite(value)) return false;
    number = value;
    return true;
}
bool ReadNumber(std::string_view text, float& number) { return Read(text, number, std::strtof); }
bool ReadNumber(std::string_view text, double& number) { return Read(text, number, std::strtod); }

// What parts the thousands is said by the language table.
std::string N0(std::int64_t value) {
    std::string text = std::to_string(value);
    const std::size_t first = value < 0 ? 1 : 0;
    if (text.size() <= first + 3) return text;
    // Whatever stands between the 1 and the 2 is the separator, be it several bytes or none.
    const std::string sample = Texts::Find("1,234.5"), comma = sample.substr(1, sample.find('2') - 1);
    // Works from the right, so that positions still to come don't shift: 1234567 gets its
    // separators at 4, then at 1.
    for (std::size_t i = text.size(); i > first + 3;) text.insert(i -= 3, comma);
    return text;
}

std::string Fixed(double value, int decimals) {
    const double scale = std::pow(10.0, decimals);
    char text[400];
    // printf alone would turn 1.25 with one decimal into "1.2", since it rounds an exact tie to
    // even.
    const double rounded = std::abs(value) < 1e15 ? std::round(value * scale) / scale : value;
    // Replaces a negative zero, so that -0.04 with one decimal is "0.0" and not "-0.0".
    std::snprintf(text, sizeof text, "%.*f", decimals, rounded == 0 ? 0.0 : rounded);
    return text;
}

std::string Padded(std::int64_t value, int digits) {
    char text[64];
    // The width includes the minus, so -7 with 2 digits gets three places: "-07".
    std::snprintf(text, sizeof text, "%0*lld", value < 0 ? digits + 1 : digits, static_cast<long long>(value));
    return text;
}
