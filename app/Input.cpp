/*
 * Turns what SDL reports into touches, edits of the selected field and pauses. Take drains the
 * queue through Window::Poll, and TakeEvent passes each event by its type to the small handlers
 * above it. They share isAway with Take: Leave and Return flip it, and Take doesn't come back
 * while it is set, unless the program is quitting. The keyboard is settled last, when the events
 * have had their effect on the selection.
 */
#include "app/Input.h"

#include <SDL.h>

#include "media/Window.h"
#include "scene/Component.h"
#include "services/Device.h"
#include "storage/Storage.h"
#include "ui/InputField.h"
#include "ui/Touch.h"

namespace Input {

constexpr int mouse = -1;
constexpr float wheelStep = 120;

static bool isAway = false;  // in a phone's background, or minimised

// Minimising and going to the background may both be reported for one departure, so the exchange
// lets the steps run only the first time.
static void Leave() {
    if (std::exchange(isAway, true)) return;
    Touches::Cancel();
    App::Pause(true);
    Device::KeepScreenLit(false);
    Storage::Commit();  // the phone may end the program without a word
}
static void Return() {
    if (std::exchange(isAway, false)) App::Pause(false);
}

static void TakeKey(const SDL_KeyboardEvent& event) {
    const auto field = InputField::Selected();
    const SDL_Keycode key = event.keysym.sym;
    // Comes before the test for repeats, so that a held key goes on erasing; the keys below act
    // once for each press.
    if (field && key == SDLK_BACKSPACE) return field->Erase();
    if (event.repeat) return;
    if (key == SDLK_ESCAPE || key == SDLK_AC_BACK)
        field ? field->EndEdit() : Touches::Back();
    else if (field && key == SDLK_TAB)
        field->GoOn();
    else if (field && (key == SDLK_RETURN || key == SDLK_KP_ENTER))
        field->Enter();
    else if (field && key == SDLK_v && event.keysym.mod & (KMOD_CTRL | KMOD_GUI))
        field->Type(Device::CopiedText());
}

// SDL gives a finger's place as a share of the window with y downwards, while the canvas counts
// upwards: y = 0.25 becomes 0.75 of the visible height. Finger events made out of the mouse are
// dropped, since the mouse is reported by itself.
static void TakeFinger(const SDL_TouchFingerEvent& event, void (*report)(int, Vec2)) {
    if (event.touchId == SDL_MOUSE_TOUCHID) return;
    const Box visible = Window::Visible();
    report(static_cast<int>(event.fingerId), visible.corner + visible.size * Vec2{event.x, 1 - event.y});
}

static void TakeWindow(int event) {
    if (event == SDL_WINDOWEVENT_FOCUS_GAINED) App::Focus(true);
    if (event == SDL_WINDOWEVENT_FOCUS_LOST) App::Focus(false);
    if (event == SDL_WINDOWEVENT_MINIMIZED) Leave();
    if (event == SDL_WINDOWEVENT_RESTORED || event == SDL_WINDOWEVENT_MAXIMIZED) Return();
}

static void TakeEvent(const SDL_Event& event) {
    const auto at = [](int x, int y) { return Window::ToCanvas({static_cast<float>(x), static_cast<float>(y)}); };
    switch (event.type) {
        case SDL_QUIT:
        case SDL_APP_TERMINATING:
            return App::Quit();
        case SDL_APP_WILLENTERBACKGROUND:
            return Leave();
        case SDL_APP_DIDENTERFOREGROUND:
            return Return();
        case SDL_WINDOWEVENT:
            return TakeWindow(event.window.event);
        case SDL_MOUSEBUTTONDOWN:
            // SDL also makes mouse events out of touches. Without the test of their source one
            // finger would begin two touches.
            if (event.button.which != SDL_TOUCH_MOUSEID && event.button.button == SDL_BUTTON_LEFT)
                Touches::Begin(mouse, at(event.button.x, event.button.y));
            return;
        case SDL_MOUSEMOTION:
            if (event.motion.which != SDL_TOUCH_MOUSEID) Touches::Move(mouse, at(event.motion.x, event.motion.y));
            return;
        case SDL_MOUSEBUTTONUP:
            if (event.button.which != SDL_TOUCH_MOUSEID && event.button.button == SDL_BUTTON_LEFT)
                Touches::End(mouse, at(event.button.x, event.button.y));
            return;
        case SDL_MOUSEWHEEL: {
            int x, y;
            SDL_GetMouseState(&x, &y);
            return Touches::Wheel(at(x, y), Vec2{event.wheel.preciseX, event.wheel.preciseY} * wheelStep);
        }
        case SDL_FINGERDOWN:
            return TakeFinger(event.tfinger, Touches::Begin);
        case SDL_FINGERMOTION:
            return TakeFinger(event.tfinger, Touches::Move);
        case SDL_FINGERUP:
            return TakeFinger(event.tfinger, Touches::End);
        case SDL_KEYDOWN:
            return TakeKey(event.key);
        case SDL_TEXTINPUT:
            if (const auto field = InputField::Selected()) field->Type(event.text.text);
            return;
    }
}

// A phone shows its keyboard while a field is selected, and moves the picture up until the field is above it.
static void ShowKeyboard() {
    static Ref<InputField> shown;
    const auto field = InputField::Selected();
    if (!field && SDL_IsTextInputActive()) SDL_StopTextInput();
    // The exchange comes first, so that shown is updated even when nothing is selected; choosing
    // the same field again then brings the keyboard back.
    if (field == std::exchange(shown, field) || !field) return;
    const Box visible = Window::Visible(), box = field->rect().Bounds();
    // The upper left corner, from which SDL measures downwards. With a visible height of 1000, a
    // corner at 300 and 2 pixels to the unit, the rectangle starts at (1000 - 300) * 2 = 1400.
    const Vec2 corner = field->rect().World().Apply({box.corner.x, box.corner.y + box.size.y}) - visible.corner;
    const float scale = Window::PixelsPerUnit();
    const SDL_Rect place{static_cast<int>(corner.x * scale), static_cast<int>((visible.size.y - corner.y) * scale),
                         static_cast<int>(box.size.x * scale), static_cast<int>(box.size.y * scale)};
    SDL_SetTextInputRect(&place);
    SDL_StartTextInput();
}

void Take() {
    constexpr int longestSleep = 500;  // milliseconds
    Window::Poll(TakeEvent);
    while (isAway && !App::IsQuitting()) {
        // Given no event to fill, SDL leaves the one that woke it in the queue for Poll. The limit
        // has the loop look at IsQuitting again even when nothing happens.
        SDL_WaitEventTimeout(nullptr, longestSleep);
        Window::Poll(TakeEvent);
    }
    if (Window::IsOpen()) ShowKeyboard();
}

}  // namespace Input
