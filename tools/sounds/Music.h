// The tracks that play in the menus and during a match.
#pragma once
#include <functional>
#include <string>
#include <vector>

#include "Synth.h"

struct Work {
    std::string name;  // the path below made/sounds/; a track's name is shown to the player
    std::function<Mix()> make;
};
std::vector<Work> Music();
std::vector<Work> Effects();
