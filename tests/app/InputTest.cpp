#include "app/Input.h"

#include <SDL.h>
#include <doctest/doctest.h>

#include <thread>

#include "scene/Component.h"

static void Send(SDL_WindowEventID what) {
    SDL_Event event{};
    event.type = SDL_WINDOWEVENT;
    event.window.event = what;
    SDL_PushEvent(&event);
}

static std::string told;

// Looks at the game again a moment after he left it.
struct Player : Component {
    SDL_WindowEventID way{};
    std::jthread later;
    void OnPause(bool paused) override {
        told += paused ? "pause " : "go on ";
        if (paused)
            later = std::jthread([this] {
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
        CHECK(std::exchange(told, "") == "pause seen go on ");
    }
    Send(SDL_WINDOWEVENT_RESTORED);  // it was only made smaller
    Input::Take();
    CHECK(told == "");
}
