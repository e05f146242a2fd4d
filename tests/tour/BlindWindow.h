// A window that nobody sees and that costs next to nothing. SDL's own renderer keeps the textures in the program's memory, holds nothing
// else, and draws everything too small to fill a pixel.
#pragma once
#include <SDL.h>

#include "media/Sheets.h"
#include "media/Window.h"

inline void OpenBlindWindow(int width = 1920, int height = 1080) {
    setenv("SDL_VIDEODRIVER", "offscreen", 1);
    setenv("SDL_RENDER_DRIVER", "software", 1);
    setenv("SDL_FRAMEBUFFER_ACCELERATION", "0", 1);
    Window::Open({width, height});
    SDL_RenderSetScale(Sheets::Renderer(), 1e-6f, 1e-6f);
}
