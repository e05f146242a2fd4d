#pragma once
#include <string>

// What the match clock reads.
struct Timer {
    double Min = 0, Sec = 0;
    double Mil = 0;  // game seconds gathered since the last ones went into Sec

    bool IsOver(const Timer& other) const;  // later than the other
    int Minute() const { return static_cast<int>(Min); }
    std::string Text() const;                       // "07:42"
    std::string MinuteText(bool secondHalf) const;  // "23'", "45 + 2'"
};

enum class MPeriod { FirstHalf, SecondHalf };
