#pragma once
#include <functional>

namespace DeckRatings {
// The ratings that change during the work reach the saved deck at its end, all in one writing; none does if it throws. A starter gets the
// rating of the slot that he fills.
void Together(const std::function<void()>& work);
}  // namespace DeckRatings
