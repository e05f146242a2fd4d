/*
 * Drives the hooks of components. Create, Enable and Disable are called from outside and keep the
 * flags that guard the order of hooks; Enable puts a component that hasn't started in Waiting. In
 * the Start stage ComponentLoop calls OnStart and moves it to Living, whose running members get
 * OnUpdate in the Update stage.
 */
#include "scene/Component.h"

#include "scene/Frame.h"
#include "scene/Routine.h"

// The components that wait for their start hook or want updates, in the order of their first activation.
struct ComponentLoop {
    static std::vector<Ref<Component>>& Waiting() {
        static std::vector<Ref<Component>> waiting;
        return waiting;
    }
    static std::vector<Ref<Component>>& Living() {
        static std::vector<Ref<Component>> living;
        return living;
    }

    static void Start() {
        // Takes the list away first, so a component enabled by one of these hooks goes into a
        // fresh list and waits for the next call.
        for (const auto& component : std::exchange(Waiting(), {})) {
            // One that was hidden before its first frame comes here again when it is shown.
            if (!component || component->started || !component->running) continue;
            component->started = true;
            Guard(component->object().name, [&] { component->OnStart(); });
            Living().push_back(component);
        }
    }

    static void Update() {
        // The base OnUpdate clears `updates`, so a component that doesn't override it is called
        // once and dropped here.
        std::erase_if(Living(), [](const auto& component) { return !component || !component->updates; });
        for (size_t i = 0, count = Living().size(); i < count; ++i)
            if (const Ref<Component> component = Living()[i]; component && component->running)
                Guard(component->object().name, [&] { component->OnUpdate(); });
    }

    static void Tell(void (*hook)(Component&)) {
        // Collected before the first call, so hooks may change the tree; the Refs show who is
        // gone.
        std::vector<Ref<Component>> all;
        Object::Root().FindAll(all);
        for (const auto& component : all)
            if (component && component->running) Guard("app", [&] { hook(*component); });
    }
    static void Focus(bool gained) {
        gained ? Tell([](Component& c) { c.OnFocus(true); }) : Tell([](Component& c) { c.OnFocus(false); });
    }
    static void Pause(bool paused) {
        paused ? Tell([](Component& c) { c.OnPause(true); }) : Tell([](Component& c) { c.OnPause(false); });
    }
    static void Quit() {
        Tell([](Component& c) { c.OnQuit(); });
    }
};
static const bool starts = Frame::Add(Frame::Stage::Start, ComponentLoop::Start);
static const bool updates = Frame::Add(Frame::Stage::Update, ComponentLoop::Update);

Component::~Component() = default;

void Component::Create() {
    if (created) return;
    const Kind* kind = Kind::Of(*this);
    for (const Kind* at = kind; at; at = at->base)
        if (at->isSecond && at->isSecond(*this)) return object().Destroy();
    for (const Kind* at = kind; at; at = at->base)
        if (at->setInstance) at->setInstance(*this);
    if (kind && kind->livesOn) object().SurviveScenes();
    created = true;
    Guard(object().name, [&] { OnCreate(); });
}

void Component::Enable() {
    if (running || !created) return;
    running = true;
    // Hiding and showing before the first Start enters it twice; Start skips the second entry
    // because `started` is set by then.
    if (!started) ComponentLoop::Waiting().push_back(this);
    Guard(object().name, [&] { OnEnable(); });
}

void Component::Disable() {
    if (!running) return;
    running = false;
    Guard(object().name, [&] { OnDisable(); });
}

void FailToFind(const Object& object, const char* type) { throw std::runtime_error("'" + object.name + "' has no " + type); }

namespace App {
static bool quitting = false;
void Focus(bool gained) { ComponentLoop::Focus(gained); }
void Pause(bool paused) { ComponentLoop::Pause(paused); }
void Quit() {
    // Repeated calls tell the components just once.
    if (!std::exchange(quitting, true)) ComponentLoop::Quit();
}
bool IsQuitting() { return quitting; }
}  // namespace App
