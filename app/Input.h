// What the window and the phone report, handed to the game.
#pragma once

namespace Input {
void Take();
}  // namespace Input
