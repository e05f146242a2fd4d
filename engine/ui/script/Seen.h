// Where things are on the canvas, and how much of them a player sees.
#pragma once
#include <string>

#include "ui/Group.h"

namespace Seen {
Widget* WidgetOf(const Object& object);
std::string PathOf(const Object& object);
Box OnCanvas(const Object& object, const Box& box);  // a box of the object's own space
Box Common(const Box& a, const Box& b);
// The part of it that isn't faded, hidden or cut off; empty if less than half of it is, or of the screen.
Box VisiblePart(const Object& object);
inline bool IsVisible(const Object& object) { return VisiblePart(object).size != Vec2{}; }
std::optional<Vec2> PointToTouch(const Object& object);  // of a visible one; none if it is covered or takes no touches

// Everything active below it, in the order of drawing.
template <class Work>
void EachBelow(const Object& object, const Work& work) {
    for (const auto& child : object.Children()) {
        if (!child->IsActiveInTree()) continue;
        work(*child);
        EachBelow(*child, work);
    }
}
}  // namespace Seen
