/*
 * Entries of the language table serve as samples here: a number, a percent format and a date
 * format decide which signs appear and in what order.
 */
#include "base/Figures.h"

#include "base/Texts.h"

std::string Decimal(double value, int decimals) {
    std::string text = Fixed(value, decimals);
    const std::string sample = Texts::Find("1,234.5");
    // The last character but one of the sample is the decimal sign: "1.234,5" gives the comma.
    if (const std::size_t point = text.find('.'); point != text.npos) text[point] = sample.at(sample.size() - 2);
    return text;
}

std::string Percent(const std::string& number) {
    const std::size_t sign = number.starts_with('-') ? 1 : 0;
    // The minus stays outside the format, so "-5" with "%{0}" becomes "-%5".
    return number.substr(0, sign) + Texts::Format("{0}%", number.substr(sign));
}

std::string ShortPercent(double percent) {
    const long hundredths = std::lround(percent * 100);
    // 2.8 gives 280 hundredths, a multiple of 10 but not of 100, hence one decimal.
    return Percent(Decimal(percent, hundredths % 100 == 0 ? 0 : hundredths % 10 == 0 ? 1 : 2));
}

std::string ShownDate(DateTime day) { return day.ToText(Texts::Find("dd/MM/yyyy")); }
std::string ShownDateAndTime(DateTime moment) { return ShownDate(moment) + moment.ToText(" HH:mm"); }
