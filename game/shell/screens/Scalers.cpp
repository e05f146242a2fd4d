/*
 * Logs the canvas size, rounded to whole units, and notes whether the window counts as a tablet.
 */
#include "shell/screens/Scalers.h"

#include "base/Log.h"
#include "media/Window.h"

COMPONENT(ScaleUi, Component)

void ScaleUi::SetCanvasSize() {
    const Vec2 size = Window::Canvas();
    Log::Info("width" + std::to_string(std::lround(size.x)) + "height" + std::to_string(std::lround(size.y)));
    ipad = Window::IsTablet();
}
