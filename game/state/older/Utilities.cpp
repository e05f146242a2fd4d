/*
 * Maps values to display colours, reads whole numbers out of records by field name, and formats or
 * shifts dates. The functions keep no state between calls; the current time comes from the
 * device's clock, and the colour scales for abilities and position attributes share one set of
 * four colours.
 */
#include "state/older/Utilities.h"

#include "base/Numbers.h"
#include "base/Random.h"

namespace {
constexpr Color red{216, 56, 56}, yellow{255, 218, 0}, green{146, 239, 23}, cyan{0, 255, 255};
}

Color ColorUtils::GetColorButtonState(EStateButtonColor state) {
    switch (state) {
        case EStateButtonColor::WHITE:
            return {224, 224, 224};
        case EStateButtonColor::GREY:
            return {190, 190, 190};
        case EStateButtonColor::SELECTED:
            return {160, 198, 241};
    }
    // Reached only by a number cast to the enum that matches none of its names.
    throw std::out_of_range("state");
}

// Each bound belongs to the higher colour: 69 is red, 70 yellow, 81 green and 89 cyan.
Color ColorUtils::GetTextColorByAbility(int ability) { return ability < 70 ? red : ability < 81 ? yellow : ability < 89 ? green : cyan; }

Color ColorUtils::GetColorByPositionAttribute(int positionAttribute) {
    return positionAttribute < 25 ? red : positionAttribute < 50 ? yellow : positionAttribute < 75 ? green : cyan;
}

Color ColorUtils::GetColorByAttribute(int attribute) {
    if (attribute >= 69 && attribute <= 78) return {17, 1, 128};
    if (attribute >= 81 && attribute <= 88) return {97, 14, 20};
    return {220, 195, 137};
}

Color ColorUtils::GetTextColorByAttribute(int attribute) {
    if (attribute < 68 || (attribute >= 81 && attribute <= 88)) return {255, 255, 255};
    if (attribute >= 69 && attribute <= 78) return {107, 231, 243};
    return {48, 38, 40};
}

std::string DataConvertUtils::GetFinanceString(int value) { return " " + N0(value); }

int DataConvertUtils::GetValue(std::string_view propertyName, const RecordType& type, const void* values) {
    constexpr int absent = 50;
    // Any other name is looked up as a field of the record; PASSING is computed instead.
    if (propertyName != "PASSING") {
        const auto* field = Fields::Find(type, propertyName);
        return field ? Fields::Integer(field, values) : absent;
    }
    const auto *low = Fields::Find(type, "LOWPASS"), *lofted = Fields::Find(type, "LOFTEDPASS");
    // Dividing by 2.0 keeps the half for the rounding: 71 and 74 give 72.5 and so 72, while 73 and
    // 74 give 73.5 and so 74. If either field is missing the result is 50.
    return low && lofted ? RoundHalfToEven((Fields::Integer(low, values) + Fields::Integer(lofted, values)) / 2.0) : absent;
}

float DateTimeUtil::DateTimeNowInSecond() { return static_cast<float>(DateTime::Now().TimeOfDay().TotalSeconds()); }
std::string DateTimeUtil::DateTimeNowInHMSF() { return DateTime::Now().ToText("HH:mm:ss:ff"); }
// Dropping two characters leaves a two-digit year.
std::string DateTimeUtil::DateTimeNowInYMDHMS() { return DateTime::Now().ToText("yyyy/MM/dd HH:mm:ss").substr(2); }

// Adding 7 keeps the remainder from going negative: with weeks starting on Monday (1), a Sunday
// (0) gives 6 and goes back six days. The result is at midnight.
DateTime DateTimeUtil::StartOfWeek(DateTime dt, int startOfWeek) { return dt.Date().AddDays(-((dt.DayOfWeek() - startOfWeek + 7) % 7)); }

DateTime DateTimeUtil::RandomDays(DateTime dt, TimeSpan timeSpan) { return dt.AddDays(Random("days").Below(timeSpan.Days())); }
