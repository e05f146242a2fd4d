// Behaviour on an object. Hooks, in order: create (once, inside the call that first activates the object),
// enable and disable (at every showing and hiding), start (once, before the first update), update, destroy.
#pragma once
#include "base/Ref.h"
#include "scene/Object.h"
#include "scene/Reflection.h"

class Widget;

class Component : public Tracked {
public:
    ~Component() override;
    virtual Widget* AsWidget() { return nullptr; }
    Object& object() const {
        if (!owner) MissingReference::Throw("the component's object");
        return *owner;
    }
    Rectangle& rect() const { return object().rect; }
    bool IsActive() const { return owner && owner->IsActiveInTree(); }
    void StopRoutines();

    template <class T>
    Ref<T> Find() const {
        return object().Find<T>();
    }
    template <class T>
    Ref<T> FindBelow() const {
        return object().FindBelow<T>();
    }

protected:
    virtual void OnCreate() {}
    virtual void OnEnable() {}
    virtual void OnStart() {}
    virtual void OnUpdate() { updates = false; }  // whoever doesn't override it isn't asked again
    virtual void OnDisable() {}
    virtual void OnDestroy() {}
    virtual void OnFocus(bool /*gained*/) {}
    virtual void OnPause(bool /*paused*/) {}
    virtual void OnQuit() {}

private:
    friend class Object;
    friend struct ComponentLoop;
    friend class Routine;
    void Create();
    void Enable();
    void Disable();

    Object* owner = nullptr;
    bool created = false, running = false, started = false, updates = true, hasRoutines = false;
};

[[noreturn]] void FailToFind(const Object& object, const char* type);
// What the object has of this type; throws if there is none.
template <class T>
Ref<T> FindOn(Object& object) {
    if constexpr (std::is_same_v<T, Object>)
        return object;
    else {
        if (auto found = object.Find<T>()) return found;
        FailToFind(object, typeid(T).name());
    }
}
template <class T>
void BindField(Ref<T>& field, const Binding& binding) {
    field = FindOn<T>(*binding.element);
}
template <class T>
Target::operator Ref<T>() const {
    return object ? FindOn<T>(*object) : Ref<T>();
}

// Tells every active component. The app calls these when the window or the phone says so.
namespace App {
void Focus(bool gained);
void Pause(bool paused);
void Quit();  // asks the frame loop to end
bool IsQuitting();
}  // namespace App
