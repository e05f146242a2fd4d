// A play as the game's animator reads it.
#pragma once
#include <ostream>

#include "Story.h"

struct Key {
    int at;
    Vec value;
};
struct Track {
    bool smooth = false;  // a curve through the keys, not straight lines
    std::vector<Key> keys;
    Vec At(double t) const;
};

struct Clip {
    std::string name, title, script;
    bool left, away, goal;  // on the left flank; of the away list; with a goal
    Story story{};
    std::array<Track, 24> tracks{};  // home dots, away dots, the ball, its size
};

void Film(Clip& clip);  // makes the tracks of its story
void Write(std::ostream& out, const Clip& clip);
