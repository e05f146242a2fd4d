// Turns a play into a story with times and places. A play says in words what the ball does:
//
//     start -230,60 stopper pass holder pass back pass wing run 455,240 lob striker goal
//
// Names are places among the roles; "far…" is on the other flank, "their …" of the other side.
#pragma once
#include "Story.h"

// Each seed changes the places a little; the tempo stretches the touches between two passes. The story is `length` seconds long, or longer
// where the play needs it. Throws for an unknown word.
Story Direct(const std::string& script, bool left, unsigned seed, double tempo, double length);
