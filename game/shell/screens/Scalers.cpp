#include "shell/screens/Scalers.h"

#include "base/Log.h"
#include "media/Window.h"

COMPONENT(ScaleUi, Component)
COMPONENT(ScaleByAspectRatio, Component, HANDLERS(ExecuteScale))
COMPONENT(HomePitchObject, Component)

void ScaleUi::SetCanvasSize() {
    const Vec2 size = Window::Canvas();
    Log::Info("width" + std::to_string(std::lround(size.x)) + "height" + std::to_string(std::lround(size.y)));
    ipad = Window::IsTablet();
}

float ScaleByAspectRatio::ScaleFor(Vec2 screen) { return 1 + std::min((screen.y - 1080) / 1080, (screen.x - 1920) / 1920); }
void ScaleByAspectRatio::ExecuteScale() { rect().SetScale(ScaleFor(Window::Canvas())); }

void HomePitchObject::AutoScale() { rect().SetScale(Window::Canvas().y / 1080); }
