/*
 * Compares clock times from the minutes down and writes them out for display.
 */
#include "match/rules/Timer.h"

#include <algorithm>

#include "base/Numbers.h"

bool Timer::IsOver(const Timer& other) const { return std::tie(Min, Sec, Mil) > std::tie(other.Min, other.Sec, other.Mil); }

// Seconds of 59.6 would round to 60, so they are held at 59.
std::string Timer::Text() const { return Padded(RoundHalfUp(Min), 2) + ":" + Padded(std::min(RoundHalfUp(Sec), 59), 2); }

std::string Timer::MinuteText(bool secondHalf) const {
    const int end = secondHalf ? 90 : 45, minute = Minute();
    return (minute > end ? std::to_string(end) + " + " + std::to_string(minute - end) : std::to_string(minute)) + "'";
}
