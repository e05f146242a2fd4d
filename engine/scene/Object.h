// A node of the scene: a name, a rectangle, ordered children (the first is drawn first) and components.
#pragma once
#include <memory>
#include <string>
#include <string_view>
#include <vector>

#include "base/Ref.h"
#include "scene/Rectangle.h"

class Component;

class Object final : public Tracked {
public:
    // A new object as the parent's last child; without a parent it belongs to nobody until SetParent.
    static Ref<Object> Create(std::string name, Object* parent = nullptr, bool active = true);
    // The top of everything that is active; its rectangle is the canvas.
    static Object& Root();
    ~Object() override;

    std::string name, tag;
    int layer = 0;
    Rectangle rect{*this};

    // Hooks run inside the call: activation creates and enables, hiding disables and ends routines.
    void SetActive(bool value);
    bool IsActive() const { return active; }  // its own flag
    bool IsActiveInTree() const { return inTree; }
    // Disable and destroy hooks run inside the call, then the subtree is gone. Its memory lives until the frame's end.
    void Destroy();

    Object* Parent() const { return parent; }
    const std::vector<std::shared_ptr<Object>>& Children() const { return children; }
    int ChildCount() const { return static_cast<int>(children.size()); }
    Ref<Object> Child(int index) const { return children.at(index).get(); }  // throws past the end
    Ref<Object> FindChild(std::string_view name) const;                      // anywhere below, in document order
    int Index() const;                                                       // among the parent's children
    void SetIndex(int index);
    void MoveToFirst() { SetIndex(0); }
    void MoveToLast();
    // Keeps the placement on the canvas, or the one relative to the parent.
    void SetParent(Object* newParent, bool keepWorldPlacement = true);
    bool IsBelow(const Object& other) const;  // also true for itself
    void DestroyChildren();
    // Lives on when the scene is replaced.
    void SurviveScenes();

    template <class T>
    Ref<T> Add() {
        auto made = std::make_shared<T>();
        T& component = *made;
        Attach(std::move(made));
        return component;
    }
    void Attach(std::shared_ptr<Component> component);
    const std::vector<std::shared_ptr<Component>>& Components() const { return components; }

    template <class T>
    Ref<T> Find() const {
        for (const auto& component : components)
            if (auto* found = dynamic_cast<T*>(component.get())) return found;
        return {};
    }
    template <class T>
    Ref<T> FindBelow() const {  // on this object or below it, in document order
        if (auto found = Find<T>()) return found;
        for (const auto& child : children)
            if (auto found = child->FindBelow<T>()) return found;
        return {};
    }
    template <class T>
    Ref<T> FindAbove() const {  // on this object or above it
        for (const Object* at = this; at; at = at->parent)
            if (auto found = at->Find<T>()) return found;
        return {};
    }
    template <class T>
    void FindAll(std::vector<Ref<T>>& into) const {
        for (const auto& component : components)
            if (auto* found = dynamic_cast<T*>(component.get())) into.push_back(found);
        for (const auto& child : children) child->FindAll(into);
    }

private:
    friend class Component;
    void Refresh();  // brings hooks in line with the flags of this subtree
    void Enter(std::vector<Ref<Component>>& entering);
    void Leave();
    void RunDestroyHooks();
    void MarkTreeGone();
    std::shared_ptr<Object> Detach();

    Object* parent = nullptr;
    std::vector<std::shared_ptr<Object>> children;
    std::vector<std::shared_ptr<Component>> components;
    std::vector<std::shared_ptr<Object>>* loose = nullptr;  // who owns it while it has no parent
    bool active = true, inTree = false, dying = false;
};
