// Judges a clip by its keys alone, as a viewer would.
#pragma once
#include <set>

#include "Clip.h"

struct Report {
    double speed = 0, effort = 0, room = 1e9;  // the greatest speed and change of speed, the smallest distance between two dots
    std::set<std::string> faults;
    static constexpr double oneFault = 1000;  // more trouble than a clip without any can have
    double Trouble() const { return double(faults.size()) * oneFault + effort + speed + std::max(0., 50 - room) * 10; }
};

Report Check(const Clip& clip);
