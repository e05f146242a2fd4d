// A walk by taps to every screen that has a button, on the save of a long career.
//
// SAVE=/some/folder names the save, with the time of its last evening in time.txt. Without it that of day 120 is taken, which the career's
// long run leaves beside the program (tests/career/CareerTest.cpp).
#pragma once
#include <string>
#include <variant>
#include <vector>

#include "base/Geometry.h"
#include "tests/career/Ways.h"

namespace Tour {

using Target = std::variant<std::string, HubButton>;
struct Way {
    std::string screen;
    std::vector<Target> taps;  // from the hub; the last one opens it
    std::string page = {};     // if that is a part of a screen
    std::string Name() const { return page.empty() ? screen : screen + ", " + page; }
};
const std::vector<Way>& Ways();

void CopySave();      // into this run's folder; the clock is set to the next afternoon
void StartGame();     // up to the hub
void OpenAllModes();  // signs a guest in, and takes away what covers the hub

Vec2 Approach(const Way& way);  // all taps but the last; gives the place for that one
void Arrive(const Way& way);    // raises an error if the last tap led elsewhere
void Return();                  // to the hub

}  // namespace Tour
