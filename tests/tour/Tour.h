// A walk by taps to every screen that has a button, on the save of a long career.
//
// SAVE=/some/folder names the save, with the time of its last evening in time.txt. Without it that of day 120 is taken, which the career's
// long run leaves beside the program (tests/career/CareerTest.cpp).
#pragma once
#include <functional>
#include <span>
#include <string>
#include <variant>
#include <vector>

#include "tests/career/Ways.h"

namespace Tour {

using Deed = void (*)();  // where no tap leads there in good time
using Target = std::variant<std::string, Deed>;
struct Way {
    std::string screen;
    std::vector<Target> taps;  // from the hub; the last one opens it
    std::string page = {};     // if that is a part of a screen
    std::string Name() const { return page.empty() ? screen : screen + ", " + page; }
};
const std::vector<Way>& Ways();
// One of so many parts, so that several tests share a long walk.
std::span<const Way> PartOf(const std::vector<Way>& ways, std::size_t part, std::size_t parts);

void CopySave();      // into this run's folder; the clock is set to the next afternoon
void StartGame();     // up to the hub
void OpenAllModes();  // signs a guest in, and takes away what covers the hub

// All taps but the last; gives what is left to do, which takes no frame.
std::function<void()> Approach(const Way& way);
void Arrive(const Way& way);  // raises an error if the last tap led elsewhere
void Return();                // to the hub

}  // namespace Tour
