/*
 * Polls the key on each update and takes one picture per press, however long the key is held.
 */
#include "CaptureScreen.h"

#include <SDL.h>

#include "base/Log.h"
#include "base/time/DateTime.h"
#include "ui/Canvas.h"
#include "ui/InputField.h"

COMPONENT(CaptureScreen, Component)

void CaptureScreen::OnUpdate() {
    const bool isPressed = SDL_GetKeyboardState(nullptr)[SDL_SCANCODE_P] && !InputField::Selected();
    // The exchange comes first so that releases are stored too.
    if (std::exchange(wasPressed, isPressed) || !isPressed) return;
    const std::string name = "Screenshot_" + DateTime::Now().ToText("yyyy-MM-dd_HH-mm-ss") + ".png";
    if (Canvas::Shot(name)) Log::Info("Screenshot saved to " + name);
}
