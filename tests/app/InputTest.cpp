/*
 * Puts made-up SDL events into the real event queue, lets Input::Take work them off, and looks at
 * what the game made of them. For the window, a component writes down in one shared text when it
 * is paused and resumed. For the keys, the selected field and the fields' texts are compared. The
 * caret test sends no events and only measures the laid-out text.
 */
#include <SDL.h>
#include <doctest/doctest.h>

#include <thread>

#include "app/Input.h"
#include "services/Device.h"
#include "tests/fixtures/Inline.h"
#include "ui/InputField.h"
#include "ui/Text.h"

static void Send(SDL_WindowEventID what) {
    SDL_Event event{};
    event.type = SDL_WINDOWEVENT;
    event.window.event = what;
    // SDL copies the event, so the local one may go. Pushing is allowed from any thread, which
    // Player makes use of.
    SDL_PushEvent(&event);
}

// Two threads write here, but in turn: "pause " is added before the second thread starts, and
// "seen " before it sends the event that lets the game go on.
static std::string told;

// Looks at the game again a moment after he left it.
struct Player : Component {
    SDL_WindowEventID way{};
    // A new thread assigned in the second round first joins the old one, and so does the end of
    // the component.
    std::jthread later;
    void OnPause(bool paused) override {
        told += paused ? "pause " : "go on ";
        if (paused)
            later = std::jthread([this] {
                // The delay lets Input::Take start waiting first, so the event arrives during the
                // pause.
                std::this_thread::sleep_for(std::chrono::milliseconds(20));
                told += "seen ";
                Send(way);
            });
    }
};

TEST_CASE("a minimised window stops the game until it can be seen again") {
    SDL_InitSubSystem(SDL_INIT_EVENTS);
    const auto player = Object::Create("player", &Object::Root())->Add<Player>();
    for (const auto way : {SDL_WINDOWEVENT_RESTORED, SDL_WINDOWEVENT_MAXIMIZED}) {
        player->way = way;
        Send(SDL_WINDOWEVENT_MINIMIZED);
        Input::Take();
        // One call of Take has to last through the whole pause. The exchange also empties the text
        // for the next round.
        CHECK(std::exchange(told, "") == "pause seen go on ");
    }
    Send(SDL_WINDOWEVENT_RESTORED);  // it was only made smaller
    Input::Take();
    CHECK(told == "");
}

static void Press(SDL_Keycode key, int modifiers = 0, bool repeated = false) {
    SDL_Event event{};
    event.type = SDL_KEYDOWN;
    event.key.keysym.sym = key;
    event.key.keysym.mod = static_cast<Uint16>(modifiers);
    event.key.repeat = repeated;
    SDL_PushEvent(&event);
    Input::Take();
}

TEST_CASE("keys lead from field to field, and paste") {
    SDL_InitSubSystem(SDL_INIT_EVENTS);
    // Between "a" and "b" lies an inactive field, and before "ends" one in a group that accepts
    // nothing; Tab must pass over the first on its way to "b".
    const auto form = MakeLayout(R"-(<Column name="form" width="400" height="500">
        <InputField name="a" height="90"/><InputField name="hidden" active="false" height="90"/><InputField name="b" height="90"/>
        <Group accepts="false" height="90"><InputField name="locked" height="90"/></Group>
        <InputField name="ends" enter="HideObject(#form)" height="90"/></Column>)-");
    const auto selected = [] { return InputField::Selected() ? InputField::Selected()->object().name : ""; };
    // Tabs and line ends are dropped on pasting, so "a" ends up with "Lions".
    Device::CopyText("Li\tons\r\n");
    Press(SDLK_v, KMOD_LCTRL);  // nobody asked for it
    TapOn(form->FindChild("a"));
    // A key press without Ctrl enters no letter.
    Press(SDLK_v);
    Press(SDLK_v, KMOD_LCTRL);
    Press(SDLK_TAB);
    CHECK(selected() == "b");
    Press(SDLK_v, KMOD_RCTRL);
    // A held Backspace goes on deleting, which leaves "Lion", but a held Return is ignored until
    // it is pressed afresh.
    Press(SDLK_BACKSPACE, 0, true);
    Press(SDLK_RETURN, 0, true);
    CHECK(selected() == "b");
    Press(SDLK_RETURN);
    CHECK(selected() == "");
    CHECK(form->FindChild("a")->Find<InputField>()->GetText() == "Lions");
    CHECK(form->FindChild("b")->Find<InputField>()->GetText() == "Lion");
    TapOn(form->FindChild("ends"));
    // Leaving by Tab must not run the field's enter action; only Return hides the form.
    Press(SDLK_TAB);
    CHECK(form->IsActive());
    TapOn(form->FindChild("ends"));
    Press(SDLK_RETURN);
    CHECK_FALSE(form->IsActive());
}

TEST_CASE("the caret stands where the next letter comes") {
    const auto field =
        MakeLayout(R"(<InputField class="inputOnPaper" width="600"><Text class="inputOnPaperText"/></InputField>)")->Find<InputField>();
    // The side is 1 for the right end, -1 for the left end and 0 for no text. Arabic stays at -1
    // even with digits or a space at its end.
    const std::pair<const char*, int> cases[]{{"Lions", 1},        {"Lions 2024", 1}, {"الأهلي", -1},
                                              {"الأهلي 2024", -1}, {"الأهلي ", -1},   {"", 0}};
    for (const auto& [typed, side] : cases) {
        CAPTURE(typed);
        field->SetText(typed);
        // The text is centred, so its end lies half its width from the middle: a width of 100 puts
        // the caret near 50 or -50.
        const float end = static_cast<float>(side) * field->object().FindBelow<Text>()->TextWidth() / 2;
        CHECK(std::abs(field->CaretPlace().x - end) < 8);
    }
}
