// What the window and the phone report, handed to the game.
#pragma once

namespace Input {
// While nobody can see the game it waits here, and nothing goes on.
void Take();
}  // namespace Input
