// Places and times of a play.
#pragma once
#include <algorithm>
#include <cmath>

struct Vec {
    double x = 0, y = 0;
};
inline Vec operator+(Vec a, Vec b) { return {a.x + b.x, a.y + b.y}; }
inline Vec operator-(Vec a, Vec b) { return {a.x - b.x, a.y - b.y}; }
inline Vec operator*(Vec a, double s) { return {a.x * s, a.y * s}; }
inline double Dot(Vec a, Vec b) { return a.x * b.x + a.y * b.y; }
inline double Length(Vec a) { return std::sqrt(Dot(a, a)); }
inline Vec Unit(Vec a) { return Length(a) < 1e-6 ? Vec{} : a * (1 / Length(a)); }
inline Vec Mix(Vec a, Vec b, double share) { return a + (b - a) * share; }
inline double Rise(double from, double to, double value) {  // 0 to 1, soft at both ends
    const double t = std::clamp((value - from) / (to - from), 0., 1.);
    return t * t * (3 - 2 * t);
}

// The pitch as drawn, origin in the middle, y up; 11.4 units are a metre. Time runs in ticks of a tenth of an authored second.
constexpr double goalLine = 602, sideLine = 318, post = 50, dot = 48, foot = 34, second = 10;
constexpr double seen = .97;  // share of a clip that is played
