// What the window and the phone report, handed to the game.
#pragma once

namespace Input {
void Take();
// Sleeps until something is reported, but no longer than this.
void Wait(int milliseconds);
}  // namespace Input
