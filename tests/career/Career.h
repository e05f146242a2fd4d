// A player with common sense. He begins on the first of November with an empty folder and comes twice a day: he claims what waits, builds,
// signs, trains, picks his best eleven and spends his energy. He reads the game's state to decide, and changes it by touches alone.
//
// Each start of the game is a process of its own. A save's folder holds his diary too, so he can go on from any copy of it.
#pragma once
#include <filesystem>

#include "tests/career/Diary.h"

namespace Career {

struct Plan {
    int days = 120;
    int seed = 1;
    bool comesOnce = false;  // leaves out the evening
    int matches = 1000;      // the most that he plays on a day
    // In it: `save`, which is played on; `day-N`, copies of some evenings with their time in `time.txt`; `touches.txt`; pictures of faults.
    std::filesystem::path folder = "career";
};

// Up to that day, unless the game crashes or the hub can't be reached.
Diary Play(const Plan& plan);

}  // namespace Career
