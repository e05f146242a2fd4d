// Where both elevens stand around the ball.
#pragma once
#include "Pitch.h"

// How deep the last line of a side stands that defends the left goal.
double LastLine(double ball);
// Attack 0: his side defends, 1: it has the ball.
Vec PlaceOf(int player, Vec ball, double attack);
