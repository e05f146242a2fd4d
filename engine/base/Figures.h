// Figures as players read them, with the signs and in the order of the selected language. Whole numbers are written by N0.
#pragma once
#include "base/Numbers.h"
#include "base/time/DateTime.h"

std::string Decimal(double value, int decimals);  // 3.94 is "3.94" or "3,94"
std::string Percent(const std::string& number);   // "-5" is "-5%", "-5 %" or "-%5"
inline std::string Percent(std::int64_t number) { return Percent(N0(number)); }
std::string ShortPercent(double percent);  // 2.8 is "2.8%" and 3 is "3%": at most two decimals

std::string ShownDate(DateTime day);  // 29/11/2024, 29.11.2024 or 2024/11/29
std::string ShownDateAndTime(DateTime moment);
