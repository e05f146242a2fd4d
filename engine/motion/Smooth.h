// A curve without corners through keys that have a time `at`. It rests at the first and at the last one.
#pragma once
#include <cstddef>

// One number of the keys at a time that lies before the key `next`, and not before the key in front of it.
template <class Keys, class Number>
double SmoothValue(const Keys& keys, std::size_t next, double time, Number number) {
    const auto span = [&](std::size_t to) { return double(keys[to].at - keys[to - 1].at); };
    const auto rise = [&](std::size_t to) { return double(number(keys[to]) - number(keys[to - 1])); };
    // That of the parabola through a key and its neighbours.
    const auto slope = [&](std::size_t key) {
        if (key == 0 || key + 1 == keys.size() || span(key) == 0 || span(key + 1) == 0) return 0.0;
        return (rise(key) / span(key) * span(key + 1) + rise(key + 1) / span(key + 1) * span(key)) / (span(key) + span(key + 1));
    };
    const double s = (time - keys[next - 1].at) / span(next), rest = 1 - s;
    return number(keys[next - 1]) + rise(next) * s * s * (3 - 2 * s) + span(next) * s * rest * (slope(next - 1) * rest - slope(next) * s);
}
