// The triangles of one frame. They are gathered first, so that a frame that equals the last one needn't be drawn. Only engine/media
// uses this.
#pragma once
#include <SDL.h>

#include <span>

namespace DrawList {
void Begin();
void Add(SDL_Texture* texture, const SDL_Rect& clip, std::span<const SDL_Vertex> vertices, std::span<const int> indices);
bool IsShown();  // the window shows just this already
int Submit();    // returns the number of calls that it took
void Forget();   // the window lost what it showed
double Area();   // of all triangles that it shows, in pixels: what several of them cover counts as often
}  // namespace DrawList
