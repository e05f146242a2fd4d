// Work of a component that goes on over several frames. Calling the member function runs its first stretch.
//
//     Routine ShowCards() {
//         for (int i = 0; i < 20; ++i) {
//             AddCard(i);
//             co_await Seconds{0.025};
//         }
//         while (!ready) co_await NextFrame{};
//         auto picture = LoadPicture(path);   // a task always has a name, or the compiler miscompiles it
//         co_await picture;
//     }
//
// Hiding or destroying the object ends its routines for good. On an object that isn't active in the tree a
// call only logs. Parameters are taken by value.
#pragma once
#include <coroutine>
#include <functional>
#include <memory>
#include <string_view>
#include <type_traits>

#include "scene/Component.h"

struct NextFrame {};
struct Seconds {
    double count;  // of scaled time; 0 = next frame
};
struct RealSeconds {
    double count;
};
struct EndOfFrame {};

class Routine {
public:
    bool IsRunning() const { return state && state->frame && !state->frame.done(); }
    bool IsDone() const { return !IsRunning(); }
    void Stop() const {
        if (state) state->Stop();
    }

    struct State : std::enable_shared_from_this<State> {
        std::coroutine_handle<> frame;
        Ref<Component> owner;
        std::function<bool()> ready;  // asked once a frame, first in the frame after the wait began
        long from = 0;
        bool atEnd = false, inside = false, started = false, stopped = false;
        void Start();  // from now on the frame loop keeps it going
        void Stop();
        void Resume();
        void WaitUntil(std::function<bool()> test, bool end = false);
        ~State();
    };

protected:
    friend struct RoutinePromise;
    std::shared_ptr<State> state;
};

// The same, but its first stretch waits for Start(); `auto next = ...; co_await next;` starts it and waits for its end.
class HeldRoutine : public Routine {
public:
    void Start() const;
};

struct RoutinePromise {
    explicit RoutinePromise(Component& owner);
    ~RoutinePromise();
    Routine::State* state;

    struct Wait {
        Routine::State* state;
        bool await_ready() const noexcept { return false; }
        void await_suspend(std::coroutine_handle<>) const noexcept { state->inside = false; }
        void await_resume() const noexcept {}
    };
    Wait Until(std::function<bool()> test, bool end = false) {
        state->WaitUntil(std::move(test), end);
        return {state};
    }
    Wait await_transform(NextFrame);
    Wait await_transform(Seconds wait);
    Wait await_transform(RealSeconds wait);
    Wait await_transform(EndOfFrame);
    // Anything with IsDone(): another routine, a load, a tween.
    template <class Task>
    Wait await_transform(Task& named) {
        if constexpr (std::is_same_v<Task, HeldRoutine>) named.Start();
        return Until([&named] { return named.IsDone(); });
    }
    template <class Task>
    void await_transform(Task&&) = delete;  // name it first: auto task = ...; co_await task;

    Wait final_suspend() noexcept { return {state}; }
    void return_void() {}
    void unhandled_exception();

protected:
    void Register(std::coroutine_handle<> frame, Routine& routine);
    bool MayStart();  // false and a line in the log on a hidden object
};

template <class Result>
struct RoutinePromiseFor : RoutinePromise {
    template <class Self, class... Arguments>
    explicit RoutinePromiseFor(Self& self, Arguments&...) : RoutinePromise(self) {}
    Result get_return_object() {
        Result result;
        Register(std::coroutine_handle<RoutinePromiseFor>::from_promise(*this), result);
        return result;
    }
    auto initial_suspend() {
        struct First {
            bool starts;
            bool await_ready() const noexcept { return starts; }
            void await_suspend(std::coroutine_handle<>) const noexcept {}
            void await_resume() const noexcept {}
        };
        return First{std::is_same_v<Result, Routine> && MayStart()};  // a held one starts later
    }
};

template <class T>
constexpr bool keepsItsValue = !std::is_reference_v<T> && !std::is_pointer_v<T> && !std::is_same_v<std::remove_cv_t<T>, std::string_view>;

template <class Result, class Self, class... Arguments>
requires std::is_base_of_v<Routine, Result>
struct std::coroutine_traits<Result, Self, Arguments...> {
    static_assert(std::is_base_of_v<Component, std::remove_reference_t<Self>>,
                  "a routine is a member of a component, not a lambda or a free function");
    static_assert((keepsItsValue<Arguments> && ...), "a routine takes its parameters by value");
    using promise_type = RoutinePromiseFor<Result>;
};
