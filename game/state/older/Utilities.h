// Colours by value, conversions and device dates. No screen asks for them any more.
#pragma once
#include "base/Geometry.h"
#include "base/time/DateTime.h"
#include "storage/Record.h"

enum class EStateButtonColor : int { WHITE, GREY, SELECTED };

struct ColorUtils {
    static Color GetColorButtonState(EStateButtonColor state);
    static Color GetTextColorByAbility(int ability);
    static Color GetColorByPositionAttribute(int positionAttribute);
    static Color GetColorByAttribute(int attribute);
    static Color GetTextColorByAttribute(int attribute);
};

struct DataConvertUtils {
    static std::string GetFinanceString(int value);  // " 1,234"
    // A whole number of a record by its name; PASSING is the mean of the two passes. 50 for what isn't there.
    template <IsRecord T>
    static int GetValuesByProperty(std::string_view propertyName, const T& values) {
        return GetValue(propertyName, T::Description(), &values);
    }

private:
    static int GetValue(std::string_view propertyName, const RecordType& type, const void* values);
};

struct DateTimeUtil {
    static constexpr float YearToDays = 365, DayToHour = 24, DayToMinute = 1440, DayToSecond = 86400, DayToMillisecond = 86400000;
    static constexpr float HourToDay = 1 / DayToHour, HourToMinute = 60, HourToSecond = 3600, HourToMillisecond = 3600000;
    static constexpr float MinuteToDay = 1 / DayToMinute, MinuteToHour = 1 / HourToMinute, MinuteToSecond = 60, MinuteToMillisecond = 60000;
    static constexpr float SecondToDay = 1 / DayToSecond, SecondToHour = 1 / HourToSecond, SecondToMinute = 1 / MinuteToSecond,
                           SecondToMillisecond = 1000;
    static constexpr float MillisecondToDay = 1 / DayToMillisecond, MillisecondToHour = 1 / HourToMillisecond,
                           MillisecondToMinute = 1 / MinuteToMillisecond, MillisecondToSecond = 1 / SecondToMillisecond;

    static float DateTimeNowInSecond();  // since midnight
    static std::string DateTimeNowInHMSF();
    static std::string DateTimeNowInYMDHMS();
    static DateTime StartOfWeek(DateTime dt, int startOfWeek);  // 0 is Sunday
    static DateTime RandomDays(DateTime dt, TimeSpan timeSpan);
};
