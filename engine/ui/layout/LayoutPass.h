// Places everything before it is drawn: at most three times a frame, while what hears of it changes the layout again.
#pragma once
#include <functional>

class Component;

namespace LayoutPass {
void Run();
// Runs when the pass is over, if the component still lives: change events belong here.
void After(Component& owner, std::function<void()> work);
}  // namespace LayoutPass
