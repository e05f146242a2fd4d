#pragma once
#include <cmath>
#include <string>

// What the match clock reads.
struct Timer {
    double Min = 0, Sec = 0;
    double Mil = 0;  // game seconds gathered since the last ones went into Sec

    static Timer At(double seconds) { return {std::floor(seconds / 60), std::fmod(seconds, 60)}; }
    double Seconds() const { return Min * 60 + Sec; }
    bool IsOver(const Timer& other) const;  // later than the other
    int Minute() const { return static_cast<int>(Min); }
    std::string Text() const;                       // "07:42"
    std::string MinuteText(bool secondHalf) const;  // "23'", "45 + 2'"
};

enum class MPeriod { FirstHalf, SecondHalf };
