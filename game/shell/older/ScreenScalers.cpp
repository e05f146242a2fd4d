/*
 * Sets scales from the canvas size, absolutely, so repeated calls don't add up.
 */
#include "shell/older/ScreenScalers.h"

#include "media/Window.h"

COMPONENT(ScaleByAspectRatio, Component, HANDLERS(ExecuteScale))
COMPONENT(HomePitchObject, Component)

float ScaleByAspectRatio::ScaleFor(Vec2 screen) { return 1 + std::min((screen.y - 1080) / 1080, (screen.x - 1920) / 1920); }
// A canvas of 1440 x 1080 gives 1 + min(0, -0.25) = 0.75.
void ScaleByAspectRatio::ExecuteScale() { rect().SetScale(ScaleFor(Window::Canvas())); }

void HomePitchObject::AutoScale() { rect().SetScale(Window::Canvas().y / 1080); }
