// A weak reference to an object, component or anything else that is Tracked.
//
//     Ref<Card> card = list->Find<Card>();
//     card->object().Destroy();
//     if (card) ...                // false at once, also inside the call that destroyed it
//     card->Show();                // still works until the frame's end, then throws; never a null pointer
#pragma once
#include <stdexcept>
#include <typeinfo>
#include <utility>

class Tracked {
public:
    Tracked() : life(new Life) {}
    Tracked(const Tracked&) = delete;
    Tracked& operator=(const Tracked&) = delete;
    virtual ~Tracked();
    bool IsGone() const { return !life->alive; }

protected:
    void MarkGone() { life->alive = false; }

private:
    template <class>
    friend class Ref;
    struct Life {
        int references = 1;
        bool alive = true;
        bool inMemory = true;
    };
    static void Drop(Life* life) {
        if (life && --life->references == 0) delete life;
    }
    Life* life;
};

struct MissingReference : std::runtime_error {
    using std::runtime_error::runtime_error;
    [[noreturn]] static void Throw(const char* type);
};

template <class T>
class Ref {
public:
    Ref() = default;
    Ref(std::nullptr_t) {}
    Ref(T* to) : Ref(to, to ? static_cast<const Tracked*>(to)->life : nullptr) {}
    Ref(T& to) : Ref(&to) {}
    Ref(const Ref& other) : Ref(other.target, other.life) {}
    Ref(Ref&& other) noexcept : target(other.target), life(other.life) { other.life = nullptr; }
    template <class Derived>
    requires(!std::is_same_v<Derived, T> && std::is_convertible_v<Derived*, T*>) Ref(const Ref<Derived>& other)
        : Ref(other.target, other.life) {}
    ~Ref() { Tracked::Drop(life); }
    Ref& operator=(Ref other) noexcept {
        Tracked::Life* const old = life;  // written out: compiled for every type there is
        target = other.target;
        life = other.life;
        other.life = old;
        return *this;
    }

    T* Get() const { return life && life->alive ? target : nullptr; }
    explicit operator bool() const { return Get() != nullptr; }
    T* operator->() const { return &**this; }
    T& operator*() const {
        if (!life || !life->inMemory) MissingReference::Throw(typeid(T).name());
        return *target;
    }
    friend bool operator==(const Ref& a, const Ref& b) { return a.Get() == b.Get(); }
    friend bool operator==(const Ref& a, const T* b) { return a.Get() == b; }

private:
    template <class>
    friend class Ref;
    Ref(T* to, Tracked::Life* of) : target(to), life(of) {
        if (life) ++life->references;
    }
    T* target = nullptr;  // means nothing without a life
    Tracked::Life* life = nullptr;
};
