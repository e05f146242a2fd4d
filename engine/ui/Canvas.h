// Draws the tree of objects: parents first, then their children in order.
#pragma once
#include <filesystem>

class Object;
class Painter;
class Widget;

namespace Canvas {
void Draw(Painter& painter, const Object& object);
void DrawAll(Painter& painter);               // but what an opaque ground covers
void Draw(Painter& painter, Widget& widget);  // it alone, in its own space
// What a player would see now, as a PNG file; also without a window.
bool Shot(const std::filesystem::path& file);
}  // namespace Canvas
