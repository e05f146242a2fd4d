/*
 * Reads a year, month and day, stores the date and has the star pass follow the clock. Unreadable
 * text or a year outside 1 to 9999 changes nothing.
 */
#include "rewards/older/TimeForTest.h"

#include "base/Numbers.h"
#include "passes/StarPassDataManager.h"

COMPONENT(TimeForTest, Component, FIELDS(yearInputField, monthInputField, dayInputField) HANDLERS(GetTimeFromText, CloseTest))

void TimeForTest::GetTimeFromText() {
    int year = 0, month = 0, day = 0;
    if (!ReadNumber(yearInputField->GetText(), year) || !ReadNumber(monthInputField->GetText(), month) ||
        !ReadNumber(dayInputField->GetText(), day) || year < 1 || year > 9999)
        return;
    const DateTime first(year, month >= 1 && month <= 12 ? month : 1, 1);
    const DateTime date = first.AddDays(day - 1.0);
    // February 31 runs over into March, where the day no longer matches, so February 1 is taken.
    dateTimeTest = date.Day() == day ? date : first;
    StarPassDataManager::Instance->FollowClock();
}
