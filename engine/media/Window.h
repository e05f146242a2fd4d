// The one window, or none: headless, a picture is made only when the first one is asked for.
#pragma once
#include <filesystem>
#include <functional>

#include "base/Geometry.h"

union SDL_Event;
class Painter;

namespace Window {

struct Options {
    int width = 1920, height = 1080;
    bool headless = false;
};
bool Open(const Options& options);  // false, and the player was told why, if there should be a window and can't be one
void Resize(int width, int height);
bool IsOpen();  // something can be seen; false when headless

// The canvas: 1920 x 1080 units, up to 2200 wide on a long phone, or 1920 x 1440 where width / height <= 1.44. It is as large as fits, and
// centred.
Vec2 Canvas();
bool IsTablet();
// All that the window shows, in canvas units: the canvas and what lies beside it.
Box Visible();
float PixelsPerUnit();
// From a point of the window, as events tell it, to the canvas.
Vec2 ToCanvas(Vec2 point);

// Hands on every waiting event as it came. A lost or resized surface is dealt with before.
void Poll(const std::function<void(const SDL_Event&)>& take);

using Scene = std::function<void(Painter&)>;
// Draws and shows one frame, unless it equals the last. True if it should be drawn again soon: a picture is still being made, or was stood
// in for.
bool Draw(const Scene& scene);
// What a player would see once everything is loaded, as a PNG file.
bool Shot(const Scene& scene, const std::filesystem::path& file);

// For measurements.
struct Work {
    long frames = 0;  // shown so far
    int calls = 0;    // to the device, for the last of them
    size_t textureBytes = 0;
};
Work Done();
double TimesPainted();  // each pixel of the last frame, in the mean
void WaitForDevice();   // until it has drawn all that it was given

}  // namespace Window
